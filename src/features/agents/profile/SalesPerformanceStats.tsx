import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { HEIGHT } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { TextView } from '#/ui/TextView'
import { formatPrice, getActivityText, type PerformanceFigures } from './performance-figures'
import { profileStyles } from './profile-styles'

type Props = {
  /** Whose figures they are. */
  agencyName: string
  figures: PerformanceFigures
}

/** The last 12 months of an agent or an agency at a glance. */
export const SalesPerformanceStats = ({ agencyName, figures }: Props) => (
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
    <View style={styles.figures}>
      <Figure label="Properties sold" value={String(figures.propertiesSold)} />
      <Figure label="Median sale price" value={formatPrice(figures.medianSalePrice)} />
      <Figure label="Median days advertised" value={String(figures.medianDaysAdvertised)} />
    </View>
  </View>
)

const Figure = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.figure}>
    <TextView title={label} style={styles.label} />
    <TextView title={value} style={styles.value} />
  </View>
)

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', gap: 8 },
  figure: {
    flex: 1,
    justifyContent: 'space-between',
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: AppColors.whiteShade1,
  },
  label: { fontSize: 13, lineHeight: 18, color: AppColors.iconColor },
  value: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: HEIGHT > 700 ? 14 : 16, lineHeight: 20 },
})
