import { useState } from 'react'
import { DutyService } from './duty-service'
import { EBuyerType, EPropertyType, type EState } from './enums'
import { FhogService } from './fhog-service'
import { LmiService } from './lmi-service'
import { PurchasingPowerRepositoryImpl } from './purchasing-power-repository'
import {
  type LmiPaymentMethod,
  type LmiPolicy,
  type PurchasingPowerResult,
  PurchasingPowerUseCase,
} from './purchasing-power-use-case'

export type PurchasingPowerValues = {
  state: EState
  buyerType: EBuyerType
  propertyType: EPropertyType
  borrowingPower: number
  savings: number
  targetLvr?: number
  lmiPolicy?: LmiPolicy
  lmiPaymentMethod?: LmiPaymentMethod
}

const rules = new PurchasingPowerRepositoryImpl()
const useCase = new PurchasingPowerUseCase(
  new DutyService(rules),
  new LmiService(rules),
  new FhogService(rules),
)

/** What a screen asks for and the highest price that follows from it. */
export function usePurchasingPower(initialValues: PurchasingPowerValues) {
  const [values, onChange] = useState(initialValues)
  const result = getResult(values)
  return { values, onChange, result, calculateMaxPrice: () => result }
}

/** Null for values that no rules exist for. */
function getResult({
  buyerType,
  propertyType,
  ...values
}: PurchasingPowerValues): PurchasingPowerResult | null {
  try {
    return useCase.execute({
      ...values,
      isFhb: buyerType === EBuyerType.FHB,
      isPpr: buyerType === EBuyerType.PPR,
      isLand: propertyType === EPropertyType.LAND,
      isNew: propertyType === EPropertyType.NEW_BUILD,
    })
  } catch {
    return null
  }
}
