import type { LocationRecord, SearchResponseBody } from '../records'
import { ListingSrMapper } from './listing-sr-mapper'
import { LocationMapper } from './location-mapper'
import { withSearchedSaleMethods } from './sale-methods'
import { getLocationsDetails } from './search-locations'
import { UrlServiceFactory } from './url-service-factory'

const school: LocationRecord = {
  state: 'Victoria',
  state_code: 'VIC',
  suburb: undefined,
  suburbName: 'Carlton',
  suburbSlug: 'carlton-slug',
  suburbNameSlug: 'carlton',
  schoolName: 'Short Name',
  full_name: 'Full Name',
}
const street: LocationRecord = {
  state: 'VIC',
  suburbName: 'St Kilda',
  postcode: '3182',
  streetName: 'Acland Street',
  streetSlug: 'acland-st',
}
const city: LocationRecord = { state: 'WA', city: 'Perth North', postcode: '6000' }

describe('a chosen place in a search request', () => {
  it.each([
    ['city', city, { state: 'wa', city: 'Perth North', citySlug: 'perth-north' }],
    [
      'region',
      { state: 'VIC', city: 'Gippsland' },
      { state: 'vic', city: 'Gippsland', citySlug: 'gippsland' },
    ],
    [
      'street',
      street,
      {
        state: 'vic',
        suburbNameSlug: 'st-kilda',
        suburbName: 'St Kilda',
        postcode: '3182',
        streetName: 'Acland Street',
        streetNameSlug: 'acland-street',
      },
    ],
    [
      'school',
      school,
      {
        state: 'vic',
        suburbNameSlug: 'carlton',
        suburbName: 'Carlton',
        postcode: '',
        schoolName: 'Full Name',
        schoolNameSlug: 'full-name',
      },
    ],
  ])('of the group %s', (groupId, value, expected) => {
    const selected = [{ displayName: '', groupId, value }]
    expect(LocationMapper.toLocations(selected)).toEqual([expected])
  })

  it('is named otherwise by the screens that search on their own', () => {
    const selected = [
      { displayName: '', groupId: 'school', value: school },
      { displayName: '', groupId: 'street', value: street },
      { displayName: '', groupId: 'suburb' },
    ]
    expect(getLocationsDetails(selected)).toMatchObject([
      { state: 'vic', schoolName: 'Short Name', suburbNameSlug: 'carlton-slug' },
      { streetName: 'Acland Street', streetNameSlug: 'acland-st' },
    ])
  })

  it('needs a state', () => {
    const selected = [{ displayName: '', groupId: 'suburb', value: { suburbName: 'Carlton' } }]
    expect(() => LocationMapper.toLocations(selected)).toThrow()
  })
})

it('sends the first page, and projects only when they are asked for', () => {
  const filters = { saleMethod: ['Sale'], page: 7, zoom: 12, size: 25, bedrooms: 2 }
  const request = { saleMethod: ['Sale'], page: 1, bedrooms: 2, locations: [] }
  expect(ListingSrMapper.toApiRequest({ ...filters, pageType: 'listing' }, [])).toStrictEqual(
    request,
  )
  expect(ListingSrMapper.toApiRequest({ ...filters, pageType: 'project' }, [])).toStrictEqual({
    ...request,
    onlyProject: true,
  })
})

it('forgets the searched places unless they are given again', () => {
  const response = {} as SearchResponseBody
  const filters = { saleMethod: ['Sale'], locations: [{ state: 'vic' }] }
  expect(ListingSrMapper.toPresentation({ response, filters }).filters).toStrictEqual({
    saleMethod: ['Sale'],
  })
})

it('searches auctions as sales without touching a filter of the store', () => {
  const filters = Object.freeze({ saleMethod: Object.freeze(['Sale', 'Auction']) as string[] })
  expect(withSearchedSaleMethods(filters)).toEqual({ saleMethod: ['Sale'] })
})

it.each([
  ['SCHOOL', { state: 'vic', suburbName: 'Carlton', postcode: '3053' }, /^\/for-sale\//],
  ['PROJECT', { state: 'vic', suburbName: 'Carlton', postcode: '3053' }, /^\/new-developments\//],
  [
    'SCHOOL',
    { state: 'vic', suburbName: 'Carlton', postcode: '3053', schoolName: 'Full Name' },
    /^\/school-catchment\//,
  ],
])('a page of the module %s %#', (moduleType, location, expected) => {
  const urls = UrlServiceFactory.getUrlStrategy(moduleType)
  expect(urls?.getUrlFromSrData({ saleMethod: ['Sale'], locations: [location] })).toMatch(expected)
})
