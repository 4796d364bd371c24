import { type Context, Hono } from 'hono'
import settings from '../../settings/development.json'
import { kept } from '../country/kept'
import { baseTile } from './base-tile'
import { boundaryTile } from './boundaries/boundary-tile'
import { glyphRange, isFont } from './glyphs'
import type { Tile } from './mercator'
import { satelliteTile } from './satellite/satellite-tile'
import { satelliteStyle } from './styles/satellite'
import { spriteIndex, spritePicture } from './styles/sprite'
import { streetStyle } from './styles/street'

const MOST_ZOOM = 22

/** Reads the parts of "12/3456/789.pbf"; nothing for a tile that does not exist. */
function tileOf(context: Context): Tile | undefined {
  const { z, x, y } = context.req.param()
  const tile = { z: Number(z), x: Number(x), y: Number.parseInt(y ?? '', 10) }
  const isOnMap = [tile.x, tile.y].every(
    (part) => Number.isInteger(part) && part >= 0 && part < 2 ** tile.z,
  )
  return isOnMap && Number.isInteger(tile.z) && tile.z <= MOST_ZOOM ? tile : undefined
}

const send = (context: Context, type: string, bytes: Uint8Array) =>
  context.body(new Uint8Array(bytes), 200, {
    'content-type': type,
    'cache-control': 'public, max-age=3600',
  })

const PROTOBUF = 'application/x-protobuf'
const PNG = 'image/png'

/** Answers with tiles, of which it keeps the last `limit`. */
function tiles(
  type: string,
  limit: number,
  make: (tile: Tile) => Uint8Array | Promise<Uint8Array>,
) {
  const made = kept(limit, async (key: string) => {
    const [z = 0, x = 0, y = 0] = key.split('/').map(Number)
    return make({ z, x, y })
  })
  return async (context: Context) => {
    const tile = tileOf(context)
    if (!tile) return context.notFound()
    return send(context, type, await made(`${tile.z}/${tile.x}/${tile.y}`))
  }
}

/** The map: styles, tiles, fonts and icons, all made here. */
export function mapRoutes(): Hono {
  const map = new Hono()
  const addressOf = ({ req }: Context) => req.url.replace(/\/styles\/.*/, '')
  map.get('/styles/street.json', (context) => context.json(streetStyle(addressOf(context))))
  map.get('/styles/satellite.json', (context) => context.json(satelliteStyle(addressOf(context))))

  map.get('/tiles/:z/:x/:y', tiles(PROTOBUF, 2000, baseTile))
  map.get('/satellite/:z/:x/:y', tiles(PNG, 400, satelliteTile))
  const layer = settings.mapbox_suburb_large_grid_id
  map.get(
    `/v4/${settings.suburbLargeGridId}/:z/:x/:y`,
    tiles(PROTOBUF, 2000, (tile) => boundaryTile(tile, layer)),
  )

  map.get('/fonts/:stack/:range', (context) => {
    const { stack, range } = context.req.param()
    const font = stack.split(',').find(isFont)
    const start = Number.parseInt(range, 10)
    const isRange = start >= 0 && start < 65_536 && start % 256 === 0
    if (!font || !isRange) return context.notFound()
    return send(context, PROTOBUF, glyphRange(`${font}/${start}`))
  })

  for (const [ratio, name] of [
    [1, 'sprite'],
    [2, 'sprite@2x'],
  ] as const) {
    map.get(`/${name}.json`, (context) => context.json(spriteIndex(ratio)))
    map.get(`/${name}.png`, (context) => send(context, PNG, spritePicture(ratio)))
  }
  return map
}
