import { type Cell, country } from './cells'
import { isSea, natureIn, seaIn, shoreIn } from './geography/nature'
import { farmhousesOf, housesOn } from './houses'
import { boxAround, boxOfTile, meets, spotAt, type Tile } from './mercator'
import { isPassable, links, mainRoutes, stations, type Way } from './roads/network'
import { cornersOf, isBuiltUp, streetPlanOf, townOutlineOf } from './street-plan'
import { createTileSheet, type TileSheet } from './tile-sheet'
import { placeNamed, towns } from './towns'

export const BASE_ZOOMS = { least: 2, most: 16 }

/** From which zoom each kind of way is on the map. */
const WAY_FROM: Record<Way['kind'], number> = {
  motorway: 4,
  highway: 4,
  rail: 9,
  main: 9,
  country: 10,
}

/** One vector tile of the street map. */
export function baseTile(tile: Tile): Uint8Array {
  const { z } = tile
  const sheet = createTileSheet(tile)
  for (const feature of [...seaIn(tile), ...natureIn(tile, 'lake')]) sheet.add('water', feature)
  for (const feature of natureIn(tile, 'wood')) sheet.add('wood', feature)
  for (const feature of natureIn(tile, 'river')) sheet.add('river', feature)
  if (z > 11) for (const feature of shoreIn(tile)) sheet.add('shore', feature)
  if (z < 12) for (const feature of natureIn(tile, 'border')) sheet.add('border', feature)

  const box = boxOfTile(tile, 200)
  const cells = z < 6 ? [] : country().cells.filter((cell) => meets(cell.box, box))
  addWays(sheet, z)
  addNames(sheet, z, cells)
  if (z > 7) {
    for (const cell of cells) {
      if (isBuiltUp(cell)) sheet.area('town', townOutlineOf(cell), {})
    }
  }
  if (z > 11) for (const cell of cells) addStreets(sheet, z, cell)
  if (z > 11) addStations(sheet)
  return sheet.encoded()
}

function addWays(sheet: TileSheet, z: number) {
  const ways = z < 9 ? mainRoutes() : [...mainRoutes(), ...links()]
  for (const way of ways) {
    const { kind, name, sign, line, box } = way
    if (z < WAY_FROM[kind] || !meets(box, sheet.box) || !isPassable(way)) continue
    sheet.line(kind === 'rail' ? 'rail' : 'road', line, { kind, name, ...(sign ? { sign } : {}) })
  }
}

/** How many people a place needs to be named, by zoom; the others follow as you come closer. */
const PEOPLE_TO_NAME = {
  country: [Infinity, Infinity, Infinity, Infinity, Infinity, Infinity, 9000, 3000, 900, 300, 80],
  city: [...Array<number>(9).fill(Infinity), 32_000, 17_000],
}

const townIds = new Set(towns.map(({ place }) => place.id))

function addStations(sheet: TileSheet) {
  for (const { name, spot } of stations()) sheet.point('poi', spot, { use: 'station', name })
}

function addNames(sheet: TileSheet, z: number, cells: Cell[]) {
  for (const { place, name, rank } of towns) {
    if (rank === 'town' && z < 4) continue
    if (z < 11) sheet.point('place', spotAt(place.lon, place.lat), { name, rank, people: 1e6 })
  }
  for (const { place, middle } of cells) {
    const least = PEOPLE_TO_NAME[place.isMetropolitan ? 'city' : 'country'][z] ?? 0
    const isTown = z < 11 && townIds.has(place.id)
    const isPart = place.isMetropolitan && placeNamed(`${place.state} ${place.name}`) !== place
    if (isTown || isPart || place.people < least) continue
    const rank = place.setting === 'country' ? 'village' : z > 10 ? 'suburb' : 'small town'
    sheet.point('place', middle, { name: place.name, rank, people: place.people })
  }
}

function addStreets(sheet: TileSheet, z: number, cell: Cell) {
  const { streets, greens } = streetPlanOf(cell)
  for (const { use, name, ring, middle, oval } of greens) {
    sheet.area('green', ring, { use })
    if (oval && z > 12) sheet.area('green', oval, { use: 'oval' })
    if (z > 13 && !isSea(middle)) sheet.point('poi', middle, { use, name })
  }
  if (z < 13) return
  if (z > 14) addHouses(sheet, cell)
  for (const { name, line } of streets) sheet.line('road', line, { kind: 'street', name })
}

function addHouses(sheet: TileSheet, cell: Cell) {
  const { ground, blocks } = streetPlanOf(cell)
  const near = blocks.filter((block) =>
    meets(boxAround(cornersOf(block).map(ground.toSpot)), sheet.box),
  )
  const houses = [...near.flatMap((block) => housesOn(cell, block)), ...farmhousesOf(cell)]
  for (const house of houses) {
    sheet.area('building', cornersOf(house).map(ground.toSpot), { isLarge: house.isLarge })
  }
}
