import { seenIn, shade } from '../palette'
import { shrub, tree } from '../plants'
import { hills } from './horizons'
import { door, lamp, window } from './openings'
import { post } from './rails'
import { gutter, hipRoof, slope } from './roofs'
import { type Site, sky } from './site'
import { porchShade, volume, wall } from './walls'

function paddock({ stage, random, light }: Site) {
  const { pen } = stage
  const top = stage.at([0, 0, 60])[1]
  const grass = seenIn(light, random.pick(['#a3a860', '#8fa558', '#b3ab6a']))
  pen.rect(0, top, 1200, 800 - top, pen.down(shade(grass, 0.16), grass, shade(grass, -0.14)))
}

/** A long low homestead with a verandah all round, among gums. */
export function homestead(site: Site) {
  const { stage, random, light, finish } = site
  const { pen } = stage
  sky(site)
  hills(site)
  paddock(site)
  for (const x of [-17, -12.5, 13, 18]) {
    tree(
      stage.plane(10 + random.next() * 5),
      random,
      light,
      'gum',
      x + random.next() * 2,
      9 + random.next() * 4,
    )
  }
  const gravel = seenIn(light, '#cbb595')
  stage.face(
    [
      [-1, 0, -2.2],
      [2, 0, -2.2],
      [7, 0, -13],
      [0.5, 0, -13],
    ],
    pen.down(gravel, shade(gravel, 0.12)),
  )
  const house = stage.plane(0)
  const front = stage.plane(-2.2)
  const tank = stage.plane(1)
  tank.rect(
    10.4,
    0,
    2.6,
    2.3,
    pen.across(...['#aeb6b8', '#e3e8e8', '#8d979b'].map((tone) => seenIn(light, tone))),
  )
  for (let ring = 1; ring < 8; ring++)
    tank.rect(10.4, ring * 0.29, 2.6, 0.03, '#3d474c', { opacity: 0.35 })
  for (const x of [-4.6, 3.8]) {
    wall(site, stage.plane(3), [x, 4.6], [0.9, 2], 'stone', '#b8a48c')
  }
  hipRoof(site, { x: -9, width: 18, eaves: 3.3, rise: 2.5, depth: 9, overhang: 0 }, 'iron')
  wall(site, house, [-9, 0.3], [18, 3.1], random.chance(0.5) ? 'stone' : 'boards', finish.wall)
  porchShade(house, light, [-9, 0.3], [18, 3])
  for (const x of [-7.6, -4.4, 2.8, 6.1])
    window(site, house, [x, 0.9], [1.6, 1.75], { panes: [2, 2] })
  door(site, house, [-0.6, 0.3], { width: 1.2, height: 2.3, sidelight: true })
  lamp(site, house, -1, 2)
  slope(
    site,
    [
      [-11, 2.75, -2.5],
      [11, 2.75, -2.5],
    ],
    [
      [-9.1, 3.45, 0],
      [9.1, 3.45, 0],
    ],
    'iron',
    shade(finish.roof, 0.08),
  )
  gutter(stage, light, [-11, 2.75, -2.5], 22, finish.trim)
  stage.floor(-10.6, -2.2, 21.2, 2.2, seenIn(light, '#9a7f66'), 0.3)
  front.rect(-10.6, 0, 21.2, 0.3, seenIn(light, '#6f5c4b'))
  for (let x = -10.4; x <= 10.5; x += 2.6) post(site, front, x, 0.3, 2.4, 0.16)
  for (let x = -10; x < 10; x += 0.85) {
    if (Math.abs(x) > 1.6) shrub(stage.plane(-2.9), random, light, x, 1, 0.55 + random.next() * 0.5)
  }
  const rail = stage.plane(-7)
  const timber = seenIn(light, '#8a7967')
  for (const [from, to] of [
    [-12, -1.6],
    [5.4, 12],
  ] as const) {
    for (let x = from; x <= to; x += 1.7) rail.rect(x, 0, 0.16, 1.1, shade(timber, -0.1))
    for (const y of [0.4, 0.85]) rail.rect(from, y, to - from + 0.16, 0.11, timber)
  }
}

/** An empty block seen from above its street, its boundary drawn in. */
export function land(site: Site) {
  const { stage, random, light } = site
  const { pen } = stage
  sky(site)
  hills(site)
  paddock(site)
  const neighbour = (x: number, z: number, wallTone: string, roof: string) => {
    const home: Site = { ...site, finish: { ...site.finish, roof, wall: wallTone } }
    volume(home, [x, 0, z], [11, 2.8, 8], 'render', wallTone)
    const plane = stage.plane(z)
    window(home, plane, [x + 1.4, 0.8], [2, 1.4])
    window(home, plane, [x + 7.4, 0.8], [2, 1.4])
    hipRoof(home, { x, width: 11, eaves: 2.8, rise: 2.2, z, depth: 8 }, 'tiles')
  }
  for (const x of [-34, -16, 2, 20])
    neighbour(
      x,
      34,
      random.pick(['#d9d0c2', '#c8b8a5', '#e8e4da']),
      random.pick(['#5b6067', '#8a4b3c', '#6f6a64']),
    )
  for (const x of [-22, -4, 13]) tree(stage.plane(30), random, light, 'round', x, 6)
  neighbour(-25.5, 6, '#cdbfae', '#5b6067')
  neighbour(14.5, 6, '#e3ded3', '#8a4b3c')
  const [near, far, half] = [-3, 24, 9]
  const corners = [
    [-half, 0, near],
    [half, 0, near],
    [half, 0, far],
    [-half, 0, far],
  ] as const
  const grass = seenIn(light, '#93ad55')
  stage.face(corners, pen.down(shade(grass, 0.14), shade(grass, -0.04)))
  for (let row = 0; row < 9; row++)
    stage.floor(-half, near + row * 3, half * 2, 1.5, shade(grass, 0.1))
  stage.face(corners, '#ffffff', {
    'fill-opacity': 0.1,
    stroke: '#ffffff',
    'stroke-width': 5,
    'stroke-linejoin': 'round',
  })
  for (const [x, y, z] of corners) pen.circle(...stage.at([x, y, z]), 8, '#ffffff')
  const concrete = seenIn(light, '#cfcac1')
  stage.floor(-60, near - 2.8, 120, 1.5, concrete)
  stage.floor(-60, near - 5, 120, 0.4, shade(concrete, 0.12))
  stage.floor(-60, near - 13, 120, 8, seenIn(light, '#70757b'))
  tree(stage.plane(near - 1.4), random, light, 'round', -half - 3, 4.6)
  tree(stage.plane(near - 1.4), random, light, 'round', half + 3.4, 5)
}
