import { mix, shade } from '../palette'
import { footShade, pottedPlant, solid, vase } from './furniture'
import { backWindow, indoors, type Room, shell } from './shell'

export function bathroom(room: Room) {
  const { stage, random, light, taste, width, height, depth } = room
  const { pen } = stage
  const end = shell(room, 'tiles')
  const left = -width / 2
  const tile = indoors(
    light,
    random.pick(['#e9e7e1', mix(taste.accent, '#f4f1ea', 0.6), '#d8d4cc']),
  )
  end.rect(left, 0, width, height, tile)
  const gap = shade(tile, -0.13)
  end.rect(
    left,
    0,
    width,
    height,
    random.chance(0.5)
      ? end.tiled(8, 24, `<path d="M0 0V24M0 0H8" stroke="${gap}" stroke-width=".7"/>`)
      : end.tiled(30, 60, `<path d="M0 0V60M0 0H30" stroke="${gap}" stroke-width=".8"/>`),
  )
  end.rect(
    left,
    0,
    width,
    height,
    pen.across([0, '#ffffff', 0.3], [0.5, '#ffffff', 0], [1, '#10151c', 0.12]),
  )
  backWindow(room, end, [left + 0.35, 1.2], [1.5, 1], {
    panes: 2,
    curtains: false,
    frame: '#f7f5f0',
  })
  // Vanity, basin and round mirror.
  const vanityX = -0.2
  const metal = indoors(light, taste.metal)
  end.ellipse(vanityX + 0.85, 1.62, 0.5, 0.5, metal)
  end.ellipse(vanityX + 0.85, 1.62, 0.465, 0.465, pen.slanting('#f3f7f8', '#b9cbd1', '#e6eef0'))
  for (const x of [vanityX + 0.12, vanityX + 1.58]) {
    end.ellipse(x, 1.65, 0.42, 0.42, pen.radiating([0, '#ffe9b8', 0.6], [1, '#ffe9b8', 0]))
    end.rect(x - 0.035, 1.48, 0.07, 0.34, '#fff6dd', { rx: 0.035 })
  }
  footShade(room, vanityX, depth - 0.5, 1.7, 0.5)
  solid(room, [vanityX, 0.34, depth - 0.5], [1.7, 0.46, 0.5], taste.timber)
  const vanity = stage.plane(depth - 0.5)
  vanity.rect(vanityX + 0.845, 0.34, 0.01, 0.46, '#3d2f24')
  solid(room, [vanityX - 0.02, 0.8, depth - 0.52], [1.74, 0.05, 0.52], taste.stone)
  stage
    .plane(depth - 0.4)
    .rect(vanityX + 0.6, 0.85, 0.5, 0.13, pen.across('#ffffff', '#d8d8d6'), { rx: 0.05 })
  end.rect(vanityX + 0.83, 0.98, 0.03, 0.12, metal)
  vase(room, vanityX + 1.5, 0.85, depth - 0.25)
  // The shower behind its glass.
  const shower = width / 2 - 1.1
  end.rect(shower + 0.55, 1.1, 0.025, 1.15, metal)
  end.rect(shower + 0.4, 2.22, 0.32, 0.03, metal)
  const glass = [
    [shower, 0, depth - 1.5],
    [shower, 0, depth],
    [shower, 2.1, depth],
    [shower, 2.1, depth - 1.5],
  ] as const
  stage.face(glass, '#dcebee', { 'fill-opacity': 0.35, stroke: metal, 'stroke-width': 3 })
  // A free-standing bath below the window.
  const bath = { x: left + 0.25, z: depth - 1.5, width: 1.7 }
  footShade(room, bath.x, bath.z, bath.width, 0.8)
  const tub = stage.plane(bath.z + 0.2)
  const [x0, rim] = tub.at(bath.x, 0.58)
  const [x1, base] = tub.at(bath.x + bath.width, 0)
  const wide = x1 - x0
  const lip = wide * 0.085
  const enamel = random.chance(0.75)
    ? (['#ffffff', '#d5d6d6'] as const)
    : ([shade(taste.accent, 0.2), shade(taste.accent, -0.2)] as const)
  pen.path(
    `M${x0} ${rim}C${x0 + wide * 0.02} ${base - 12} ${x0 + wide * 0.08} ${base} ${x0 + wide * 0.2} ${base}H${x1 - wide * 0.2}C${x1 - wide * 0.08} ${base} ${x1 - wide * 0.02} ${base - 12} ${x1} ${rim}Z`,
    pen.across(enamel[0], enamel[1]),
  )
  pen.ellipse(x0 + wide / 2, rim, wide / 2, lip, '#ffffff')
  pen.ellipse(x0 + wide / 2, rim + 2, wide / 2 - 9, lip - 5, pen.down('#c9cfd1', '#eef2f3'))
  const spout = stage.plane(bath.z + 0.75)
  spout.rect(bath.x + 0.85, 0, 0.035, 0.95, metal)
  spout.rect(bath.x + 0.85, 0.92, 0.24, 0.035, metal)
  pottedPlant(room, width / 2 - 0.5, depth - 2, 1.1)
}
