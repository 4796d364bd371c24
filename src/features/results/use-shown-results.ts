import { useEffect, useState } from 'react'
import { usePageChange } from '#/core'
import { useListingSrResponse, useReadSearchState } from '#/core/state'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { clearSrListings } from './listing-search-slice'
import { hasNextPage, startWith, withNextPage, withoutPage, withResults } from './shown-results'
import { useFurtherPages } from './use-further-pages'

/** The results gathered so far, and the props that let their list ask for more. */
export function useShownResults() {
  const dispatch = useAppDispatch()
  const readSearch = useReadSearchState()
  const { listings, filterTotal } = useListingSrResponse()
  const isReset = useAppSelector((state) => state.listingSearch.isResetData)
  const { execute: loadPage } = usePageChange()
  const [shown, setShown] = useState(() => startWith(listings ?? []))

  // The results on show stay until there are others: the new search may fail.
  const kept = isReset ? withoutPage(shown) : shown
  const current = listings && listings !== kept.source ? withResults(kept, listings) : kept
  if (current !== shown) setShown(current)

  useEffect(() => {
    if (isReset) dispatch(clearSrListings(false))
  }, [dispatch, isReset])

  const furtherPages = useFurtherPages(() => {
    if (!hasNextPage(shown, filterTotal)) return false
    const next = withNextPage(shown)
    setShown(next)
    loadPage({ pageNumber: next.page }).then(() => {
      if (readSearch().appliedFilters.page === next.page) return
      setShown(withoutPage)
      furtherPages.onEndReached()
    })
    return true
  })

  return { shown: current, furtherPages }
}
