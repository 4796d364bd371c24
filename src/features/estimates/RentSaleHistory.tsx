import { useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { HistoryEntry } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { formattedCurrency } from '#/ui/display/estimate-display'
import { ContentCard } from '#/ui/sections/ContentCard'
import { Label } from '#/ui/text/Label'
import { TextView } from '#/ui/text/TextView'

type Props = {
  history: Maybe<readonly HistoryEntry[]>
  scrollToPosition: (y: number) => void
}

const collapsedCount = 4
/** Presses within this time count as one, so that a double tap does not undo itself. */
const switchDelay = 100

/** When a home was sold and let, and for how much. */
export function RentSaleHistory({ history, scrollToPosition }: Props) {
  const [isExpanded, setIsExpanded] = useState(false)
  const [isWanted, setIsWanted] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsExpanded(isWanted), switchDelay)
    return () => clearTimeout(timer)
  }, [isWanted])

  if (!history?.length) return null
  return (
    <ContentCard
      leftIconName={iconConstants.clock}
      titleText={AppStrings.rentSaleHistoryTitle}
      isDisplayShowMoreLabel={history.length > collapsedCount}
      showMore={isExpanded}
      setShowMore={setIsWanted}
      scrollToPosition={scrollToPosition}
    >
      <View style={styles.entries}>
        {history.slice(0, isExpanded ? undefined : collapsedCount).map((entry, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: entries may be alike, and none moves
          <History key={index} {...entry} />
        ))}
      </View>
    </ContentCard>
  )
}

const SOLD = 2

type HistoryProps = HistoryEntry & { containerStyle?: StyleProp<ViewStyle> }

/** One sale or lease. */
export function History({
  price,
  agencyName,
  date,
  transactionStatus,
  containerStyle,
}: HistoryProps) {
  const kind = transactionStatus === SOLD ? 'Sold' : AppStrings.leased
  const amount = price === null ? AppStrings.noInfo : `$${formattedCurrency(Number(price))}`
  return (
    <View style={[styles.entry, containerStyle]}>
      {date ? (
        <View style={styles.timeline}>
          <View style={styles.line} />
          <View style={styles.dot} />
        </View>
      ) : null}
      <View style={styles.card}>
        {date && typeof transactionStatus === 'number' ? (
          <Label text={`${kind} - ${date}`} textStyle={styles.badge} />
        ) : null}
        {price !== undefined && <TextView title={`Price: ${amount}`} style={styles.price} />}
        <TextView title={agencyName || AppStrings.noInfo} style={styles.agency} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  entries: { marginTop: 20, marginHorizontal: 16 },
  entry: { flexDirection: 'row', gap: 16 },
  timeline: { width: 12, alignItems: 'center' },
  line: { position: 'absolute', top: 0, bottom: 0, width: 2, backgroundColor: AppColors.divider },
  dot: {
    width: 12,
    height: 12,
    marginTop: 22,
    borderRadius: 6,
    backgroundColor: AppColors.primary,
  },
  card: {
    flex: 1,
    gap: 8,
    marginVertical: 6,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
  },
  badge: { fontFamily: FONT_FAMILY.SANS_MEDIUM },
  price: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
  agency: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
})
