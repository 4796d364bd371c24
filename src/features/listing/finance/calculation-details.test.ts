/*
 * Checks how a saved borrowing-power result, or the lack of one, becomes the calculator's starting
 * values.
 */
import { apiConstants } from '#/shell/configuration'
import { getCalculationDetails } from './calculation-details'

// Replaces the logger, which the broken JSON row below reaches through the parser's catch.
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

const defaults = apiConstants.repaymentCalculator

const withLoan = (calculatorMetrics: string) =>
  getCalculationDetails(
    {
      borrowingPowerCalculatorDetails: {
        borrowingAmount: 920_000,
        repaymentYears: 25,
        calculatorMetrics,
      },
    },
    defaults,
  )

/**
 * The entry with id 'x' comes first so that the loan must be found by the ending of its id and not
 * by its place.
 */
const metrics = (repaymentModel: object) =>
  JSON.stringify({
    dataList: [{ id: 'x' }, { id: 'a-repayment-widget', input: { repaymentModel } }],
  })

// In order: a fraction turned into percent, a percent kept, an unknown type with no rate, and JSON
// cut short. The last two fall back to the defaults.
test.each([
  [metrics({ interestRate: 0.0615, repaymentType: 'IO_ARR' }), '6.15', 'Interest Only'],
  [metrics({ interestRate: 5.9, repaymentType: 'PI' }), '5.9', 'Principal & Interest'],
  [metrics({ repaymentType: 'OTHER' }), defaults.interestRate, defaults.repaymentType],
  ['{"dataList":', defaults.interestRate, defaults.repaymentType],
])('the saved result %s gives %s and %s', (saved, interestRate, repaymentType) => {
  const loan = { loanAmount: 920_000, loanTerm: '25' }
  expect(withLoan(saved)).toMatchObject({ ...loan, interestRate, repaymentType })
})

test('starts from the defaults and the price of the home without a saved result', () => {
  const listing = { calculatorDisplayValue: { propertyValue: 750_000 } }
  expect(getCalculationDetails(listing, defaults)).toMatchObject({
    propertyPrice: 750_000,
    loanAmount: defaults.minPropertyPrice,
    interestRate: defaults.interestRate,
  })
})
