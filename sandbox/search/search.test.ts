import type { ListingRecord } from '#/core/records/listing'
import type { LocationRecord } from '#/core/records/location'
import type { ListingPinRecord, ListingSrResponse, SearchItem } from '#/core/records/search'
import { searchRoutes } from './routes'

const routes = searchRoutes()

async function post<Data>(path: string, body: object): Promise<Data> {
  const answer = await routes.request(path, { method: 'POST', body: JSON.stringify(body) })
  expect(answer.status).toBe(200)
  return ((await answer.json()) as { data: Data }).data
}

const richmond = {
  state: 'vic',
  suburbNameSlug: 'richmond',
  suburbName: 'Richmond',
  postcode: '3121',
}

const search = (body: object) =>
  post<ListingSrResponse>('/listings/search-result-page/listings-by-location', {
    saleMethod: ['Sale'],
    locations: [richmond],
    ...body,
  })

const searchBox = (north: number, west: number, south: number, east: number) =>
  post<ListingSrResponse>('/listings/search-result-page/listings-by-bbox', {
    saleMethod: ['Sale'],
    topLeftLatitude: north,
    topLeftLongitude: west,
    bottomRightLatitude: south,
    bottomRightLongitude: east,
  })

const homesOf = ({ pins }: ListingSrResponse) =>
  pins.filter(({ entityType }) => entityType === 'listing')

type Case = [name: string, filter: object, fits: (pin: ListingPinRecord) => boolean]

const cases: Case[] = [
  ['type', { propertyTypes: ['House'] }, (pin) => pin.primaryPropertyType === 'House'],
  ['least bedrooms', { bedrooms: 3 }, ({ bedrooms = 0 }) => bedrooms >= 3],
  ['exact bathrooms', { bathrooms: 2, exactBaths: true }, ({ bathrooms }) => bathrooms === 2],
  [
    'price',
    { priceFrom: 6e5, priceTo: 9e5 },
    ({ priceFrom }) => !priceFrom || (priceFrom >= 6e5 && priceFrom <= 9e5),
  ],
  ['land', { landSizeFrom: 300 }, ({ landSize = 0 }) => landSize >= 300],
  ['contract', { excludeUnderContract: true }, ({ status }) => status !== 'Under Contract'],
  ['rent', { saleMethod: 'Lease' }, ({ saleMethod }) => saleMethod === 'Lease'],
]

test.each(cases)('filters by %s, and counts what it shows', async (_, filter, fits) => {
  const all = await search({})
  const found = await search(filter)
  expect(found.pinsTotal).toBeGreaterThan(0)
  expect(homesOf(found).every(fits)).toBe(true)
  if (!('saleMethod' in filter)) {
    const expected = homesOf(all).filter((pin) => !pin.isPriceHidden && fits(pin)).length
    expect(homesOf(found).filter((pin) => !pin.isPriceHidden)).toHaveLength(expected)
  }
  const count = await post('/listings/unified-search-result-page/count', {
    saleMethod: 'Sale',
    locations: [richmond],
    ...filter,
  })
  expect(count).toEqual({ listingCountDisplayString: `Show ${found.pinsTotal} properties` })
})

test('a new development shows only those of its homes that are looked for', async () => {
  const { listings, pins } = await search({ bedrooms: 3 })
  const homes = [...listings, ...pins].flatMap((item) =>
    'properties' in item ? (item.properties ?? []) : [],
  )
  expect(homes.length).toBeGreaterThan(0)
  expect(homes.every(({ bedrooms = 0 }) => bedrooms >= 3)).toBe(true)
})

test('pages are cut from the pins and show every home once', async () => {
  const { pins, listings, pinsTotal, size } = await search({ sort: 'price-asc' })
  const ids = pins.map(({ id }) => id)
  expect(new Set(ids).size).toBe(pinsTotal)
  expect(listings.map(({ id }) => id)).toEqual(ids.slice(0, size))
  const second = await post<SearchItem[]>('/listings/search-result-page/listings-by-ids', {
    listingIds: ids.slice(size, 2 * size),
    saleMethod: 'Sale',
  })
  expect(second.map(({ id }) => id)).toEqual(ids.slice(size, 2 * size))
})

test.each(['price-asc', 'price-desc'])(
  'hidden prices come last when sorted by %s',
  async (sort) => {
    const { pins } = await search({ sort })
    const hidden = pins.map(({ isPriceHidden }) => isPriceHidden === true)
    const prices = pins.flatMap(({ priceFrom }) => priceFrom ?? [])
    expect(hidden.indexOf(true)).toBe(prices.length)
    const rising = [...prices].sort((a, b) => a - b)
    expect(prices).toEqual(sort === 'price-asc' ? rising : rising.reverse())
  },
)

test('a map box finds just the homes inside it', async () => {
  const [north, west, south, east] = [-37.815, 144.99, -37.825, 145.002] as const
  const inBox = await searchBox(north, west, south, east)
  const isInside = ({ location }: ListingPinRecord) =>
    location !== undefined &&
    location.lat <= north &&
    location.lat >= south &&
    location.lon >= west &&
    location.lon <= east
  expect(inBox.pins.every(isInside)).toBe(true)
  const ids = new Set(inBox.pins.map(({ id }) => id))
  const ofSuburb = (await search({})).pins.filter(isInside)
  expect(ofSuburb.length).toBeGreaterThan(20)
  expect(ofSuburb.every(({ id }) => ids.has(id))).toBe(true)
  expect(inBox.locationESRecords).toEqual([])
})

test('a box over the whole country is answered with a selection', async () => {
  const { pins, pinsTotal } = await searchBox(-10, 112, -44, 154)
  expect(pins).toHaveLength(1000)
  expect(pinsTotal).toBeGreaterThan(100_000)
  expect(new Set(pins.map(({ state }) => state)).size).toBe(8)
})

test('where a village has too little, its surroundings follow', async () => {
  const nhill = { state: 'vic', suburbName: 'nhill', postcode: '3418' }
  const { listings, surroundingLocListingStartIndex: start = -1 } = await search({
    locations: [nhill],
  })
  const names = (listings as ListingRecord[]).map(({ suburbName }) => suburbName)
  expect(start).toBeGreaterThan(0)
  expect(names.map((name) => name === 'Nhill')).toEqual(names.map((_, index) => index < start))
  const own = await search({ locations: [nhill], includeSurrounding: false })
  expect(own.pinsTotal).toBe(start)
})

const suggest = (searchText: string, more = {}) =>
  post<LocationRecord[]>('/location/unified-search', {
    searchText,
    scope: { excludeProperties: true },
    ...more,
  })

test.each([
  ['richm', 'Richmond, VIC 3121'],
  ['3101', 'Kew, VIC 3101'],
  ['st kilda east vic', 'St Kilda East, VIC 3183'],
  ['yarra city', 'Yarra City Council, VIC'],
  ['richmond primary', 'Richmond Primary School, Richmond, VIC 3121'],
])('"%s" suggests %s first', async (searchText, expected) => {
  expect((await suggest(searchText))[0]?.displayText).toBe(expected)
})

test('places that are chosen already are not suggested again', async () => {
  const [chosen] = await suggest('richmond')
  const { state, locationType, locationId } = chosen as LocationRecord
  const next = await suggest('richmond', {
    excludeLocationSearch: [{ state: state?.toLowerCase(), locationType, locationId }],
  })
  expect(next[0]?.displayText).toBe('Richmond, SA 5033')
})
