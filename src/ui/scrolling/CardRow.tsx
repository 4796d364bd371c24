import { type ReactElement, useState } from 'react'
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native'

type Props<Item> = {
  data: readonly Item[]
  renderCard: (item: Item) => ReactElement
  getKey: (item: Item, index: number) => string
  cardWidth: number
  /** Between two cards. */
  gap: number
  /** Where a card comes to rest: in the middle, or at the left edge. */
  rest?: 'center' | 'start'
}

/** Cards side by side, of which a swipe brings the next one. */
export function CardRow<Item>({
  data,
  renderCard,
  getKey,
  cardWidth,
  gap,
  rest = 'center',
}: Props<Item>) {
  const { width } = useWindowDimensions()
  const firstStop = rest === 'center' ? (width - cardWidth) / 2 - inset : 0
  const stops = data.map((_, index) => Math.max(0, index * (cardWidth + gap) - firstStop))
  // Only the cards nearby are drawn. The page would jump when the tallest one leaves them.
  const [tallest, setTallest] = useState({ data, height: 0 })
  const minHeight = tallest.data === data ? tallest.height : 0

  return (
    <FlatList
      horizontal
      data={data}
      renderItem={({ item }) => renderCard(item)}
      keyExtractor={getKey}
      snapToOffsets={stops}
      disableIntervalMomentum
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      initialNumToRender={Math.ceil(width / (cardWidth + gap))}
      windowSize={3}
      onScroll={({ nativeEvent }) => {
        const { height } = nativeEvent.contentSize
        if (height > minHeight) setTallest({ data, height })
      }}
      contentContainerStyle={[styles.cards, { gap, minHeight }]}
    />
  )
}

const inset = 16

const styles = StyleSheet.create({
  // Room for the shadows, which a list cuts off at its edges.
  cards: { paddingHorizontal: inset, paddingTop: 8, paddingBottom: 12 },
})
