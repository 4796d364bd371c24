/*
 * Works out duty in two steps: it picks the schedule that fits the buyer and reads the duty off
 * the row that holds the price, then lowers that duty if a first home concession applies. A first
 * home rule takes effect in just one of the steps, as a schedule in the first or as a concession
 * in the second. Nothing is kept between calls, and an unknown state makes the repository throw.
 */
import type { DutyRuleSet, DutySchedule, DutyScheduleRow } from './duty-rules'
import type { PurchasingPowerRepositoryImpl } from './purchasing-power-repository'

export type Purchase = {
  state: string
  isFhb?: boolean
  isPpr?: boolean
  isLand?: boolean
  isNew?: boolean
}

/** The duty that a buyer pays on a home or on land, in whole dollars. */
export class DutyService {
  constructor(readonly ruleRepository: Pick<PurchasingPowerRepositoryImpl, 'loadDutyRules'>) {}

  calculateDuty(price: number, purchase: Purchase): number {
    const rules = this.ruleRepository.loadDutyRules(purchase.state)
    if (!rules.rates) {
      throw new Error(`Invalid duty rules for state ${purchase.state}: 'rates' object is missing.`)
    }
    const duty = getDutyOf(findRow(pickSchedule(rules, price, purchase), price), price)
    return purchase.isFhb ? applyConcession(rules, duty, price, purchase) : duty
  }
}

const getFirstHomeRule = (rules: DutyRuleSet, { isLand, isNew }: Purchase) => {
  if (isLand) return rules.fhb_land
  return isNew ? rules.fhb_newHome : rules.fhb_existingHome
}

const isSchedule = (rule: ReturnType<typeof getFirstHomeRule>): rule is DutySchedule =>
  Array.isArray(rule)

const findRow = (schedule: DutySchedule, price: number): DutyScheduleRow | undefined =>
  schedule.find(({ min, max }) => price >= min && price <= (max ?? Number.POSITIVE_INFINITY))

/**
 * The order is the precedence: a first home schedule, then land, then the rates for living there,
 * then the general ones. A special schedule counts only if it has a row for the price, so a VIC
 * home at 600,000 gets the general rates although ppr exists.
 */
function pickSchedule(rules: DutyRuleSet, price: number, purchase: Purchase): DutySchedule {
  const { general, ppr, land } = rules.rates
  const firstHome = purchase.isFhb ? getFirstHomeRule(rules, purchase) : undefined
  if (isSchedule(firstHome) && findRow(firstHome, price)) return firstHome
  if (purchase.isLand) return land ?? general
  return purchase.isPpr && ppr && findRow(ppr, price) ? ppr : general
}

function getDutyOf(row: DutyScheduleRow | undefined, price: number): number {
  if (!row) return 0
  // The price goes in as thousands: 500,000 gives 0.06571441 * 250,000 + 7,500, rounded to 23,929.
  if (row.formula === 'nt_poly') {
    const thousands = price / 1000
    return Math.round(0.06571441 * thousands * thousands + 15 * thousands)
  }
  const { base = 0, rate = 0, threshold = 0 } = row
  return Math.round(base + rate * (price - threshold))
}

function applyConcession(
  rules: DutyRuleSet,
  duty: number,
  price: number,
  purchase: Purchase,
): number {
  const rule = getFirstHomeRule(rules, purchase)
  // A schedule has already done its work in pickSchedule, so the duty must not be cut again.
  if (!rule || isSchedule(rule)) return duty
  const { exempt_upto: exempt, concession_upto: full, calculation, rate } = rule
  if (rate === 0 || (exempt && price <= exempt)) return 0
  if (!exempt || !full || price > full || !calculation) return duty
  // Climbs from nothing at the lower bound to the full duty at the upper one, which joins the
  // ordinary duty without a jump.
  return Math.round((duty * (price - exempt)) / (full - exempt))
}
