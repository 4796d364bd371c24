import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { HEIGHT } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { TextView } from '#/ui/text/TextView'
import { formatPrice, getActivityText, type PerformanceFigures } from './performance-figures'
import { profileStyles } from './profile-styles'

const figureSize = HEIGHT > 700 ? 14 : 16

type Props = {
  /** Whose figures they are. */
  agencyName: string
  figures: PerformanceFigures
}

/** The last 12 months of an agent or an agency at a glance. */
export function SalesPerformanceStats({ agencyName, figures }: Props) {
  const { fontScale, width } = useWindowDimensions()
  // Three cards in a row hold prices in millions from 26 letters' width on.
  const cardWidth = fontScale > 1 || width < 26 * figureSize ? '100%' : '30%'
  const cards = [
    ['Properties sold', String(figures.propertiesSold)],
    ['Median sale price', formatPrice(figures.medianSalePrice)],
    ['Median days advertised', String(figures.medianDaysAdvertised)],
  ]

  return (
    <View style={profileStyles.card}>
      <TextView
        title={AppStrings.salePerformanceStatsHeading}
        style={profileStyles.heading}
        role="heading"
      />
      <TextView
        title={getActivityText(agencyName, figures.propertiesSold, figures.propertiesLeased)}
        style={profileStyles.text}
      />
      <View style={styles.cards}>
        {cards.map(([label, value]) => (
          <View key={label} style={[styles.card, { flexBasis: cardWidth }]}>
            <TextView title={label} style={styles.label} />
            <TextView title={value} style={styles.value} />
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  card: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: AppColors.whiteShade1,
  },
  label: { fontSize: 13, lineHeight: 18, color: AppColors.iconColor },
  value: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: figureSize, lineHeight: 20 },
})
