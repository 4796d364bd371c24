import { useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native'
import { WIDTH } from '#/theme/device-constants'
import { useScrollRest } from './scroll-moves'

/**
 * For a strip of pictures as wide as the window: the one in view, which has to be there while the
 * strip still moves, since quick swipes leave it no rest. Tells the one that the strip rests at.
 */
export function usePictureScroll(tellRest: (index: number) => void) {
  const [inView, setInView] = useState(0)
  const toIndex = (offset: number) => Math.round(offset / WIDTH)
  const rest: Pick<ScrollViewProps, 'onScroll' | 'onMomentumScrollEnd'> = useScrollRest((offset) =>
    tellRest(toIndex(offset)),
  )
  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const reached = toIndex(event.nativeEvent.contentOffset.x)
    if (reached !== inView) setInView(reached)
    rest.onScroll?.(event)
  }
  return { inView, scrolling: { ...rest, onScroll } }
}
