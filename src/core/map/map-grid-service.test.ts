import bbox from '@turf/bbox'
import bboxPolygon from '@turf/bbox-polygon'
import booleanDisjoint from '@turf/boolean-disjoint'
import distance from '@turf/distance'
import squareGrid from '@turf/square-grid'
import type { BoundingBox, GeoSpatialPort, IMapService, LargeGrid } from '../ports'
import { BoundingBoxService } from './bounding-box-service'
import { MapGridService } from './map-grid-service'

const shapes: GeoSpatialPort = {
  bBoxPolygon: (box) => bboxPolygon(box),
  computeBBox: (shape) => bbox(shape).slice(0, 4) as BoundingBox,
  squareGrid: (box, side, options) => squareGrid(box, side, options),
  isPolygonInExtent: (a, b) => !booleanDisjoint(a, b),
  distance: (from, to, units) => distance(from, to, { units }),
}
const [cell] = squareGrid([144.6, -38.2, 145.3, -37.6], 50, { units: 'kilometers' }).features
if (!cell) throw new Error('The box holds no cell')
const bounds = bbox(cell)
const [west = 0, south = 0, east = 0, north = 0] = bounds

function gridOver(box: BoundingBox | [], map: Partial<IMapService> = {}) {
  const grids: LargeGrid[] = [
    { gridId: '', bounds: '' },
    ...twice({ gridId: 'X', bounds: JSON.stringify(bounds) }),
  ]
  const getFeaturesInBoundingBox = jest.fn(async () => grids)
  const boundingBox = new BoundingBoxService()
  boundingBox.setBoundingBox(box)
  const mapService = { getFeaturesInBoundingBox, ...map } as IMapService
  return { service: new MapGridService(mapService, shapes, boundingBox), getFeaturesInBoundingBox }
}
const twice = <Item>(item: Item): Item[] => [item, item]

/** A box inside the large cell, by shares of its width and height from the north-west. */
const part = (left: number, top: number, right: number, bottom: number): BoundingBox => [
  west + (east - west) * left,
  north - (north - south) * bottom,
  west + (east - west) * right,
  north - (north - south) * top,
]

it.each<[string, BoundingBox, string, string[]]>([
  ['the whole cell and more', [west - 1, south - 1.5, east + 1, north + 1], 'large', ['X']],
  [
    'two columns in the north-east',
    part(0.85, 0.01, 0.99, 0.49),
    'medium',
    ['X-0I', 'X-0J', 'X-1I', 'X-1J', 'X-2I', 'X-2J', 'X-3I', 'X-3J', 'X-4I', 'X-4J'],
  ],
  ['a street corner', part(0.201, 0.401, 0.219, 0.409), 'small', ['X-4C-0A', 'X-4C-0B']],
  ['the south-east corner', part(0.992, 0.992, 0.999, 0.999), 'small', ['X-9J-9J']],
])('covers %s', async (_area, box, gridLevel, gridIds) => {
  await expect(gridOver(box).service.getGrids()).resolves.toEqual({ gridLevel, gridIds })
})

it.each([
  [15_000, 10_000, 'small'],
  [15_001, 10_000, 'medium'],
  [250_000, 100_000, 'medium'],
  [250_001, 100_000, 'large'],
  [15_000, 16_500, 'small'],
  [15_000, 17_000, undefined],
  [250_000, 115_000, undefined],
])('an area %d m high and %d m wide is searched by %s cells', (height, width, level) => {
  const flat: GeoSpatialPort = {
    ...shapes,
    distance: ([x], [otherX]) => (x === otherX ? height : width),
  }
  const service = new MapGridService(undefined, flat, new BoundingBoxService())
  expect(service.determineGridLevel([0, 0, 1, 1])).toBe(level)
})

it('waits for the cells to be drawn, unless the map never finds any', async () => {
  jest.useFakeTimers()
  const box = part(0.1, 0.1, 0.2, 0.2)
  const empty = jest.fn(async () => [])
  const waiting = gridOver(box, { getFeaturesInBoundingBox: empty }).service.getGrids()
  await jest.advanceTimersByTimeAsync(2000)
  await expect(waiting).resolves.toBeUndefined()
  expect(empty).toHaveBeenCalledTimes(10)

  const { service, getFeaturesInBoundingBox } = gridOver(box, { hasGridCells: false })
  await expect(service.getGrids()).resolves.toBeUndefined()
  expect(getFeaturesInBoundingBox).not.toHaveBeenCalled()
  jest.useRealTimers()
})

it('needs an area', async () => {
  await expect(gridOver([]).service.getGrids()).rejects.toThrow('No bounding box available.')
})
