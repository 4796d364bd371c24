import { getCountText, getLandText, priceData } from './saved-search-display'

test.each([
  [{ saleMethod: 'Lease', priceFrom: 50, priceTo: 5000 }, 'Any - Any'],
  [{ saleMethod: 'Lease', priceTo: 5000 }, 'Any - $5000'],
  [{ saleMethod: 'Sale', priceFrom: 500_000, priceTo: 1_000_000 }, '$500000 - $1000000'],
  [{ saleMethod: 'Sale' }, 'Any - Any'],
])('%j costs %s', (search, text) => {
  expect(priceData(search)).toBe(text)
})

test('counts and land sizes say what is open', () => {
  expect([getCountText(3, true), getCountText(3, false), getCountText(0, true)]).toEqual([
    '3',
    '3 +',
    'Any',
  ])
  expect([getLandText({ landSizeTo: 500 }), getLandText({ landSizeFrom: 20_000 })]).toEqual([
    'Any - 500 ㎡',
    '2 ha - Any',
  ])
  expect(getLandText({})).toBe('')
})
