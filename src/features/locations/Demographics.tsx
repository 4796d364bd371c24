import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { AreaStatistics } from '#/core/records'
import {
  type BarPoint,
  getAgeChartData,
  getHouseholdData,
  getHouseholdMax,
  getMaxAge,
  getOccupancyMax,
  getOccupanyBarData,
} from '#/features/property-sections/neighbours'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { getAgeCaptionTitle, getHouseHoldPercentage } from '#/ui/display/formats'
import { Inert } from '#/ui/overlays/Inert'
import { Icon } from '#/ui/pictures/Icon'
import { SidewaysStrip } from '#/ui/scrolling/SidewaysStrip'
import { TextView } from '#/ui/text/TextView'
import { Neighbours } from './Neighbours'
import { sectionStyles } from './section-styles'
import { TrendBarChart } from './TrendBarChart'

type Props = {
  areaStat: AreaStatistics
  /** How many people have which income. */
  income: { largest: string | undefined; bars: BarPoint[] }
  /** The place. */
  name: string
}

/** Who lives in a place. */
export function Demographics({ areaStat, income, name }: Props) {
  return (
    <>
      <Neighbours areaStat={areaStat} name={name} />
      <SidewaysStrip
        aria-label="Demographics"
        nestedScrollEnabled
        contentContainerStyle={styles.charts}
      >
        <AgeGraph areaStat={areaStat} />
        <OccupancyGraph areaStat={areaStat} />
        <IncomeGraph {...income} />
      </SidewaysStrip>
      <Occupation names={areaStat.Occupation?.Labels?.flatMap((name) => name || []) ?? []} />
      <HouseHold households={areaStat.Households ?? {}} />
    </>
  )
}

function AgeGraph({ areaStat }: Pick<Props, 'areaStat'>) {
  const largest = getMaxAge(areaStat)
  if (!largest) return null
  return (
    <Graph
      heading={AppStrings.agepercentage}
      caption={getAgeCaptionTitle(largest.key)}
      bars={getAgeChartData(areaStat)}
    />
  )
}

function OccupancyGraph({ areaStat }: Pick<Props, 'areaStat'>) {
  const largest = getOccupancyMax(areaStat.Occupancy)
  if (!largest) return null
  return (
    <Graph
      heading={AppStrings.occupancypercentage}
      caption={`${AppStrings.occupancydescription} ${largest.key}`}
      bars={getOccupanyBarData(areaStat.Occupancy)}
    />
  )
}

function IncomeGraph({ largest, bars }: Props['income']) {
  if (!largest || !bars.length) return null
  return (
    <Graph
      heading={AppStrings.income}
      caption={`${AppStrings.incomedescription}${largest}`}
      bars={bars}
    />
  )
}

type GraphProps = { heading: string; caption: string; bars: BarPoint[] }

const Graph = ({ heading, caption, bars }: GraphProps) => (
  <View>
    <TextView title={heading} style={styles.heading} role="heading" />
    <OccupationText text={caption} />
    <View
      style={[sectionStyles.card, styles.chart]}
      accessible
      role="img"
      aria-label={describe(bars)}
    >
      {/* Its bars take the focus and say nothing. */}
      <Inert isInert>
        <TrendBarChart barData={bars} />
      </Inert>
    </View>
  </View>
)

const describe = (bars: BarPoint[]) =>
  bars
    .flatMap(({ label, value }) => (value === undefined ? [] : `${label}: ${Math.round(value)}`))
    .join(', ')

const OccupationText = ({ text }: { text: string }) => (
  <View style={styles.caption}>
    <Icon iconName={iconConstants.stars02} size={24} color={AppColors.primary} />
    <TextView title={text} containerStyle={styles.shrinking} style={styles.captionText} />
  </View>
)

function Occupation({ names }: { names: readonly string[] }) {
  if (!names.length) return null
  return (
    <Card heading={AppStrings.top5ccupation} caption={AppStrings.occupationListDescription}>
      {names.map((name, index) => (
        <OccupationItem key={name} name={name} id={index} />
      ))}
    </Card>
  )
}

const OccupationItem = ({ name, id }: { name: string; id: number }) => (
  <View style={styles.occupation}>
    <TextView title={id + 1} containerStyle={styles.rank} />
    <TextView title={name} containerStyle={styles.shrinking} style={styles.name} />
  </View>
)

const householdColors = [
  AppColors.primary,
  AppColors.darkColor,
  AppColors.iconColor,
  AppColors.lightGreyColor,
]

function HouseHold({ households }: { households: Readonly<Record<string, number>> }) {
  const largest = getHouseholdMax(households)
  if (!largest) return null
  return (
    <Card
      heading={AppStrings.households}
      caption={`${AppStrings.householdsdescription} ${largest.key}`}
    >
      {getHouseholdData(households).houseHoldObject.map(({ key, value }, index) => (
        <View
          key={key}
          accessible
          role="img"
          aria-label={`${key}: ${Math.round(getHouseHoldPercentage(value))}%`}
        >
          <TextView title={key} />
          <HorizontalBar
            barColor={householdColors[index] ?? AppColors.lightGreyColor}
            barWidth={`${getHouseHoldPercentage(value)}%`}
          />
        </View>
      ))}
    </Card>
  )
}

type BarProps = { barColor: string; barWidth: `${number}%` }

const HorizontalBar = ({ barColor, barWidth }: BarProps) => (
  <View style={[styles.bar, { width: barWidth, backgroundColor: barColor }]} />
)

type CardProps = { heading: string; caption: string; children: ReactNode }

const Card = ({ heading, caption, children }: CardProps) => (
  <View style={[sectionStyles.card, styles.card]}>
    <TextView title={heading} style={styles.heading} role="heading" />
    <OccupationText text={caption} />
    <View style={styles.cardBody}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  charts: { gap: 16, marginTop: 24, paddingHorizontal: 16, alignItems: 'flex-end' },
  heading: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 20, lineHeight: 24 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  shrinking: { flexShrink: 1 },
  captionText: { fontSize: 12, lineHeight: 16, color: AppColors.iconColor },
  chart: { marginTop: 12 },
  card: { marginTop: 16, marginHorizontal: 16 },
  cardBody: { marginTop: 16 },
  occupation: { flexDirection: 'row', marginBottom: 12 },
  rank: { width: 35 },
  name: { fontFamily: FONT_FAMILY.SANS_BOLD },
  bar: { height: 12, marginTop: 8, marginBottom: 10, borderRadius: 6 },
})
