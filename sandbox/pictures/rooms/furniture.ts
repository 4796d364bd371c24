import type { Point } from '../drawing'
import { mix, shade } from '../palette'
import { foliage } from '../plants'
import type { Place, Plane } from '../stage'
import { indoors, type Room } from './shell'

/** A solid thing with its sides shaded; gives its front. */
export function solid(
  { stage, light }: Room,
  place: Place,
  size: Place,
  colour: string,
  top = colour,
) {
  const tone = indoors(light, colour)
  stage.block(place, size, {
    front: stage.pen.down(tone, shade(tone, -0.1)),
    side: shade(tone, -0.24),
    top: shade(indoors(light, top), 0.14),
    under: shade(tone, -0.45),
  })
  return stage.plane(place[2])
}

/** The soft shade under a thing that stands on the floor. */
export function footShade({ stage }: Room, x: number, z: number, width: number, depth: number) {
  const [left, near] = stage.at([x - width * 0.08, 0, z - depth * 0.18])
  const [right, far] = stage.at([x + width * 1.08, 0, z + depth])
  const { pen } = stage
  pen.ellipse(
    (left + right) / 2,
    (near + far) / 2,
    (right - left) / 1.75,
    (near - far) / 1.5,
    pen.radiating([0, '#1b1410', 0.42], [0.65, '#1b1410', 0.28], [1, '#1b1410', 0]),
  )
}

export function rug(
  room: Room,
  x: number,
  z: number,
  width: number,
  depth: number,
  colour: string,
) {
  const { stage, light } = room
  const tone = indoors(light, colour)
  stage.floor(x - 0.02, z - 0.02, width + 0.04, depth + 0.02, shade(tone, -0.3))
  stage.floor(x, z, width, depth, stage.pen.down(shade(tone, 0.1), tone))
  const pale = mix(tone, '#ffffff', 0.4)
  stage.floor(x + 0.14, z + 0.1, width - 0.28, 0.03, pale)
  stage.floor(x + 0.14, z + depth - 0.13, width - 0.28, 0.03, pale)
  for (const side of [x + 0.14, x + width - 0.17])
    stage.floor(side, z + 0.1, 0.03, depth - 0.2, pale)
}

export function cushion(plane: Plane, [x, y]: Point, size: number, colour: string) {
  const { pen } = plane
  plane.rect(x, y, size, size * 0.86, pen.slanting(shade(colour, 0.14), shade(colour, -0.22)), {
    rx: size * 0.2,
  })
}

/** A sofa that faces the viewer. */
export function sofa(room: Room, x: number, z: number, width: number, colour = room.taste.fabric) {
  const { stage, light, taste, random } = room
  const { pen } = stage
  const cloth = indoors(light, colour)
  const [back, seat, front] = [stage.plane(z + 0.75), stage.plane(z + 0.06), stage.plane(z)]
  footShade(room, x, z, width, 0.9)
  back.rect(x + 0.05, 0.3, width - 0.1, 0.56, pen.down(shade(cloth, 0.1), shade(cloth, -0.16)), {
    rx: 0.12,
  })
  const seats = width > 2.3 ? 3 : 2
  const wide = (width - 0.36) / seats
  for (let place = 0; place < seats; place++) {
    const left = x + 0.18 + place * wide
    stage
      .plane(z + 0.6)
      .rect(left, 0.36, wide - 0.03, 0.46, pen.down(shade(cloth, 0.16), shade(cloth, -0.14)), {
        rx: 0.1,
      })
    stage.floor(left, z, wide - 0.02, 0.6, pen.down(shade(cloth, -0.12), shade(cloth, 0.14)), 0.44)
    seat.rect(left, 0.26, wide - 0.02, 0.19, pen.down(shade(cloth, 0.1), shade(cloth, -0.16)), {
      rx: 0.06,
    })
  }
  front.rect(x + 0.12, 0.1, width - 0.24, 0.17, shade(cloth, -0.26))
  for (const side of [x, x + width - 0.2]) {
    solid(room, [side, 0.1, z], [0.2, 0.5, 0.85], colour)
    front.rect(side, 0.08, 0.2, 0.54, pen.down(shade(cloth, 0.16), shade(cloth, -0.2)), {
      rx: 0.07,
    })
  }
  for (const leg of [x + 0.08, x + width - 0.14])
    front.rect(leg, 0, 0.06, 0.1, indoors(light, taste.timber))
  const pillows = stage.plane(z + 0.42)
  const pale = indoors(light, '#efe8dc')
  cushion(pillows, [x + 0.24, 0.47], 0.42, indoors(light, taste.accent))
  cushion(pillows, [x + 0.55, 0.46], 0.34, pale)
  if (random.chance(0.7))
    cushion(
      pillows,
      [x + width - 0.68, 0.47],
      0.42,
      random.chance(0.5) ? pale : indoors(light, taste.accent),
    )
}

export function armchair(room: Room, x: number, z: number, colour = room.taste.accent) {
  const { stage, light, taste } = room
  const { pen } = stage
  const cloth = indoors(light, colour)
  footShade(room, x, z, 0.8, 0.8)
  const front = stage.plane(z)
  for (const leg of [x + 0.08, x + 0.68])
    front.rect(leg, 0, 0.04, 0.24, indoors(light, taste.timber))
  stage
    .plane(z + 0.6)
    .rect(x + 0.02, 0.24, 0.76, 0.68, pen.down(shade(cloth, 0.15), shade(cloth, -0.18)), {
      rx: 0.2,
    })
  stage.floor(x + 0.1, z + 0.02, 0.6, 0.6, pen.down(shade(cloth, -0.1), shade(cloth, 0.16)), 0.42)
  front.rect(x + 0.06, 0.24, 0.68, 0.19, pen.down(shade(cloth, 0.05), shade(cloth, -0.2)), {
    rx: 0.07,
  })
  for (const side of [x - 0.02, x + 0.66]) {
    front.rect(side, 0.24, 0.15, 0.38, pen.down(shade(cloth, 0.18), shade(cloth, -0.18)), {
      rx: 0.07,
    })
  }
}

/** A table top on legs, square or round. */
export function table(
  room: Room,
  [x, height, z]: Place,
  [width, depth]: Point,
  { colour = room.taste.timber, round = false } = {},
) {
  const { stage, light } = room
  const { pen } = stage
  const tone = indoors(light, colour)
  footShade(room, x, z, width, depth)
  if (round) {
    const [middle, level] = stage.at([x + width / 2, height, z + depth / 2])
    const scale = stage.scaleAt(z + depth / 2)
    const ry = (stage.at([0, height, z])[1] - stage.at([0, height, z + depth])[1]) / 2
    const [, foot] = stage.at([0, 0, z + depth / 2])
    pen.rect(middle - scale * 0.05, level, scale * 0.1, foot - level, shade(tone, -0.35))
    pen.ellipse(middle, foot, scale * width * 0.26, ry * 0.5, shade(tone, -0.35))
    pen.ellipse(middle, level + scale * 0.04, (scale * width) / 2, ry, shade(tone, -0.3))
    pen.ellipse(
      middle,
      level,
      (scale * width) / 2,
      ry,
      pen.slanting(shade(tone, 0.28), shade(tone, -0.04)),
    )
    return
  }
  const leg = 0.06
  for (const at of [z + depth - leg, z]) {
    const plane = stage.plane(at)
    for (const side of [x + 0.04, x + width - leg - 0.04]) {
      plane.rect(side, 0, leg, height - 0.03, shade(tone, at === z ? -0.16 : -0.4))
    }
  }
  solid(room, [x, height - 0.05, z], [width, 0.05, depth], colour)
}

export function vase(room: Room, x: number, level: number, z: number, colour = '#f0ebe2') {
  const { stage, light, random } = room
  const plane = stage.plane(z)
  const tone = indoors(light, colour)
  const [left, top] = plane.at(x, level + 0.42)
  foliage(
    plane.pen,
    random,
    [left, top],
    [plane.scale * 0.17, plane.scale * 0.2],
    indoors(light, random.pick(['#7c9a6c', '#5d8457', '#c9b98a'])),
  )
  plane.ellipse(x, level + 0.1, 0.085, 0.11, plane.pen.across(shade(tone, 0.2), shade(tone, -0.3)))
  plane.rect(x - 0.03, level + 0.18, 0.06, 0.08, shade(tone, -0.1))
}

export function pottedPlant(room: Room, x: number, z: number, height = 1.4) {
  const { stage, light, random } = room
  const { pen } = stage
  const plane = stage.plane(z)
  footShade(room, x - 0.2, z - 0.15, 0.4, 0.35)
  const leaf = indoors(light, random.pick(['#4d7b4a', '#5f8a55', '#3f6e52']))
  for (let blade = 0; blade < 15; blade++) {
    const lean = (blade / 14 - 0.5) * 2
    const rise = height * (1 - Math.abs(lean) * 0.42) * (0.84 + random.next() * 0.2)
    const [x0, y0] = plane.at(x, 0.34)
    const [x1, y1] = plane.at(x + lean * 0.16, rise * 0.72)
    const [x2, y2] = plane.at(x + lean * 0.55, rise)
    const thick = plane.scale * 0.055
    pen.path(
      `M${x0} ${y0}Q${x1 - thick} ${y1} ${x2} ${y2}Q${x1 + thick} ${y1 + thick} ${x0} ${y0}Z`,
      shade(leaf, ((blade * 5) % 7) * 0.09 - 0.3),
    )
  }
  const pot = indoors(light, random.pick(['#e9e4da', '#b9775a', '#4a4d50']))
  plane.polygon(
    [
      [x - 0.19, 0.38],
      [x + 0.19, 0.38],
      [x + 0.14, 0],
      [x - 0.14, 0],
    ],
    pen.across(shade(pot, 0.18), shade(pot, -0.28)),
  )
}

/** A framed picture of a few calm shapes. */
export function art(room: Room, plane: Plane, [x, y]: Point, [width, height]: Point) {
  const { random, light, taste } = room
  const paper = indoors(light, '#f5f0e6')
  plane.rect(x + 0.03, y - 0.04, width, height, '#1b1410', { opacity: 0.18 })
  plane.rect(x, y, width, height, indoors(light, random.pick(['#2f3235', taste.timber, '#ffffff'])))
  plane.rect(x + 0.03, y + 0.03, width - 0.06, height - 0.06, paper)
  const inks = [
    taste.accent,
    mix(taste.accent, taste.timber, 0.6),
    taste.fabric,
    '#d9b08c',
    '#33495c',
  ]
  const middle = x + width / 2
  const size = Math.min(width, height)
  const ink = () => indoors(light, random.pick(inks))
  if (random.chance(0.5)) {
    const [left, right, base] = [x + width * 0.1, x + width * 0.9, y + height * 0.12]
    plane.ellipse(x + width * 0.66, y + height * 0.68, size * 0.13, size * 0.13, ink())
    plane.polygon(
      [
        [left, base],
        [right, base],
        [right, y + height * 0.4],
        [x + width * 0.4, y + height * 0.58],
        [left, y + height * 0.46],
      ],
      ink(),
    )
    plane.polygon(
      [
        [left, base],
        [right, base],
        [right, y + height * 0.34],
        [left, y + height * 0.2],
      ],
      ink(),
    )
  } else {
    plane.rect(middle - size * 0.28, y + height * 0.18, size * 0.24, height * 0.46, ink(), {
      rx: size * 0.12,
    })
    plane.rect(middle + size * 0.04, y + height * 0.32, size * 0.24, height * 0.46, ink(), {
      rx: size * 0.12,
    })
    plane.ellipse(middle - size * 0.12, y + height * 0.76, size * 0.09, size * 0.09, ink())
  }
}

/** A lamp hanging from the ceiling. */
export function pendant(
  { stage, height, light }: Room,
  x: number,
  z: number,
  level: number,
  colour: string,
  shape: 'dome' | 'globe' = 'dome',
) {
  const plane = stage.plane(z)
  const { pen } = plane
  const tone = indoors(light, colour)
  const halo = light.glow > 0.3 ? 0.5 : 0.28
  plane.ellipse(x, level, 0.62, 0.62, pen.radiating([0, '#ffe9b8', halo], [1, '#ffe9b8', 0]))
  plane.rect(x - 0.008, level + 0.1, 0.016, height - level - 0.1, '#3a3d40')
  if (shape === 'globe') {
    plane.ellipse(x, level, 0.14, 0.14, pen.radiating('#fffdf4', '#fff0cc', '#f2dcb0'))
    return
  }
  plane.ellipse(x, level + 0.01, 0.2, 0.035, '#fff2cf')
  plane.polygon(
    [
      [x - 0.2, level],
      [x + 0.2, level],
      [x + 0.13, level + 0.15],
      [x + 0.03, level + 0.2],
      [x - 0.03, level + 0.2],
      [x - 0.13, level + 0.15],
    ],
    pen.across(shade(tone, 0.25), shade(tone, -0.25)),
  )
}

export function tableLamp(
  { stage, light }: Room,
  x: number,
  level: number,
  z: number,
  colour: string,
) {
  const plane = stage.plane(z)
  const { pen } = plane
  const base = indoors(light, colour)
  plane.ellipse(x, level + 0.42, 0.6, 0.6, pen.radiating([0, '#ffe2a8', 0.5], [1, '#ffe2a8', 0]))
  plane.ellipse(x, level + 0.1, 0.075, 0.1, pen.across(shade(base, 0.2), shade(base, -0.3)))
  plane.rect(x - 0.012, level + 0.18, 0.024, 0.12, '#8b7a5e')
  plane.polygon(
    [
      [x - 0.16, level + 0.29],
      [x + 0.16, level + 0.29],
      [x + 0.11, level + 0.53],
      [x - 0.11, level + 0.53],
    ],
    pen.down('#fff6df', '#ffe7b8'),
  )
}

/** A chair seen from behind, as it stands at a table. */
export function chair({ stage, light }: Room, x: number, z: number, colour: string, seat = 0.46) {
  const plane = stage.plane(z)
  const tone = indoors(light, colour)
  const { pen } = plane
  for (const leg of [x, x + 0.4]) plane.rect(leg, 0, 0.035, seat, shade(tone, -0.3))
  plane.rect(x - 0.01, seat - 0.03, 0.46, 0.07, shade(tone, -0.12), { rx: 0.03 })
  plane.rect(x - 0.01, seat + 0.1, 0.46, 0.3, pen.down(shade(tone, 0.14), shade(tone, -0.14)), {
    rx: 0.09,
  })
  for (const rail of [x, x + 0.4]) plane.rect(rail, seat, 0.035, 0.14, shade(tone, -0.25))
}

export function stool({ stage, light, taste }: Room, x: number, z: number, colour: string) {
  const plane = stage.plane(z)
  const { pen } = plane
  const metal = indoors(light, taste.metal)
  const tone = indoors(light, colour)
  plane.polygon(
    [
      [x - 0.17, 0],
      [x - 0.14, 0],
      [x - 0.1, 0.66],
      [x - 0.13, 0.66],
    ],
    metal,
  )
  plane.polygon(
    [
      [x + 0.17, 0],
      [x + 0.14, 0],
      [x + 0.1, 0.66],
      [x + 0.13, 0.66],
    ],
    metal,
  )
  plane.rect(x - 0.15, 0.24, 0.3, 0.022, metal)
  plane.rect(x - 0.2, 0.65, 0.4, 0.09, pen.down(shade(tone, 0.2), shade(tone, -0.2)), { rx: 0.045 })
}
