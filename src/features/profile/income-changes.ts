import { EFrequencyType, EToastMsg } from '#/core'
import type { IncomeBody } from '#/core/profile/post-sign-up-repository'
import type { IncomeRecord } from '#/core/profile/records'
import type { Maybe } from '#/core/records/api-record'

/** Amounts as text, empty for none. They keep the cents that the form does not show. */
export type Income = { incomeAmount: string; incomeFrequency: string; totalSavingsAmount: string }

const toText = (amount: unknown) => (typeof amount === 'number' && amount > 0 ? String(amount) : '')

export const getIncome = (record: Maybe<IncomeRecord>): Income => ({
  incomeAmount: toText(record?.incomeAmount),
  incomeFrequency: record?.incomeFrequency || EFrequencyType.ANNUAL,
  totalSavingsAmount: toText(record?.totalSavingsAmount),
})

const fields = ['incomeAmount', 'incomeFrequency', 'totalSavingsAmount'] as const

export const getChanges = (income: Income, saved: Income) =>
  fields.filter((field) => income[field] !== saved[field])

/** An amount that the user has emptied goes out as 0, since the server keeps what it is not told. */
export function getIncomeBody(income: Income, saved: Income): IncomeBody {
  const amount = (field: 'incomeAmount' | 'totalSavingsAmount') =>
    income[field] || saved[field] ? { [field]: Number(income[field]) } : {}
  return {
    ...amount('incomeAmount'),
    incomeFrequency: income.incomeFrequency,
    ...amount('totalSavingsAmount'),
  }
}

const messages = {
  incomeAmount: EToastMsg.incomeAmountSaved,
  incomeFrequency: EToastMsg.incomeFrequencySaved,
  totalSavingsAmount: EToastMsg.totalSavingsSaved,
}

export function getSavedMessage(income: Income, saved: Income): string {
  const [only, ...others] = getChanges(income, saved)
  return only && !others.length ? messages[only] : EToastMsg.incomeDetailsSaved
}
