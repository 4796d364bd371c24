import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useAppSelector } from '#/shell/store'
import type { EListingSrTabs } from '#/ui/search/search-navigation'
import { type DayPage, describeSearch } from './day-list'

type Options = {
  tab: EListingSrTabs
  selectedDate: string
  loadPage: (page: number) => Promise<DayPage<unknown> | undefined>
  onLoaded: (answer: DayPage<unknown> | undefined) => void
}

/**
 * Loads the homes of the day each time the search, its places, its filter or the day is another one.
 * A tab in the background waits until it is opened again.
 */
export function useFirstPage({ tab, selectedDate, loadPage, onLoaded }: Options) {
  const isCurrent = useAppSelector((state) => state.listingSearch.route === tab)
  const search = useAppSelector((state) => describeSearch(state, selectedDate))
  const wanted = `${useResetCount()} ${search}`
  const [loaded, setLoaded] = useState('')
  const asked = useRef('')

  const load = useEffectEvent(async () => {
    asked.current = wanted
    const answer = await loadPage(1)
    if (asked.current !== wanted) return
    asked.current = ''
    setLoaded(wanted)
    onLoaded(answer)
  })

  useEffect(() => {
    if (isCurrent && loaded !== wanted && asked.current !== wanted) load()
  }, [isCurrent, loaded, wanted])

  return { isLoading: loaded !== wanted, reload: () => setLoaded('') }
}

/** How often the results were started anew, be it for the same places. */
function useResetCount(): number {
  const isReset = useAppSelector((state) => state.listingSearch.isResetData)
  const [seen, setSeen] = useState({ isReset, count: 0 })
  if (isReset !== seen.isReset) setSeen({ isReset, count: seen.count + (isReset ? 1 : 0) })
  return seen.count
}
