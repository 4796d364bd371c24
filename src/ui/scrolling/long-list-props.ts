import type { ReactElement } from 'react'
import type { ScrollViewProps } from 'react-native'

export type LongListProps<Row> = Pick<
  ScrollViewProps,
  'contentContainerStyle' | 'onScroll' | 'showsVerticalScrollIndicator'
> & {
  data: readonly Row[]
  /** Nobody sees the list: it makes no more rows. */
  isAsleep?: boolean
  keyExtractor: (row: Row, index: number) => string
  renderItem: (entry: { item: Row; index: number }) => ReactElement | null
  ListHeaderComponent?: ReactElement | null
  ListFooterComponent?: ReactElement | null
  ListEmptyComponent?: ReactElement | null
  /** The end has come as near as `onEndReachedThreshold` heights of the list. */
  onEndReached?: () => void
  onEndReachedThreshold?: number
}
