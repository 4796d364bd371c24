import {
  type CSSProperties,
  memo,
  startTransition,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react'
import { ScrollView } from 'react-native'
import type { LongListProps } from './long-list-props'

/** A row all but fills the first window; the rest follows in the pauses of the browser. */
const firstRows = 1

/**
 * A list of many tall rows. Browsers scroll what stands there already without any script, and leave
 * out by themselves what is far from the window: rows made while scrolling would come too late.
 */
export function LongList<Row>({
  data,
  isAsleep = false,
  keyExtractor,
  renderItem,
  ListHeaderComponent,
  ListFooterComponent,
  ListEmptyComponent,
  onEndReached,
  onEndReachedThreshold = 0.5,
  ...scrolling
}: LongListProps<Row>) {
  const [followed, setFollowed] = useState(0)
  const list = useRef<ScrollView>(null)
  const end = useRef<HTMLDivElement>(null)
  const made = isAsleep ? followed : Math.max(followed, firstRows)
  const isWhole = made >= data.length

  useEffect(() => {
    if (!isWhole && !isAsleep) startTransition(() => setFollowed(made + 1))
  }, [made, isWhole, isAsleep])

  const tellEnd = useEffectEvent(() => onEndReached?.())

  // Watched anew with every page, so that an end that is still near is told again.
  // biome-ignore lint/correctness/useExhaustiveDependencies(data.length): see above
  useEffect(() => {
    if (!end.current || !isWhole) return
    const watch = new IntersectionObserver(([entry]) => entry?.isIntersecting && tellEnd(), {
      root: list.current?.getScrollableNode(),
      rootMargin: `0px 0px ${100 * onEndReachedThreshold}% 0px`,
    })
    watch.observe(end.current)
    return () => watch.disconnect()
  }, [data.length, isWhole, onEndReachedThreshold])

  return (
    <ScrollView {...scrolling} ref={list}>
      {ListHeaderComponent}
      {data.slice(0, made).map((item, index) => (
        <ListRow
          key={keyExtractor(item, index)}
          item={item}
          index={index}
          renderItem={renderItem as LongListProps<unknown>['renderItem']}
        />
      ))}
      <div ref={end} />
      {data.length === 0 && ListEmptyComponent}
      {ListFooterComponent}
    </ScrollView>
  )
}

type RowProps = {
  item: unknown
  index: number
  renderItem: LongListProps<unknown>['renderItem']
}

const ListRow = memo(function ListRow({ renderItem, ...entry }: RowProps) {
  return <div style={rowStyle}>{renderItem(entry)}</div>
})

const rowStyle: CSSProperties = {
  contentVisibility: 'auto',
  containIntrinsicSize: 'auto 570px',
}
