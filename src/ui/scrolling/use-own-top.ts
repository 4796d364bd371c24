import { useRef } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { readTop } from './layout-top'

/** Lets a section bring its own top back into view when it folds up. */
export function useOwnTop(scrollToPosition?: (y: number) => void) {
  const getTop = useRef<() => number>(() => 0)
  return {
    onLayout: (event: LayoutChangeEvent) => {
      getTop.current = readTop(event)
    },
    scrollToTop: () => {
      requestAnimationFrame(() => scrollToPosition?.(getTop.current()))
    },
  }
}
