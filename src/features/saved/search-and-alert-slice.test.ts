import { toUpdateBody } from './search-and-alert-slice'

const search = {
  id: 5,
  saleMethod: 'Sale',
  alertType: 'LIST',
  sendAlert: false,
  sendFrequency: 'Daily',
} as const
const box = {
  topLeftLatitude: -37,
  topLeftLongitude: 144,
  bottomRightLatitude: -38,
  bottomRightLongitude: 145,
  mapAreaDisplayName: 'Around Northcote',
}

test.each([
  [
    'nothing but what is set',
    { bedrooms: 0, exactBeds: false, locations: [], buildStatus: [] },
    {},
  ],
  ['its build status', { buildStatus: ['isHomeAndLand'] }, { buildStatus: ['isHomeAndLand'] }],
  ['types by their ids', { propertyTypes: [{ id: 62, name: 'Unit' }] }, { propertyTypes: [62] }],
  ['a map area', { ...box, locations: [] }, box],
  [
    'places and exact counts',
    { locations: [{ locationId: 1 }], bedrooms: 3, exactBeds: true },
    { locations: [{ locationId: 1 }], bedrooms: 3, exactBeds: true },
  ],
])('a changed search is sent with %s', (_, criteria, sent) => {
  expect(toUpdateBody({ ...search, ...criteria })).toEqual({
    ...search,
    propertyTypes: [],
    ...sent,
  })
})
