import { type Random, randomFrom } from '../country/random'
import { Drawing, type Point } from './drawing'
import { mix, shade } from './palette'
import { foliage } from './plants'

export type MapView = { width?: number; height?: number; pinned?: boolean }

type Size = { width: number; height: number }

const streetNames = [
  'Wattle St',
  'Station Rd',
  'Albert Ave',
  'Park Pde',
  'Rose St',
  'High St',
  'Mill Ln',
  'Bay Rd',
  'Church St',
  'Elm Gr',
  'Victoria Pde',
  'George St',
] as const

const REACH = 900
const BLOCK = 250
const ROAD = 34

/** A street grid, a little irregular, turned about the middle of the picture. */
function layout(random: Random) {
  const lines = () => {
    const places: number[] = []
    for (let at = -REACH; at < REACH; at += BLOCK * (0.72 + random.next() * 0.5)) places.push(at)
    return places
  }
  return { turn: random.whole(-28, 28), across: lines(), down: lines() }
}

function turned(pen: Drawing, { width, height }: Size, turn: number, draw: () => void) {
  pen.group({ transform: `translate(${width / 2} ${height / 2}) rotate(${turn})` }, draw)
}

function eachBlock(
  { across, down }: { across: readonly number[]; down: readonly number[] },
  draw: (x: number, y: number, width: number, height: number) => void,
) {
  for (const [column, x] of down.entries()) {
    for (const [row, y] of across.entries()) {
      const right = down[column + 1]
      const bottom = across[row + 1]
      if (right === undefined || bottom === undefined) continue
      draw(x + ROAD / 2, y + ROAD / 2, right - x - ROAD, bottom - y - ROAD)
    }
  }
}

function pin(pen: Drawing, { width, height }: Size) {
  const [x, y] = [width / 2, height / 2]
  pen.ellipse(x, y + 2, 20, 7, '#10151c', { opacity: 0.28 })
  pen.path(
    `M${x} ${y}C${x - 10} ${y - 22} ${x - 31} ${y - 36} ${x - 31} ${y - 58}A31 31 0 0 1 ${x + 31} ${y - 58}C${x + 31} ${y - 36} ${x + 10} ${y - 22} ${x} ${y}Z`,
    '#0073cf',
    { stroke: '#ffffff', 'stroke-width': 4 },
  )
  pen.path(
    `M${x - 14} ${y - 58}L${x} ${y - 71}L${x + 14} ${y - 58}V${y - 46}H${x - 14}Z`,
    '#ffffff',
  )
}

/** A river or the sea's edge that crosses the picture. */
function water(
  pen: Drawing,
  random: Random,
  { width, height }: Size,
  colour: string,
  bank: string,
) {
  const side = random.pick([0.08, 0.9])
  const x = width * side
  const course = `M${x} -40C${x - 90} ${height * 0.3} ${x + 120} ${height * 0.6} ${x - 30} ${height + 40}`
  pen.path(course, 'none', { stroke: bank, 'stroke-width': 134 })
  pen.path(course, 'none', { stroke: colour, 'stroke-width': 112 })
}

export function drawStreetMap(
  seed: string,
  { width = 1200, height = 800, pinned = true }: MapView = {},
) {
  const size = { width, height }
  const random = randomFrom(seed)
  const pen = new Drawing(size.width, size.height)
  const grid = layout(random)
  pen.rect(0, 0, size.width, size.height, '#f3f1ec')
  turned(pen, size, grid.turn, () => {
    eachBlock(grid, (x, y, width, height) => {
      const use = random.next()
      if (use < 0.13) {
        pen.rect(x, y, width, height, '#cfe6c3', { rx: 8 })
        for (let bush = 0; bush < 9; bush++) {
          pen.circle(
            x + width * (0.1 + random.next() * 0.8),
            y + height * (0.1 + random.next() * 0.8),
            7,
            '#b3d4a4',
          )
        }
        return
      }
      pen.rect(x, y, width, height, use < 0.22 ? '#efe5d6' : '#ebe8e1', { rx: 6 })
      for (let home = x + 12; home < x + width - 40; home += 46) {
        for (const row of [y + 12, y + height - 44]) {
          pen.rect(home, row, 24 + random.next() * 12, 30, '#ddd8ce', { rx: 2 })
        }
      }
    })
  })
  if (random.chance(0.45)) water(pen, random, size, '#a9d3ec', '#d7ead0')
  turned(pen, size, grid.turn, () => {
    const main = random.whole(2, 4)
    const road = (from: Point, to: Point, large: boolean) => {
      pen.line([from, to], large ? '#eec46b' : '#d9d5cc', large ? 38 : 26)
      pen.line([from, to], large ? '#fbe0a0' : '#ffffff', large ? 32 : 21)
    }
    grid.across.forEach((y, row) => {
      if (row !== main) road([-REACH, y], [REACH, y], false)
    })
    for (const x of grid.down) road([x, -REACH], [x, REACH], false)
    road([-REACH, grid.across[main] ?? 0], [REACH, grid.across[main] ?? 0], true)
    const label = {
      'text-anchor': 'middle',
      'font-weight': 500,
      stroke: '#ffffff',
      'stroke-width': 4,
      'paint-order': 'stroke',
    }
    grid.across.forEach((y, row) => {
      const name = streetNames[(row * 5 + grid.turn + 60) % streetNames.length] ?? ''
      for (const x of [-430, 250]) pen.text(x + row * 30, y + 7, name, 20, '#6b7078', label)
    })
    grid.down.forEach((x, column) => {
      const name = streetNames[(column * 7 + grid.turn + 63) % streetNames.length] ?? ''
      pen.group({ transform: `translate(${x + 7} ${120 - column * 26}) rotate(-90)` }, () =>
        pen.text(0, 0, name, 20, '#6b7078', label),
      )
    })
  })
  if (pinned) pin(pen, size)
  return pen.toSvg()
}

const roofs = ['#8a4b3c', '#5b6067', '#a35f48', '#7d8488', '#c9c4ba', '#4a4f56', '#b98a6c'] as const

/** A roof from above: four slopes, each in its own light. */
function roofAbove(
  pen: Drawing,
  x: number,
  y: number,
  width: number,
  height: number,
  colour: string,
) {
  const inset = Math.min(width, height) / 2
  const wide = width > height
  const ridge: readonly [Point, Point] = wide
    ? [
        [x + inset, y + inset],
        [x + width - inset, y + inset],
      ]
    : [
        [x + inset, y + inset],
        [x + inset, y + height - inset],
      ]
  const [start, end] = ridge
  const corners: readonly [Point, Point, Point, Point] = [
    [x, y],
    [x + width, y],
    [x + width, y + height],
    [x, y + height],
  ]
  pen.rect(x + 5, y + 6, width, height, '#10151c', { opacity: 0.3 })
  pen.rect(x, y, width, height, colour)
  const [a, b, c, d] = corners
  pen.polygon(wide ? [a, b, end, start] : [a, b, start], shade(colour, 0.2))
  pen.polygon(wide ? [b, c, end] : [b, c, end, start], shade(colour, -0.12))
  pen.polygon(wide ? [c, d, start, end] : [c, d, end], shade(colour, -0.24))
}

export function drawAerial(
  seed: string,
  { width = 1200, height = 800, pinned = true }: MapView = {},
) {
  const size = { width, height }
  const random = randomFrom(seed)
  const pen = new Drawing(size.width, size.height)
  const grid = layout(random)
  const grass = random.pick(['#7c9358', '#8a9a5f', '#6f8a55'])
  pen.rect(0, 0, size.width, size.height, '#8f9296')
  turned(pen, size, grid.turn, () => {
    eachBlock(grid, (x, y, width, height) => {
      const reach = Math.hypot(size.width, size.height) / 2
      if (Math.hypot(x + width / 2, y + height / 2) > reach + 190) return
      pen.rect(x - 7, y - 7, width + 14, height + 14, '#c3beb4', { rx: 8 })
      pen.rect(x, y, width, height, grass, { rx: 4 })
      const lots = Math.max(2, Math.round(width / 74))
      const lot = width / lots
      for (let home = 0; home < lots; home++) {
        for (const back of [false, true]) {
          const left = x + home * lot
          const deep = height / 2
          const top = back ? y + deep : y
          pen.rect(
            left,
            top,
            lot,
            deep,
            mix(grass, random.pick(['#a3a968', '#5f7d4a', '#b5ad86']), random.next() * 0.6),
            { stroke: '#6f6a5c', 'stroke-width': 1.2 },
          )
          const wide = lot * (0.66 + random.next() * 0.14)
          const tall = deep * (0.46 + random.next() * 0.14)
          const roofX = left + (lot - wide) / 2
          const roofY = back ? top + deep - tall - 12 : top + 12
          pen.rect(left + lot * 0.68, back ? top + deep - 14 : top, lot * 0.2, 14, '#c9c4ba')
          roofAbove(pen, roofX, roofY, wide, tall, random.pick(roofs))
          const yard = back ? top + 8 : top + deep - 26
          if (random.chance(0.25))
            pen.rect(left + lot * 0.2, yard, lot * 0.42, 17, '#5cc3d6', {
              rx: 4,
              stroke: '#e6e1d6',
              'stroke-width': 3,
            })
          else if (random.chance(0.6)) {
            const crown = 9 + random.next() * 10
            foliage(
              pen,
              random,
              [left + lot * random.next(), yard + 8],
              [crown, crown],
              random.pick(['#4d6e3c', '#5b7a45', '#3f6240']),
            )
          }
        }
      }
    })
    for (const y of grid.across)
      pen.line(
        [
          [-REACH, y],
          [REACH, y],
        ],
        '#e8e6df',
        1.6,
        { 'stroke-dasharray': '14 12', opacity: 0.7 },
      )
    for (const x of grid.down) {
      for (let y = -560; y < 560; y += 74) {
        if (random.chance(0.5))
          foliage(pen, random, [x + (random.chance(0.5) ? 17 : -17), y], [13, 13], '#56753f')
      }
    }
  })
  pen.rect(0, 0, size.width, size.height, pen.slanting([0, '#fff3d6', 0.13], [1, '#0f1a2c', 0.16]))
  if (pinned) pin(pen, size)
  return pen.toSvg()
}
