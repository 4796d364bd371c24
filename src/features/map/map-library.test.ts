import type { ListingPinRecord, ListingSrResponse, OrbelPropertyRecord } from '#/core/records'
import { drawMarkers, findPressedMarker } from './drawn-markers'
import { addMarkersToMap, formatVisibleBounds, setMapBoundsOnMapLayer } from './map-library'
import { toMapBox } from './map-moves'
import { MapService } from './map-service'

const spot = { lat: -37.81, lon: 144.96 }

const pin = (id: number, changes: Partial<ListingPinRecord> = {}): ListingPinRecord => ({
  id,
  isListing: true,
  entityType: 'listing',
  saleMethod: 'Sale',
  priceText: '$615,000',
  location: { lat: spot.lat, lon: spot.lon + id },
  ...changes,
})

const estimate = (seoSlug: string, location = { lat: -30, lon: 140 }): OrbelPropertyRecord => ({
  seoSlug,
  gnafId: `gnaf ${seoSlug}`,
  location,
})

const [dots, circles, clusters, prices] = [0, 1, 2, 3]

test.each<[string, Parameters<typeof addMarkersToMap>[0], number, number | undefined, number]>([
  ['a price where few homes are found', [pin(1)], 25, prices, 1],
  ['a circle where many are found', [pin(1)], 26, circles, 1],
  ['a circle without an advertised amount', [pin(1, { priceText: 'Auction' })], 1, circles, 1],
  ['a circle for a new development', [pin(1, { entityType: 'project' })], 1, circles, 1],
  ['a dot for an estimate', [estimate('a')], 1, dots, 1],
  [
    'one badge where spots read the same',
    [pin(1, { location: spot }), estimate('a', { lat: spot.lat + 1e-7, lon: spot.lon })],
    1,
    clusters,
    2,
  ],
  [
    'nothing for a hidden street, not even in a badge',
    [pin(1, { isStreetHidden: true, location: spot }), pin(2, { location: spot })],
    1,
    prices,
    1,
  ],
  ['nothing without a place', [pin(1, { location: undefined })], 1, undefined, 0],
])('the map shows %s', (_, items, total, kind, homes) => {
  const lists = addMarkersToMap(items, total, 25)
  expect(lists.map((list) => list.flatMap(({ data }) => data).length)).toEqual(
    [0, 1, 2, 3].map((list) => (list === kind ? homes : 0)),
  )
})

const answer = (changes: Partial<ListingSrResponse>): ListingSrResponse => ({
  listings: [],
  pins: [],
  pinsTotal: 0,
  filterTotal: 0,
  size: 25,
  orbelProperties: { total: 0, data: [] },
  seoDescription: '',
  ...changes,
})

test.each<[string, Partial<ListingSrResponse>, unknown]>([
  [
    'one place',
    {
      locationESRecords: [
        {
          coordinates: [
            [144, -37],
            [145, -38],
          ],
        },
      ],
    },
    {
      ne: [143.998, -36.998],
      sw: [145.002, -38.002],
    },
  ],
  [
    'all of several places',
    {
      locationESRecords: [
        {
          coordinates: [
            [144, -37],
            [145, -38],
          ],
        },
        {
          coordinates: [
            [150, -33],
            [151, -34],
          ],
        },
      ],
    },
    { ne: [143.998, -32.998], sw: [151.002, -38.002] },
  ],
  [
    'the pins that show their street',
    {
      pins: [
        pin(1),
        pin(2),
        pin(9, { isStreetHidden: true }),
        pin(8, { location: { lat: 0, lon: 0 } }),
      ],
    },
    { ne: [spot.lon + 2, spot.lat], sw: [spot.lon + 1, spot.lat] },
  ],
  ['nothing without either', {}, undefined],
])('the camera looks at %s', (_, changes, bounds) => {
  expect(setMapBoundsOnMapLayer(answer(changes))).toEqual(bounds)
})

test('the view becomes a box for searches', () => {
  const view: Parameters<typeof toMapBox>[0] = [
    [145, -37],
    [144, -38],
  ]
  expect(formatVisibleBounds(view)).toEqual([144, -38, 145, -37])
  expect(toMapBox(view)).toEqual({
    topLeftLatitude: -37,
    topLeftLongitude: 144,
    bottomRightLatitude: -38,
    bottomRightLongitude: 145,
  })
})

test('a press means the marker under the finger, and beside all of them the nearest', () => {
  const zoomLevel = 14
  const point = 360 / (512 * 2 ** zoomLevel)
  const at = (points: number) => ({ lat: 0.0001, lon: 144 + points * point })
  const drawn = drawMarkers([pin(1, { location: at(0) }), pin(2, { location: at(30) })], [], 99)
  const features = [1, 0].map((index) => ({
    type: 'Feature' as const,
    properties: { index },
    geometry: { type: 'Point' as const, coordinates: [] },
  }))
  const press = (points: number) =>
    findPressedMarker(drawn, { coordinate: [at(points).lon, 0.0001], zoomLevel, features })?.id
  // A marker of 18 points reaches from 1.8 points left of its place to 16.2 points right of it.
  expect([10, 21, 23, 40].map(press)).toEqual([1, 1, 2, 2])
})

test('areas are fitted by the map that was given, with room around them', async () => {
  jest.useFakeTimers()
  const move = jest.fn()
  const service = new MapService(undefined, { move })
  service.fitMapToArea('', service, [
    {},
    {
      bboxCoordinates: [
        [144, -37],
        [145, -38],
      ],
    },
  ])
  await jest.runAllTimersAsync()
  expect(move).toHaveBeenCalledWith(
    expect.objectContaining({ bounds: { ne: [145.002, -36.998], sw: [143.998, -38.002] } }),
  )
})
