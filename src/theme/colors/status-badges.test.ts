import { getColors, tabSelectedForMatomo } from './status-badges'

test.each([
  ['Auction', 'Sold', 'Sold'],
  ['Auction', 'On Market', 'Buy'],
  ['Lease', 'Leased', 'Rent'],
  ['Sale', 'Under Contract', 'Buy'],
  ['Sold', undefined, 'Sold'],
  ['Orbel', undefined, 'Unlisted'],
  [undefined, undefined, 'Buy'],
])('the badge for %s, %s', (saleMethod, status, text) => {
  const { text: shown, color } = getColors(saleMethod, status)
  expect(shown).toBe(text)
  expect(color.bgColor).toBe(text === 'Unlisted' ? '#eaeaea' : '#E8F4FD')
})

test('page titles name the search tabs', () => {
  expect(tabSelectedForMatomo([0, 2, 3])).toEqual(['Buy', 'Sold', ''])
  expect(tabSelectedForMatomo(1)).toBeUndefined()
})
