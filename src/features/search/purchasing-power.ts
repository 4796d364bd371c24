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

type SavedResult = { maxPurchasePower?: number; calculatorMetrics?: string; updatedAt?: string }

export function usePurchasingPowerForPriceFilter(): { purchasingPowerData?: PurchasingPower } {
  const { httpService, configService, subscriberService, toasterService } = useSharedService()
  const [purchasingPowerData, setPurchasingPowerData] = useState<PurchasingPower>()

  const load = useEffectEvent(async () => {
    if (!subscriberService.isLoggedIn()) return
    try {
      const path = configService.getApiPaths().getPurchasingPowerMetrics
      const { data } = await httpService.get<{ data?: SavedResult }>({ path })
      if (data) setPurchasingPowerData(readResult(data))
    } catch (problem) {
      // The end of a session is dealt with by the request itself.
      if ((problem as { status?: number } | undefined)?.status === 401) return
      toasterService.customToaster(EToastMsg.purchasingPowerFailedToGet, 'error')
    }
  })
  useEffect(() => {
    load()
  }, [])

  return { purchasingPowerData }
}

function readResult(saved: SavedResult): PurchasingPower | undefined {
  const { maxPurchasePower, calculatorMetrics, updatedAt } = saved
  if (!maxPurchasePower) return undefined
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
