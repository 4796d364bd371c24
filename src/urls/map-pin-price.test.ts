/*
 * Checks two things about listing prices: the short label on a map pin made from advertised text,
 * and the text itself when it is worked out from a listing's fields. The second table runs both,
 * since the label there is read from the text just worked out. An undefined label means that no
 * usable amount was found.
 */
import { ListingPriceTextService } from './map-pin-price'

// `$999,999` becomes 999.999 thousand, rounded to `$1000k`, while `$999,999,999` goes over to
// `$1b`. In `$1.5 million` the space parts the unit from the number, so 1.5 is shown with a plus.
test.each([
  ['Sale', '$1,250,000', '$1.25m'],
  ['Sale', '$1.25M', '$1.25m'],
  ['Sale', '$650K', '$650k'],
  ['Sale', '$1,500,000,000', '$1.5b'],
  ['Sale', '$999', '$999'],
  ['Sale', '$1,000', '$1k'],
  ['Sale', '$95,500', '$95.5k'],
  ['Sale', '$1,010,000', '$1.01m'],
  ['Sale', '$750.50', '$750.5'],
  ['Sale', '$999,999', '$1000k'],
  ['Sale', '$999,999,999', '$1b'],
  ['Sale', 'Offers over $900k', '$900k+'],
  ['Sale', '$1,250,000+', '$1.25m+'],
  ['Sale', '$1.2m - $1.3m', '$1.2m+'],
  ['Sale', 'Private Sale $650,000', '$650k+'],
  ['Sale', 'Private Sale $650,000 - Offers invited', '$650k'],
  ['Sale', '$1.5mil', '$1.5m'],
  ['Sale', '$1.5 million', '$1.5+'],
  ['Sale', '$650 per week', '$650+'],
  ['Sale', 'Contact Agent', undefined],
  ['Sale', '$,.', undefined],
  ['Sale', '', undefined],
  ['Sale', undefined, undefined],
  ['Sold', 'Sold $1.2M', '$1.2m'],
  ['Lease', '$650pw', '$650/w'],
  ['Lease', '$650 p/w', '$650/w'],
  ['Lease', '$650 - $700 Per Week', '$700/w'],
  ['Lease', '$1,200 per week', '$1.2k/w'],
  ['Lease', '$650.50 pw', '$651/w'],
  ['Lease', '$0 pw', '$0/w'],
  ['Lease', '$650/week', undefined],
  ['Lease', '$650 per month', undefined],
])('the pin of a "%s" listing with the price "%s" says %s', (saleMethod, priceText, label) => {
  // Sold status makes the amount count as exact, which is why 'Sold $1.2M' has no plus.
  const status = saleMethod === 'Sold' ? 'Sold' : 'On Market'
  expect(ListingPriceTextService.getMapPriceText({ saleMethod, priceText, status })).toBe(label)
})

// 1234.567 is shown as `$1,234.57`, and the pin takes 1234.57 / 1000 to two decimals, `$1.23k`.
test.each([
  [{ status: 'Sold', isSoldPriceHidden: false, soldPrice: 1250000 }, '$1,250,000', '$1.25m'],
  [{ status: 'Sold', soldPrice: 1250000 }, 'Contact Agent', undefined],
  [{ isPriceHidden: true, category: 'business', priceFrom: 5 }, 'Contact Broker', undefined],
  [{ isPriceHidden: true, priceFrom: 5 }, 'Contact Agent', undefined],
  [{ isPriceHidden: true, priceText: 'From $480,000' }, 'From $480,000', '$480k+'],
  [{ saleMethod: 'Lease', rentPerWeek: 650 }, '$650 per week', '$650/w'],
  [{ saleMethod: 'lease', rentPerWeek: 650 }, '$650 per week', '$650+'],
  [{ saleMethod: 'Sale', priceFrom: 1234.567 }, '$1,234.57', '$1.23k'],
])('%j shows the price "%s" and the pin %s', (listing, text, label) => {
  expect(ListingPriceTextService.getModifiedPriceText(listing)).toBe(text)
  expect(ListingPriceTextService.getModifiedPriceTextWithMap(listing)).toBe(label)
})
