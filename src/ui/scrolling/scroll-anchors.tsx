import { createContext, type ReactNode, useContext, useState } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { readTop } from './layout-top'
import type { ScrollToPosition } from './use-scroll'

type Section =
  | 'calculateLayoutForAgent'
  | 'calculateLayoutForPriceGuide'
  | 'homeEnergyLayout'
  | 'repayments'
  | 'suburbTrend'

const PageAnchors = createContext<ReturnType<typeof createAnchors> | undefined>(undefined)

/** Goes around a page, and keeps the places of its sections for as long as it is open. */
export function ScrollAnchors({ children }: { children: ReactNode }) {
  const [anchors] = useState(createAnchors)
  return <PageAnchors value={anchors}>{children}</PageAnchors>
}

/** Tells the page where a section lies. Gives what the section calls on layout. */
export function useScrollAnchor(section: Section) {
  // A form may stand on a page of its own, where nothing jumps to it.
  const anchors = useContext(PageAnchors)
  return (event: LayoutChangeEvent) => {
    // A page that is hidden lays everything out at its top.
    if (event.nativeEvent.layout.y > 0) anchors?.tell(section, readTop(event))
  }
}

/** Gives what brings a section into view, as soon as the page has built it. */
export function useScrollToSection(scrollToPosition: ScrollToPosition) {
  const anchors = useContext(PageAnchors)
  if (!anchors) throw new Error('A page that jumps to its sections needs ScrollAnchors around it')
  return (section: Section, distance = 0) =>
    anchors.whenBuilt(section, (top) => scrollToPosition(top + distance))
}

/** Whether the page has been scrolled to the section, or past it, with what its scroll view needs. */
export function useHasReached(section: Section) {
  const anchors = useContext(PageAnchors)
  const [hasReached, setHasReached] = useState(false)
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent
    const middle = contentOffset.y + layoutMeasurement.height / 2
    setHasReached(middle > (anchors?.topOf(section) ?? Number.POSITIVE_INFINITY))
  }
  return { hasReached, scrolling: { onScroll, scrollEventThrottle: 100 } }
}

function createAnchors() {
  const tops = new Map<Section, () => number>()
  let awaited: { section: Section; jump: (top: number) => void } | undefined
  return {
    topOf: (section: Section) => tops.get(section)?.(),
    tell(section: Section, getTop: () => number) {
      tops.set(section, getTop)
      if (awaited?.section !== section) return
      awaited.jump(getTop())
      awaited = undefined
    },
    whenBuilt(section: Section, jump: (top: number) => void) {
      const getTop = tops.get(section)
      awaited = getTop ? undefined : { section, jump }
      if (getTop) jump(getTop())
    },
  }
}
