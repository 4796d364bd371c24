/*
 * Searches whole-dollar prices by halving a range, and for each price tests whether savings and
 * borrowing power are enough. A test gets the duty, then the loan with its insurance, then the
 * grant, and from these the cash needed and the final LVR. Insurance added to the loan raises the
 * LVR, which can raise the premium again, so that loan is found by repeated adjustment. Failures
 * come back as results with a reason, though errors from the rule lookups still pass through to
 * the caller.
 */
import type { DutyService } from './duty-service'
import type { FhogService, GrantEligibility } from './fhog-service'
import type { LmiService, LmiWaiverCheck } from './lmi-service'

/** Money is in dollars, an LVR is the loan as a share of the price. */
export const PurchasingPowerSettings = {
  purchasingPower: {
    /** The search goes this far beyond what the buyer has. */
    bufferMultiplier: 1.2,
    maxIterations: 42,
    minTargetLvr: 0.6,
    otherFees: 3000,
    lvrEpsilon: 1e-9,
    lvrCaps: { noLmi: 0.8, default: 0.95 },
  },
  defaults: {
    targetLvr: 0.8,
    lmiPolicy: 'allow_lmi',
    lmiPaymentMethod: 'capitalise',
    region: 'metro',
  },
} as const

const { purchasingPower: settings, defaults } = PurchasingPowerSettings

export type LmiPolicy = 'allow_lmi' | 'no_lmi'
export type LmiPaymentMethod = 'capitalise' | 'cash'

export type PurchasingPowerProfile = {
  state: string
  /** The most that a lender lends. */
  borrowingPower: number
  savings: number
  isFhb?: boolean
  isPpr?: boolean
  isLand?: boolean
  isNew?: boolean
  /** The share of the price that the buyer wants to borrow. */
  targetLvr?: number
  lmiPolicy?: LmiPolicy
  lmiPaymentMethod?: LmiPaymentMethod
}

export type PurchasingPowerResult = {
  isFeasible: boolean
  /**
   * Set to 0 when the savings do not exceed the other fees and there is no grant.
   */
  price: number
  duty: number
  lmiPremium: number
  /** What of the premium comes from the savings, and what is added to the loan. */
  lmiCash: number
  lmiCapitalised: number
  baseLoan: number
  totalLoan: number
  /**
   * The price less the whole loan, so a premium added to the loan makes this smaller.
   */
  deposit: number
  cashRequired: number
  effectiveLvr: number
  mode: LmiPolicy
  failReason: string | null
  fhog?: GrantEligibility
  lmiConcession?: LmiWaiverCheck
}

type Insured = Pick<
  PurchasingPowerResult,
  'baseLoan' | 'lmiPremium' | 'lmiCash' | 'lmiCapitalised' | 'lmiConcession'
>

/** Finds the highest price that savings and borrowing power carry. */
export class PurchasingPowerUseCase {
  constructor(
    private readonly dutyService: DutyService,
    private readonly lmiService: LmiService,
    private readonly fhogService?: FhogService,
  ) {}

  execute(input: PurchasingPowerProfile): PurchasingPowerResult {
    const profile = {
      ...input,
      lmiPolicy: input.lmiPolicy ?? defaults.lmiPolicy,
      lmiPaymentMethod: input.lmiPaymentMethod ?? defaults.lmiPaymentMethod,
    }
    const { borrowingPower, savings, targetLvr, lmiPolicy } = profile
    // Zero, negative and NaN amounts all fail this test, which keeps them out of the search
    // bounds.
    const hasMeans = borrowingPower > 0 && savings > 0
    if (!hasMeans || (targetLvr !== undefined && targetLvr < settings.minTargetLvr)) {
      return fail(0, lmiPolicy, 'No borrowing power or savings available')
    }

    let low = 1
    // Borrowing 600,000 with savings of 150,000 gives a ceiling of 900,000. The minimum of 1
    // leaves at least one price to test.
    let high = Math.max(1, Math.floor((borrowingPower + savings) * settings.bufferMultiplier))
    let best: PurchasingPowerResult | undefined
    // Halving relies on feasibility ending at some price: once a price fails, the higher ones are
    // no longer tried. The range empties well before 42 steps for ordinary amounts, as that many
    // halvings cover over four trillion dollars.
    for (let step = 0; step < settings.maxIterations && low <= high; step++) {
      // Rounded down because the duty rows are made for whole dollars.
      const price = Math.floor((low + high) / 2)
      const result = this.checkFeasibility(price, profile)
      if (result.isFeasible) {
        // The lower bound then moves above this price, so a later success is always a higher one.
        best = result
        low = price + 1
      } else {
        high = price - 1
      }
    }
    // With no feasible price, the test at one dollar is returned for its failReason.
    return best ?? this.checkFeasibility(1, profile)
  }

  checkFeasibility(price: number, profile: PurchasingPowerProfile): PurchasingPowerResult {
    const { state, isFhb = false, isLand = false, isNew = false, borrowingPower, savings } = profile
    const mode = profile.lmiPolicy ?? defaults.lmiPolicy
    const lvrCap = settings.lvrCaps[mode === 'no_lmi' ? 'noLmi' : 'default']
    const wantedLvr = profile.targetLvr || defaults.targetLvr
    // Kept between 0.6 and the cap, so a wish for 0.97 becomes 0.95, or 0.8 when insurance is
    // ruled out.
    const targetLvr = Math.min(Math.max(wantedLvr, settings.minTargetLvr), lvrCap)

    const duty = this.dutyService.calculateDuty(price, profile)
    const insured = this.insure(price, targetLvr, lvrCap, profile)
    if (!insured) return fail(price, mode, 'LVR too high for LMI')
    const fhog = this.fhogService?.checkEligibility(price, state, isFhb, isNew, isLand)
    // The grant reduces only the cash needed; loan and LVR stay as they are.
    const grant = fhog?.eligible ? fhog.grantAmount : 0

    const { lmiPremium, lmiCash, lmiCapitalised, lmiConcession } = insured
    const isWithinCap = (lvr: number) => lvr <= lvrCap + settings.lvrEpsilon
    const ownShare = Math.max(0, price - insured.baseLoan - lmiCapitalised)
    // With 480,050 to borrow and a loan of 480,000 the last 50 go into the loan and the deposit
    // shrinks by 50.
    const topUp = getTopUp(borrowingPower - insured.baseLoan - lmiCapitalised, ownShare)
    // The top-up is taken whole or dropped whole, so it cannot push the loan over the cap.
    const isToppedUp = isWithinCap((insured.baseLoan + lmiCapitalised + topUp) / price)

    const baseLoan = insured.baseLoan + (isToppedUp ? topUp : 0)
    const deposit = ownShare - (isToppedUp ? topUp : 0)
    const totalLoan = baseLoan + lmiCapitalised
    const effectiveLvr = totalLoan / price
    // An investor in NSW at 600,000 and 80 per cent, with no top-up, needs 120,000 deposit, 21,412
    // duty and 3,000 fees, 144,412 in all. A grant larger than the costs gives 0, not a negative
    // sum.
    const cashRequired = Math.max(0, deposit + duty + settings.otherFees + lmiCash - grant)
    // The order ranks the reasons: when several hold, the first one listed is reported.
    const failReason = getFailReason({
      'Insufficient Cash': savings < cashRequired,
      'Insufficient Borrowing Power': totalLoan > borrowingPower,
      'LVR Exceeded Cap': !isWithinCap(effectiveLvr),
    })

    // Savings that the fees alone use up buy nothing.
    const canBuy = savings > settings.otherFees || grant > 0
    return {
      isFeasible: failReason === null,
      price: canBuy ? price : 0,
      duty,
      lmiPremium,
      lmiCash,
      lmiCapitalised,
      baseLoan,
      totalLoan: canBuy ? totalLoan : 0,
      deposit,
      cashRequired,
      effectiveLvr,
      mode,
      failReason,
      fhog,
      lmiConcession,
    }
  }

  /** The loan with its mortgage insurance; nothing when nobody would insure it. */
  private insure(
    price: number,
    targetLvr: number,
    lvrCap: number,
    profile: PurchasingPowerProfile,
  ): Insured | undefined {
    const loan = price * targetLvr
    const free = { baseLoan: loan, lmiPremium: 0, lmiCash: 0, lmiCapitalised: 0 }
    // The cap of 0.8 already applies to the loan here, so no premium can arise.
    if (profile.lmiPolicy === 'no_lmi') return free

    const lmiPremium = this.lmiService.calculatePremium(loan, targetLvr, { ...profile, price })
    // NaN is how calculatePremium reports a loan that nobody insures, and it must stop here:
    // compared with savings or caps it is false, which could pass for a feasible result.
    if (Number.isNaN(lmiPremium)) return undefined

    // A premium of 0, because it is waived or the LVR is low, leaves nothing to add and skips the
    // adjustment.
    const isCapitalised = profile.lmiPaymentMethod !== 'cash' && lmiPremium > 0
    const paid = isCapitalised
      ? this.capitalise(price, loan, lvrCap, profile)
      : { ...free, lmiPremium, lmiCash: lmiPremium }
    // Uses the adjusted loan, which can be smaller than the one first asked for, so the saving
    // shown fits the loan in the result.
    return paid && { ...paid, lmiConcession: this.findConcession(price, paid.baseLoan, profile) }
  }

  /** Looks for a loan that stays within the cap together with its premium. */
  private capitalise(
    price: number,
    loan: number,
    lvrCap: number,
    profile: PurchasingPowerProfile,
  ): Insured | undefined {
    const isNearCap = loan / price >= lvrCap - 0.05
    // Near the cap the wanted loan leaves too little space for a premium, so the search starts
    // three points below. At a price of 600,000 and a cap of 0.95 that is 552,000; an owner's
    // premium of 14,628 brings it to 566,628, or 94.4 per cent, and the loop stops.
    let baseLoan = isNearCap ? price * (lvrCap - 0.03) : loan
    let premium = 0
    // Ten passes bound the loop if it does not settle; checkFeasibility still tests the final LVR
    // against the cap.
    for (let pass = 0; pass < 10; pass++) {
      premium = this.lmiService.calculatePremium(baseLoan, getLvr(baseLoan, price), {
        ...profile,
        price,
      })
      if (Number.isNaN(premium)) return undefined
      const room = lvrCap - (baseLoan + premium) / price
      const isWithin = (baseLoan + premium) / price <= lvrCap + settings.lvrEpsilon
      if (!isWithin) {
        // Room is negative here, so the loan falls by 85 per cent of the excess, but not below
        // half the price. The premium is then worked out anew, as the smaller loan may fall into a
        // cheaper tier.
        baseLoan = Math.max(baseLoan + room * price * 0.85, price * 0.5)
      } else if (pass === 0 && isNearCap && room > 0.01) {
        // Done on the first pass only, and with 70 per cent of the room, because the larger loan
        // also brings a larger premium.
        baseLoan += room * 0.7 * price
      } else {
        break
      }
    }
    return { baseLoan, lmiPremium: premium, lmiCash: 0, lmiCapitalised: premium }
  }

  private findConcession(price: number, loan: number, { state, isFhb }: PurchasingPowerProfile) {
    if (!isFhb) return undefined
    // Not eligible also covers a loan of up to 80 per cent, so the result names a concession only
    // where a premium was in question.
    const check = this.lmiService.checkFhbConcession(price, state, true, getLvr(loan, price), loan)
    return check.eligible ? check : undefined
  }
}

/** A hair less, since 80 per cent of a price divided by the price can come to more than 0.8. */
const getLvr = (loan: number, price: number): number => loan / price - settings.lvrEpsilon

/** A loan takes up the last dollars of the borrowing power, which the steps of a search leave. */
const getTopUp = (headroom: number, deposit: number): number =>
  headroom > 0 && headroom <= 101 ? Math.min(headroom, deposit) : 0

/**
 * Object.keys keeps the order in which these text keys were written, and that order decides the
 * reason.
 */
const getFailReason = (problems: Record<string, boolean>): string | null =>
  Object.keys(problems).find((reason) => problems[reason]) ?? null

/**
 * The zeros stand for amounts that were not worked out, not for costs of nothing; failReason tells
 * the two apart.
 */
const fail = (price: number, mode: LmiPolicy, failReason: string): PurchasingPowerResult => ({
  isFeasible: false,
  price,
  duty: 0,
  lmiPremium: 0,
  lmiCash: 0,
  lmiCapitalised: 0,
  baseLoan: 0,
  totalLoan: 0,
  deposit: 0,
  cashRequired: 0,
  effectiveLvr: 0,
  mode,
  failReason,
})
