import { useRef } from 'react'
import { useMomentumStart } from '#/ui/scroll-moves'

/**
 * Props of a list that grows. Its end comes near while it is laid out too, so a page is asked for
 * only after the user has set the list going, and one at most each time. `askForPage` tells whether
 * it has asked for one.
 */
export function useFurtherPages(askForPage: () => boolean) {
  const state = useRef({ isLocked: true, isAtEnd: false })

  const onEndReached = () => {
    const { current } = state
    // Lists tell of their end once: who drags slowly to it is served with the next push.
    current.isAtEnd = current.isLocked
    if (!current.isLocked) current.isLocked = askForPage()
  }

  const momentum = useMomentumStart(() => {
    const { current } = state
    current.isLocked = false
    if (current.isAtEnd) onEndReached()
  })

  return { onEndReached, onEndReachedThreshold: 1, ...momentum }
}
