import { shade } from '../palette'
import { hedge, tree } from '../plants'
import { door, garageDoor, lamp, window } from './openings'
import { post } from './rails'
import { gable, gutter, hipRoof, slope } from './roofs'
import { bed, path, type Site, setting } from './site'
import { eavesShade, volume, wall } from './walls'

/** One storey of brick under a tiled hip roof, a wing towards the street. */
export function brickVeneer(site: Site) {
  const { stage, random, light, finish } = site
  setting(site, 9)
  const driveWidth = 5.4
  path(site, 3.1, driveWidth, -8.5, 0.2)
  path(site, -1.2, 1.3, -7, 0.2, '#bfb4a4')
  const house = stage.plane(0)
  hipRoof(site, { x: -8, width: 16.4, eaves: 2.7, rise: 2.3, depth: 9 }, 'tiles')
  wall(site, house, [-8, 0], [16.4, 2.6], 'brick', finish.wall)
  eavesShade(house, light, [-8, 2.6], [16.4, 0.7])
  window(site, house, [-0.2 - 2.9, 0.7], [1.2, 1.5])
  door(site, house, [-1.1, 0.1], { sidelight: true })
  lamp(site, house, 0.75, 1.7)
  window(site, house, [1.1, 0.9], [1.5, 1.25])
  garageDoor(site, house, [3.3, 0], [4.9, 2.25], shade(finish.trim, -0.05))
  // The wing stands forward, so its roof covers a part of the main one.
  const wing = volume(site, [-7.9, 0, -1.8], [4.4, 2.6, 1.8], 'brick', finish.wall)
  gable(site, wing, { x: -7.9, width: 4.4, eaves: 2.6, rise: 1.45 }, 'boards', finish.second)
  window(site, wing, [-7, 0.7], [2.6, 1.5], { panes: [3, 1] })
  eavesShade(wing, light, [-7.9, 2.6], [4.4, 0.5])
  bed(site, -2.6, -7.6, -3.9)
  bed(site, -0.8, 1, 2.4, 0.6)
  tree(stage.plane(-5), random, light, 'round', -9.2, 4.6)
}

/** Two white storeys of boards with paired gables and a columned entry. */
export function hamptons(site: Site) {
  const { stage, random, light, finish } = site
  setting(site, 9, 8)
  path(site, 2.2, 5.4, -8.5, -0.8)
  path(site, -1.6, 1.5, -7, -1.6, '#cfc8ba')
  const house = stage.plane(0)
  const wing = stage.plane(-1)
  hipRoof(site, { x: -7, width: 14.4, eaves: 5.7, rise: 2.4, depth: 9 }, 'tiles')
  wall(site, house, [-7, 0], [14.4, 5.6], 'boards', finish.wall)
  eavesShade(house, light, [-7, 5.6], [14.4, 0.7])
  window(site, house, [-1.9, 3.5], [1.9, 1.4], { panes: [4, 2] })
  door(site, house, [-1.45, 0.15], { width: 1.15, height: 2.3, sidelight: true })
  lamp(site, house, -1.9, 1.9)
  for (const [x, width] of [
    [-6.9, 4.4],
    [1.7, 5.8],
  ] as const) {
    volume(site, [x, 0, -1], [width, 5.6, 1], 'boards', finish.wall)
    gable(site, wing, { x, width, eaves: 5.5, rise: width * 0.4 }, 'boards', finish.wall)
  }
  window(site, wing, [-5.9, 0.7], [2.4, 1.7], { panes: [4, 2] })
  window(site, wing, [-5.7, 3.5], [2, 1.5], { panes: [4, 2] })
  window(site, wing, [3.4, 3.5], [2.4, 1.5], { panes: [4, 2] })
  window(site, wing, [4.3, 6.05], [0.6, 0.7], { panes: [2, 2], curtains: false })
  garageDoor(site, wing, [2.2, 0], [4.8, 2.4], finish.second)
  slope(
    site,
    [
      [-7.2, 2.85, -2],
      [7.8, 2.85, -2],
    ],
    [
      [-7, 3.35, -1],
      [7.6, 3.35, -1],
    ],
    'iron',
    finish.roof,
  )
  gutter(stage, light, [-7.2, 2.85, -2], 15, finish.trim)
  eavesShade(wing, light, [-6.9, 2.8], [14.4, 0.6])
  const porch = stage.plane(-1.9)
  for (const x of [-2.3, 0.9]) post(site, porch, x, 0, 2.75, 0.3)
  bed(site, -2.2, -6.8, -2.6, 0.75)
  hedge(stage.plane(-6.4), random, light, -9, 7, 0.8)
}
