import { useRef } from 'react'
import type { KeyboardAwareScrollViewRef } from '#/platform/keyboard'

/** What a page hands its sections, so that they can bring a part of it into view. */
export type ScrollToPosition = (y: number) => void

/** The reference for a page's scroll view, and what scrolls it. */
export function useScroll() {
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null)
  const scrollToPosition: ScrollToPosition = (y) =>
    scrollView.current?.scrollTo({ x: 0, y, animated: true })
  return [scrollView, scrollToPosition] as const
}
