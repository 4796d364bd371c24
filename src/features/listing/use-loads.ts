import { useEffect, useState } from 'react'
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
  useEffect(() => {
    if (!isBorrowingPowerSaved) return
    dispatch(setBorrowingPowerSaved(false))
    setLoads((count) => count + 1)
  }, [isBorrowingPowerSaved, dispatch])
  return loads
}
