import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useSharedService } from '../contexts'
import { PurchasingPowerRepositoryImpl } from './purchasing-power/purchasing-power-repository'
import { GetPurchasingPowerUseCase, type PurchasingPowerMetrics } from './purchasing-power-results'

/** The most that the signed-in user can pay, as kept on the web page that reckons it. */
export type KnownPurchasingPower = {
  maxPurchasingPower: number
  /** The key of a state; Western Australia has one for its capital and one for the rest. */
  location?: string
  purchasePowerLoanDetails?: PurchasingPowerMetrics
  updatedAt?: string
}

/** Gives the saved amount, once it has been fetched, and the function that fetches it. */
export function usePurchasingPowerData() {
  const { httpService, configService, subscriberService, toasterService, authorizedService } =
    useSharedService()
  const [purchasingPowerData, setPurchasingPowerData] = useState<KnownPurchasingPower>()
  const latestRequest = useRef(0)

  const fetchPurchasingPower = async () => {
    if (!subscriberService.isLoggedIn()) return
    latestRequest.current += 1
    const request = latestRequest.current
    const repository = new PurchasingPowerRepositoryImpl(httpService, configService)
    const useCase = new GetPurchasingPowerUseCase(repository, toasterService, authorizedService)
    try {
      const saved = await useCase.execute()
      if (request !== latestRequest.current) return
      setPurchasingPowerData(
        saved?.maxPurchasePower
          ? {
              maxPurchasingPower: saved.maxPurchasePower,
              location: saved.calculatorMetrics?.state,
              purchasePowerLoanDetails: saved.calculatorMetrics,
              updatedAt: saved.updatedAt,
            }
          : undefined,
      )
    } catch {
      // The request itself has told the user, who goes on as if nothing were saved.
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
