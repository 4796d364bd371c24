import { useEffect, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/** Browsers tell nothing of momentum: a scroll has ended when none follows for this long. */
const pause = 150

/**
 * Props of a scrolling view: tells each time that the user has set it going, and again when an
 * unbroken scroll goes on into other rows, since nothing is told of a push at the very end.
 */
export function useMomentumStart(
  tell: (move: NativeSyntheticEvent<NativeScrollEvent>) => void,
  rowsKey = '',
) {
  const last = useRef({ time: 0, rowsKey })
  return {
    onScroll(move: NativeSyntheticEvent<NativeScrollEvent>) {
      const now = { time: Date.now(), rowsKey }
      const { time, rowsKey: lastRows } = last.current
      last.current = now
      if (now.time - time > pause || rowsKey !== lastRows) tell(move)
    },
  }
}

/** Props of a strip scrolled sideways: tells where it has come to rest. */
export function useScrollRest(tell: (offset: number) => void) {
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(rest.current), [])
  return {
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      clearTimeout(rest.current)
      rest.current = setTimeout(() => tell(nativeEvent.contentOffset.x), pause)
    },
  }
}

type Move = { target: unknown; currentTarget: unknown; stopPropagation: () => void }

/** A pager in a browser turns at any sideways move, also at one that scrolls a strip in it. */
function keepFromPager(move: Move) {
  let element = move.target
  while (element instanceof HTMLElement && element !== move.currentTarget) {
    const isStrip = element.scrollWidth > element.clientWidth
    if (isStrip && getComputedStyle(element).overflowX === 'auto') return move.stopPropagation()
    element = element.parentElement
  }
}

/** Props of the view around a pager: it turns when swiped, unless a strip in it is scrolled so. */
export const pagerFrame = {
  style: { flex: 1, touchAction: 'pan-y' },
  onTouchMove: keepFromPager,
  onMouseMove: keepFromPager,
}
