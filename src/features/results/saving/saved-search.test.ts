import { startValues } from '#/core/state'
import { toSavedSearch } from './saved-search'

const suburb = { state: 'vic', suburbName: 'Kew', postcode: '3101' }
const street = { ...suburb, state: 'VIC', streetName: 'High Street' }
const school = { id: 7, schoolName: 'Kew High School', suburb: 'Kew', state_code: 'VIC' }

it.each([
  [
    'a street',
    { streetESRecords: [street] },
    [
      {
        ...suburb,
        locationType: 'street',
        streetName: 'High Street',
        streetNameSlug: 'high-street',
      },
    ],
  ],
  [
    'a school',
    { schoolInfo: [school] },
    [{ ...suburb, locationType: 'suburb', schoolName: 'Kew High School', schoolId: 7 }],
  ],
  ['no place that the answer does not know', {}, undefined],
])('saves %s without location records', (_, answer, locations) => {
  const saved = toSavedSearch({
    response: { ...startValues.listingSrResponse, ...answer },
    appliedFilters: { saleMethod: ['Sale'] },
    places: [suburb],
    mapBox: undefined,
  })
  expect(saved.locations).toEqual(locations)
})
