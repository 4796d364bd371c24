import { getDeeplinkingData, getNavigationParams } from './saved-search-navigation'

const suburb = {
  locationType: 'suburb',
  locationId: 5,
  state: 'vic',
  suburbName: 'south yarra',
  postcode: '3141',
  displayText: 'South Yarra, VIC 3141',
} as const

test('a saved search becomes the params of a listing search', () => {
  const locations = [
    suburb,
    { ...suburb, locationType: 'street', state: 'VIC', streetName: 'Chapel Street' } as const,
    { locationType: 'region', state: 'vic' } as const,
  ]
  const params = getNavigationParams({ locations, carSpaces: 2, carparks: 1, priceTo: 900000 })
  expect(params?.filter).toMatchObject({ carparks: 2, priceTo: 900000 })
  expect(params?.locations).toMatchObject([
    { locationType: 'Suburb', suburbNameSlug: 'south yarra', locationId: 5 },
    { state: 'vic', suburbNameSlug: 'south-yarra', streetNameSlug: 'chapel-street' },
  ])
  expect(getNavigationParams({ locations: [] })).toBeUndefined()
})

test('the page of a saved search tells the school that it is about', () => {
  const saveSearchUrl =
    'https://site.example/school-catchment/melbourne+high+school-south-yarra-vic-3141/'
  expect(getNavigationParams({ locations: [suburb], saveSearchUrl })?.locations).toMatchObject([
    {
      schoolName: 'Melbourne High School',
      displayText: 'Melbourne High School, South Yarra, VIC 3141',
      locationType: 'school',
    },
  ])
})

test('of the places in a link only schools are named', () => {
  const school = { state: 'vic', postcode: '3141', schoolName: 'High', schoolNameSlug: 'high' }
  const page = { locations: [{ state: 'vic', suburbName: 'South Yarra' }, school] }
  const data = getDeeplinkingData(page)
  expect(data?.locations).toEqual([
    { ...school, displayText: 'High, VIC 3141', locationType: 'school' },
  ])
  expect(data?.filter).toBe(page)
})
