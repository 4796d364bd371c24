import { useState } from 'react'
import { EToastMsg, useSharedService } from '#/core'
import type { PurchasingPower } from '#/features/search/purchasing-power'

/** The answer when the user has saved no result has no amount. */
type SavedResult = { maxPurchasePower?: number; calculatorMetrics?: string; updatedAt?: string }

/** The most that the user can pay for a home, as kept on the web page that reckons it. */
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
