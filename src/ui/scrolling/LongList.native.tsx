import { FlashList } from '@shopify/flash-list'
import type { LongListProps } from './long-list-props'

/** A list of many tall rows. It never makes more of them than it shows. */
export const LongList = <Row,>({ isAsleep: _, ...props }: LongListProps<Row>) => (
  <FlashList {...props} />
)
