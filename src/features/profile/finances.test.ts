import type {
  BorrowingPowerRecord,
  IncomeRecord,
  PurchasePowerRecord,
} from '#/core/profile/records'
import { getBorrowingPowerTexts, getPurchasePowerTexts } from './estimates'
import { getIncome, getIncomeBody, getSavedMessage } from './income-changes'

const income = { incomeAmount: 90_000, incomeFrequency: 'ANNUAL', totalSavingsAmount: 20_000 }
const stored = getIncome(income)

test.each([
  [
    'one changed amount',
    { incomeAmount: '95000' },
    { ...income, incomeAmount: 95_000 },
    'Your income amount has been updated.',
  ],
  [
    'an emptied amount, which the server would keep otherwise',
    { totalSavingsAmount: '' },
    { ...income, totalSavingsAmount: 0 },
    'Your total savings has been updated.',
  ],
  [
    'several changes',
    { incomeAmount: '8000', incomeFrequency: 'MONTHLY' },
    { ...income, incomeAmount: 8000, incomeFrequency: 'MONTHLY' },
    'Your income details has been updated.',
  ],
])('%s is saved and named', (_case, change, body, message) => {
  const changed = { ...stored, ...change }
  expect(getIncomeBody(changed, stored)).toEqual(body)
  expect(getSavedMessage(changed, stored)).toBe(message)
})

test('an amount that is left alone goes back with its cents', () => {
  const withCents = getIncome({ ...income, incomeAmount: 1234.56 })
  expect(getIncomeBody({ ...withCents, totalSavingsAmount: '25000' }, withCents)).toEqual({
    ...income,
    incomeAmount: 1234.56,
    totalSavingsAmount: 25_000,
  })
})

test('what was never given is not sent', () => {
  const none = getIncome({ incomeAmount: 0 })
  expect(getIncomeBody({ ...none, incomeFrequency: 'WEEKLY' }, none)).toEqual({
    incomeFrequency: 'WEEKLY',
  })
})

const outdatedBorrowing = 'Market conditions may have changed. Re-calculate for a better estimate.'

test.each<[BorrowingPowerRecord, subtitle: string, profile?: IncomeRecord]>([
  [
    { ...income, incomeFrequency: 'annual', updatedAt: '2025-02-10' },
    'Based on the Borrowing Power Calculation (as of 10/02/2025).',
  ],
  [income, 'Based on the Borrowing Power Calculation.'],
  [{ ...income, incomeAmount: 80_000 }, outdatedBorrowing],
  [{ ...income, marketChange: true }, outdatedBorrowing],
  [income, 'Based on the Borrowing Power Calculation.', { incomeFrequency: 'WEEKLY' }],
  [{}, outdatedBorrowing],
])('a borrowing power from %j', (record, subtitle, profile = income) => {
  const estimate = { borrowingAmount: 650_000, ...record }
  expect(getBorrowingPowerTexts(estimate, profile)).toEqual({
    amount: 650_000,
    isOutdated: subtitle === outdatedBorrowing,
    subtitle,
  })
})

test.each<[PurchasePowerRecord, ratio: string, isOutdated: boolean, profile?: IncomeRecord]>([
  [{ loanValueRatio: 0.8, totalSavingsAmount: 20_000 }, '(LVR 80.0%)', false],
  [{ loanValueRatio: 0.857, totalSavingsAmount: 20_000 }, '(LVR 86.0%)', false],
  [{ loanValueRatio: 0 }, '', true],
  [{ totalSavingsAmount: 20_000 }, '', false, { totalSavingsAmount: 0 }],
])('a purchase power from %j', (record, ratio, isOutdated, profile = income) => {
  const texts = getPurchasePowerTexts({ maxPurchasePower: 600_000, ...record }, profile)
  expect(texts).toMatchObject({ amount: 600_000, ratio, isOutdated })
})
