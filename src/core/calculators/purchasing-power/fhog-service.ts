/*
 * Decides whether a buyer gets a state's first home grant, and how much. The checks run from the
 * buyer to the state, then the kind of property and last the price, and the first that fails
 * supplies the reason. Refusals are returned as ordinary results with an amount of 0, so callers
 * can show the reason or add the amount without a special case.
 */
import type { GrantRule } from './grant-rules'
import type { PurchasingPowerRepositoryImpl } from './purchasing-power-repository'

export type GrantEligibility = {
  eligible: boolean
  grantAmount: number
  grantName: string
  /** Why there is no grant. */
  reason?: string
}

/** Grants of the states for those who buy their first home. */
export class FhogService {
  constructor(readonly ruleRepository: Pick<PurchasingPowerRepositoryImpl, 'loadFhogRules'>) {}

  checkEligibility(
    price: number,
    state: string,
    isFhb: boolean,
    isNew: boolean,
    isLand: boolean,
  ): GrantEligibility {
    const refuse = (reason: string, grantName = '') => ({
      eligible: false,
      grantAmount: 0,
      grantName,
      reason,
    })

    if (!isFhb) return refuse('Not a first home buyer')
    // The grant table has upper-case keys, unlike the duty rules. A null entry, as for ACT, is
    // refused just like an unknown state.
    const rule = this.ruleRepository.loadFhogRules().grants[state.toUpperCase()]
    if (!rule) return refuse('No FHOG available in this state')

    const { grant_name: grantName, grant_amount: grantAmount } = rule
    if (!isNew && !isLand && !rule.fhb_existingHome) {
      return refuse('FHOG not applicable to existing homes', grantName)
    }
    if (isNew && !rule.fhb_newHome) return refuse('FHOG not applicable to new homes', grantName)
    if (isLand && !rule.fhb_land) return refuse('FHOG not applicable to vacant land', grantName)

    const cap = getPriceCap(rule, isNew, isLand)
    // A price equal to the cap still qualifies; a null or undefined cap sets no limit.
    if (cap && price > cap) {
      return refuse(`Property price exceeds FHOG cap of $${cap.toLocaleString()}`, grantName)
    }
    return { eligible: true, grantAmount, grantName }
  }
}

/**
 * Separate caps win over the single one, and land is asked before new. In NSW 700,000 is thus fine
 * for land, capped at 750,000, but too much for a new home, capped at 600,000.
 */
function getPriceCap({ price_cap, price_caps }: GrantRule, isNew: boolean, isLand: boolean) {
  if (!price_caps) return price_cap
  if (isLand) return price_caps.fhb_land
  return isNew ? price_caps.fhb_newHome : undefined
}
