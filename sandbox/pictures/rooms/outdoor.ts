import { hills, skyline } from '../facades/horizons'
import { sky } from '../facades/site'
import { greens, mix, seenIn, shade } from '../palette'
import { hedge, shrub, tree } from '../plants'
import { armchair, chair, footShade, solid, table, vase } from './furniture'
import type { Room } from './shell'

function yard(room: Room) {
  const { stage, random, light } = room
  const { pen } = stage
  sky(room)
  const far = stage.plane(12)
  for (const x of [-9, -5.4, -1.6, 2.4, 6.2, 9.8]) {
    const kind = random.pick(['round', 'round', 'gum', 'blossom', 'cypress'] as const)
    tree(far, random, light, kind, x + random.next(), 4.6 + random.next() * 2.6)
  }
  const lawn = seenIn(light, random.pick(greens.lawn))
  const horizon = stage.at([0, 0, 11])[1]
  pen.rect(0, horizon, 1200, 800 - horizon, pen.down(shade(lawn, -0.1), lawn, shade(lawn, 0.12)))
  for (let strip = -12; strip < 12; strip += 2)
    stage.floor(strip, -1.8, 1, 13, mix(lawn, '#ffffff', 0.07))
  const fence = stage.plane(11)
  const timber = seenIn(light, random.pick(['#4b5055', '#a08d78', '#e4dfd5']))
  fence.rect(-14, 0, 28, 1.8, timber)
  for (let rail = 0; rail < 9; rail++) fence.rect(-14, rail * 0.2, 28, 0.03, shade(timber, -0.35))
  for (let x = -8.5; x < 8.5; x += 0.95 + random.next() * 0.5) {
    shrub(stage.plane(10.2), random, light, x, 1.3, 0.8 + random.next() * 0.8)
  }
}

/** Boards underfoot, running away from the house. */
function deck(
  { stage, random, light, taste }: Room,
  from: number,
  to: number,
  left = -7,
  right = 7,
) {
  const tone = seenIn(light, mix(taste.timber, '#8f7a66', 0.4))
  stage.floor(left, from, right - left, to - from, stage.pen.down(shade(tone, 0.16), tone))
  for (let x = left; x < right; x += 0.16) {
    if (random.chance(0.4))
      stage.floor(x, from, 0.16, to - from, shade(tone, random.next() * 0.2 - 0.1))
    stage.floor(x, from, 0.018, to - from, shade(tone, -0.45))
  }
  stage.plane(from).rect(left, -0.16, right - left, 0.16, shade(tone, -0.4))
}

/** A table on the deck with the garden behind it. */
export function garden(room: Room) {
  const { stage, random, light, taste } = room
  yard(room)
  deck(room, -1.9, 3.2)
  for (const side of [-3.6, 3.2]) {
    solid(room, [side, 0, 2.2], [0.5, 0.5, 0.5], '#5a5f63')
    shrub(stage.plane(2.4), random, { ...light, shadow: 0 }, side + 0.25, 0.95, 1.25)
  }
  const seat = random.chance(0.5) ? taste.metal : taste.timber
  if (random.chance(0.5)) {
    for (const x of [-0.95, -0.22, 0.51]) chair(room, x, 2.4, seat)
    table(room, [-1.2, 0.74, 1.3], [2.4, 0.9])
    vase(room, 0, 0.74, 1.7)
    for (const x of [-0.95, -0.22, 0.51]) chair(room, x, 0.95, seat)
  } else {
    table(room, [-0.55, 0.4, 1.5], [1.1, 0.6], { round: true })
    vase(room, 0, 0.4, 1.8)
    armchair(room, -1.9, 1.3, '#e5dfd3')
    armchair(room, 1.1, 1.3, '#e5dfd3')
  }
  lightString(room)
}

function lightString({ stage, light }: Room) {
  const { pen } = stage
  pen.path('M-10 40Q300 190 600 90T1210 50', 'none', { stroke: '#33373a', 'stroke-width': 2.5 })
  const glow = pen.radiating([0, '#ffdf9c', 0.75 * Math.max(0.35, light.glow)], [1, '#ffdf9c', 0])
  for (const [x, y] of [
    [70, 76],
    [180, 113],
    [300, 128],
    [420, 125],
    [530, 107],
    [670, 74],
    [790, 52],
    [910, 38],
    [1030, 35],
    [1140, 41],
  ] as const) {
    pen.circle(x, y + 12, 34, glow)
    pen.circle(x, y + 10, 7, '#fff1c9')
  }
}

/** A pool let into paving, with loungers beside it. */
export function pool(room: Room) {
  const { stage, random, light } = room
  const { pen } = stage
  yard(room)
  const stone = seenIn(light, '#d9d3c7')
  stage.floor(-7, -1.9, 14, 9.2, pen.down(shade(stone, 0.12), stone))
  for (let z = -1.8; z < 7; z += 0.8) stage.floor(-7, z, 14, 0.02, shade(stone, -0.16))
  for (let x = -7; x < 7; x += 0.8) stage.floor(x, -1.9, 0.02, 9.2, shade(stone, -0.16))
  const [x, z, width, length] = [-3.4, -0.3, 4, 6.2]
  stage.floor(x - 0.3, z - 0.25, width + 0.6, length + 0.5, shade(stone, 0.35))
  const water =
    light.glow > 0.6 ? ['#7fe0e4', '#2f9fbd', '#1d6f9a'] : ['#a9e6e6', '#4fbfd0', '#2a93b8']
  stage.floor(x, z, width, length, pen.down(water[0] ?? '', water[1] ?? '', water[2] ?? ''))
  let ripples = ''
  for (let ripple = 0; ripple < 34; ripple++) {
    const depth = z + 0.2 + random.next() * (length - 0.6)
    const [left, y] = stage.at([x + 0.2 + random.next() * (width - 1.3), 0, depth])
    const wide = stage.scaleAt(depth) * (0.3 + random.next() * 0.5)
    ripples += `M${left.toFixed(0)} ${y.toFixed(0)}q${(wide / 4).toFixed(0)} -5 ${(wide / 2).toFixed(0)} 0t${(wide / 2).toFixed(0)} 0`
  }
  pen.path(ripples, 'none', {
    stroke: '#ffffff',
    'stroke-width': 2.4,
    opacity: 0.5,
    'stroke-linecap': 'round',
  })
  hedge(stage.plane(7.4), random, light, -7, 14, 0.7)
  parasol(room, 2.9, 4)
  for (const at of [4.5, 2.6]) lounger(room, 1.15, at)
}

function lounger(room: Room, x: number, z: number) {
  const { stage, light } = room
  const cloth = seenIn(light, '#f7f4ec')
  footShade(room, x, z, 1.7, 0.6)
  solid(room, [x, 0.18, z], [1.25, 0.09, 0.62], '#a98257')
  solid(room, [x, 0.27, z + 0.03], [1.25, 0.09, 0.56], '#f7f4ec')
  stage.face(
    [
      [x + 1.2, 0.3, z + 0.03],
      [x + 1.75, 0.72, z + 0.03],
      [x + 1.75, 0.72, z + 0.59],
      [x + 1.2, 0.3, z + 0.59],
    ],
    shade(cloth, -0.06),
  )
  for (const leg of [x + 0.06, x + 1.12])
    stage.plane(z).rect(leg, 0, 0.06, 0.2, seenIn(light, '#8d6a45'))
}

function parasol({ stage, light, taste }: Room, x: number, z: number) {
  const plane = stage.plane(z)
  const cloth = seenIn(light, mix(taste.accent, '#ffffff', 0.25))
  plane.rect(x - 0.03, 0, 0.06, 2.5, seenIn(light, '#8d6a45'))
  const panels = 6
  for (let panel = 0; panel < panels; panel++) {
    const from = x - 1.5 + (panel * 3) / panels
    plane.polygon(
      [
        [from, 2.1],
        [from + 3 / panels, 2.1],
        [x, 2.75],
      ],
      shade(cloth, panel % 2 ? 0.35 : -0.04 * panel),
    )
  }
}

/** A balcony high over the city or the hills. */
export function view(room: Room) {
  const { stage, random, light } = room
  const { pen } = stage
  sky(room)
  const city = random.chance(0.6)
  if (city) skyline(room)
  else hills(room)
  const horizon = stage.at([0, 0, city ? 9 : 60])[1]
  const sea = random.chance(0.6)
  const low = sea ? mix(light.sky[0], '#3f8fa6', 0.5) : seenIn(light, '#6b8d5c')
  pen.rect(0, horizon - 2, 1200, 400, pen.down(mix(low, light.sky[2], 0.45), low))
  if (sea) {
    for (let glint = 0; glint < 60; glint++) {
      const y = horizon + random.next() ** 2 * 170
      pen.rect(
        random.next() * 1200,
        y,
        14 + random.next() * 60,
        1.5 + (y - horizon) / 70,
        '#ffffff',
        { opacity: 0.28 },
      )
    }
  }
  const shore = stage.plane(9)
  for (let x = -8; city && x < 9; x += 1.5)
    tree(
      shore,
      random,
      { ...light, shadow: 0 },
      'round',
      x + random.next(),
      1 + random.next() * 0.9,
    )
  deck(room, -1.9, 2.6)
  const rail = stage.plane(2.6)
  rail.rect(
    -7,
    0,
    14,
    1.02,
    pen.slanting([0, '#eaf5f7', 0.42], [0.5, '#cfe2e6', 0.18], [1, '#b7d0d6', 0.34]),
  )
  rail.rect(-7, 1.02, 14, 0.06, seenIn(light, '#b9c0c3'))
  for (let x = -6; x < 7; x += 1.5) rail.rect(x, 0, 0.04, 1.04, seenIn(light, '#9aa3a7'))
  table(room, [-0.4, 0.45, 1.2], [0.8, 0.5], { round: true })
  vase(room, 0, 0.45, 1.45)
  armchair(room, -1.75, 0.9)
  armchair(room, 0.95, 0.9)
  if (random.chance(0.5)) shrub(stage.plane(2), random, light, 2.9, 1, 1.3)
}
