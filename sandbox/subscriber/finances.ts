import { today } from '../country/calendar'
import type { Budget } from '../search/affordability'
import { numberOf, textOf } from '../search/request'
import { nextNumber } from './numbering'

type Body = Record<string, unknown>

/** A calculator's result as the app sent it. */
type Result = Body & { id: number; updatedAt: string }

export type Finances = {
  income?: Body
  preApproval?: { id: number; answer: string; amount: number; expiryDate: string }
  borrowingPower?: Result
  purchasingPower?: Result
}

export const resultFrom = (body: Body): Result => ({
  ...body,
  id: nextNumber(),
  updatedAt: new Date().toISOString(),
})

export const preApprovalFrom = (body: Body): Finances['preApproval'] => ({
  id: nextNumber(),
  answer: textOf(body.hasPreApproval),
  amount: numberOf(body.preApprovalAmount),
  expiryDate: textOf(body.preApprovalExpiryDate),
})

const DAY_MS = 86_400_000
const SOON_DAYS = 30

function statusOf({ amount, expiryDate }: { amount: number; expiryDate: string }) {
  if (!expiryDate) return amount ? 'DATE_NEEDED' : 'DETAILS_NEEDED'
  const daysLeft = Date.parse(expiryDate) / DAY_MS - today()
  if (daysLeft < 0) return 'EXPIRED'
  if (!amount) return 'AMOUNT_NEEDED'
  return daysLeft <= SOON_DAYS ? 'EXPIRING_SOON' : 'OFFER_READY'
}

function preApprovalDetails({ id, answer, ...details }: NonNullable<Finances['preApproval']>) {
  if (answer !== 'approved') return { id, hasPreApproval: answer }
  return {
    id,
    hasPreApproval: answer,
    preApprovalAmount: details.amount,
    preApprovalExpiryDate: details.expiryDate,
    preApprovalStatus: statusOf(details),
  }
}

export const financeRecord = ({
  income,
  preApproval,
  borrowingPower,
  purchasingPower,
}: Finances) => ({
  ...(income ? { incomeDetails: income } : {}),
  ...(preApproval ? { preApprovalDetails: preApprovalDetails(preApproval) } : {}),
  ...(borrowingPower ? { borrowingPowerCalculator: borrowingPower } : {}),
  ...(purchasingPower ? { purchasingPowerCalculator: purchasingPower } : {}),
})

/** The saved purchase power with the figures it was worked out from. */
export const purchasingPowerRecord = (finances: Finances) =>
  finances.purchasingPower && {
    ...finances.purchasingPower,
    preApprovalAmount: finances.preApproval?.amount ?? 0,
    borrowingAmount: numberOf(finances.borrowingPower?.borrowingAmount),
  }

const VALID = ['OFFER_READY', 'EXPIRING_SOON']

export function budgetOf({ preApproval, purchasingPower }: Finances): Budget | undefined {
  const isValid = preApproval?.answer === 'approved' && VALID.includes(statusOf(preApproval))
  const preApproved = isValid ? preApproval.amount : 0
  const purchasePower = numberOf(purchasingPower?.maxPurchasePower)
  return preApproved || purchasePower ? { preApproved, purchasePower } : undefined
}
