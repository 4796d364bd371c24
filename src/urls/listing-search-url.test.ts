/*
 * Checks, from tables of cases, that a search for listings, new developments or school catchments
 * becomes the expected URL and that reading this URL gives the search back. The expected record is
 * built in layers: the defaults that reading adds, then the written data, then the case's `back`,
 * so a later layer wins. Further tables hold records that must give no URL, links of which just a
 * part can be used, and links that belong to other pages. The cases share the places and the map
 * box declared at the top, so a change to one of these shifts many expected URLs.
 */
import type { ListingSrData } from './listing-search-data'
import { ListingSr } from './listing-search-url'
import { ProjectSr } from './project-search-url'
import { SchoolCatchmentSr } from './school-search-url'

const richmond = { state: 'vic', suburbName: 'Richmond', postcode: '3121' }
const carlton = { state: 'vic', suburbName: 'Carlton', postcode: '3053' }
/**
 * Lower-casing is enough for the slug because the suburbs passed in are single words; a name with
 * a space would need a hyphen here.
 */
const withSlug = <T extends { suburbName: string }>(place: T) => ({
  ...place,
  suburbNameSlug: place.suburbName.toLowerCase(),
})
const box = {
  topLeftLatitude: -37.79,
  topLeftLongitude: 144.95,
  bottomRightLatitude: -37.83,
  bottomRightLongitude: 145.01,
}
/**
 * Reading yields these as false when the query does not name them, so they must stand in the
 * expected record although no case writes them as false.
 */
const off = {
  excludeUnderContract: false,
  includeOrbelProperties: false,
  listView: false,
  exactBaths: false,
  exactBeds: false,
  exactCars: false,
}
/**
 * This default is true, so a URL carries `includeSurrounding=0` for the other choice; in the odd
 * links below, the text `false` leaves it true.
 */
const flags = { includeSurrounding: true, ...off }

type Case = {
  data: ListingSrData
  url: string
  /** What reading gives besides, or in place of, what was written. */
  back?: ListingSrData
}

/**
 * In the first case the single type, the upper price and the bedrooms become the path segments
 * `houses`, `under-900000` and `3-bedrooms`, while bathrooms go to the query. Page 1 is not
 * written, so `back` clears it. Three places do not fit the path and go to `loc`. 'Auction' is
 * written as 'Sale', and a lower price of 0 stays in the query beside `under-650-a-week`. A dated
 * page keeps its filters in the query.
 */
const listingSearches: Case[] = [
  {
    url: '/for-sale/vic/in-richmond-3121/houses/under-900000/3-bedrooms/?bathrooms=2&excludeUnderContract=1',
    data: {
      saleMethod: ['Sale'],
      locations: [richmond],
      propertyTypes: ['House'],
      priceTo: 900000,
      bedrooms: 3,
      bathrooms: 2,
      excludeUnderContract: true,
      page: 1,
    },
    back: { locations: [withSlug(richmond)], page: undefined },
  },
  {
    url: '/all/?loc=vic-richmond-3121,vic-carlton-3053,vic-yarra-council&saleMethod=Sale,Lease',
    data: {
      saleMethod: ['Sale', 'Lease', 'Auction'],
      locations: [richmond, carlton, { state: 'vic', lgaName: 'Yarra Council' }],
    },
    back: {
      saleMethod: ['Sale', 'Lease'],
      locations: [
        withSlug(richmond),
        withSlug(carlton),
        { state: 'vic', lgaName: 'Yarra Council', lgaSlug: 'yarra-council' },
      ],
    },
  },
  {
    url: '/for-sale/?topLeft=-37.79,144.95&bottomRight=-37.83,145.01',
    data: { saleMethod: ['Auction'], ...box },
    back: { saleMethod: ['Sale'] },
  },
  {
    url: '/for-rent/nsw/in-sydney/under-650-a-week/1-bedroom/?priceFrom=0',
    data: {
      saleMethod: ['Lease'],
      locations: [{ state: 'NSW', city: 'Sydney' }],
      priceFrom: 0,
      priceTo: 650,
      bedrooms: 1,
    },
    back: { locations: [{ state: 'nsw', city: 'Sydney', citySlug: 'sydney' }] },
  },
  {
    url: '/sold-properties/vic/in-mornington-peninsula/',
    data: {
      saleMethod: ['Sold'],
      locations: [{ state: 'vic', region: 'Mornington Peninsula' }],
    },
    back: {
      locations: [
        { state: 'vic', region: 'Mornington Peninsula', regionSlug: 'mornington-peninsula' },
      ],
    },
  },
  {
    // Every key, in the order that makes the text the identity of a search.
    url:
      '/all/vic/in-richmond-3121/?soldWithin=6months&keywords=Pool%20(Inground),Spa&bathrooms=2' +
      '&cars=0&size=20&sort=updatedAt-desc&street=smith-street&page=3&includeSurrounding=0' +
      '&excludeUnderContract=1&listView=1&exactBaths=1&exactBeds=1&exactCars=1' +
      '&includeOrbelProperties=1&priceFrom=500000&priceTo=900000&landSizeFrom=100&landSizeTo=12.5' +
      '&buildStatus=isHomeAndLand&saleMethod=Lease,Sold&propertyTypes=Apartment,Land&zoom=12.5' +
      '&topLeft=-37.79,144.95&bottomRight=-37.83,145.01',
    data: {
      ...box,
      zoom: 12.5,
      propertyTypes: ['Apartment & Unit', 'Land', 'Land'],
      buildStatus: ['isHomeAndLand'],
      landSizeTo: 12.5,
      landSizeFrom: 100,
      priceTo: 900000,
      priceFrom: 500000,
      includeOrbelProperties: true,
      exactCars: true,
      exactBeds: true,
      exactBaths: true,
      listView: true,
      excludeUnderContract: true,
      includeSurrounding: false,
      page: 3,
      locations: [{ ...richmond, streetName: 'Smith Street' }],
      sort: 'updatedAt-desc',
      size: 20,
      carparks: 0,
      bathrooms: 2,
      features: ['Pool (Inground)', 'Spa', 'Spa'],
      soldWithin: '6months',
      saleMethod: ['Lease', 'Sold'],
    },
    back: {
      propertyTypes: ['Apartment & Unit', 'Land'],
      features: ['Pool (Inground)', 'Spa'],
      locations: [
        { ...withSlug(richmond), streetName: 'Smith Street', streetNameSlug: 'smith-street' },
      ],
    },
  },
  {
    url: '/for-rent/open-for-inspection/nsw/in-sydney/?priceTo=700&propertyTypes=Apartment&bedrooms=2&inspectionDate=2025-03-08',
    data: {
      listMode: 'inspection',
      saleMethod: ['Lease'],
      locations: [{ state: 'nsw', city: 'Sydney' }],
      propertyTypes: ['Apartment & Unit'],
      bedrooms: 2,
      priceTo: 700,
      inspectionDate: '2025-03-08',
    },
    back: { locations: [{ state: 'nsw', city: 'Sydney', citySlug: 'sydney' }] },
  },
  {
    url: '/for-sale/upcoming-auctions/vic/in-richmond-3121/',
    data: { listMode: 'auction', saleMethod: ['Sale'], locations: [richmond] },
    back: { locations: [withSlug(richmond)], auctionDate: '' },
  },
]

test.each(listingSearches)('a listing search is written and read as $url', (search) => {
  // The mode comes first so that a case with its own, such as 'inspection', replaces it.
  const data = { listMode: 'list', ...search.data }
  // The writer replaces `saleMethod` on the record it gets. The clone keeps `data` as it was,
  // since the expectation below is built from it.
  expect(ListingSr.getUrlFromAnyListingSrData(structuredClone(data))).toBe(search.url)
  // `toEqual` treats a key set to undefined like an absent one, which lets `back` cancel a written
  // value with `page: undefined`.
  expect(ListingSr.getDataFromAnyListingSrUrl(search.url)).toEqual({
    ...flags,
    ...data,
    ...search.back,
  })
})

test('the record goes on with the cleaned sale methods; a frozen one gives its URL all the same', () => {
  // Both entries come down to 'Sale': an auction counts as a sale, and the double is dropped.
  const data: ListingSrData = { saleMethod: ['Auction', 'Sale'], locations: [richmond] }
  const frozen: ListingSrData = Object.freeze({ ...data })
  // With the array itself frozen, cleaning in place would throw, so the writer has to put a new
  // array on the record. The frozen copy above shares this array.
  Object.freeze(data.saleMethod)
  for (const record of [data, frozen]) {
    expect(ListingSr.getUrlFromListingSrData(record)).toBe('/for-sale/vic/in-richmond-3121/')
  }
  expect(data.saleMethod).toEqual(['Sale'])
})

/**
 * One reason each, in order: no place or map box; no sale method; a corner at latitude 0, with
 * which the box does not count; sold listings on an inspection page; an auction page for leases; a
 * mode without a URL; no mode at all.
 */
const unwritable: ListingSrData[] = [
  { listMode: 'list', saleMethod: ['Sale'] },
  { listMode: 'list', saleMethod: [], locations: [richmond] },
  { listMode: 'list', saleMethod: ['Sale'], ...box, topLeftLatitude: 0 },
  { listMode: 'inspection', saleMethod: ['Sale', 'Sold'], locations: [richmond] },
  { listMode: 'auction', saleMethod: ['Lease'], locations: [richmond] },
  { listMode: 'map', saleMethod: ['Sale'], locations: [richmond] },
  { saleMethod: ['Sale'], locations: [richmond] },
]

test.each(unwritable)('%j has no URL', (data) => {
  expect(ListingSr.getUrlFromAnyListingSrData(data)).toBeUndefined()
})

/**
 * `Cottage` is no known type, so the first link gives no `propertyTypes`, while the second keeps
 * `House` alone. `bathrooms=two`, `cars=1,2` and the broken escape in `sort` are dropped, and
 * `loc=,-kew-3101,qld` leaves just the state. Flags differ: `exactBeds=true` stays false, yet
 * `excludeUnderContract=yes` counts as true.
 */
const oddLinks: [url: string, data: ListingSrData][] = [
  [
    '/for-sale/vic/in-richmond-3121/?street=42&propertyTypes=Cottage&keywords=&buildStatus=,isHomeAndLand',
    {
      saleMethod: ['Sale'],
      locations: [{ ...withSlug(richmond), streetName: '42', streetNameSlug: '42' }],
      buildStatus: ['isHomeAndLand'],
    },
  ],
  [
    '/for-sale/vic/houses/?propertyTypes=House,Cottage&bathrooms=two&sort=%E0%A4%A&cars=1,2&__proto__=1',
    { saleMethod: ['Sale'], locations: [{ state: 'vic' }], propertyTypes: ['House'] },
  ],
  [
    '/all/?loc=,-kew-3101,qld&saleMethod=Lease,&includeSurrounding=false&exactBeds=true&excludeUnderContract=yes',
    { saleMethod: ['Lease'], locations: [{ state: 'qld' }], excludeUnderContract: true },
  ],
  [
    '/auction/upcoming-auctions/vic/in-richmond-3121/?inspectionDate=2025-03-08',
    {
      saleMethod: ['Lease', 'Sale', 'Sold'],
      inspectionDate: '2025-03-08',
      auctionDate: '',
      listMode: 'auction',
    },
  ],
]

test.each(oddLinks)('%s gives what can be used of it', (url, data) => {
  // Unlike `toEqual`, this fails on a key that is present with the value undefined, so an unusable
  // value may not leave its key behind.
  expect(ListingSr.getDataFromAnyListingSrUrl(url)).toStrictEqual({
    listMode: 'list',
    ...flags,
    ...data,
  })
})

/**
 * Reading a new-development link adds these defaults; `excludeUnderContract`, `listView` and
 * `includeOrbelProperties` do not appear in its record.
 */
const projectFlags = {
  includeSurrounding: true,
  exactBaths: false,
  exactBeds: false,
  exactCars: false,
}

/**
 * Type and bedrooms stand in the query even when single, so `bedrooms: 2` becomes `bedrooms=2`,
 * not a path segment. The council beside the suburb is not written and is missing from `back`; two
 * places move from the path to `loc`.
 */
const projectSearches: Case[] = [
  {
    url: '/new-developments/vic/in-richmond-3121/?street=swan-street&propertyTypes=Apartment&bedrooms=2',
    data: {
      locations: [{ ...richmond, lgaName: 'Yarra Council', streetName: 'Swan Street' }],
      propertyTypes: ['Apartment'],
      bedrooms: 2,
      page: 1,
    },
    back: {
      locations: [
        { ...withSlug(richmond), streetName: 'Swan Street', streetNameSlug: 'swan-street' },
      ],
      page: undefined,
    },
  },
  {
    url: '/new-developments/?exactBeds=1&priceFrom=1&priceTo=2&includeSurrounding=0&zoom=9&sort=price-asc&loc=vic-richmond-3121,vic-geelong&page=2',
    data: {
      locations: [richmond, { state: 'vic', city: 'Geelong' }],
      exactBeds: true,
      priceFrom: 1,
      priceTo: 2,
      includeSurrounding: false,
      zoom: 9,
      sort: 'price-asc',
      page: 2,
    },
    back: {
      locations: [withSlug(richmond), { state: 'vic', city: 'Geelong', citySlug: 'geelong' }],
    },
  },
  {
    url: '/new-developments/?topLeft=-37.79,144.95&bottomRight=-37.83,145.01',
    data: box,
  },
]

test.each(projectSearches)('a new-development search is written and read as $url', (search) => {
  expect(ProjectSr.getUrlFromProjectSrData(search.data)).toBe(search.url)
  expect(ProjectSr.getDataFromProjectSrUrl(search.url)).toEqual({
    ...projectFlags,
    ...search.data,
    ...search.back,
  })
})

/**
 * The name shows what a slug loses: each run of other characters turns into one `+`, giving
 * `st+mary+s+college+boys+`, and reading restores 'St Mary S College Boys', not the exact name.
 */
const school = { schoolName: "St Mary's College (Boys)", ...richmond }
const schoolFlags = {
  exactBaths: false,
  exactBeds: false,
  exactCars: false,
  excludeUnderContract: false,
  includeOrbelProperties: false,
}

/**
 * Of the two sale methods 'Lease' is written. 'Sale' alone is left out of the URL and comes back
 * as the default, as does the page type 'listing'. The school without a postcode is not written,
 * so the map box carries the second search and no locations come back.
 */
const schoolSearches: Case[] = [
  {
    url: '/school-catchment/st+mary+s+college+boys+-richmond-vic-3121/?propertyTypes=House&saleMethod=Lease&pageType=inspection&keywords=Pool',
    data: {
      locations: [school],
      propertyTypes: ['House'],
      saleMethod: ['Lease', 'Sale'],
      features: ['Pool'],
      pageType: 'inspection',
    },
    back: {
      locations: [
        {
          ...withSlug(richmond),
          schoolName: 'St Mary S College Boys',
          schoolNameSlug: 'st-mary-s-college-boys',
        },
      ],
      saleMethod: ['Lease'],
      inspectionDate: '',
    },
  },
  {
    url: '/school-catchment/?topLeft=-37.79,144.95&bottomRight=-37.83,145.01',
    data: { locations: [{ ...school, postcode: undefined }], saleMethod: ['Sale'], ...box },
    back: { locations: undefined, pageType: 'listing' },
  },
]

test.each(schoolSearches)('a school-catchment search is written and read as $url', (search) => {
  expect(SchoolCatchmentSr.getUrlFromSchoolCatchmentSrData(search.data)).toBe(search.url)
  expect(SchoolCatchmentSr.getDataFromSchoolCatchmentSrUrl(search.url)).toEqual({
    ...schoolFlags,
    ...search.data,
    ...search.back,
  })
})

// Ordinary objects inherit `constructor` and `__proto__`, so a lookup in a plain object without a
// check for own keys would seem to find them; `foo` is the plain unknown word.
test.each(['constructor', '__proto__', 'foo'])('the sale method "%s" counts as none', (text) => {
  const query = `?saleMethod=${text}`
  const all = ListingSr.getDataFromAnyListingSrUrl(`/all/vic/in-kew-3101/${query}`)
  // With no valid method, `/all/` stands for the three of them, whereas a catchment falls back to
  // 'Sale'.
  expect(all?.saleMethod).toEqual(['Lease', 'Sale', 'Sold'])
  const school = `/school-catchment/kew+high-kew-vic-3101/${query}`
  expect(SchoolCatchmentSr.getDataFromSchoolCatchmentSrUrl(school)?.saleMethod).toEqual(['Sale'])
})

// The last three links repeat pieces that URL patterns look for, such as `in-` 3000 times, so a
// pattern that backtracks heavily would show as a very slow test. `%#` puts the case number in the
// title instead of the huge link.
test.each([
  '',
  '/for-sale/',
  '/vic/richmond-3121/',
  '/agent-profile/jane-citizen-7/',
  `/${'in-'.repeat(3000)}/`,
  `/school-catchment/${'a-'.repeat(5000)}`,
  `/new-developments/${'vic/in-'.repeat(1400)}`,
])('a link of another page gives nothing (%#)', (url) => {
  // All three readers must turn each link down; `/for-sale/` fails because it names neither a
  // place nor a map box.
  expect(ListingSr.getDataFromAnyListingSrUrl(url)).toBeUndefined()
  expect(ProjectSr.getDataFromProjectSrUrl(url)).toBeUndefined()
  expect(SchoolCatchmentSr.getDataFromSchoolCatchmentSrUrl(url)).toBeUndefined()
})
