import { StyleSheet, View } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { ContentCard } from '#/ui/sections/ContentCard'
import { Fact } from './Fact'

type Props = {
  title: string
  displayLocation?: string
  propertyType?: Maybe<string>
  size?: string
  expectedCompletion?: Maybe<string>
}

/** The key facts of a development. */
export const AboutProjectSection = ({
  title,
  displayLocation,
  propertyType,
  size,
  expectedCompletion,
}: Props) => (
  <ContentCard leftIconName={iconConstants.infoCircle} titleText={title}>
    <View style={styles.facts}>
      {displayLocation ? (
        <Fact
          iconName={iconConstants.markerpin04}
          iconColor={AppColors.primary}
          title={AppStrings.developmentLocation}
          text={displayLocation}
        />
      ) : null}
      <Fact iconName={iconConstants.home} title={AppStrings.propertyType} text={propertyType} />
      {size ? (
        <Fact iconName={iconConstants.floorPlan} title={AppStrings.size} text={size} />
      ) : null}
      {expectedCompletion ? (
        <Fact
          iconName={iconConstants.calendarplus02}
          title={AppStrings.expectedCompletion}
          text={expectedCompletion}
        />
      ) : null}
    </View>
  </ContentCard>
)

const styles = StyleSheet.create({ facts: { gap: 24, marginTop: 24, marginHorizontal: 16 } })
