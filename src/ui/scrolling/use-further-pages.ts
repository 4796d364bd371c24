import { useRef } from 'react'
import type { NativeScrollEvent } from 'react-native'
import { useMomentumStart } from './scroll-moves'

/**
 * Props of a list that grows. Its end comes near while it is laid out too, so a page is asked for
 * only after the user has set the list going, and one at most each time. `rowsKey` changes when
 * other rows arrive; `askForPage` tells whether it has asked for one.
 */
export function useFurtherPages(rowsKey: string, askForPage: () => boolean) {
  const state = useRef<{ isLocked: boolean; endOf?: string }>({ isLocked: true })

  const onEndReached = () => {
    const { current } = state
    // Lists tell of their end once: who drags slowly to it is served with the next push.
    current.endOf = current.isLocked ? rowsKey : undefined
    if (!current.isLocked) current.isLocked = askForPage()
  }

  const momentum = useMomentumStart(({ nativeEvent }) => {
    const { current } = state
    current.isLocked = false
    if (current.endOf === rowsKey && isNearEnd(nativeEvent)) onEndReached()
  }, rowsKey)

  return { onEndReached, onEndReachedThreshold: 1, ...momentum }
}

const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height - contentOffset.y <= 2 * layoutMeasurement.height
