import type { Random } from '../../country/random'
import { Drawing } from '../drawing'
import { greens, type Light, mix, seenIn, shade } from '../palette'
import { shrub, tree, treeLine } from '../plants'
import { Stage } from '../stage'

/** What a home is made of; one home keeps it in all its pictures. */
export type Finish = {
  wall: string
  second: string
  trim: string
  roof: string
  door: string
  timber: string
}

export type Scene = { stage: Stage; random: Random; light: Light }

/** A block of land with its street, seen from the other kerb. */
export type Site = Scene & { finish: Finish }

/** How many metres of street a picture usually shows. */
export const STREET = 19.4

export type Viewpoint = {
  distance: number
  height: number
  /** How many metres of street the picture shows. */
  span?: number
  horizon?: number
}

export function siteOf(
  random: Random,
  light: Light,
  finish: Finish,
  { distance, height, span = STREET, horizon = 505 }: Viewpoint,
): Site {
  const stage = new Stage(new Drawing(1200, 800), {
    eye: [0, height, -distance],
    reach: (1200 / span) * distance,
    centre: [600, horizon],
  })
  return { stage, random, light, finish }
}

export function sky(site: Scene) {
  const { random, light } = site
  const { pen, camera } = site.stage
  const horizon = camera.centre[1]
  const [top, middle, low] = light.sky
  pen.rect(0, horizon + 50, 1200, 750 - horizon, low)
  pen.rect(0, 0, 1200, horizon + 60, pen.down([0, top], [0.62, middle], [1, low]))
  const sunX = random.chance(0.5) ? 180 : 1020
  pen.circle(
    sunX,
    horizon - 170,
    430,
    pen.radiating([0, mix(low, '#fff6dc', 0.5), 0.55], [0.4, low, 0.25], [1, low, 0]),
  )
  for (let cloud = random.whole(1, 3); cloud > 0; cloud--) {
    const size = random.whole(34, 74)
    drift(site, random.whole(40, 1160), random.whole(70, 290), size)
  }
}

/** A heap of soft puffs on a level base. */
function drift({ stage: { pen }, random, light }: Scene, x: number, y: number, size: number) {
  const puff = pen.radiating([0, light.cloud, 0.8], [0.5, light.cloud, 0.55], [1, light.cloud, 0])
  const puffs = 11
  for (let part = 0; part < puffs; part++) {
    const out = (part / (puffs - 1) - 0.5) * 2
    const radius = size * (1.1 - Math.abs(out) * 0.72) * (0.75 + random.next() * 0.6)
    pen.ellipse(x + out * size * 2.5, y - radius * 0.5, radius * 1.25, radius * 0.8, puff)
  }
  pen.ellipse(x, y, size * 3, size * 0.34, puff)
}

/** The trees of the next street over the back fence. */
export function backdrop({ stage, random, light }: Scene) {
  const far = mix(seenIn(light, '#5f7f5c'), light.sky[2], 0.3)
  const plane = stage.plane(9)
  treeLine(stage.pen, random, plane.at(0, 1)[1], 135, far)
  const timber = seenIn(light, random.pick(['#a08d78', '#8d8f8c', '#75685c', '#b7ab98']))
  let paling = ''
  for (const [left, tint] of [
    [0, 0],
    [15, -0.06],
    [30, 0.05],
    [45, -0.1],
  ] as const) {
    paling += `<rect x="${left}" width="14" height="200" fill="${shade(timber, tint)}"/>`
  }
  plane.rect(-26, -0.2, 52, 2, shade(timber, -0.4))
  plane.rect(-26, -0.2, 52, 2, plane.tiled(60, 200, paling))
  plane.rect(-26, 1.78, 52, 0.08, shade(timber, 0.15))
}

/** Lawn up to the footpath, the verge and the kerb. */
export function ground({ stage, random, light }: Site, front = -7) {
  const { pen, camera } = stage
  const lawn = seenIn(light, random.pick(greens.lawn))
  const top = stage.at([0, 0, 9])[1]
  pen.rect(0, top, 1200, 800 - top, pen.down(shade(lawn, -0.12), lawn, shade(lawn, 0.1)))
  for (let strip = -14; strip < 14; strip += 2) {
    stage.floor(strip * 0.8, front, 0.8, 16, mix(lawn, '#ffffff', 0.07))
  }
  const concrete = seenIn(light, '#cfcac1')
  const nearest = camera.eye[2] + 2
  stage.floor(-40, front - 1.5, 80, 1.5, concrete)
  for (let joint = -16; joint < 16; joint += 1.6) {
    stage.floor(joint, front - 1.5, 0.03, 1.5, shade(concrete, -0.25))
  }
  stage.floor(-40, front - 1.56, 80, 0.07, shade(concrete, -0.35))
  if (front - 4.6 > nearest) {
    stage.floor(-40, front - 4.8, 80, 0.35, shade(concrete, 0.15))
    stage.floor(-40, nearest - 4, 80, front - 4.8 - nearest + 4, seenIn(light, '#6f747a'))
  }
}

export function path(
  { stage, light }: Site,
  x: number,
  width: number,
  from: number,
  to: number,
  colour = '#c9c2b6',
) {
  const paving = seenIn(light, colour)
  stage.floor(x, from, width, to - from, stage.pen.down(shade(paving, -0.08), shade(paving, 0.12)))
  stage.floor(x - 0.06, from, 0.06, to - from, shade(paving, -0.28))
  stage.floor(x + width, from, 0.06, to - from, shade(paving, -0.28))
  for (let joint = to - 1.2; joint > from; joint -= 1.6) {
    stage.floor(x, joint, width, 0.03, shade(paving, -0.2))
  }
}

/** Trees to the left and the right of the house, behind it or before it. */
export function sideTrees(
  { stage, random, light }: Site,
  z: number,
  halfWidth: number,
  height: number,
) {
  const plane = stage.plane(z)
  for (const side of [-1, 1]) {
    const kind = random.pick(['round', 'gum', 'round', 'blossom', 'cypress', 'palm'] as const)
    const x = side * (halfWidth + random.next() * 1.6)
    tree(plane, random, light, kind, x, height * (0.8 + random.next() * 0.4))
  }
}

/** Sky, trees and lawn for a house that stands back from its street. */
export function setting(site: Site, halfWidth: number, treeHeight = 7) {
  sky(site)
  backdrop(site)
  sideTrees(site, 7, halfWidth + 1, treeHeight)
  ground(site)
}

/** A planted strip along the front of the house. */
export function bed(
  { stage, random, light }: Site,
  z: number,
  from: number,
  to: number,
  tall = 0.8,
) {
  stage.floor(from - 0.2, z - 0.6, to - from + 0.4, 1, seenIn(light, '#6a5443'))
  const plane = stage.plane(z)
  for (let x = from; x < to; x += 0.55 + random.next() * 0.5) {
    const height = tall * (0.6 + random.next() * 0.6)
    shrub(plane, random, light, x, height * (1 + random.next() * 0.4), height)
  }
}
