import { useRef } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import type { ScrollToPosition } from '#/features/listing/use-scroll'

/** Lets a section bring its own top back into view when it folds up. */
export function useOwnTop(scrollToPosition: ScrollToPosition) {
  const top = useRef(0)
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      top.current = nativeEvent.layout.y
    },
    scrollToTop: () => {
      requestAnimationFrame(() => scrollToPosition(top.current))
    },
  }
}
