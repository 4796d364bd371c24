import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { readTop } from './layout-top'

type Section =
  | 'calculateLayoutForAgent'
  | 'calculateLayoutForPriceGuide'
  | 'homeEnergyLayout'
  | 'repayments'
  | 'suburbTrend'

/** What gives the places of the sections that the page on show has built. */
const anchors = new Map<Section, () => number>()

let awaited: { section: Section; jump: () => void } | undefined

/** A page that opens has none of its sections yet. */
export function forgetAnchors(): void {
  anchors.clear()
  awaited = undefined
}

/** Brings a section into view, as soon as the page has built it. */
export function scrollToSection(
  section: Section,
  scrollToPosition: (y: number) => void,
  distance = 0,
): void {
  const jump = () => scrollToPosition((anchors.get(section)?.() ?? 0) + distance)
  awaited = anchors.has(section) ? undefined : { section, jump }
  if (!awaited) jump()
}

function tell(section: Section, getTop: () => number): void {
  anchors.set(section, getTop)
  if (awaited?.section !== section) return
  awaited.jump()
  awaited = undefined
}

/** Tells the page on show where a section lies. Gives what the section calls on layout. */
export function useScrollAnchor(section: Section) {
  const navigation = useNavigation()
  const getTop = useRef<() => number>(undefined)

  // Another page may have told its own places meanwhile.
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (getTop.current) tell(section, getTop.current)
      }),
    [navigation, section],
  )

  return (event: LayoutChangeEvent) => {
    // A form on a page of its own, or a page that is hidden.
    if (event.nativeEvent.layout.y <= 0) return
    getTop.current = readTop(event)
    tell(section, getTop.current)
  }
}
