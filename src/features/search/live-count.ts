import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { logError } from '#/shell/error-log'
import { useAppDispatch } from '#/shell/store'
import { AppStrings } from '#/theme/strings'
import { type CountScope, getCountBody } from './filter-rules'
import { getSearchFilterCount } from './filter-slice'
import type { PanelFilter } from './listing-filter'

/** Asks for the number of homes once the filter and the places have rested for a moment. */
export function useLiveCount(filter: PanelFilter, scope: CountScope): void {
  const dispatch = useAppDispatch()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  // Hosts may make the list anew whenever they draw, and each count makes them draw.
  const [places, setPlaces] = useState(scope.selectedProperties)
  if (JSON.stringify(places) !== JSON.stringify(scope.selectedProperties)) {
    setPlaces(scope.selectedProperties)
  }

  const count = useEffectEvent((counted: PanelFilter, selectedProperties: typeof places) => {
    try {
      dispatch(getSearchFilterCount(getCountBody(counted, { ...scope, selectedProperties })))
    } catch (error) {
      logError({ error, eventName: '/FilterComponent/fetchCounts' })
    }
  })

  // A count under way is asked for even if the panel closes: the next one opens with it.
  useEffect(() => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => count(filter, places), AppStrings.debounceTimer)
  }, [filter, places])
}
