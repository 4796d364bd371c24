import { useEffect, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

/** Browsers tell nothing of momentum: a scroll has ended when none follows for this long. */
const pause = 150

/** Props of a scrolling view: tells each time that the user has set it going. */
export function useMomentumStart(tell: (move: NativeSyntheticEvent<NativeScrollEvent>) => void) {
  const lastMove = useRef(0)
  return {
    onScroll(move: NativeSyntheticEvent<NativeScrollEvent>) {
      const now = Date.now()
      if (now - lastMove.current > pause) tell(move)
      lastMove.current = now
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
