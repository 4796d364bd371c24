import type {
  BorrowingPowerRecord,
  IncomeRecord,
  PurchasePowerRecord,
} from '#/core/profile/records'
import type { Maybe } from '#/core/records/api-record'
import { formatDateAU } from './pre-approval'

/** What the card of a saved estimate tells. */
export type EstimateTexts = {
  amount: number
  /** The user's figures or the market have changed since. Figures that the profile lacks have not. */
  isOutdated: boolean
  subtitle: string
}

const getSubtitle = (isOutdated: boolean, cause: string, calculation: string, date: string) => {
  if (isOutdated) return `${cause} may have changed. Re-calculate for a better estimate.`
  return `Based on the ${calculation} Calculation${date && ` (as of ${date})`}.`
}

const getDate = ({ updatedAt, asOfDate, calculatedAt }: BorrowingPowerRecord) =>
  formatDateAU(updatedAt || asOfDate || calculatedAt || '')

export function getBorrowingPowerTexts(
  estimate: BorrowingPowerRecord,
  income: Maybe<IncomeRecord>,
): EstimateTexts {
  const frequency = (record: Maybe<IncomeRecord>) => (record?.incomeFrequency ?? '').toUpperCase()
  const isOutdated = Boolean(
    estimate.needsRefresh ||
      estimate.hasUpdates ||
      estimate.marketChange ||
      (income?.incomeAmount &&
        (estimate.incomeAmount !== income.incomeAmount ||
          frequency(estimate) !== frequency(income))),
  )
  return {
    amount:
      estimate.borrowingAmount ??
      estimate.amount ??
      estimate.borrowingPower ??
      estimate.estimate ??
      0,
    isOutdated,
    subtitle: getSubtitle(isOutdated, 'Market conditions', 'Borrowing Power', getDate(estimate)),
  }
}

export function getPurchasePowerTexts(
  estimate: PurchasePowerRecord,
  income: Maybe<IncomeRecord>,
): EstimateTexts & { ratio: string } {
  const isOutdated = Boolean(
    estimate.needsRefresh ||
      estimate.hasUpdates ||
      (income?.totalSavingsAmount && estimate.totalSavingsAmount !== income.totalSavingsAmount),
  )
  const ratio =
    estimate.loanValueRatio ?? estimate.lvr ?? estimate.lvrPercent ?? estimate.lvrPercentage
  return {
    amount:
      estimate.maxPurchasePower ??
      estimate.amount ??
      estimate.purchasePower ??
      estimate.estimate ??
      0,
    isOutdated,
    subtitle: getSubtitle(isOutdated, 'Your savings', 'Purchase Power', getDate(estimate)),
    ratio: ratio ? `(LVR ${Math.round(ratio * 100).toFixed(1)}%)` : '',
  }
}
