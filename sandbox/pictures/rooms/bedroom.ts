import { mix, shade } from '../palette'
import {
  armchair,
  art,
  cushion,
  footShade,
  pendant,
  pottedPlant,
  rug,
  solid,
  tableLamp,
} from './furniture'
import { backWindow, indoors, type Room, shell, sideWindow, sunlight } from './shell'

export function bedroom(room: Room) {
  const { stage, random, light, taste, width, depth } = room
  const { pen } = stage
  const accent = random.pick([taste.accent, taste.accent, '#8fa3b0', '#a3b096', '#c3a18a'])
  const end = shell(
    room,
    random.chance(0.6) ? 'carpet' : 'boards',
    random.chance(0.5) ? mix(accent, '#f3eee5', 0.62) : taste.wall,
  )
  const bright = random.chance(0.4)
  if (bright) backWindow(room, end, [-1.9, 0.75], [3.5, 1.55], { panes: 3 })
  else sideWindow(room, 1.3, 1.9)
  if (random.chance(0.6)) wardrobe(room)
  else {
    pottedPlant(room, width / 2 - 0.45, depth - 0.5, 1.6)
    armchair(room, width / 2 - 1.15, depth - 2.1, accent)
  }
  rug(room, -1.9, 0.4, 3.5, 2.4, '#e6dfd3')
  if (!bright) sunlight(room, 1.3, 1.9)
  const bed = { x: -1.05, width: 1.8, z: depth - 2.15 }
  const head = stage.plane(depth - 0.12)
  const headboard = indoors(
    light,
    random.pick([taste.fabric, taste.timber, mix(accent, '#ffffff', 0.25)]),
  )
  for (const side of [bed.x - 0.62, bed.x + bed.width + 0.12]) {
    solid(room, [side, 0.1, depth - 0.5], [0.5, 0.42, 0.42], taste.timber)
    tableLamp(room, side + 0.25, 0.52, depth - 0.3, accent)
  }
  for (let slat = 0; slat < 6; slat++) {
    head.rect(
      bed.x - 0.08 + slat * 0.327,
      0.2,
      0.33,
      0.98,
      pen.across(shade(headboard, 0.14), shade(headboard, -0.16)),
      { rx: 0.05 },
    )
  }
  if (!bright && random.chance(0.7)) art(room, end, [bed.x + 0.45, 1.4], [0.9, 0.7])
  footShade(room, bed.x, bed.z, bed.width, 2.1)
  solid(room, [bed.x, 0.08, bed.z], [bed.width, 0.26, 2.05], taste.timber)
  const linen = '#f6f3ed'
  solid(room, [bed.x - 0.02, 0.3, bed.z + 0.02], [bed.width + 0.04, 0.26, 2], linen)
  const pillows = stage.plane(depth - 0.55)
  const white = indoors(light, linen)
  for (const x of [bed.x + 0.08, bed.x + 0.95]) cushionWide(pillows, x, 0.53, 0.78, white)
  const accents = stage.plane(depth - 0.75)
  for (const x of [bed.x + 0.2, bed.x + 1.06])
    cushion(accents, [x, 0.54], 0.52, indoors(light, accent))
  cushion(stage.plane(depth - 0.9), [bed.x + 0.7, 0.55], 0.38, indoors(light, taste.fabric))
  // The folded throw falls over the end of the bed.
  const throwTone = indoors(light, mix(accent, taste.fabric, 0.4))
  stage.floor(
    bed.x - 0.03,
    bed.z,
    bed.width + 0.06,
    0.62,
    pen.down(shade(throwTone, 0.1), throwTone),
    0.575,
  )
  const foot = stage.plane(bed.z)
  foot.rect(
    bed.x - 0.03,
    0.2,
    bed.width + 0.06,
    0.375,
    pen.down(shade(throwTone, 0.05), shade(throwTone, -0.22)),
    { rx: 0.03 },
  )
  pendant(room, -0.15, 1.9, 2.35, taste.metal, 'globe')
  solid(room, [bed.x + 0.2, 0.1, bed.z - 0.55], [1.4, 0.32, 0.4], taste.fabric)
}

function wardrobe(room: Room) {
  const { stage, taste, width } = room
  const front = width / 2 - 0.6
  solid(room, [front, 0, 1.6], [0.6, 2.4, 2.8], taste.joinery)
  for (const z of [2.3, 3, 3.7]) {
    const gap = [z, z + 0.015] as const
    stage.face(
      [
        [front, 0.02, gap[0]],
        [front, 0.02, gap[1]],
        [front, 2.38, gap[1]],
        [front, 2.38, gap[0]],
      ],
      '#8b857b',
    )
  }
}

function cushionWide(
  plane: ReturnType<Room['stage']['plane']>,
  x: number,
  y: number,
  width: number,
  tone: string,
) {
  plane.rect(x, y, width, 0.42, plane.pen.slanting(shade(tone, 0.3), shade(tone, -0.16)), {
    rx: 0.13,
  })
}
