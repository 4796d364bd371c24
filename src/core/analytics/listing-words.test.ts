/*
 * Fixes the words that listings are given for page types and tiers, including which sale method
 * wins when there are several.
 */
import {
  getListingSrPageType,
  getListingTierType,
  getListingType,
  getListingTypeFromPageType,
  ifPageTypeSold,
} from './listing-words'

// Unknown methods are skipped, so "Other" does not hide "Lease"; among known ones the first in the
// list decides.
test.each([
  [['Auction'], 'BUY'],
  [['Other', 'Lease'], 'RENT'],
  [['Sold', 'Sale'], 'SOLD'],
  [[], undefined],
])('the page type of %p is %s', (saleMethods, pageType) => {
  expect(getListingSrPageType(saleMethods)).toBe(pageType)
})

test('the words that analytics and screens have for a listing', () => {
  expect(getListingTypeFromPageType(['Sold', 'Auction', 'Sale'])).toEqual(['BUY', 'SOLD'])
  expect([ifPageTypeSold('SOLD'), ifPageTypeSold('Leased')]).toEqual(['SOLD', null])
  expect(getListingType('Sold', 'Lease')).toBe('SOLD')
  expect(['Basic', 'Feature', 'standard'].map(getListingTierType)).toEqual([
    'FREEMIUM',
    'FEATURED',
    'STANDARD',
  ])
})
