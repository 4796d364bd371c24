import { useRef } from 'react'
import type { LayoutChangeEvent, ScrollView } from 'react-native'
import { readTop } from '#/ui/scrolling/layout-top'

/** Lets the tabs of a page jump to its sections, which tell where they lie when they are laid out. */
export function useSections() {
  const scrollView = useRef<ScrollView>(null)
  const tops = useRef(new Map<string, () => number>())
  /** A long page is built in steps: a tab may be pressed before its section is there. */
  const awaited = useRef('')

  const scrollToSection = (title: string) => {
    const key = title.toUpperCase()
    const getTop = tops.current.get(key)
    awaited.current = getTop ? '' : key
    scrollView.current?.scrollTo({ x: 0, y: getTop?.() ?? 0, animated: true })
  }

  const onSectionLayout = (title: string) => (event: LayoutChangeEvent) => {
    const key = title.toUpperCase()
    tops.current.set(key, readTop(event))
    if (awaited.current === key) scrollToSection(key)
  }

  return { scrollView, scrollToSection, onSectionLayout }
}
