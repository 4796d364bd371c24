import { outline, type Point } from '../drawing'
import { mix, seenIn, shade } from '../palette'
import { hedge, shrub, tree } from '../plants'
import type { Plane } from '../stage'
import { door, garageDoor, glassOf, lamp, window } from './openings'
import { glassRail, post } from './rails'
import { gable } from './roofs'
import { backdrop, bed, ground, path, type Site, setting, sideTrees, sky } from './site'
import { eavesShade, volume, wall } from './walls'

const DARK = '#3b4046'

/** Two stacked boxes of render, timber and glass. */
export function modernBox(site: Site) {
  const { stage, random, light, finish } = site
  const { pen } = stage
  sky(site)
  backdrop(site)
  sideTrees(site, 7, 9.4, 7.5)
  ground(site)
  path(site, 1.7, 5.2, -8.5, 0, '#b9b6b0')
  for (let slab = 0; slab < 6; slab++)
    stage.floor(-1.4, -6.8 + slab * 1.1, 1.7, 0.85, seenIn(light, '#d3cfc6'))
  const house = stage.plane(0)
  wall(site, house, [-7, 0], [14.2, 3.1], 'render', finish.second)
  wall(site, house, [-7, 0], [3, 3.1], 'stone', '#b3a794')
  window(site, house, [-3.7, 0.4], [1.9, 2.2], { panes: [2, 1], frame: DARK, sill: false })
  door(site, house, [-1.1, 0.1], {
    width: 1.25,
    height: 2.55,
    colour: finish.timber,
    sidelight: true,
    panels: 1,
  })
  lamp(site, house, 1.05, 2)
  garageDoor(site, house, [1.8, 0], [5, 2.45], mix(DARK, finish.second, 0.25))
  eavesShade(house, light, [-7, 3.1], [14.2, 1.3], 1.5)
  const side = volume(site, [2.2, 3.05, -0.5], [5, 3, 2], 'battens', finish.timber)
  window(site, side, [4, 3.7], [2.2, 1.5], { panes: [2, 1], frame: DARK, sill: false })
  side.rect(2.1, 6.02, 5.2, 0.16, seenIn(light, DARK))
  // The upper room is a frame around glass, hanging over the entry.
  const [x, y, width, height] = [-7.4, 3, 9.8, 3.5]
  const frame = volume(site, [x, y, -1.6], [width, height, 3], 'render', finish.wall)
  for (let spot = 0; spot < 5; spot++) {
    const [left, top] = stage.at([x + 1 + spot * 1.9, y, -0.9])
    pen.ellipse(left, top, 7, 2, light.glow > 0.3 ? '#ffe2a6' : '#e8e4da')
  }
  const inner = [x + 0.35, y + 0.35, width - 0.7, height - 0.7] as const
  frame.rect(...inner, seenIn(light, '#4a4f55'))
  const glass = stage.plane(-0.4)
  frame.pen.within(
    outline([
      frame.at(inner[0], inner[1]),
      frame.at(inner[0] + inner[2], inner[1]),
      frame.at(inner[0] + inner[2], inner[1] + inner[3]),
      frame.at(inner[0], inner[1] + inner[3]),
    ]),
    () => {
      wall(site, glass, [x, y], [width, height], 'battens', finish.timber)
      window(site, glass, [x + 0.9, y + 0.2], [5.4, 2.7], {
        panes: [4, 1],
        frame: DARK,
        sill: false,
      })
      window(site, glass, [x + 7, y + 1], [1.9, 1.5], { panes: [1, 1], frame: DARK, sill: false })
      eavesShade(glass, light, [x, y + height], [width, 1], 1.2)
    },
  )
  glassRail(site, frame, [inner[0], inner[1]], [inner[2], 1])
  frame.rect(x - 0.05, y + height, width + 0.1, 0.12, seenIn(light, DARK))
  for (const [from, to] of [
    [-6.6, -1.8],
    [0.8, 1.5],
  ] as const) {
    for (let at = from; at < to; at += 0.7) {
      shrub(stage.plane(-1.9), random, light, at, 0.9, 0.5 + random.next() * 0.5)
    }
  }
  tree(stage.plane(-4.4), random, light, 'round', -7.8, 4.2)
}

/** Three attached homes in a rhythm of brick and timber. */
export function townhouses(site: Site) {
  const { stage, random, light, finish } = site
  sky(site)
  backdrop(site)
  ground(site, -5)
  const unit = 5.6
  const gabled = random.chance(0.5)
  for (let home = -2; home < 3; home++) {
    const x = home * unit - unit / 2
    path(site, x + 2.7, 2.6, -6.4, 0, '#bdb9b2')
    path(site, x + 0.85, 1, -5, 0, '#a9a49b')
    const house = stage.plane(0)
    wall(site, house, [x, 0], [unit, 3], 'brick', finish.wall)
    door(site, house, [x + 0.8, 0.1], { width: 1.1, height: 2.4, colour: finish.door, panels: 1 })
    lamp(site, house, x + 2.2, 1.9)
    garageDoor(site, house, [x + 2.7, 0], [2.5, 2.4], mix(DARK, '#8a8d90', 0.35))
    eavesShade(house, light, [x, 3], [unit, 0.9], 1.4)
    const upper = volume(
      site,
      [x + 0.25, 2.95, -0.8],
      [unit - 0.5, 3.1, 0.8],
      'render',
      finish.second,
    )
    wall(site, upper, [x + 0.25, 2.95], [1.6, 3.1], 'battens', finish.timber)
    window(site, upper, [x + 2.3, 3.75], [2.5, 1.7], { panes: [2, 1], frame: DARK, sill: false })
    window(site, upper, [x + 0.75, 3.5], [0.6, 2.1], {
      panes: [1, 1],
      frame: DARK,
      sill: false,
      curtains: false,
    })
    if (gabled) {
      const roof = { x: x + 0.25, width: unit - 0.5, eaves: 6, rise: 1.9, overhang: 0.12 }
      gable(site, upper, roof, 'render', finish.second)
    } else {
      upper.rect(x + 0.15, 5.95, unit - 0.3, 0.5 + (home % 2 === 0 ? 0.35 : 0), seenIn(light, DARK))
    }
    upper.rect(x + 0.1, 2.85, unit - 0.2, 0.14, seenIn(light, DARK))
    const wing = volume(site, [x - 0.12, 0, -1.5], [0.24, 3, 1.5], 'brick', finish.wall)
    wing.rect(x - 0.16, 3, 0.32, 0.08, seenIn(light, DARK))
    hedge(stage.plane(-4.8), random, light, x + 0.1, 0.7, 0.8)
    hedge(stage.plane(-4.8), random, light, x + 1.95, 0.65, 0.8)
    shrub(stage.plane(-1.9), random, light, x + 2.3, 0.6, 0.9)
  }
}

/** Glass filling the upper part of a gable. */
function gableGlass(
  { light }: Site,
  plane: Plane,
  [left, right]: Point,
  floor: number,
  [eaves, peak]: Point,
) {
  const middle = (left + right) / 2
  const frame = seenIn(light, DARK)
  const pane: Point[] = [
    [left, floor],
    [right, floor],
    [right, eaves],
    [middle, peak],
    [left, eaves],
  ]
  plane.polygon(pane, glassOf(plane.pen, light), { stroke: frame, 'stroke-width': 0.09 })
  plane.polygon(
    [
      [left, eaves],
      [middle, peak],
      [middle - 0.7, floor],
      [left, floor],
    ],
    '#ffffff',
    { opacity: 0.1 },
  )
  for (const x of [left + (right - left) / 3, right - (right - left) / 3]) {
    const top = eaves + ((peak - eaves) * Math.min(x - left, right - x)) / (middle - left)
    plane.rect(x - 0.035, floor, 0.07, top - floor, frame)
  }
  plane.rect(left, 2.55, right - left, 0.08, frame)
}

/** Two sharp gables with a low glazed link between them. */
export function barn(site: Site) {
  const { stage, random, light, finish } = site
  setting(site, 9, 7.5)
  path(site, 2, 5, -8.5, -0.4, '#b9b6b0')
  for (let slab = 0; slab < 6; slab++) {
    stage.floor(-1, -6.8 + slab * 1.1, 1.8, 0.85, seenIn(light, '#d3cfc6'))
  }
  const link = stage.plane(0.8)
  wall(site, link, [-1.6, 0], [3.6, 2.9], 'battens', finish.timber)
  door(site, link, [-0.75, 0.1], { width: 1.3, height: 2.5, sidelight: true, panels: 1 })
  lamp(site, link, -1.1, 1.9)
  eavesShade(link, light, [-1.6, 2.9], [3.6, 0.7])
  stage.plane(0.3).rect(-1.8, 2.85, 4, 0.22, seenIn(light, DARK))
  const living = volume(site, [-7.4, 0, -0.4], [5.9, 3.1, 6], 'battens', finish.wall)
  gable(
    site,
    living,
    { x: -7.4, width: 5.9, eaves: 3.1, rise: 3, overhang: 0.08 },
    'battens',
    finish.wall,
  )
  gableGlass(site, living, [-6.6, -2.3], 0.25, [2.95, 5.2])
  const wing = volume(site, [1.7, 0, -0.4], [5.7, 3.1, 6], 'boards', finish.second)
  gable(
    site,
    wing,
    { x: 1.7, width: 5.7, eaves: 3.1, rise: 2.9, overhang: 0.08 },
    'boards',
    finish.second,
  )
  garageDoor(site, wing, [2.2, 0], [4.7, 2.4], mix(DARK, finish.second, 0.3))
  window(site, wing, [4.1, 3.3], [0.9, 1.2], {
    panes: [1, 1],
    frame: DARK,
    sill: false,
    curtains: false,
  })
  bed(site, -1.4, -7.2, -2, 0.75)
  tree(stage.plane(-4.4), random, light, random.pick(['round', 'blossom']), -8.2, 4.4)
}

/** Long and low under a flat roof, with a screen of pierced blocks and a carport. */
export function midCentury(site: Site) {
  const { stage, random, light, finish } = site
  setting(site, 9.4, 8)
  path(site, 2.9, 5.2, -8.5, 3, '#c2bdb3')
  path(site, -1.5, 1.6, -7, 0, '#c9c2b6')
  const house = stage.plane(0)
  wall(site, house, [-8, 0], [11, 3], 'brick', finish.wall)
  wall(site, stage.plane(3), [3, 0], [5.4, 3], 'battens', finish.timber)
  window(site, house, [-7.3, 0.5], [3.9, 2.1], { panes: [4, 1], frame: finish.trim, sill: false })
  door(site, house, [-1.2, 0.1], { width: 1.15, height: 2.4, sidelight: true, panels: 3 })
  lamp(site, house, -1.6, 1.9)
  const block = seenIn(light, '#f0ebe0')
  const pierced = `<rect width="30" height="30" fill="${shade(block, -0.45)}"/><path d="M0 0H30V30H0ZM4 15A11 11 0 0 0 26 15A11 11 0 0 0 4 15Z" fill="${block}" fill-rule="evenodd"/><path d="M15 4V26M4 15H26" stroke="${block}" stroke-width="2.6"/>`
  house.rect(0.9, 0, 2.1, 3, house.tiled(30, 30, pierced))
  eavesShade(house, light, [-8, 3], [11, 0.9])
  // The roof runs on over the carport.
  stage.floor(-8.9, -1.1, 18, 4.4, shade(seenIn(light, finish.trim), -0.3), 2.98)
  const front = stage.plane(-1.1)
  front.rect(
    -8.9,
    2.98,
    18,
    0.42,
    front.pen.down(shade(seenIn(light, finish.trim), 0.1), seenIn(light, finish.trim)),
  )
  front.rect(-8.9, 3.36, 18, 0.07, seenIn(light, DARK))
  for (const x of [5.2, 8.6]) post(site, front, x, 0, 2.98, 0.1, DARK)
  car(site, 3.6, 0.6)
  bed(site, -1.6, -7.8, -2, 0.7)
  for (const x of [1.3, 2.3]) shrub(stage.plane(-0.7), random, light, x, 0.8, 0.9)
  tree(stage.plane(-4.6), random, light, random.pick(['palm', 'gum']), -8.4, 6.4)
}

/** A car seen from its front. */
function car({ stage, random, light }: Site, x: number, z: number) {
  const plane = stage.plane(z)
  const { pen } = plane
  const paint = seenIn(light, random.pick(['#c9d0d4', '#3f5a6e', '#8f2f2a', '#e8e6e1', '#4a5a48']))
  for (const wheel of [x + 0.08, x + 1.44]) plane.rect(wheel, 0, 0.3, 0.5, '#1c1f22', { rx: 0.08 })
  plane.polygon(
    [
      [x + 0.28, 0.9],
      [x + 1.54, 0.9],
      [x + 1.36, 1.46],
      [x + 0.46, 1.46],
    ],
    pen.down(shade(paint, 0.1), '#2b3640'),
  )
  plane.rect(x, 0.24, 1.82, 0.72, pen.down(shade(paint, 0.2), shade(paint, -0.22)), { rx: 0.16 })
  plane.rect(x + 0.5, 0.42, 0.82, 0.2, '#23282c', { rx: 0.05 })
  for (const lampX of [x + 0.08, x + 1.42])
    plane.rect(lampX, 0.6, 0.32, 0.13, '#f6f3e6', { rx: 0.06 })
}
