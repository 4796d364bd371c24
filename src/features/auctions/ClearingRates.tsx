/*
 * Stacks one tile with the clearance rate as a ring and one tile for each count that
 * `getWeekCounts` gives for the week. The week may be missing: the rate then falls back to 0, so
 * the ring is empty and reads "0%". The rate is turned from text into the number that the ring
 * needs. Titles serve as React keys, so two counts of a week must not share one.
 */
import { StyleSheet, View } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { numberWithCommas } from '#/ui/display/formats'
import { TextView } from '#/ui/text/TextView'
import type { AuctionWeekRecord } from './auction-records'
import { getWeekCounts, removePercentagefromString } from './auction-texts'
import { CircleProgress } from './CircleProgress'

/** How the auctions of a week ended: the share that sold, and the numbers behind it. */
export const ClearingRates = ({ week }: { week: Maybe<AuctionWeekRecord> }) => (
  <View style={styles.tiles}>
    <View style={styles.tile}>
      <CircleProgress
        value={removePercentagefromString(week?.clearanceRate) ?? 0}
        radius={50}
        strokeWidth={7}
      />
      <TextView title={AppStrings.cleranceRateHeading} style={styles.caption} />
    </View>
    {getWeekCounts(week).map(({ title, count }) => (
      <View key={title} style={styles.tile}>
        <TextView title={title} style={styles.title} />
        <TextView title={numberWithCommas(count)} style={styles.count} />
      </View>
    ))}
  </View>
)

/**
 * The gap sits on the container, so the spacing holds for whatever number of counts there is. The
 * ring's tile and the count tiles share one style and change together.
 */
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
