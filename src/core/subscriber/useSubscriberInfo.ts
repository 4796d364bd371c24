/*
 * Loads the subscriber's record on mount if a user is stored, and hands out `getSubscriberInfo`
 * for loading it again. A failure is reported and leaves the record already held in place.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { KOR_USER } from '#/shell/session-keys'
import { useSharedService } from '../contexts'
import { isSessionOver, reportFailure } from '../failures'
import type { SubscriberInfoRecord } from './records'

/** The signed-in user's shortlist, with the friends who share theirs. */
export function useSubscriberInfo() {
  const { storageService, authorizedService, toasterService, subscriberService } =
    useSharedService()
  const [subscriberInfo, setSubscriberInfo] = useState<SubscriberInfoRecord>()
  const [loading, setLoading] = useState(false)

  const getSubscriberInfo = async (): Promise<void> => {
    setLoading(true)
    try {
      const { data } = await subscriberService.getSubscriberPropertyDetails()
      // An answer without `data` clears the record loaded before.
      setSubscriberInfo(data)
      setLoading(false)
    } catch (problem) {
      reportFailure(problem, authorizedService, toasterService)
      if (isSessionOver(problem)) setLoading(false)
    }
  }

  const loadAtFirst = useEffectEvent(() => {
    // Any text that is not empty will do; it is not parsed here.
    if (storageService.getItem(KOR_USER)) getSubscriberInfo()
  })
  // Runs on mount and not on a later sign-in, which needs a call of `getSubscriberInfo`.
  useEffect(() => loadAtFirst(), [])

  return { subscriberInfo, loading, getSubscriberInfo }
}
