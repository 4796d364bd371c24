import { VectorTile } from '@mapbox/vector-tile'
import { Hono } from 'hono'
import { PbfReader } from 'pbf'
import settings from '../../settings/development.json'
import { places } from '../country/places'
import { gridCellsIn } from './boundaries/search-grid'
import { boxOfTile, spotAt, tileAt } from './mercator'
import { mapRoutes } from './routes'

const sandbox = new Hono().route('/map', mapRoutes())

const placeOf = (state: string, name: string) => {
  const place = places.find((other) => other.state === state && other.name === name)
  if (!place) throw new Error(`There is no ${name} in ${state}`)
  return place
}

async function boundariesAt(lon: number, lat: number, zoom: number) {
  const { z, x, y } = tileAt(spotAt(lon, lat), zoom)
  const address = `/map/v4/${settings.suburbLargeGridId}/${z}/${x}/${y}.vector.pbf?access_token=key`
  const answer = await sandbox.request(address)
  const tile = new VectorTile(new PbfReader(await answer.arrayBuffer()))
  const layer = tile.layers[settings.mapbox_suburb_large_grid_id]
  return Array.from({ length: layer?.length ?? 0 }, (_, index) => layer?.feature(index))
}

test.each([
  ['VIC', 'Kew', 12],
  ['NSW', 'Mosman', 16],
  ['WA', 'Broome', 9],
])('the boundary tile over %s %s has its land', async (state, name, zoom) => {
  const { id, lon, lat } = placeOf(state, name)
  const features = await boundariesAt(lon, lat, zoom)
  const own = features.filter((feature) => feature?.properties.locationId === id)
  expect(own).toHaveLength(1)
  expect(own[0]?.properties).toMatchObject({ boundaryType: 'suburb', name, state })
  expect(own[0]?.type).toBe(3)
})

test('the topmost boundary is of the kind that people choose by at each zoom', async () => {
  const kinds = [4, 6, 10].map(
    async (zoom) => (await boundariesAt(144.9, -37.6, zoom)).at(-1)?.properties.boundaryType,
  )
  expect(await Promise.all(kinds)).toEqual(['state', 'tourismRegion', 'suburb'])
})

const RADIUS_KM = 6371.0088
const radians = (degrees: number) => (degrees * Math.PI) / 180

/** Along a great circle, as the app measures when it cuts a cell into smaller ones. */
function kilometres([lon, lat]: [number, number], [toLon, toLat]: [number, number]) {
  const a =
    Math.sin(radians(toLat - lat) / 2) ** 2 +
    Math.sin(radians(toLon - lon) / 2) ** 2 * Math.cos(radians(lat)) * Math.cos(radians(toLat))
  return 2 * RADIUS_KM * Math.asin(Math.sqrt(a))
}

test('ten rows and ten columns of 5 km fit into each search cell', () => {
  const cells = gridCellsIn(boxOfTile({ z: 3, x: 7, y: 4 }))
  const counts = cells.flatMap(({ bounds: [west, south, east, north] }) => [
    Math.floor(kilometres([west, south], [east, south]) / 5),
    Math.floor(kilometres([west, south], [west, north]) / 5),
  ])
  expect(new Set(counts)).toEqual(new Set([10]))
  expect(new Set(cells.map(({ gridId }) => gridId)).size).toBe(cells.length)
})

test.each(['street', 'satellite'])('all that the %s style names answers', async (name) => {
  const style = await (await sandbox.request(`http://phone.test/map/styles/${name}.json`)).json()
  expect(style.glyphs).toMatch(/^http:\/\/phone\.test\/map\//)

  const fonts = style.layers.flatMap(
    (layer: { layout?: { 'text-font'?: string[] } }) => layer.layout?.['text-font'] ?? [],
  )
  const sources: { tiles: string[] }[] = Object.values(style.sources)
  const addresses = [
    ...sources
      .flatMap(({ tiles }) => tiles)
      .map((tile) => tile.replace('{z}/{x}/{y}', '12/3697/2513')),
    ...fonts.map((font: string) =>
      style.glyphs.replace('{fontstack}', encodeURIComponent(font)).replace('{range}', '0-255'),
    ),
    `${style.sprite}.json`,
    `${style.sprite}@2x.png`,
  ]
  for (const address of new Set(addresses)) {
    const answer = await sandbox.request(address)
    expect([address, answer.status]).toEqual([address, 200])
    expect((await answer.arrayBuffer()).byteLength).toBeGreaterThan(100)
  }
  const layers: { source?: string }[] = style.layers
  for (const { source } of layers) if (source) expect(style.sources).toHaveProperty(source)
})
