import { affordabilityPriceOptions, validateBudgetRange } from './budget'

test('the steps of the budget widen from two millions on', () => {
  expect(affordabilityPriceOptions).toHaveLength(35)
  expect(affordabilityPriceOptions.slice(17, 21)).toEqual([
    1_900_000, 2_000_000, 2_500_000, 3_000_000,
  ])
  expect(affordabilityPriceOptions.at(-1)).toBe(10_000_000)
})

test.each([
  [0, 0, 'Please enter both minimum and maximum budget'],
  [300_000, 0, 'Please enter a maximum budget'],
  [0, 300_000, 'Please enter a minimum budget'],
  [150_000, 500_000, 'Minimum budget starts at $200,000'],
  [300_000, 20_000_000, 'Maximum budget is up to $10,000,000'],
  [800_000, 600_000, 'Minimum should be less than maximum budget'],
  [600_000, 600_000, null],
])('a budget from %i to %i', (minimum, maximum, problem) => {
  expect(validateBudgetRange(minimum, maximum)).toBe(problem)
})
