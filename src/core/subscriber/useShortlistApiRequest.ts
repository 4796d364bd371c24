import { useState } from 'react'
import { useSharedService } from '../contexts'
import { isSessionOver, reportFailure } from '../failures'
import type { ShortlistAnswer, ShortlistChange } from './records'

/**
 * Sends changes of the shortlist and leaves the rest to the caller: `loading` stays on after an
 * answer until the caller has done its own part.
 */
export function useShortlistApiRequest() {
  const { toasterService, authorizedService, subscriberService } = useSharedService()
  const [loading, setLoading] = useState(false)

  const send = async (request: () => Promise<ShortlistAnswer>) => {
    setLoading(true)
    try {
      return await request()
    } catch (problem) {
      reportFailure(problem, authorizedService, toasterService)
      if (isSessionOver(problem)) setLoading(false)
      return undefined
    }
  }

  return {
    addShortlistProperty: (change: ShortlistChange) =>
      send(() => subscriberService.addPropertyToShortlist(change)),
    removeShortlistProperty: (change: ShortlistChange) =>
      send(() => subscriberService.removePropertyFromShortlist(change)),
    loading,
    setLoading,
  }
}
