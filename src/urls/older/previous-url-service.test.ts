/*
 * Checks the older search URLs in both directions against one table of URL and record pairs. Each
 * pair is first written from its record and then read back, so a row has to hold the exact text
 * the writers produce. Further tables cover links that are only read, URLs that give no record and
 * records that give no URL.
 */
import type { SearchLocation } from '../listing-search-data'
import type { PreListingSrData } from './pre-listing-search-data'
import { PreviousUrlService } from './previous-url-service'

const { PreListingSr } = PreviousUrlService

/**
 * The places leave out their slug fields, which the writers do not need; withSlug adds them where
 * reading is checked.
 */
const boxHill = { state: 'vic', suburbName: 'Box Hill', postcode: '3128' }
const richmond = { state: 'vic', suburbName: 'Richmond', postcode: '3121' }
const melbourne = { state: 'vic', city: 'Melbourne', locationId: 2 }
const hunter = { state: 'nsw', region: 'Hunter', locationId: 12 }
const box = {
  topLeftLatitude: -37.8,
  topLeftLongitude: 144.9,
  bottomRightLatitude: -37.9,
  bottomRightLongitude: 145.1,
}

/**
 * The two flags hold the opposite of what reading gives for a bare URL, and the page is not 1, so
 * each of them has to show up in the query.
 */
const fullSearch: PreListingSrData = {
  saleMethod: 'Sale',
  locations: [boxHill],
  propertyTypes: ['House', 'Unit'],
  bedrooms: 3,
  priceFrom: 500000,
  priceTo: 800000,
  features: ['pool', 'garage'],
  bathrooms: 2,
  carparks: 1,
  page: 2,
  sort: 'price-asc',
  includeSurrounding: false,
  excludeUnderContract: true,
}
/**
 * Property types come first, then the place, the bedrooms and the price. The "and" in the price
 * range must not be taken for one between property types.
 */
const fullSegment =
  'houses-and-units-in-vic-box-hill-3128-with-3-bedrooms-between-500000-and-800000'
const fullQuery =
  '?keywords=pool,garage&bathrooms=2&cars=1&sort=price-asc&page=2&includeSurrounding=0&excludeUnderContract=1'

/**
 * One place of each kind: suburb, city, region and a bare state.
 */
const severalPlaces: PreListingSrData = {
  saleMethod: 'Sale',
  locations: [richmond, melbourne, hunter, { state: 'qld' }],
  propertyTypes: ['Apartment'],
  bedrooms: 2,
  priceTo: 900000,
  features: ['pool'],
}
const severalPlacesQuery =
  '?loc=vic-richmond-3121,vic-melbourne-city-2,nsw-hunter-region-12,qld&keywords=pool'

/**
 * The list mode belongs to each record because reading adds it. An empty auctionDate stands for an
 * auction page whose URL names no day.
 */
const searches: [url: string, data: PreListingSrData][] = [
  [`/for-sale/${fullSegment}/${fullQuery}`, { ...fullSearch, listMode: 'list' }],
  [`/for-sale/${fullSegment}/map/${fullQuery}`, { ...fullSearch, listMode: 'map' }],
  [
    `/for-sale/open-for-inspection/${fullSegment}/this-saturday/${fullQuery}`,
    { ...fullSearch, listMode: 'inspection', inspectionDate: 'this-saturday' },
  ],
  [
    `/upcoming-auctions/${fullSegment}/2024-05-04/${fullQuery}`,
    { ...fullSearch, listMode: 'auction', auctionDate: '2024-05-04' },
  ],
  [
    '/for-rent/in-nsw-hunter-region-12-with-1-bedroom-up-to-700-per-week/',
    { saleMethod: 'Lease', locations: [hunter], bedrooms: 1, priceTo: 700, listMode: 'list' },
  ],
  [
    '/sold-properties/in-vic-melbourne-city-2-from-1000000/',
    { saleMethod: 'Sold', locations: [melbourne], priceFrom: 1000000, listMode: 'list' },
  ],
  [
    `/for-sale/apartments-with-2-bedrooms-up-to-900000/${severalPlacesQuery}`,
    { ...severalPlaces, listMode: 'list' },
  ],
  [
    `/for-sale/open-for-inspection/apartments-with-2-bedrooms-up-to-900000/today/${severalPlacesQuery}`,
    { ...severalPlaces, listMode: 'inspection', inspectionDate: 'today' },
  ],
  [
    `/for-sale/upcoming-auctions/apartments-with-2-bedrooms-up-to-900000/${severalPlacesQuery}`,
    { ...severalPlaces, listMode: 'auction', auctionDate: '' },
  ],
  [
    '/for-sale/houses/map/?topLeftValue=-37.8,144.9&bottomRightValue=-37.9,145.1',
    { ...box, saleMethod: 'Sale', propertyTypes: ['House'], listMode: 'map' },
  ],
  [
    '/real-estate-agency/sample-agency-42/sale/houses-with-3-bedrooms/?bathrooms=2',
    {
      saleMethod: 'Sale',
      agencySlug: 'sample-agency-42',
      propertyTypes: ['House'],
      bedrooms: 3,
      bathrooms: 2,
      listMode: 'list',
    },
  ],
  [
    '/real-estate-agency/sample-agency-42/rent/map/?topLeftValue=-37.8,144.9&bottomRightValue=-37.9,145.1',
    { ...box, saleMethod: 'Lease', agencySlug: 'sample-agency-42', listMode: 'map' },
  ],
  [
    '/real-estate-agency/sample-agency-42/rent/open-for-inspection/villas/tomorrow/',
    {
      saleMethod: 'Lease',
      agencySlug: 'sample-agency-42',
      propertyTypes: ['Villa'],
      inspectionDate: 'tomorrow',
      listMode: 'inspection',
    },
  ],
  [
    '/real-estate-agency/sample-agency-42/sale/upcoming-auctions/',
    { saleMethod: 'Sale', agencySlug: 'sample-agency-42', auctionDate: '', listMode: 'auction' },
  ],
]

// Page 1 is filled in where a row has none, and the expected URLs show that it is not written.
// Only fullSearch, with page 2, has it in the query.
test.each(searches)('%s is written from its record', (url, data) => {
  expect(PreListingSr.getUrlAnyListingSrData({ ...data, page: data.page ?? 1 })).toBe(url)
})

/**
 * Replaces the first space only, which is enough for the names used here: "Box Hill" becomes
 * "box-hill".
 */
const slugOf = (name: string) => name.toLowerCase().replace(' ', '-')
/**
 * The rest pattern makes a copy, so the slugs do not end up in the place objects that several rows
 * share.
 */
const withSlug = ({ ...place }: SearchLocation) => {
  if (place.suburbName) place.suburbNameSlug = slugOf(place.suburbName)
  if (place.city) place.citySlug = slugOf(place.city)
  if (place.region) place.regionSlug = slugOf(place.region)
  return place
}

test.each([
  ...searches,
  // What only links from outside say.
  [
    '/for-sale/in-vic-richmond-3121/?excludeUnderContract=2',
    {
      saleMethod: 'Sale',
      locations: [richmond],
      excludeUnderContract: true,
      listMode: 'list',
    },
  ],
  [
    '/sold-properties/in-vic-ballarat-city-9-from-1000000/',
    { saleMethod: 'Sold', locations: [{ state: 'vic' }], priceFrom: 1000000, listMode: 'list' },
  ],
  [
    '/for-sale/open-for-inspection/in-vic-richmond-3121/next-week/',
    { saleMethod: 'Sale', locations: [richmond], inspectionDate: '', listMode: 'inspection' },
  ],
  [
    '/for-sale/?loc=vic-richmond-3121,,vic-ballarat-city-9&excludeUnderContract=2&topLeftValue=1,2&bottomRightValue=3,4',
    { saleMethod: 'Sale', locations: [richmond, { state: 'vic' }], listMode: 'list' },
  ],
] satisfies typeof searches)('%s is read back', (url, data) => {
  // The defaults stand before the rest of the row, so a row's own flags win. Property types and
  // places are set even when undefined, which toEqual treats like a missing key.
  const { locations, propertyTypes, ...rest }: PreListingSrData = data
  expect(PreListingSr.getDataFromAnyListingSrUrl(url)).toEqual({
    includeSurrounding: true,
    excludeUnderContract: false,
    ...rest,
    propertyTypes,
    locations: locations?.map(withSlug),
  })
})

// The first two are claimed by the single-place list reader, since they contain "/in-vic". Its
// second path segment is then "upcoming-auctions" or "open-for-inspection", which holds no place,
// and no other reader is tried. The two repeated texts are over 10,000 characters long and match
// no reader.
test.each([
  '/for-sale/upcoming-auctions/in-vic-richmond-3121/',
  '/sold-properties/open-for-inspection/in-vic-richmond-3121/',
  '/vic/richmond-3121/',
  '',
  '/real-estate-agency/x'.repeat(500),
  '/for-sale/in-'.repeat(800),
])('a link without a record gives nothing (%#)', (url) => {
  expect(PreListingSr.getDataFromAnyListingSrUrl(url)).toBeUndefined()
})

// In order: a place together with a map box, a region without its number, an inspection of sold
// listings, an auction of leases, and a record with neither place, box nor agency. The empty dates
// matter, because any text there selects the inspection or auction writer.
test.each<PreListingSrData>([
  { saleMethod: 'Sale', locations: [richmond], ...box, listMode: 'list' },
  { saleMethod: 'Sale', locations: [{ ...hunter, locationId: undefined }], listMode: 'list' },
  { saleMethod: 'Sold', locations: [richmond], inspectionDate: '' },
  { saleMethod: 'Lease', locations: [richmond], auctionDate: '' },
  { saleMethod: 'Sale', agencySlug: undefined },
])('%j has no URL', (data) => {
  expect(PreListingSr.getUrlAnyListingSrData(data)).toBeUndefined()
})
