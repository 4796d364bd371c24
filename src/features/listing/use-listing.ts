import { useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { EModuleType, EToastMsg } from '#/core/enums'
import type { ListingDetailRecord, PartnerDisclaimerRecord } from '#/core/records'
import { useSetIsFrom } from '#/core/state'
import { AsyncfetchSavedProperties } from '#/features/home/home-slice'
import { fetchFriendListings } from '#/features/saved/msp-slice'
import { logError } from '#/shell/error-log'
import { NavigationService } from '#/shell/navigation'
import { getLoginToken } from '#/shell/session/token'
import { useAppDispatch } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { getListingDisclaimers, getPropertyDetails } from './listing-detail'
import { useLoads } from './use-loads'

/** Loads the listing of a screen, which closes when there is none. */
export function useListing(listingId: number | string, pageUrl?: string) {
  const dispatch = useAppDispatch()
  const setIsFrom = useSetIsFrom()
  const { key: screen } = useRoute()
  const [listing, setListing] = useState<ListingDetailRecord>()
  const [disclaimers, setDisclaimers] = useState<PartnerDisclaimerRecord>()
  const [isLoading, setIsLoading] = useState(true)
  const [hasFailed, setHasFailed] = useState(false)
  const [tries, setTries] = useState(0)
  const loads = useLoads()

  const show = useEffectEvent((data: ListingDetailRecord) => {
    setListing(data)
    setIsFrom(EModuleType.HOME)
    dispatch(fetchFriendListings())
    dispatch(AsyncfetchSavedProperties())
  })

  const leave = useEffectEvent((message: string) => {
    handleToast(message, false)
    // A refused request may have closed the screen already.
    if (NavigationService.getCurrentRoute()?.key === screen) NavigationService.goBack()
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: each count is a load of its own
  useEffect(() => {
    let isOutdated = false
    getPropertyDetails(listingId, pageUrl, getLoginToken())
      .then(({ error, data }) => {
        if (isOutdated) return
        setIsLoading(false)
        if (data) show(data)
        else if (error === EToastMsg.listingNotFound) leave(error)
        else setHasFailed(true)
        if (!data || data.withdrawnOrLeasedDetails) return
        // They stay apart: another record of the listing would be drawn and reported once more.
        getListingDisclaimers(data).then((texts) => isOutdated || setDisclaimers(texts))
      })
      .catch((error) => logError({ error, eventName: '/ListingDetails/loadListing' }))
    return () => {
      isOutdated = true
    }
  }, [listingId, pageUrl, loads, tries])

  const tryAgain = () => {
    setHasFailed(false)
    setIsLoading(true)
    setTries(tries + 1)
  }

  return { listing, disclaimers, isLoading, hasFailed, tryAgain }
}
