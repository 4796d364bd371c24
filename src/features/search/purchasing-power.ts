import { useEffect, useEffectEvent, useState } from 'react'
import { EToastMsg, useSharedService } from '#/core'
import type { LocationRecord } from '#/core/records'

/** The most that the signed-in user can pay, as kept on the web page that reckons it. */
export type PurchasingPower = {
  maxPurchasingPower: number
  /** The code of a state; Western Australia has one for its capital and one for the rest. */
  location?: string
  purchasePowerLoanDetails?: { state?: string }
  updatedAt?: string
}

/** Without an amount when the user has saved no result. */
type SavedResult = { maxPurchasePower?: number; calculatorMetrics?: string; updatedAt?: string }

/** Gives the saved amount, once it has been fetched, and the function that fetches it. */
export function usePurchasingPowerData() {
  const { httpService, configService, subscriberService, toasterService } = useSharedService()
  const [purchasingPowerData, setPurchasingPowerData] = useState<PurchasingPower>()

  const fetchPurchasingPower = async () => {
    if (!subscriberService.isLoggedIn()) return
    try {
      const path = configService.getApiPaths().getPurchasingPowerMetrics
      const { data } = await httpService.get<{ data?: SavedResult }>({ path })
      setPurchasingPowerData(readResult(data))
    } catch (problem) {
      // The end of a session is dealt with by the request itself.
      if ((problem as { status?: number } | undefined)?.status === 401) return
      toasterService.customToaster(EToastMsg.purchasingPowerFailedToGet, 'error')
    }
  }

  return { purchasingPowerData, fetchPurchasingPower }
}

/** The saved amount, fetched anew by everything that shows it. */
export function usePurchasingPowerForPriceFilter() {
  const { purchasingPowerData, fetchPurchasingPower } = usePurchasingPowerData()
  const load = useEffectEvent(fetchPurchasingPower)
  useEffect(() => {
    load()
  }, [])
  return { purchasingPowerData }
}

function readResult(saved: SavedResult | undefined): PurchasingPower | undefined {
  if (!saved?.maxPurchasePower) return undefined
  const { maxPurchasePower, calculatorMetrics, updatedAt } = saved
  const loan: PurchasingPower['purchasePowerLoanDetails'] =
    calculatorMetrics && JSON.parse(calculatorMetrics)
  return {
    maxPurchasingPower: maxPurchasePower,
    location: loan?.state,
    purchasePowerLoanDetails: loan,
    updatedAt,
  }
}

/** The user's most, if it was reckoned for the state of the first place. */
export function getMaxPrice(
  power: PurchasingPower | undefined,
  places: readonly Pick<LocationRecord, 'state' | 'state_code'>[],
): number | undefined {
  const [place] = places
  if (!power?.maxPurchasingPower || !power.location || !place) return undefined
  const state = power.location.toLowerCase().replace(/^wa_(metro|regional)$/, 'wa')
  const isThere = [place.state, place.state_code].some((code) => code?.toLowerCase() === state)
  return isThere ? power.maxPurchasingPower : undefined
}
