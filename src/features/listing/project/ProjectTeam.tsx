import { StyleSheet, View } from 'react-native'
import type { ProjectDetailRecord } from '#/core/records'
import { capitalizeFirstLetter } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { ContentCard } from '#/ui/sections/ContentCard'
import { Fact } from './Fact'

type Props = { heading: string; suppliers: ProjectDetailRecord['suppliers'] }

/** Who plans, builds and sells a development. */
export const ProjectTeam = ({ heading, suppliers = [] }: Props) => (
  <ContentCard leftIconName={iconConstants.user02} titleText={heading}>
    <View style={styles.team}>
      {suppliers.map(({ type, businessName }, index) => (
        <Fact
          // biome-ignore lint/suspicious/noArrayIndexKey: two firms may share a role, and none moves
          key={index}
          iconName={iconConstants.user02}
          iconColor={AppColors.primary}
          title={capitalizeFirstLetter(type) ?? ''}
          text={businessName}
        />
      ))}
    </View>
  </ContentCard>
)

const styles = StyleSheet.create({ team: { gap: 16, marginTop: 24, marginHorizontal: 16 } })
