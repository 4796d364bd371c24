/*
 * Prices mortgage insurance by picking a table for the buyer, a band for the loan and a tier for
 * the LVR, then multiplying the rate by the loan. Before that, calculatePremium turns away an LVR
 * above the cap and asks checkFhbConcession whether the premium is waived. The waiver check prices
 * the premium through the shared private method, since going through calculatePremium would lead
 * back to the waiver.
 */
import type { LmiLoanBand, LmiRuleSet } from './lmi-rules'
import type { PurchasingPowerRepositoryImpl } from './purchasing-power-repository'

export type LmiContext = { isFhb?: boolean; isPpr?: boolean; price?: number; state?: string }

export type LmiWaiverCheck = {
  eligible: boolean
  /** The premium that the buyer is spared. */
  savedAmount: number
  /** The highest price without a premium, 0 when there was no need to look. */
  priceCap: number
}

const uninsuredLvr = 0.8

/** Premiums of lenders mortgage insurance. An LVR is the loan as a share of the price. */
export class LmiService {
  constructor(
    readonly ruleRepository: Pick<
      PurchasingPowerRepositoryImpl,
      'loadLmiRules' | 'loadLmiConcessionRules'
    >,
  ) {}

  /** In whole dollars; NaN for a loan that nobody insures. */
  calculatePremium(loan: number, lvr: number, context: LmiContext = {}): number {
    const { isFhb = false, isPpr = false, price, state } = context
    if (lvr > this.getRules().caps.max_lvr) return Number.NaN
    // The waiver needs both price and state; if either is missing the full premium is charged,
    // even to a first home buyer.
    const isWaived =
      price && state && this.checkFhbConcession(price, state, isFhb, lvr, loan).eligible
    return isWaived ? 0 : this.calculatePremiumWithoutConcession(loan, lvr, isFhb, isPpr)
  }

  checkFhbConcession(
    price: number,
    state: string,
    isFhb: boolean,
    lvr: number,
    loan: number,
  ): LmiWaiverCheck {
    const { state_caps: caps } = this.ruleRepository.loadLmiConcessionRules()
    // Up to 80 per cent there is no premium to waive, so the cap is not looked up.
    const cap = isFhb && lvr > uninsuredLvr ? caps[state.toUpperCase()]?.price_cap : undefined
    if (cap === undefined) return { eligible: false, savedAmount: 0, priceCap: 0 }
    if (price > cap) return { eligible: false, savedAmount: 0, priceCap: cap }
    // The amount comes from the first home table, whatever the buyer's other flags say.
    const savedAmount = this.calculatePremiumWithoutConcession(loan, lvr, true, false)
    return { eligible: true, savedAmount, priceCap: cap }
  }

  private calculatePremiumWithoutConcession(
    loan: number,
    lvr: number,
    isFhb: boolean,
    isPpr: boolean,
  ): number {
    const { home, first_home, investor } = this.getRules().tables
    const forOwner = isPpr ? home : investor
    // An owner who borrows 540,000 at an LVR of 0.9 pays 0.0187 of it, 10,098; with isFhb set the
    // rate is 0.0172 and the premium 9,288.
    return Math.round(loan * findRate(isFhb ? first_home : forOwner, loan, lvr))
  }

  private getRules(): LmiRuleSet {
    const rules = this.ruleRepository.loadLmiRules()
    if (!rules.caps) throw new Error("Invalid LMI rules: 'caps' object is missing.")
    if (!rules.tables) throw new Error("Invalid LMI rules: 'tables' object is missing.")
    return rules
  }
}

function findRate(table: readonly LmiLoanBand[], loan: number, lvr: number): number {
  // Loans of 100 million or more lie beyond the bands and use the last one.
  const band =
    table.find(({ min_loan, max_loan }) => loan >= min_loan && loan < max_loan) ?? table.at(-1)
  // The lower bound is excluded, so exactly 0.8 matches no tier and costs 0, while 0.81 still
  // belongs to the first tier.
  return band?.tiers.find(({ min_lvr, max_lvr }) => lvr > min_lvr && lvr <= max_lvr)?.rate ?? 0
}
