import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { setBorrowingPowerSaved } from '#/shell/store/global-slice'

/**
 * Counts how often a property's page has to load anew: what comes with the property tells how its
 * price stands to what the user can spend. A page below others waits until it is in front again.
 */
export function useLoads(): number {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const isBorrowingPowerSaved = useAppSelector(({ global }) => global.borrowingPowerSaved)
  const changes = useAppSelector(({ global }) => global.budgetChanges)
  const [seen, setSeen] = useState({ changes, loads: 0 })
  if (isFocused && changes !== seen.changes) setSeen({ changes, loads: seen.loads + 1 })

  useEffect(() => {
    if (isFocused && isBorrowingPowerSaved) dispatch(setBorrowingPowerSaved(false))
  }, [isFocused, isBorrowingPowerSaved, dispatch])
  return seen.loads
}
