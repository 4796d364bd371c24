import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { Breathing } from '#/ui/states/Breathing'

type Props = {
  cardCount: number
  /** That of the picture, and those of the texts in quarters of a line. */
  itemsHeight: readonly number[]
  showHeader?: boolean
  headerHeight?: number
  style?: StyleProp<ViewStyle>
}

/** The picture and the three texts of a property card. */
export const skeletonSizes = [200, 4, 4, 8] as const

/** Holds the place of a list of property cards that loads. */
export const VerticalCardStackSkeleton = ({
  cardCount,
  itemsHeight: [pictureHeight = 0, ...textHeights],
  showHeader = false,
  headerHeight = 40,
  style,
}: Props) => (
  <Breathing style={[styles.stack, style]}>
    {showHeader && <View style={[styles.bar, { height: headerHeight }]} />}
    {Array.from({ length: cardCount }, (_, card) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the cards are all alike
      <View key={card} style={styles.card}>
        <View style={[styles.picture, { height: pictureHeight }]} />
        {textHeights.map((height, text) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: see above
          <View key={text} style={[styles.bar, styles.text, { height: 4 * height }]} />
        ))}
      </View>
    ))}
  </Breathing>
)

const styles = StyleSheet.create({
  stack: { gap: 12, padding: 12 },
  card: {
    gap: 12,
    paddingBottom: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.secondry,
    overflow: 'hidden',
  },
  picture: { backgroundColor: AppColors.grayShade1 },
  bar: { borderRadius: 4, backgroundColor: AppColors.grayShade1 },
  text: { marginHorizontal: 12 },
})
