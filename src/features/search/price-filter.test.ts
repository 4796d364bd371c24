import { getPositions, getPriceSteps, getShortPrice } from './price-filter'

it.each([
  ['Buy', undefined, 44, [50_000, 100_000, 20_000_000]],
  ['Buy', 1_500_000, 44, [50_000, 100_000, 20_000_000]],
  ['Buy', 1_234_567, 45, [1_200_000, 1_234_567, 1_300_000]],
  ['Sold', 1_234_567, 44, [1_200_000, 1_300_000]],
  ['Rent', 1234, 35, [50, 100, 4000, 5000]],
])('%s with an upper price of %s has %i steps', (tab, priceTo, count, some) => {
  const steps = getPriceSteps(tab, priceTo)
  expect(steps).toHaveLength(count)
  expect(steps.filter((step) => some.includes(step))).toEqual(some)
})

it.each([
  [{}, { low: 0, high: 3 }],
  [
    { priceFrom: 200, priceTo: 300 },
    { low: 1, high: 2 },
  ],
  [
    { priceFrom: 240, priceTo: 290 },
    { low: 1, high: 2 },
  ],
  [
    { priceFrom: 150, priceTo: 250 },
    { low: 0, high: 1 },
  ],
])('puts the thumbs for %j on the nearest steps', (prices, positions) => {
  expect(getPositions([100, 200, 300, 400], prices)).toEqual(positions)
})

it('writes prices short', () => {
  expect([100, 2500, 950_000, 1_234_567, 2_750_000].map(getShortPrice)).toEqual([
    '$100',
    '$2.5k',
    '$950k',
    '$1.2m',
    '$2.8m',
  ])
})
