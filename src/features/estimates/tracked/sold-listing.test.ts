import {
  getDaysText,
  getListedPriceText,
  getListingId,
  getSoldListingPicture,
  getSoldPriceText,
} from './sold-listing'
import type { SoldListing } from './tracked-property-record'

test.each<[SoldListing, listed: string, sold: string, days: string]>([
  [
    { priceFrom: 950_000, priceTo: 1_050_000, soldPrice: '1250000', daysOnMarket: 12 },
    '$950K - $1.05M',
    '$1,250,000',
    '12',
  ],
  [
    { priceFrom: 950_000, soldPrice: 990_000, isSoldPriceHidden: true },
    '$950K',
    'Contact Agent',
    '-',
  ],
  [
    { isPriceHidden: true, priceFrom: 1, isSoldPriceHidden: true, daysOnMarket: 0 },
    'Contact Agent',
    '-',
    '-',
  ],
  [{ priceFrom: 949_500, priceTo: 999_999 }, '$950K - $1M', '-', '-'],
  [{ priceTo: 10_500_000 }, '$10.50M', '-', '-'],
  [{}, '-', '-', '-'],
])('%j', (listing, listed, sold, days) => {
  expect([getListedPriceText(listing), getSoldPriceText(listing), getDaysText(listing)]).toEqual([
    listed,
    sold,
    days,
  ])
})

test.each([
  ['2024/a.jpg', /listing\/376-min\/2024\/a\.jpg$/],
  ['123/pics/a.jpg', /listing\/1-my-street-st-kilda\/376-min\/a\.jpg$/],
  [undefined, /^$/],
])('the picture of %s lies at %s', (heroImageUrl, address) => {
  expect(getSoldListingPicture({ heroImageUrl, fullAddress: '1 My Street, St Kilda' })).toMatch(
    address,
  )
})

test('only a link to a listing leads to one', () => {
  expect(getListingId({ url: '/property/vic/richmond-3121/1-my-street-123/' })).toBe(123)
  expect(getListingId({ url: '/news/a-story/' })).toBeUndefined()
  expect(getListingId({})).toBeUndefined()
})
