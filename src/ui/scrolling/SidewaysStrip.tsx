import type { Ref } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'

type Props = ScrollViewProps & { ref?: Ref<ScrollView>; 'aria-label': string }

/** A row that scrolls and holds nothing to press: it takes the focus itself, for the arrow keys. */
export const SidewaysStrip = (props: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    role="group"
    tabIndex={0}
    {...props}
  />
)
