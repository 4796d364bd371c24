import { today } from './calendar'
import { estimatesOf } from './estimates'
import { gnafIdOf, homeByGnafId, homeBySlug, homeSlugOf, streetAddressOf } from './homes'
import { listingById, listingsOf, liveListingOf, type Market } from './listings'
import { type Place, places } from './places'
import { auctionOf, inspectionsOf } from './visits'

const placeNamed = (name: string, state: string) =>
  places.find((place) => place.name === name && place.state === state) as Place

const richmond = placeNamed('Richmond', 'VIC')

const middleOf = (numbers: number[]) =>
  [...numbers].sort((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? 0

const usualPrice = (place: Place, market: Market, type: string) =>
  middleOf(
    listingsOf(place, market)
      .filter(({ home }) => home.type === type)
      .map(({ price }) => price),
  )

test('the next run makes the same homes', () => {
  const describeHomes = (from: typeof listingsOf) =>
    from(richmond, 'sale').map(({ id, home, price }) => [id, streetAddressOf(home), price])
  const first = describeHomes(listingsOf)
  let second: unknown[] = []
  jest.isolateModules(() => {
    second = describeHomes(require('./listings').listingsOf)
  })
  expect(first.length).toBeGreaterThan(200)
  expect(second).toEqual(first)
})

test('every home has one address, and is found by its id, slug and address number alone', () => {
  const listings = (['sale', 'lease', 'sold'] as const).flatMap((market) =>
    listingsOf(richmond, market),
  )
  expect(new Set(listings.map(({ home }) => streetAddressOf(home))).size).toBe(listings.length)
  for (const { id, market, home } of listings) {
    expect(listingById(id)?.home).toEqual(home)
    expect(homeBySlug(homeSlugOf(home))).toEqual(home)
    expect(homeByGnafId(gnafIdOf(home))).toEqual(home)
    expect(liveListingOf(home)?.id).toBe(market === 'sold' ? undefined : id)
  }
  expect(estimatesOf(richmond).some(({ home }) => liveListingOf(home))).toBe(false)
})

test('prices fit the area', () => {
  const houses = [
    placeNamed('Toorak', 'VIC'),
    placeNamed('Kew', 'VIC'),
    richmond,
    placeNamed('Dubbo', 'NSW'),
  ].map((place) => usualPrice(place, 'sale', 'House'))
  expect(houses).toEqual([...houses].sort((a, b) => b - a))
  expect(houses[0]).toBeGreaterThan(3_500_000)
  expect(houses[3]).toBeLessThan(700_000)
  expect(usualPrice(richmond, 'sale', 'Apartment')).toBeLessThan((houses[2] ?? 0) / 2)
  expect(usualPrice(richmond, 'lease', 'House')).toBeGreaterThan(600)
  expect(usualPrice(richmond, 'lease', 'House')).toBeLessThan(1200)
})

test.each(['2025-03-05', '2025-03-08', '2025-03-09'])(
  'seen on %s, nobody is invited to the past',
  (date) => {
    jest.useFakeTimers({ now: new Date(`${date}T02:00:00Z`) })
    const now = today()
    const days = listingsOf(richmond, 'sale').flatMap((listing) => [
      ...inspectionsOf(listing).map(({ day }) => day),
      auctionOf(listing)?.day ?? now,
    ])
    expect(now).toBe(Date.parse(date) / 86_400_000)
    expect(Math.min(...days)).toBe(now)
    expect(new Set(days).size).toBeGreaterThan(6)
    jest.useRealTimers()
  },
)
