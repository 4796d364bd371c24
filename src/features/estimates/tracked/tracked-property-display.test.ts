import { apiConstants } from '#/shell/configuration'
import {
  getCardPicture,
  getEquityText,
  getPictureRequest,
  getValueText,
  hasEstimate,
  withFoundPicture,
} from './tracked-property-display'
import type { TrackedPropertyRecord } from './tracked-property-record'

const root = apiConstants.imageBasePath
const avmEstimate = { avmLow: 850_000, avmHigh: 1_180_000, avmConfidenceBand: 'HIGH' }

test.each<[string, TrackedPropertyRecord, string, boolean]>([
  ['estimated', { avmEstimate }, '$850K - $1.2M', true],
  [
    'to let',
    { avmEstimate, isOnMarket: true, onMarketListing: { saleMethod: 'Lease' } },
    'For rent',
    true,
  ],
  ['for sale', { isOnMarket: true, onMarketListing: { saleMethod: 'Auction' } }, 'For sale', false],
  [
    'without a lower bound',
    { avmEstimate: { ...avmEstimate, avmLow: 0 } },
    'No Estimate Available',
    false,
  ],
  ['hardly known', { avmEstimate, isAlternatePage: true }, 'No Estimate Available', false],
  ['unknown', {}, 'No Estimate Available', false],
])('a home that is %s', (_, home, text, isEstimated) => {
  expect([getValueText(home), hasEstimate(home)]).toEqual([text, isEstimated])
})

test.each([
  [214_999.6, '$215,000'],
  [0, undefined],
  [undefined, undefined],
])('an equity of %s reads %s', (equity, text) => {
  expect(getEquityText(equity)).toBe(text)
})

const all = { photos: ['a.jpg'], google: 'g.jpg', coreLogic: '1/2/c.jpg', satellite: 's.jpg' }

test.each<[TrackedPropertyRecord['images'], string | undefined]>([
  [all, 'listing/my-home/350-w/a.jpg'],
  [{ photos: 'b.jpg' }, 'listing/my-home/350-w/b.jpg'],
  [{ ...all, photos: [] }, 'google-map-image/350-w/g.jpg'],
  [{ coreLogic: '1/2/c.jpg', satellite: 's.jpg' }, 'pe/my-home/350-w/c.jpg'],
  [{ satellite: 's.jpg' }, 'google-map-image/350-w/s.jpg'],
  [{}, undefined],
])('of %j a card shows %s', (images, path) => {
  expect(getCardPicture({ seoSlug: 'my-home', images })).toBe(path && root + path)
  expect(getCardPicture({ seoSlug: 'my-home', images, isAlternatePage: true })).toBeUndefined()
})

test('a home without pictures is asked for by its whole address and shows what is found', () => {
  const home = {
    seoSlug: 'my-home',
    streetAddress: '12-church-street',
    suburbName: 'st-kilda',
    state: 'vic',
    postcode: '3182',
    location: { latitude: -37.8, longitude: 144.9 },
  }
  expect(getPictureRequest(home)).toEqual({
    seoSlug: 'my-home',
    fullAddress: '12 Church Street, St Kilda, VIC 3182',
    latitude: -37.8,
    longitude: 144.9,
  })
  const found = [
    { seoSlug: 'other-home', image: { coreLogic: 'c.jpg' } },
    { seoSlug: 'my-home', image: { google: 'g.jpg', satellite: 's.jpg' } },
  ]
  expect(withFoundPicture(home, found).images).toEqual({ satellite: 's.jpg' })
  expect(withFoundPicture(home, [{ seoSlug: 'my-home' }])).toBe(home)
})
