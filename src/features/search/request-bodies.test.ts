import { defaultFilters, type PanelFilter } from './listing-filter'
import {
  getFilterBodyParams,
  getSearchBodyParamsForCount,
  getSearchBodyParamsForMapStore,
} from './request-bodies'

type Places = Parameters<typeof getSearchBodyParamsForMapStore>[1]

const box = {
  topLeftLatitude: -37.81234567,
  topLeftLongitude: 144.9,
  bottomRightLatitude: -37.9,
  bottomRightLongitude: 145,
}
const suburb = { locationType: 'Suburb', suburbName: 'St Kilda', state: 'VIC', postcode: '3182' }
const suburbEntry = {
  suburbName: 'st kilda',
  suburbNameSlug: 'st-kilda',
  state: 'vic',
  postcode: '3182',
}

const boxTexts = {
  topLeftLatitude: '-37.8123457',
  topLeftLongitude: '144.9000000',
  bottomRightLatitude: '-37.9000000',
  bottomRightLongitude: '145.0000000',
}

const places: [name: string, places: Places, part: object][] = [
  ['nothing', undefined, {}],
  ['a suburb', [suburb], { locations: [suburbEntry] }],
  [
    'a city and a region',
    ['city', 'Region'].map((locationType) => ({
      locationType,
      state: 'VIC',
      city: 'Port Phillip Bay',
      cityId: 7,
    })),
    {
      locations: Array(2).fill({
        state: 'vic',
        locationId: 7,
        city: 'Port Phillip Bay',
        citySlug: 'port-phillip-bay',
      }),
    },
  ],
  [
    'a council, as suggestions and as answers name it',
    ['lga', 'lgaName'].map((locationType) => ({ locationType, state: 'VIC', lgaName: 'Yarra' })),
    { locations: Array(2).fill({ state: 'vic', lgaName: 'Yarra', lgaSlug: 'yarra' }) },
  ],
  ['a state', [{ locationType: 'state', state: 'VIC' }], { locations: [{ state: 'vic' }] }],
  [
    'a street that nobody called one',
    [{ ...suburb, locationType: undefined, streetName: 'High St', streetNameSlug: 'high-st' }],
    { locations: [{ ...suburbEntry, streetName: 'High St', streetNameSlug: 'high-st' }] },
  ],
  [
    'a school in a suburb',
    [{ ...suburb, full_name: 'St Kilda Park', schoolNameSlug: 'park', suburbSlug: 'st-kilda' }],
    {
      locations: [
        {
          state: 'VIC',
          suburbName: 'St Kilda',
          postcode: '3182',
          schoolName: 'St Kilda Park',
          schoolNameSlug: 'park',
          suburbNameSlug: 'st-kilda',
        },
      ],
    },
  ],
  ["the device's own place", [{ locationType: 'userLocation', ...box }, suburb], boxTexts],
  [
    'a place of a link',
    [{ state: 'vic', suburbName: 'Kew', displayText: 'Kew', activeMarker: 3 } as object],
    { locations: [{ state: 'vic', suburbName: 'Kew' }] },
  ],
]

test.each(places)('names %s', (_, chosen, part) => {
  expect(getSearchBodyParamsForMapStore(undefined, chosen)).toEqual(part)
  expect(getSearchBodyParamsForCount(chosen as never)).toEqual(part)
})

it('searches a whole map box instead of the places', () => {
  const numbers = { ...box, topLeftLatitude: -37.8123457 }
  expect(getSearchBodyParamsForMapStore(box, [suburb])).toEqual(numbers)
  const broken = { ...box, topLeftLongitude: undefined }
  expect(getSearchBodyParamsForMapStore(broken, [suburb])).toEqual({ locations: [suburbEntry] })
})

it('searches the first place that a link hands over', () => {
  const link = { deepLink: true, locationType: 'Suburb', filter: { locations: [suburb, suburb] } }
  expect(getSearchBodyParamsForMapStore(undefined, link as Places)).toEqual({
    locations: [suburbEntry],
  })
})

const always = {
  includeSurrounding: true,
  excludeUnderContract: false,
  exactBaths: false,
  exactBeds: false,
  exactCars: false,
  propertyTypes: [],
}

const filters: [asked: Partial<PanelFilter>, body: object][] = [
  [{}, always],
  [{ priceFrom: 50_000, priceTo: 20_000_000 }, always],
  [
    { priceFrom: 50_000, priceTo: 900_000 },
    { ...always, priceFrom: 50_000, priceTo: 900_000 },
  ],
  [{ saleMethod: 'Rent', priceFrom: 50, priceTo: 5000 }, always],
  [
    { bedrooms: 3, features: ['Pool'], propertyTypes: ['All', 'House'], soldWithin: '1year' },
    { ...always, propertyTypes: undefined, bedrooms: 3, features: ['Pool'] },
  ],
]

test.each(filters)('asks for %j', (asked, body) => {
  expect(getFilterBodyParams({ ...defaultFilters, ...asked })).toEqual(body)
})
