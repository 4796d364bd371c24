import { seenIn, shade } from '../palette'
import { foliage, hedge, tree } from '../plants'
import { skyline } from './horizons'
import { door, glassOf, lamp, window } from './openings'
import { balustrade, glassRail } from './rails'
import { ground, path, type Site, setting, sky } from './site'
import { eavesShade, porchShade, volume, wall } from './walls'

const DARK = '#3a4047'

/** Balconies over a glazed lobby, with street trees before it. */
export function apartments(site: Site) {
  const { stage, random, light, finish } = site
  const { pen } = stage
  sky(site)
  skyline(site)
  ground(site, -5)
  const storeys = random.whole(3, 4)
  const bays = 5
  const bay = 4.6
  const left = (-bays * bay) / 2
  const house = stage.plane(0)
  wall(site, house, [left, 0], [bays * bay, 4], 'stone', '#9d968c')
  for (let shop = 0; shop < bays; shop++) {
    const x = left + shop * bay + 0.4
    if (shop === 2) {
      door(site, house, [x + 0.6, 0.1], {
        width: 2.4,
        height: 2.9,
        colour: finish.timber,
        panels: 1,
      })
      lamp(site, house, x + 0.2, 2.2)
      house.rect(x - 0.1, 3.3, 4, 0.28, seenIn(light, finish.timber))
    } else {
      window(site, house, [x, 0.5], [bay - 0.8, 2.7], {
        panes: [3, 1],
        frame: DARK,
        sill: false,
        curtains: false,
      })
    }
  }
  eavesShade(house, light, [left, 4], [bays * bay, 0.9])
  const proud = random.whole(0, 1)
  for (let storey = 0; storey < storeys; storey++) {
    const y = 4 + storey * 3.1
    for (let home = 0; home < bays; home++) {
      const x = left + home * bay
      const clad = (home + proud) % 2 === 0
      wall(
        site,
        house,
        [x, y],
        [bay, 3.1],
        clad ? 'brick' : 'render',
        clad ? finish.wall : finish.second,
      )
      if (clad) {
        window(site, house, [x + 0.7, y + 0.7], [1.2, 1.8], {
          panes: [1, 1],
          frame: DARK,
          sill: false,
        })
        window(site, house, [x + 2.7, y + 0.7], [1.2, 1.8], {
          panes: [1, 1],
          frame: DARK,
          sill: false,
        })
        continue
      }
      porchShade(house, light, [x, y], [bay, 2.9])
      window(site, house, [x + 0.35, y + 0.15], [bay - 0.7, 2.4], {
        panes: [3, 1],
        frame: DARK,
        sill: false,
      })
      const slab = volume(
        site,
        [x - 0.1, y - 0.14, -1.5],
        [bay + 0.2, 0.28, 1.5],
        'render',
        '#eceae5',
      )
      if (random.chance(0.5)) {
        const at = slab.at(x + 0.5 + (bay - 1) * random.next(), y + 0.65)
        const size = slab.scale * 0.42
        foliage(pen, random, at, [size, size * 1.2], seenIn(light, '#55804a'))
      }
      glassRail(site, slab, [x, y + 0.14], [bay, 0.95])
    }
  }
  const top = 4 + storeys * 3.1
  volume(site, [left - 0.2, top, -0.4], [bays * bay + 0.4, 0.7, 0.4], 'render', finish.second)
  const loft = stage.plane(2)
  loft.rect(left + 3, top + 0.4, bays * bay - 6, 2.6, seenIn(light, DARK))
  window(site, loft, [left + 3.6, top + 0.6], [bays * bay - 7.2, 2], {
    panes: [8, 1],
    frame: DARK,
    sill: false,
    curtains: false,
  })
  house.rect(left - 0.2, top + 0.6, bays * bay + 0.4, 0.12, seenIn(light, DARK))
  const verge = stage.plane(-4)
  for (const x of [-11.5, -5.6, 6, 12.4])
    tree(verge, random, light, 'round', x + random.next(), 5 + random.next() * 1.5)
}

/** Three storeys of brick around a glazed stair, on a lawn. */
export function walkUp(site: Site) {
  const { stage, random, light, finish } = site
  setting(site, 11.5, 9)
  const house = stage.plane(0)
  const [left, width, height] = [-10, 20, 9.4]
  path(site, -1, 2, -7, 0)
  wall(site, house, [left, 0], [width, height], 'brick', finish.wall)
  for (let floor = 0; floor < 3; floor++) {
    const y = 0.35 + floor * 3.05
    for (const side of [-1, 1]) {
      const wide = side < 0 ? -9.3 : 6.4
      window(site, house, [wide, y + 0.75], [2.9, 1.5], { panes: [3, 1] })
      const x = side < 0 ? -5.7 : 1.9
      window(site, house, [x + 0.2, y + 0.1], [3.3, 2.2], { panes: [3, 1], sill: false })
      if (floor === 0) continue
      const slab = volume(site, [x, y - 0.12, -1.1], [3.8, 0.22, 1.1], 'render', finish.second)
      balustrade(site, slab, [x, y + 0.1], [3.8, 0.95], finish.trim, 0.16)
    }
  }
  house.rect(-1.1, 0.2, 2.2, height - 0.5, seenIn(light, finish.second))
  house.rect(-0.85, 2.9, 1.7, height - 3.6, glassOf(house.pen, light))
  for (let y = 3.6; y < height - 0.9; y += 0.75)
    house.rect(-0.85, y, 1.7, 0.06, seenIn(light, finish.trim))
  door(site, house, [-0.7, 0.1], { width: 1.4, height: 2.3, panels: 1 })
  lamp(site, house, -1.35, 1.9)
  const canopy = volume(site, [-1.6, 2.55, -1.6], [3.2, 0.2, 1.6], 'render', finish.second)
  eavesShade(canopy, light, [-1.6, 2.55], [3.2, 0.1])
  eavesShade(house, light, [left, height], [width, 0.6])
  volume(site, [left - 0.6, height, -0.7], [width + 1.2, 0.34, 1], 'render', finish.trim)
  hedge(stage.plane(-3), random, light, -10.6, 8.8, 0.8)
  hedge(stage.plane(-3), random, light, 1.8, 8.8, 0.8)
  tree(stage.plane(-4), random, light, random.pick(['gum', 'palm', 'blossom']), -9.6, 8)
}

/** Rounded white balconies stacked high over the city. */
export function tower(site: Site) {
  const { stage, random, light, finish } = site
  const { pen } = stage
  sky(site)
  skyline(site, stage.at([0, 0, 20])[1], 420)
  ground(site, -6)
  const house = stage.plane(0)
  const storeys = random.whole(11, 13)
  const half = 10
  wall(site, house, [-half - 5, 0], [half * 2 + 10, 5.4], 'stone', '#8f887e')
  window(site, house, [-half - 4, 0.5], [half * 2 + 8, 3.6], {
    panes: [12, 1],
    frame: DARK,
    sill: false,
    curtains: false,
  })
  house.rect(-2.2, 0.2, 4.4, 3.9, seenIn(light, finish.timber))
  door(site, house, [-1.4, 0.2], { width: 2.8, height: 3.2, colour: DARK, panels: 1 })
  house.rect(-half - 5.4, 5.2, half * 2 + 10.8, 0.6, seenIn(light, finish.second))
  const slab = seenIn(light, finish.second)
  const sweep = random.next() * 6
  for (let storey = 0; storey < storeys; storey++) {
    const y = 5.8 + storey * 3.1
    house.rect(-half + 0.8, y, half * 2 - 1.6, 3.1, glassOf(pen, light))
    for (let pane = -half + 0.8; pane < half - 0.8; pane += 1.55) {
      const dim = random.next()
      if (dim < 0.4)
        house.rect(pane, y, 1.55, 3.1, light.glow > 0.6 ? '#1f2a44' : '#ffffff', {
          opacity: light.glow > 0.6 ? 0.72 : 0.14,
        })
      house.rect(pane, y, 0.1, 3.1, seenIn(light, DARK))
    }
    const out = Math.sin(storey * 0.55 + sweep) * 1.1
    const [from, width] = [-half - 0.6 + Math.min(0, out), half * 2 + 1.2 + Math.abs(out)]
    house.rect(
      from,
      y + 0.3,
      width,
      0.95,
      pen.slanting([0, '#e6f2f5', 0.5], [1, '#a9c4ce', 0.35]),
      { rx: 0.4 },
    )
    house.rect(
      from - 0.1,
      y - 0.2,
      width + 0.2,
      0.52,
      pen.down(shade(slab, 0.15), shade(slab, -0.2)),
      { rx: 0.26 },
    )
    house.rect(from + 0.4, y - 0.62, width - 0.8, 0.42, '#0d1526', { opacity: light.shadow })
  }
  house.rect(-half, 5.8 + storeys * 3.1, half * 2, 0.7, slab, { rx: 0.3 })
  house.rect(-half + 4, 6.4 + storeys * 3.1, half * 2 - 8, 1.8, seenIn(light, DARK))
  for (const x of [-19, -13.5, 13, 18.6]) tree(stage.plane(-4), random, light, 'round', x, 6.5)
}
