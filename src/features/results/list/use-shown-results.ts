import { useEffect, useState } from 'react'
import { usePageChange } from '#/core'
import { useListingSrResponse } from '#/core/state'
import { clearSrListings } from '#/features/search/listing-search-slice'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { useFurtherPages } from '#/ui/scrolling/use-further-pages'
import { LAST_PAGE } from '#/ui/search/search-navigation'
import { hasNextPage, startWith, withNextPage, withoutPage, withResults } from './shown-results'

/** The results gathered so far, and the props that let their list ask for more. */
export function useShownResults() {
  const dispatch = useAppDispatch()
  const response = useListingSrResponse()
  const { listings } = response
  const isReset = useAppSelector((state) => state.listingSearch.isResetData)
  const { execute: loadPage } = usePageChange()
  const [shown, setShown] = useState(() => startWith(listings))

  // The results on show stay until there are others: the new search may find the same ones.
  const kept = isReset ? withoutPage(shown) : shown
  const current = listings !== kept.source ? withResults(kept, listings) : kept
  if (current !== shown) setShown(current)

  // After every drawing: the screen's first search sets the mark again before it is seen cleared.
  useEffect(() => {
    if (isReset) dispatch(clearSrListings(false))
  })

  const askForPage = () => {
    if (current.isAwaited || !hasNextPage(current, response)) return false
    const next = withNextPage(current)
    setShown(next)
    loadPage({ pageNumber: next.page }).then((hasCome) => {
      if (!hasCome) setShown((now) => (now.search === next.search ? withoutPage(now, true) : now))
    })
    return true
  }

  const { search, rows, page, isAwaited } = current
  const furtherPages = useFurtherPages(`${search} ${rows.length}`, askForPage)
  const hasFurther = page > 1 && page < LAST_PAGE && (isAwaited || hasNextPage(current, response))

  return { shown: current, hasFurther, askForPage, furtherPages }
}
