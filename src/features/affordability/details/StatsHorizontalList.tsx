import { useEffect, useRef } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { SidewaysStrip } from '#/ui/scrolling/SidewaysStrip'
import { TextView } from '#/ui/text/TextView'
import type { StatTileItem } from './suburb-figures'

type Props = { title: string; items: readonly StatTileItem[] }

/** Figures side by side. New ones are shown from the first on. */
export function StatsHorizontalList({ title, items }: Props) {
  const row = useRef<ScrollView>(null)
  const values = items.map(({ value }) => value).join()

  // biome-ignore lint/correctness/useExhaustiveDependencies(values): see above
  useEffect(() => row.current?.scrollTo({ x: 0, animated: true }), [values])

  return (
    <View style={styles.section}>
      <TextView title={title} style={styles.title} role="heading" />
      <SidewaysStrip
        ref={row}
        aria-label={title}
        style={styles.row}
        contentContainerStyle={styles.tiles}
      >
        {items.map((item) => (
          <Tile key={item.key} item={item} />
        ))}
      </SidewaysStrip>
    </View>
  )
}

const Tile = ({ item: { value, subtitle, trend } }: { item: StatTileItem }) => (
  <View style={styles.tile}>
    <TextView
      title={trend ? `${value} ${arrows[trend]}` : value}
      style={[styles.value, trend && styles[trend]]}
    />
    <TextView title={subtitle} style={styles.subtitle} />
  </View>
)

const arrows = { positive: '↑', negative: '↓' }

/** The row reaches to the edges of the screen, past the margin of the page. */
const margin = 16

const styles = StyleSheet.create({
  section: { gap: 12 },
  title: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 18, lineHeight: 24 },
  row: { marginHorizontal: -margin },
  tiles: { gap: 12, paddingHorizontal: margin },
  tile: {
    width: 164,
    minHeight: 110,
    justifyContent: 'center',
    gap: 6,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.divider,
  },
  value: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 20, lineHeight: 26 },
  positive: { color: AppColors.greencolor },
  negative: { color: AppColors.redColor },
  subtitle: { fontSize: 14, lineHeight: 20, color: AppColors.subTitleGray },
})
