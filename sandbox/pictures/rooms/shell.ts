import type { Random } from '../../country/random'
import { Drawing, outline, type Point } from '../drawing'
import type { Scene } from '../facades/site'
import { greens, type Light, mix, seenIn, shade } from '../palette'
import { foliage, treeLine } from '../plants'
import { type Place, type Plane, Stage } from '../stage'

/** The taste of a home indoors, the same in all its rooms. */
export type Taste = {
  wall: string
  floor: string
  /** Cupboards and joinery. */
  joinery: string
  timber: string
  stone: string
  metal: string
  fabric: string
  accent: string
}

export type Room = Scene & {
  taste: Taste
  width: number
  height: number
  depth: number
}

export type RoomSize = { width?: number; height?: number; depth?: number; reach?: number }

const NEAR = -1.9

export function roomOf(
  random: Random,
  light: Light,
  taste: Taste,
  { width = 6, height = 2.75, depth = 4.4, reach = 960 }: RoomSize = {},
): Room {
  const stage = new Stage(new Drawing(1200, 800), {
    eye: [0, 1.35, -2.6],
    reach,
    centre: [600, 415],
  })
  return { stage, random, light, taste, width, height, depth }
}

/** Indoor colours take only a little of the hour. */
export const indoors = (light: Light, colour: string) =>
  light.glow > 0.6 ? mix(colour, '#f7c98a', 0.14) : mix(colour, seenIn(light, colour), 0.6)

export type Flooring = 'boards' | 'tiles' | 'carpet'

/** Floor, ceiling and walls, open towards the viewer. */
export function shell(room: Room, flooring: Flooring, back = room.taste.wall) {
  const { stage, light, taste, width, height, depth } = room
  const { pen } = stage
  const [left, right] = [-width / 2, width / 2]
  const wallTone = indoors(light, taste.wall)
  const floorTone = indoors(
    light,
    flooring === 'carpet' ? '#d5cfc5' : flooring === 'tiles' ? '#cfccc6' : taste.floor,
  )
  pen.rect(0, 0, 1200, 800, wallTone)
  const box = (places: readonly Place[], fill: string) => stage.face(places, fill)
  box(
    [
      [left, height, NEAR],
      [right, height, NEAR],
      [right, height, depth],
      [left, height, depth],
    ],
    pen.down(shade(wallTone, 0.5), shade(wallTone, 0.15)),
  )
  box(
    [
      [left, 0, NEAR],
      [right, 0, NEAR],
      [right, 0, depth],
      [left, 0, depth],
    ],
    pen.down(shade(floorTone, 0.24), floorTone, shade(floorTone, -0.14)),
  )
  if (flooring === 'boards') boards(room, floorTone)
  if (flooring === 'tiles') tiles(room, floorTone)
  box(
    [
      [left, 0, NEAR],
      [left, 0, depth],
      [left, height, depth],
      [left, height, NEAR],
    ],
    pen.across(shade(wallTone, -0.04), shade(wallTone, -0.13)),
  )
  box(
    [
      [right, 0, NEAR],
      [right, 0, depth],
      [right, height, depth],
      [right, height, NEAR],
    ],
    pen.across(shade(wallTone, -0.05), shade(wallTone, 0.1)),
  )
  const end = stage.plane(depth)
  const backTone = indoors(light, back)
  end.rect(left, 0, width, height, pen.down(shade(backTone, 0.12), shade(backTone, -0.07)))
  const trim = shade(wallTone, 0.55)
  end.rect(left, 0, width, 0.12, trim)
  for (const side of [left, right]) {
    box(
      [
        [side, 0, NEAR],
        [side, 0, depth],
        [side, 0.12, depth],
        [side, 0.12, NEAR],
      ],
      trim,
    )
  }
  end.rect(left, height - 0.07, width, 0.07, shade(wallTone, 0.4))
  end.rect(left, height - 0.1, width, 0.03, shade(wallTone, -0.12))
  for (const [x, z] of [
    [-1.5, 3],
    [1.5, 3],
    [-1.5, 1.2],
    [1.5, 1.2],
  ] as const) {
    const [spotX, spotY] = stage.at([x, height, z])
    const size = stage.scaleAt(z) * 0.07
    pen.ellipse(spotX, spotY, size, size * 0.34, '#fffbe8')
  }
  return end
}

function boards({ stage, width, depth, random }: Room, tone: string) {
  const half = width / 2
  for (let x = -half; x < half; x += 0.19) {
    const tint = random.next()
    if (tint > 0.45) {
      const from = tint > 0.8 ? NEAR : random.next() * depth
      stage.floor(x, from, 0.19, random.next() * (depth - from), shade(tone, tint * 0.26 - 0.19))
    }
    stage.floor(x, NEAR, 0.012, depth - NEAR, shade(tone, -0.32))
  }
}

function tiles({ stage, width, depth }: Room, tone: string) {
  const grout = shade(tone, -0.13)
  for (let x = -width / 2; x < width / 2; x += 0.6) stage.floor(x, NEAR, 0.014, depth - NEAR, grout)
  for (let z = -1.8; z < depth; z += 0.6) stage.floor(-width / 2, z, width, 0.02, grout)
}

/** What is seen out of doors: sky over trees, or over the city from high up. */
export function outlook(room: Room, plane: Plane, [x, y]: Point, [width, height]: Point) {
  const { random, light } = room
  const { pen } = plane
  const [left, top] = plane.at(x, y + height)
  const [wide, tall] = [width * plane.scale, height * plane.scale]
  const frame = outline([
    [left, top],
    [left + wide, top],
    [left + wide, top + tall],
    [left, top + tall],
  ])
  pen.within(frame, () => {
    pen.rect(left, top, wide, tall, pen.down(light.sky[0], light.sky[1], light.sky[2]))
    const lawn = seenIn(light, greens.lawn[0])
    const ground = top + tall * 0.78
    treeLine(pen, random, ground, tall * 0.34, mix(seenIn(light, '#6d8f66'), light.sky[2], 0.3))
    pen.rect(left, ground, wide, tall, pen.down(lawn, shade(lawn, 0.15)))
    for (let bush = 0; bush < 4; bush++) {
      const size = tall * (0.16 + random.next() * 0.2)
      const at: Point = [left + wide * random.next(), ground - size * (0.3 + random.next() * 0.5)]
      foliage(pen, random, at, [size * 1.1, size], seenIn(light, random.pick(greens.leaf)))
    }
  })
}

/** A framed window or glass door on a wall that faces the viewer. */
export function backWindow(
  room: Room,
  plane: Plane,
  [x, y]: Point,
  [width, height]: Point,
  { panes = 3, curtains = true, frame = '#34383c' } = {},
) {
  const { light } = room
  const { pen } = plane
  const edge = 0.06
  plane.rect(x - edge, y - edge, width + edge * 2, height + edge * 2, indoors(light, frame))
  outlook(room, plane, [x, y], [width, height])
  for (let pane = 1; pane < panes; pane++) {
    plane.rect(x + (width * pane) / panes - 0.025, y, 0.05, height, indoors(light, frame))
  }
  plane.polygon(
    [
      [x + width * 0.1, y + height],
      [x + width * 0.3, y + height],
      [x + width * 0.16, y],
      [x, y],
    ],
    '#ffffff',
    { opacity: 0.12 },
  )
  // A smooth floor gives back some of the daylight.
  const { stage, depth } = room
  const sheen = mix(light.sky[2], '#ffffff', 0.3)
  stage.face(
    [
      [x, 0, depth - 2.6],
      [x + width, 0, depth - 2.6],
      [x + width, 0, depth],
      [x, 0, depth],
    ],
    pen.down([0, sheen, 0.4], [1, sheen, 0]),
  )
  if (!curtains) return
  const cloth = indoors(light, '#f4f1ea')
  for (const left of [x - 0.42, x + width - 0.1]) {
    for (let fold = 0; fold < 5; fold++) {
      plane.rect(
        left + fold * 0.105,
        0.04,
        0.11,
        y + height + 0.14,
        pen.across(shade(cloth, 0.2), shade(cloth, -0.17)),
      )
    }
  }
  plane.rect(x - 0.55, y + height + 0.16, width + 1.1, 0.035, indoors(light, '#3a3d40'))
}

/** A window in the left wall, and the sun it lets onto the floor. */
export function sideWindow(room: Room, z: number, length: number, bottom = 0.7, top = 2.25) {
  const { stage, light, width, random } = room
  const { pen } = stage
  const x = -width / 2
  const pane = (from: number, to: number, low: number, high: number, fill: string) =>
    stage.face(
      [
        [x, low, from],
        [x, low, to],
        [x, high, to],
        [x, high, from],
      ],
      fill,
    )
  const frame = indoors(light, '#f7f5f0')
  pane(z - 0.07, z + length + 0.07, bottom - 0.08, top + 0.07, frame)
  pane(z, z + length, bottom, top, pen.down(light.sky[0], light.sky[1], light.sky[2]))
  const corners = [
    [x, bottom, z],
    [x, bottom, z + length],
    [x, top, z + length],
    [x, top, z],
  ] as const
  pen.within(outline(corners.map((corner) => stage.at(corner))), () => {
    for (let bush = 0; bush < 6; bush++) {
      const from = z + (length * (bush + random.next())) / 6
      const size = stage.scaleAt(from) * (0.3 + random.next() * 0.35)
      const at = stage.at([x, bottom + 0.1 + random.next() * 0.2, from])
      foliage(pen, random, at, [size * 0.8, size], seenIn(light, random.pick(greens.leaf)))
    }
  })
  // A sheer blind takes the glare off the upper part.
  pane(z, z + length, top - (top - bottom) * 0.28, top, '#fffdf7')
  pane(z + length / 2 - 0.03, z + length / 2 + 0.03, bottom, top, frame)
}

/** The sun that a window in the left wall lets onto the floor. */
export function sunlight({ stage, light, width }: Room, z: number, length: number) {
  if (light.glow > 0.3) return
  const x = -width / 2 + 0.7
  for (const half of [0, 1]) {
    const from = z + (half * length) / 2 - 0.25
    const to = from + length / 2 - 0.1
    stage.face(
      [
        [x, 0, from],
        [x, 0, to],
        [x + 2.4, 0, to - 0.9],
        [x + 2.4, 0, from - 0.9],
      ],
      '#fff4d6',
      { opacity: 0.42 },
    )
  }
}
