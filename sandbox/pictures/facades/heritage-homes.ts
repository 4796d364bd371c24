import { mix, seenIn, shade } from '../palette'
import { hedge, shrub, tree } from '../plants'
import type { Plane } from '../stage'
import { door, lamp, window } from './openings'
import { balustrade, post } from './rails'
import { gable, gutter, hipRoof, slope } from './roofs'
import { backdrop, bed, ground, path, type Site, setting, sideTrees, sky } from './site'
import { eavesShade, porchShade, wall } from './walls'

/** Cast-iron lace: a band of scrolls between two rails. */
function lace(
  { light }: Site,
  plane: Plane,
  x: number,
  y: number,
  width: number,
  height: number,
  colour: string,
) {
  const tone = seenIn(light, colour)
  const scroll = `<g fill="none" stroke="${tone}" stroke-width="2.6"><path d="M0 0Q12 20 24 0M0 40Q12 18 24 40M12 8V40M0 0V40"/><circle cx="12" cy="20" r="6"/><circle cx="0" cy="20" r="4"/><circle cx="24" cy="20" r="4"/></g>`
  const [left, top] = plane.at(x, y + height)
  const scale = (plane.scale * height) / 40
  plane.rect(x, y, width, height, plane.pen.tiled(24, 40, scroll, [left, top], scale))
  plane.rect(x, y + height - 0.03, width, 0.06, tone)
  plane.rect(x, y - 0.02, width, 0.05, tone)
}

function terraceHouse(site: Site, x: number, render: string, leaf: string) {
  const { stage, light, random } = site
  const width = 6
  const house = stage.plane(0)
  const front = stage.plane(-1.7)
  const { pen } = stage
  const iron = site.finish.second
  const moulding = mix(render, '#ffffff', 0.55)
  const trim = seenIn(light, moulding)
  wall(site, house, [x, 0], [width, 8.5], 'render', render)
  // The parapet, with its mouldings and its crown.
  const crown = x + width / 2
  const band = (y: number, height: number, out: number) => {
    house.rect(x - out, y, width + out * 2, height, pen.down(shade(trim, 0.15), shade(trim, -0.16)))
    house.rect(x - out, y - 0.1, width + out * 2, 0.1, '#0d1526', { opacity: light.shadow * 0.7 })
  }
  band(7.25, 0.2, 0.05)
  band(8.4, 0.26, 0.1)
  for (let bracket = 0; bracket < 9; bracket++)
    house.rect(x + 0.28 + bracket * 0.66, 7.0, 0.16, 0.26, trim)
  house.ellipse(crown, 8.66, 1.25, 0.95, seenIn(light, render))
  house.ellipse(crown, 8.66, 0.8, 0.58, trim)
  house.ellipse(crown, 8.66, 0.62, 0.42, seenIn(light, shade(render, -0.12)))
  house.rect(x, 7.5, width, 0.9, seenIn(light, render))
  for (let baluster = 0; baluster < 12; baluster++) {
    if (baluster % 4 !== 0)
      house.rect(x + 0.3 + baluster * 0.47, 7.62, 0.2, 0.6, shade(trim, -0.14), { rx: 0.1 })
  }
  for (const urn of [x + 0.2, x + width - 0.2]) {
    house.rect(urn - 0.14, 8.66, 0.28, 0.3, trim)
    house.ellipse(urn, 9.1, 0.2, 0.22, trim)
  }
  porchShade(house, light, [x, 0.2], [width, 3])
  porchShade(house, light, [x, 3.4], [width, 3])
  // Upstairs two tall doors to the balcony, below them the hall and the front room.
  for (const left of [x + 0.9, x + 3.7]) {
    window(site, house, [left, 3.55], [1.35, 2.5], { panes: [2, 1], frame: moulding, sill: false })
  }
  window(site, house, [x + 0.8, 0.75], [2, 2.1], { panes: [3, 1], frame: moulding })
  door(site, house, [x + 4, 0.25], { width: 1.1, height: 2.3, colour: leaf })
  house.rect(x + 4, 2.62, 1.1, 0.42, light.glow > 0.3 ? '#ffd58d' : '#6f8798')
  lamp(site, house, x + 3.7, 2)
  slope(
    site,
    [
      [x + 0.12, 6.15, -1.9],
      [x + width - 0.12, 6.15, -1.9],
    ],
    [
      [x + 0.12, 6.95, 0],
      [x + width - 0.12, 6.95, 0],
    ],
    'iron',
    site.finish.roof,
  )
  gutter(stage, light, [x + 0.1, 6.15, -1.9], width - 0.2, moulding)
  lace(site, front, x + 0.15, 5.55, width - 0.3, 0.52, iron)
  stage.floor(x, -1.7, width, 1.7, seenIn(light, '#8d8378'), 3.25)
  front.rect(x, 3.2, width, 0.24, shade(trim, -0.05))
  lace(site, front, x + 0.15, 3.5, width - 0.3, 0.88, iron)
  lace(site, front, x + 0.15, 2.72, width - 0.3, 0.48, iron)
  for (const at of [x + 0.25, x + 3.35, x + width - 0.25]) post(site, front, at, 0, 6.1, 0.1, iron)
  // Neighbours are parted by a wall that comes forward to the verandah's edge.
  for (const side of [x, x + width]) {
    stage.block([side - 0.17, 0, -1.85], [0.34, 7.1, 1.85], {
      front: pen.across(shade(seenIn(light, render), 0.1), shade(seenIn(light, render), -0.1)),
      side: seenIn(light, shade(render, -0.3)),
      top: trim,
    })
    stage.plane(-1.85).rect(side - 0.24, 6.5, 0.48, 0.2, trim)
    stage.plane(-1.85).rect(side - 0.24, 3.1, 0.48, 0.16, trim)
  }
  const garden = stage.plane(-3)
  for (let bush = 0; bush < 3; bush++) {
    shrub(garden, random, light, x + 0.8 + bush * 1.05, 0.95, 0.6 + random.next() * 0.4)
  }
}

/** A row of two-storey terraces with iron lace, the middle one for sale. */
export function terrace(site: Site) {
  const { stage, random, light, finish } = site
  sky(site)
  ground(site, -4.6)
  const paints = ['#d9cdb8', '#c9b8a4', '#e4ded2', '#b9bfc0', '#cfae93', '#a9b3a4']
  const start = random.whole(0, 5)
  const [left, right] = [paints[start % 6] ?? finish.wall, paints[(start + 2) % 6] ?? finish.wall]
  terraceHouse(site, -15, right, '#5d2c2a')
  terraceHouse(site, 9, left, '#3c4a3f')
  terraceHouse(site, -9, left, '#3c4a3f')
  terraceHouse(site, 3, right, '#5d2c2a')
  path(site, 0.95, 1.3, -4.6, -1.7, '#b5574a')
  terraceHouse(site, -3, finish.wall, finish.door)
  const fence = stage.plane(-4.6)
  const iron = '#23282b'
  for (const [from, width] of [
    [-10, 10.9],
    [2.3, 9],
  ] as const) {
    fence.rect(from, 0, width, 0.3, seenIn(light, '#7c7f82'))
    balustrade(site, fence, [from, 0.3], [width, 0.85], iron, 0.16)
  }
}

/** A timber cottage behind a verandah and white pickets. */
export function cottage(site: Site) {
  const { stage, random, light, finish } = site
  sky(site)
  backdrop(site)
  sideTrees(site, 6, 7.4, 6.5)
  ground(site, -5)
  path(site, -0.7, 1.4, -5, -1.8, '#b98d74')
  const house = stage.plane(0)
  const front = stage.plane(-1.9)
  for (const x of [-3.9, 3.2]) {
    wall(site, stage.plane(3), [x, 5], [0.75, 1.9], 'brick', '#a25c47')
    stage.plane(3).rect(x - 0.08, 6.8, 0.91, 0.2, seenIn(light, '#c9b9a4'))
  }
  slope(
    site,
    [
      [-5.4, 3.55, -0.3],
      [5.4, 3.55, -0.3],
    ],
    [
      [-2.6, 5.9, 4],
      [2.6, 5.9, 4],
    ],
    'iron',
    finish.roof,
  )
  wall(site, house, [-5, 0.35], [10, 3.2], 'boards', finish.wall)
  porchShade(house, light, [-5, 0.35], [10, 2.8])
  house.rect(-5, 0, 10, 0.35, seenIn(light, '#6d6a66'))
  for (const x of [-3.7, 2]) window(site, house, [x, 0.95], [1.7, 1.95], { panes: [3, 1] })
  door(site, house, [-0.55, 0.35], { width: 1.1, height: 2.25 })
  house.rect(-0.55, 2.68, 1.1, 0.36, light.glow > 0.3 ? '#ffd58d' : '#6f8798')
  lamp(site, house, -0.95, 2)
  const stripes = [finish.roof, mix(finish.roof, '#ffffff', 0.72)] as const
  // A striped verandah roof is the old custom of these streets.
  const striped = random.chance(0.4)
  for (let stripe = 0; stripe < (striped ? 18 : 1); stripe++) {
    const width = striped ? 10.8 / 18 : 10.8
    const x = -5.4 + stripe * width
    slope(
      site,
      [
        [x, 2.95, -2.1],
        [x + width, 2.95, -2.1],
      ],
      [
        [x * 0.99, 3.6, -0.2],
        [(x + width) * 0.99, 3.6, -0.2],
      ],
      'iron',
      striped ? stripes[stripe % 2 === 0 ? 0 : 1] : shade(finish.roof, 0.08),
    )
  }
  gutter(stage, light, [-5.45, 2.95, -2.1], 10.9, finish.trim)
  stage.floor(-5.2, -1.9, 10.4, 1.9, seenIn(light, '#a58f78'), 0.35)
  front.rect(-5.2, 0, 10.4, 0.35, seenIn(light, shade(finish.trim, -0.2)))
  lace(site, front, -5.1, 2.4, 10.2, 0.45, finish.trim)
  for (const x of [-5, -2.4, 2.4, 5]) post(site, front, x, 0.35, 2.5, 0.13)
  for (let x = -4.7; x < 5; x += 0.8) {
    if (Math.abs(x) > 1) shrub(stage.plane(-2.6), random, light, x, 0.85, 0.5 + random.next() * 0.5)
  }
  const fence = stage.plane(-5)
  const white = seenIn(light, '#f6f4ee')
  for (const [from, to] of [
    [-9.6, -0.85],
    [0.85, 9.6],
  ] as const) {
    for (const rail of [0.25, 0.75]) fence.rect(from, rail, to - from, 0.09, shade(white, -0.18))
    for (let x = from; x < to; x += 0.2) {
      fence.polygon(
        [
          [x, 0],
          [x + 0.11, 0],
          [x + 0.11, 0.95],
          [x + 0.055, 1.05],
          [x, 0.95],
        ],
        white,
      )
    }
  }
}

/** A broad low gable over a deep porch on tapered piers. */
export function bungalow(site: Site) {
  const { stage, random, light, finish } = site
  setting(site, 8)
  path(site, 5.6, 2.9, -8.5, 3)
  path(site, -1.1, 1.4, -7, -2, '#b98d74')
  const house = stage.plane(0)
  const porch = stage.plane(-2.2)
  hipRoof(site, { x: -7, width: 13, eaves: 2.9, rise: 2.5, depth: 9 }, 'tiles')
  wall(site, house, [-7, 0], [13, 2.8], 'boards', finish.wall)
  eavesShade(house, light, [-7, 2.8], [13, 1.1])
  porchShade(house, light, [-5.6, 0.35], [8, 2.4])
  window(site, house, [3.2, 0.8], [2, 1.5], { panes: [3, 2] })
  window(site, house, [-4.6, 0.9], [2.6, 1.5], { panes: [3, 2] })
  door(site, house, [-1, 0.35], { sidelight: true })
  lamp(site, house, -1.4, 1.9)
  stage.floor(-5.6, -2.2, 8, 2.2, seenIn(light, '#a79a8b'), 0.35)
  gable(
    site,
    porch,
    { x: -5.8, width: 8.4, eaves: 2.75, rise: 2, overhang: 0.7 },
    'battens',
    finish.second,
  )
  porch.rect(-5.9, 2.55, 8.6, 0.26, seenIn(light, finish.trim))
  for (const x of [-5.3, -1.9, 2.1]) {
    wall(site, porch, [x - 0.38, 0], [0.76, 1.15], 'brick', '#9c5a45')
    porch.rect(x - 0.44, 1.15, 0.88, 0.1, seenIn(light, '#d8cfc0'))
    const tone = seenIn(light, finish.trim)
    porch.polygon(
      [
        [x - 0.3, 1.25],
        [x + 0.3, 1.25],
        [x + 0.2, 2.56],
        [x - 0.2, 2.56],
      ],
      porch.pen.across(shade(tone, 0.1), shade(tone, -0.25)),
    )
  }
  wall(site, porch, [-4.9, 0], [2.6, 0.85], 'brick', '#9c5a45')
  wall(site, porch, [-0.1 + 0.3, 0], [1.5, 0.85], 'brick', '#9c5a45')
  bed(site, -2.9, -5.6, -1.6, 0.7)
  bed(site, -2.9, 0.6, 3.6, 0.7)
  hedge(stage.plane(-6.6), random, light, -9, 7.4, 0.7)
  hedge(stage.plane(-6.6), random, light, 0.7, 4.6, 0.7)
}

/** A raised timber house behind a verandah, under an iron roof. */
export function queenslander(site: Site) {
  const { stage, random, light, finish } = site
  setting(site, 9, 8)
  path(site, -0.9, 1.8, -7, -4, '#c8b79c')
  const floor = 1.9
  const house = stage.plane(0)
  const front = stage.plane(-2.4)
  const trim = seenIn(light, finish.trim)
  hipRoof(
    site,
    { x: -6.6, width: 13.2, eaves: floor + 3.2, rise: 2.5, depth: 8, overhang: 0.1 },
    'iron',
  )
  house.rect(-6.8, 0, 13.6, floor, seenIn(light, '#3c3f3e'))
  wall(site, house, [-6.6, floor], [13.2, 3.2], 'boards', finish.wall)
  porchShade(house, light, [-6.8, floor], [13.6, 3])
  for (const x of [-5.6, -3, 1.9, 4.5])
    window(site, house, [x, floor + 0.35], [1.1, 2.05], { panes: [2, 2], sill: false })
  door(site, house, [-0.55, floor], { width: 1.1, height: 2.4 })
  lamp(site, house, -0.9, floor + 1.9)
  slope(
    site,
    [
      [-7.3, floor + 2.75, -2.8],
      [7.3, floor + 2.75, -2.8],
    ],
    [
      [-6.7, floor + 3.45, 0],
      [6.7, floor + 3.45, 0],
    ],
    'iron',
    shade(finish.roof, 0.1),
  )
  gutter(stage, light, [-7.3, floor + 2.75, -2.8], 14.6, finish.trim)
  gable(
    site,
    front,
    { x: -1.7, width: 3.4, eaves: floor + 2.8, rise: 1.25, overhang: 0.3 },
    'battens',
    finish.second,
  )
  front.rect(-7, floor - 0.22, 14, 0.24, trim)
  for (let x = -7; x <= 7; x += 0.16) front.rect(x, 0, 0.07, floor - 0.22, shade(trim, -0.18))
  for (const x of [-7, -4.4, -1.55, 1.55, 4.4, 7]) {
    post(site, front, x, 0, floor + 2.7, 0.16)
    front.polygon(
      [
        [x - 0.5, floor + 2.65],
        [x + 0.5, floor + 2.65],
        [x, floor + 2.2],
      ],
      trim,
    )
  }
  balustrade(site, front, [-7, floor], [5.45, 0.95], finish.trim)
  balustrade(site, front, [1.55, floor], [5.45, 0.95], finish.trim)
  for (let step = 0; step < 10; step++) {
    const level = floor - 0.19 * (step + 1)
    const z = -2.4 - step * 0.27
    stage.floor(-1.3, z - 0.27, 2.6, 0.27, shade(trim, -0.06), level + 0.19)
    stage.plane(z - 0.27).rect(-1.3, level, 2.6, 0.19, shade(trim, -0.3))
  }
  bed(site, -3.2, -7, -1.9, 1)
  bed(site, -3.2, 2, 7, 1)
  tree(stage.plane(-4.6), random, light, 'palm', 8, 6)
}
