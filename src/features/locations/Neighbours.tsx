import { StyleSheet, Text, View } from 'react-native'
import type { AreaStatistics } from '#/core/records'
import {
  getHouseholdMax,
  getMaxAge,
  getOccupancyMax,
  roundOffNumber,
} from '#/features/property-sections/neighbours'
import { AppColors } from '#/theme/colors'
import { barChartWidthCouncilSuburb } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Icon } from '#/ui/pictures/Icon'
import { SidewaysStrip } from '#/ui/scrolling/SidewaysStrip'
import { TextView } from '#/ui/text/TextView'
import { sectionStyles } from './section-styles'

type Props = {
  areaStat: AreaStatistics
  /** The place. */
  name: string
}

/** Who is most at home in a place: by age, by tenure and by household. */
export function Neighbours({ areaStat, name }: Props) {
  const age = getMaxAge(areaStat)
  const tenure = getOccupancyMax(areaStat.Occupancy)
  const household = getHouseholdMax(areaStat.Households)
  return (
    <>
      <TextView
        title={`${AppStrings.neighboursIn}${name}`}
        style={sectionStyles.heading}
        role="heading"
      />
      <SidewaysStrip
        aria-label="Neighbours"
        nestedScrollEnabled
        overScrollMode="never"
        contentContainerStyle={styles.cards}
      >
        {age && (
          <NeighbourCard
            iconName={iconConstants.userCircle}
            iconColor={AppColors.primary}
            percentage={roundOffNumber(age.value)}
            statement={AppStrings.suburbPropfileNeighbourAge}
            primaryText={`aged ${age.key}`}
          />
        )}
        {tenure && (
          <NeighbourCard
            iconName={iconConstants.building}
            iconColor={AppColors.purpleColor}
            percentage={roundOffNumber(tenure.value)}
            statement={AppStrings.suburbPropfileNeighbourPropertyarea}
            primaryText={tenure.key.toLowerCase()}
          />
        )}
        {household && (
          <NeighbourCard
            iconName={iconConstants.user03}
            iconColor={AppColors.greencolor}
            percentage={roundOffNumber(household.value)}
            statement={AppStrings.suburbPropfileNeighbourHouseHold}
            primaryText={household.key.toLowerCase()}
          />
        )}
      </SidewaysStrip>
    </>
  )
}

type CardProps = {
  iconName: string
  iconColor: string
  percentage?: number
  statement: string
  /** Ends the statement in the colour of the icon. */
  primaryText: string
}

const NeighbourCard = ({ iconName, iconColor, percentage, statement, primaryText }: CardProps) => (
  <View style={[sectionStyles.card, styles.card]}>
    <Icon iconName={iconName} size={28} color={iconColor} />
    <TextView title={`${percentage || 0}%`} style={styles.percentage} />
    <TextView
      title={
        <Text>
          {statement}
          <Text style={[styles.stressed, { color: iconColor }]}>{primaryText}</Text>
        </Text>
      }
      style={styles.statement}
    />
  </View>
)

const styles = StyleSheet.create({
  cards: { gap: 12, paddingHorizontal: 16 },
  /** The next card peeks in from the right. */
  card: { width: barChartWidthCouncilSuburb, gap: 8 },
  percentage: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 28, lineHeight: 36 },
  statement: { fontSize: 16, lineHeight: 22, color: AppColors.iconColor },
  stressed: { fontFamily: FONT_FAMILY.SANS_MEDIUM },
})
