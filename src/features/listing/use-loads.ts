import { useEffect, useRef, useState } from 'react'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { setBorrowingPowerSaved } from '#/shell/store/global-slice'

/**
 * Counts how often a property's page has to load anew: it shows what the borrowing-power calculator
 * has saved, which comes with the property.
 */
export function useLoads(): number {
  const dispatch = useAppDispatch()
  const [loads, setLoads] = useState(0)
  const isBorrowingPowerSaved = useAppSelector(({ global }) => global.borrowingPowerSaved)
  /** The page's first load brings what was saved before it opened. */
  const wasSavedBefore = useRef(isBorrowingPowerSaved)
  useEffect(() => {
    if (!isBorrowingPowerSaved) return
    dispatch(setBorrowingPowerSaved(false))
    if (!wasSavedBefore.current) setLoads((count) => count + 1)
    wasSavedBefore.current = false
  }, [isBorrowingPowerSaved, dispatch])
  return loads
}
