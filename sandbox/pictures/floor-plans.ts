import { type Random, randomFrom } from '../country/random'
import { Drawing, type Point } from './drawing'

type Space = readonly [name: string, x: number, y: number, width: number, height: number]

/** Spaces in metres; they share walls, and doors and windows follow from that. */
const plans: readonly (readonly Space[])[] = [
  [
    ['Bed 1', 0, 0, 4.4, 4.2],
    ['Ensuite', 4.4, 0, 2.2, 2.6],
    ['Robe', 4.4, 2.6, 2.2, 1.6],
    ['Study', 6.6, 0, 2.8, 4.2],
    ['Entry', 9.4, 0, 1.6, 4.2],
    ['Hall', 0, 4.2, 11, 1.3],
    ['Bed 2', 0, 5.5, 3.5, 3.7],
    ['Bath', 3.5, 5.5, 2.2, 3.7],
    ['Bed 3', 5.7, 5.5, 3.3, 3.7],
    ["L'dry", 9, 5.5, 2, 3.7],
    ['Living', 11, 0, 6, 4.6],
    ['Dining', 11, 4.6, 2.9, 4.6],
    ['Kitchen', 13.9, 4.6, 3.1, 4.6],
    ['Alfresco', 11, 9.2, 6, 2.3],
  ],
  [
    ['Balcony', 0, 0, 4.7, 2],
    ['Living', 0, 2, 4.7, 4.3],
    ['Kitchen', 0, 6.3, 4.7, 2.6],
    ['Bed 1', 4.7, 0, 3.5, 4.2],
    ['Bed 2', 8.2, 0, 3.1, 4.2],
    ['Hall', 4.7, 4.2, 6.6, 1.3],
    ['Ensuite', 4.7, 5.5, 2.2, 3.4],
    ['Bath', 6.9, 5.5, 2.2, 3.4],
    ['Entry', 9.1, 5.5, 2.2, 3.4],
  ],
  [
    ['Garage', 0, 0, 5.8, 5.8],
    ["L'dry", 0, 5.8, 2.2, 3.4],
    ['Kitchen', 2.2, 5.8, 3.6, 3.4],
    ['Entry', 5.8, 0, 1.8, 5],
    ['Bed 1', 7.6, 0, 4, 3.8],
    ['Ensuite', 11.6, 0, 2.2, 3.8],
    ['Bed 2', 13.8, 0, 3.2, 3.8],
    ['Hall', 7.6, 3.8, 9.4, 1.2],
    ['Living', 5.8, 5, 5.8, 4.2],
    ['Bath', 11.6, 5, 2.2, 4.2],
    ['Bed 3', 13.8, 5, 3.2, 4.2],
    ['Alfresco', 5.8, 9.2, 5.8, 2.3],
  ],
  [
    ['Garage', 0, 0, 5.8, 3.5],
    ['Entry', 0, 3.5, 3.6, 1.9],
    ["L'dry", 3.6, 3.5, 2.2, 1.9],
    ['Kitchen', 5.8, 0, 3, 5.4],
    ['Living', 8.8, 0, 4.4, 5.4],
    ['Courtyard', 13.2, 0, 3, 5.4],
    ['Bed 1', 0, 6.6, 4.2, 5.2],
    ['Ensuite', 4.2, 6.6, 2.5, 2.1],
    ['Bath', 6.7, 6.6, 2.5, 2.1],
    ['Landing', 4.2, 8.7, 5, 1.2],
    ['Robe', 4.2, 9.9, 1.9, 1.9],
    ['Study', 6.1, 9.9, 3.1, 1.9],
    ['Bed 2', 9.2, 6.6, 4, 2.6],
    ['Bed 3', 9.2, 9.2, 4, 2.6],
  ],
]

const INK = '#2b3038'
const OPEN = /Living|Dining|Kitchen/
const WAYS = /Hall|Entry|Landing/
const OUTSIDE = /Balcony|Alfresco|Courtyard/
const WET = /Bath|Ensuite|L'dry/

const paperOf = (name: string) => {
  if (OUTSIDE.test(name)) return '#e3ecd9'
  if (WET.test(name)) return '#e2edf2'
  if (name === 'Garage') return '#ececea'
  return /Bed|Study|Robe/.test(name) ? '#f6f1e8' : '#f3e9d8'
}

type Side = { from: Point; to: Point }

/** The stretch of wall that two spaces have in common. */
function shared(
  [, x, y, width, height]: Space,
  [, x2, y2, width2, height2]: Space,
): Side | undefined {
  const near = (one: number, other: number) => Math.abs(one - other) < 0.01
  const top = Math.max(y, y2)
  const bottom = Math.min(y + height, y2 + height2)
  const left = Math.max(x, x2)
  const right = Math.min(x + width, x2 + width2)
  for (const edge of [x, x + width]) {
    if (bottom - top > 0.8 && (near(edge, x2) || near(edge, x2 + width2))) {
      return { from: [edge, top], to: [edge, bottom] }
    }
  }
  for (const edge of [y, y + height]) {
    if (right - left > 0.8 && (near(edge, y2) || near(edge, y2 + height2))) {
      return { from: [left, edge], to: [right, edge] }
    }
  }
  return undefined
}

const along = ({ from, to }: Side, share: number): Point => [
  from[0] + (to[0] - from[0]) * share,
  from[1] + (to[1] - from[1]) * share,
]

export function drawFloorPlan(seed: string) {
  const random = randomFrom(seed)
  const spaces = random.pick(plans)
  const pen = new Drawing(1200, 900)
  pen.rect(0, 0, 1200, 900, '#ffffff')
  const wide = Math.max(...spaces.map(([, x, , width]) => x + width))
  const tall = Math.max(...spaces.map(([, , y, , height]) => y + height))
  const scale = Math.min(1040 / wide, 720 / tall)
  const [left, top] = [(1200 - wide * scale) / 2, 60 + (720 - tall * scale) / 2]
  const flipped = random.chance(0.5)
  const at = ([x, y]: Point): Point => [left + (flipped ? wide - x : x) * scale, top + y * scale]
  /** Dimensions differ from home to home though the arrangement is the same. */
  const size = 0.92 + random.next() * 0.18

  const box = ([, x, y, width, height]: Space) => {
    const [x1, y1] = at([flipped ? x + width : x, y])
    return [x1, y1, width * scale, height * scale] as const
  }
  for (const space of spaces) {
    const outside = OUTSIDE.test(space[0])
    pen.rect(...box(space), paperOf(space[0]), {
      stroke: outside ? '#8b9488' : INK,
      'stroke-width': outside ? 3 : 9,
    })
  }
  const gap = (side: Side, from: number, to: number, colour: string, width: number) =>
    pen.line([at(along(side, from)), at(along(side, to))], colour, width)

  for (const [index, space] of spaces.entries()) {
    const [name, x, y, width, height] = space
    const others = spaces.filter((_, other) => other !== index)
    const joined = [OPEN, WAYS].find((kind) => kind.test(name))
    for (const other of joined ? spaces.slice(index + 1) : []) {
      const side = joined?.test(other[0]) ? shared(space, other) : undefined
      if (side) gap(side, 0.08, 0.92, paperOf(name), 11)
    }
    const wanted = /Ensuite|Robe/.test(name) ? /Bed 1/ : WAYS
    const next = [wanted, OPEN, /Entry|Bed 1/]
      .flatMap((kind) => others.filter(([other]) => kind.test(other)))
      .map((other) => shared(space, other))
      .find((side) => side !== undefined)
    if (next && (name === 'Living' || !joined)) {
      const length = Math.abs(next.to[0] - next.from[0]) + Math.abs(next.to[1] - next.from[1])
      const [start, end] = [0.16 / length, 1 / length]
      gap(next, start, end, paperOf(name), 11)
      const [hinge, edge] = [at(along(next, start)), at(along(next, end))]
      swing(pen, hinge, edge, at([x + width / 2, y + height / 2]))
    }
    const sides: Side[] = [
      { from: [x, y], to: [x + width, y] },
      { from: [x, y + height], to: [x + width, y + height] },
      { from: [x, y], to: [x, y + height] },
      { from: [x + width, y], to: [x + width, y + height] },
    ]
    if (!OUTSIDE.test(name) && name !== 'Robe') {
      for (const side of sides) {
        const [mx, my] = along(side, 0.5)
        const covered = others.some(
          ([, ox, oy, ow, oh]) =>
            mx > ox - 0.1 && mx < ox + ow + 0.1 && my > oy - 0.1 && my < oy + oh + 0.1,
        )
        if (covered) continue
        if (name === 'Entry') {
          gap(side, 0.25, 0.75, paperOf(name), 11)
          swing(
            pen,
            at(along(side, 0.25)),
            at(along(side, 0.75)),
            at([x + width / 2, y + height / 2]),
          )
          break
        }
        gap(side, 0.28, 0.72, '#ffffff', 9)
        gap(side, 0.28, 0.72, INK, 9)
        gap(side, 0.285, 0.715, '#ffffff', 6)
        gap(side, 0.28, 0.72, '#7f8a94', 1.5)
      }
    }
    furnish(pen, name, ...box(space), scale)
    label(pen, name, ...box(space), [width * size, height * size])
  }
  footer(pen, random, spaces, size)
  return pen.toSvg()
}

function swing(pen: Drawing, hinge: Point, edge: Point, inside: Point) {
  const [dx, dy] = [edge[0] - hinge[0], edge[1] - hinge[1]]
  const turn = Math.sign(dx * (inside[1] - hinge[1]) - dy * (inside[0] - hinge[0])) || 1
  const leaf: Point = [hinge[0] - dy * turn, hinge[1] + dx * turn]
  const reach = Math.hypot(dx, dy)
  const sweep = turn > 0 ? 0 : 1
  pen.path(
    `M${hinge[0]} ${hinge[1]}L${leaf[0]} ${leaf[1]}A${reach} ${reach} 0 0 ${sweep} ${edge[0]} ${edge[1]}`,
    'none',
    { stroke: '#7f8a94', 'stroke-width': 2 },
  )
}

/** Outlines of what usually stands in a room, in its upper part so the name has space. */
function furnish(
  pen: Drawing,
  name: string,
  x: number,
  y: number,
  width: number,
  height: number,
  metre: number,
) {
  const thin = { stroke: '#a39b8e', 'stroke-width': 2 }
  const piece = (left: number, top: number, wide: number, tall: number, fill = '#fffdf9') =>
    pen.rect(left, top, wide * metre, tall * metre, fill, { ...thin, rx: 4 })
  const middle = x + width / 2
  const wall = 8
  if (name.startsWith('Bed')) {
    const wide = name === 'Bed 1' ? 1.8 : 1.5
    const left = height < SMALL ? x + wall : middle - (wide * metre) / 2
    piece(left, y + wall, wide, 1.75)
    piece(left + 0.1 * metre, y + wall + 5, wide / 2 - 0.15, 0.4)
    piece(left + (wide / 2 + 0.05) * metre, y + wall + 5, wide / 2 - 0.15, 0.4)
    pen.line(
      [
        [left, y + wall + 0.62 * metre],
        [left + wide * metre, y + wall + 0.62 * metre],
      ],
      '#a39b8e',
      2,
    )
  } else if (name === 'Living') {
    piece(middle - 1.1 * metre, y + wall + 4, 2.2, 0.8)
    piece(middle - 1.1 * metre, y + wall + 4, 2.2, 0.28)
    piece(middle - 0.5 * metre, y + wall + 1.1 * metre, 1, 0.5)
  } else if (name === 'Dining') {
    piece(middle - 0.5 * metre, y + 0.7 * metre, 1, 1.5)
    for (const side of [-0.85, 0.55])
      for (const row of [0.8, 1.6]) piece(middle + side * metre, y + row * metre, 0.3, 0.4)
  } else if (name === 'Kitchen') {
    piece(x + wall, y + height - wall - 0.6 * metre, width / metre - 0.2, 0.6)
    piece(middle - 0.8 * metre, y + 0.35 * metre, 1.6, 0.6)
    for (const ring of [-0.3, 0])
      pen.circle(middle + ring * metre, y + height - wall - 0.3 * metre, metre * 0.1, 'none', thin)
  } else if (name === 'Bath' || name === 'Ensuite') {
    piece(x + wall, y + wall, Math.min(1.5, width / metre - 0.3), 0.68)
    piece(x + wall + 6, y + wall + 6, Math.min(1.5, width / metre - 0.3) - 0.2, 0.48)
    if (height > 3 * metre) {
      piece(x + wall, y + height - wall - 0.5 * metre, 0.8, 0.5)
      pen.ellipse(
        x + width - wall - 0.3 * metre,
        y + height - wall - 0.35 * metre,
        0.18 * metre,
        0.25 * metre,
        '#fffdf9',
        thin,
      )
    }
  } else if (name === 'Garage' && height > 4 * metre) {
    for (const car of [0.32, 2.95]) {
      pen.rect(x + car * metre + 6, y + 0.35 * metre, 1.85 * metre, 4.2 * metre, 'none', {
        ...thin,
        rx: 0.4 * metre,
        opacity: 0.6,
      })
    }
  }
}

/** In rooms lower than this the name stands beside the bed, not below it. */
const SMALL = 200

/** How far down a name stands, clear of the furniture. */
function levelOf(name: string, height: number) {
  if (name.startsWith('Bed')) return height < SMALL ? 0.5 : 0.7
  if (name === 'Kitchen') return 0.54
  if (name === 'Garage') return height > 250 ? 0.9 : 0.5
  return /Living|Dining|Bath|Ensuite/.test(name) ? 0.66 : 0.5
}

function label(
  pen: Drawing,
  name: string,
  x: number,
  y: number,
  width: number,
  height: number,
  [metresWide, metresTall]: Point,
) {
  const narrow = width < 100
  const text = Math.min(21, width / (name.length * 0.62))
  const beside = name.startsWith('Bed') && height < SMALL
  const middle = x + width * (beside ? 0.7 : 0.5)
  const heavy = { 'text-anchor': 'middle', 'font-weight': 700 }
  const line = y + (narrow || height < 70 ? height / 2 + 7 : height * levelOf(name, height))
  pen.text(middle, line, name.toUpperCase(), text * 0.9, INK, heavy)
  if (narrow || height < 70 || WAYS.test(name)) return
  const measure = `${metresWide.toFixed(1)} x ${metresTall.toFixed(1)}m`
  pen.text(middle, line + 22, measure, 16, '#5d6670', {
    'text-anchor': 'middle',
    'font-weight': 500,
  })
}

function footer(pen: Drawing, random: Random, spaces: readonly Space[], size: number) {
  const area = spaces.reduce((sum, [, , , width, height]) => sum + width * height, 0) * size * size
  pen.text(80, 852, `Total area approx. ${Math.round(area)} sqm`, 22, INK, { 'font-weight': 700 })
  pen.text(80, 878, 'Dimensions are approximate and for illustration only', 15, '#7f8a94')
  pen.group({ transform: `translate(1096 842) rotate(${random.whole(-4, 4) * 15})` }, () => {
    pen.circle(0, 0, 27, 'none', { stroke: INK, 'stroke-width': 2.5 })
    pen.path('M0 -21L9 13L0 6L-9 13Z', INK)
  })
  pen.text(1096, 808, 'N', 19, INK, { 'text-anchor': 'middle', 'font-weight': 700 })
}
