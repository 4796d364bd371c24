import { StyleSheet, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import type { Maybe } from '#/ui/api-record'
import { TextView } from '#/ui/TextView'
import type { AuctionWeekRecord } from './auction-records'
import { getWeekCounts, removePercentagefromString } from './auction-texts'

/** How the auctions of a week ended: the share that sold, and the numbers behind it. */
export const ClearingRates = ({ week }: { week: Maybe<AuctionWeekRecord> }) => (
  <View style={styles.tiles}>
    <View style={styles.tile}>
      <ClearanceRing percentage={removePercentagefromString(week?.clearanceRate) ?? 0} />
      <TextView title={AppStrings.cleranceRateHeading} style={styles.caption} />
    </View>
    {getWeekCounts(week).map(({ title, count }) => (
      <View key={title} style={styles.tile}>
        <TextView title={title} style={styles.title} />
        <TextView title={String(count)} style={styles.count} />
      </View>
    ))}
  </View>
)

const radius = 50
const strokeWidth = 7
const lineRadius = radius - strokeWidth / 2
const circumference = 2 * Math.PI * lineRadius
const line = { cx: radius, cy: radius, r: lineRadius, strokeWidth, fill: 'none' }

/** Fills clockwise from the top. */
function ClearanceRing({ percentage }: { percentage: number }) {
  const fraction = Math.min(1, Math.max(0, percentage / 100))
  return (
    <View style={styles.ring}>
      <Svg width={2 * radius} height={2 * radius}>
        <Circle {...line} stroke={AppColors.secondry} strokeOpacity={0.5} />
        <Circle
          {...line}
          stroke={AppColors.primary}
          strokeDasharray={[circumference, circumference]}
          strokeDashoffset={circumference * (1 - fraction)}
          transform={`rotate(-90, ${radius}, ${radius})`}
        />
      </Svg>
      <View style={styles.middle}>
        {/* The ring does not grow with the text. */}
        <TextView title={`${percentage}%`} style={styles.percentage} maxFontSizeMultiplier={1} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  tiles: { gap: 16 },
  tile: {
    alignItems: 'center',
    padding: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.secondry,
    backgroundColor: AppColors.white,
  },
  ring: { width: 2 * radius, height: 2 * radius, marginTop: 8 },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  percentage: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 24, color: AppColors.darkColor },
  caption: {
    marginVertical: 8,
    fontFamily: FONT_FAMILY.SANS_BOLD,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    color: AppColors.darkColor,
  },
  title: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: AppColors.iconColor },
  count: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 24, lineHeight: 32 },
})
