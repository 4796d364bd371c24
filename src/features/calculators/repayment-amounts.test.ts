import { apiConstants } from '#/shell/configuration'
import {
  clampPrice,
  getPriceAt,
  getPricePercent,
  getPriceProblem,
  getRateProblem,
  getTermsText,
  getUsualRate,
  getYears,
  readRate,
  splitPrice,
} from './repayment-amounts'

const settings = apiConstants.repaymentCalculator

test.each([
  [0, 50_000],
  [0.1, 70_000],
  [2.8, 610_000],
  [50, 10_030_000],
  [100, 20_000_000],
])('the price slider at %d stands for $%d', (percent, price) => {
  expect(getPriceAt(percent, settings)).toBe(price)
  expect(getPricePercent(price, settings)).toBeCloseTo(percent, 0)
})

test.each([
  ['without a borrowing power', 600_000, undefined, 120_000, 480_000],
  ['with one', 600_000, 400_000, 200_000, 400_000],
  ['with one above the price', 600_000, 700_000, 0, 600_000],
])('deposit and loan %s', (_name, price, borrowingPower, savings, loanAmount) => {
  expect(splitPrice(price, borrowingPower)).toEqual({ savings, loanAmount })
})

test('a price out of bounds is told, and counted as the nearest one within', () => {
  expect(getPriceProblem(25_000_000, settings)).toBe('Property price cannot exceed $20,000,000')
  expect(getPriceProblem(6, settings)).toBe('Property value must be at least $50,000')
  expect(getPriceProblem(600_000, settings)).toBeUndefined()
  expect(clampPrice(25_000_000, settings)).toBe(20_000_000)
})

test('rates follow the use of the home and the kind of repayment', () => {
  const rates = (['owner', 'investment'] as const).flatMap((propertyType) =>
    (['Principal & Interest', 'Interest Only'] as const).map((repaymentType) =>
      getUsualRate(settings, { propertyType, repaymentType }),
    ),
  )
  expect(rates).toEqual(['5.42', '6.18', '5.59', '5.78'])
  expect(
    ['', '.', '0.5', '4.99', '10', '12'].filter((rate) => getRateProblem(rate, settings)),
  ).toEqual(['', '.', '0.5', '12'])
  const typed = ['5.', '.5', '5.99.', '5.99% p.a.', 'about 6']
  expect(typed.map(readRate)).toEqual(['5.', '.5', '5.99', '5.99', '6'])
})

test('the terms in words', () => {
  expect(['30', '25 years', '', '99'].map(getYears)).toEqual([30, 25, 30, 30])
  const terms = { interestRate: '5.42', repaymentType: 'Principal & Interest' } as const
  expect(getTermsText({ ...terms, years: 1 }, 480_000)).toBe(
    '1 year term, 5.42% Principal & Interest $480,000 loan',
  )
})
