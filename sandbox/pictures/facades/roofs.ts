import type { Point } from '../drawing'
import { type Light, seenIn, shade } from '../palette'
import type { Place, Plane, Stage } from '../stage'
import type { Site } from './site'
import { type Cladding, claddingTile } from './walls'

export type RoofCover = 'tiles' | 'iron'

/** A slope between its eaves and its ridge, with the rows or ribs of its cover. */
export function slope(
  { stage, light }: Site,
  eaves: readonly [left: Place, right: Place],
  ridge: readonly [left: Place, right: Place],
  cover: RoofCover,
  colour: string,
) {
  const { pen } = stage
  const roof = seenIn(light, colour)
  const [left, right] = [stage.at(eaves[0]), stage.at(eaves[1])]
  const [topLeft, topRight] = [stage.at(ridge[0]), stage.at(ridge[1])]
  const between = (from: Point, to: Point, share: number): Point => [
    from[0] + (to[0] - from[0]) * share,
    from[1] + (to[1] - from[1]) * share,
  ]
  pen.polygon(
    [left, right, topRight, topLeft],
    pen.down(shade(roof, 0.16), roof, shade(roof, -0.14)),
  )
  let marks = ''
  if (cover === 'tiles') {
    const rows = Math.max(4, Math.round((left[1] - topLeft[1]) / 8))
    for (let row = 1; row < rows; row++) {
      const [x1, y1] = between(left, topLeft, row / rows)
      const [x2] = between(right, topRight, row / rows)
      marks += `M${x1.toFixed(1)} ${y1.toFixed(1)}H${x2.toFixed(1)}`
    }
  } else {
    const ribs = Math.round((right[0] - left[0]) / 11)
    const climb = topLeft[1] - left[1]
    for (let rib = 1; rib < ribs; rib++) {
      const x = left[0] + ((right[0] - left[0]) * rib) / ribs
      const middle = (left[0] + right[0]) / 2
      const lean = (x - middle) * (1 - stage.scaleAt(ridge[0][2]) / stage.scaleAt(eaves[0][2]))
      const reach = Math.min(
        1,
        topLeft[0] > left[0] && x < topLeft[0] ? (x - left[0]) / (topLeft[0] - left[0]) : 1,
        topRight[0] < right[0] && x > topRight[0] ? (right[0] - x) / (right[0] - topRight[0]) : 1,
      )
      marks += `M${x.toFixed(1)} ${left[1].toFixed(1)}L${(x - lean * reach).toFixed(1)} ${(left[1] + climb * reach).toFixed(1)}`
    }
  }
  pen.path(marks, 'none', {
    stroke: shade(roof, cover === 'tiles' ? -0.42 : -0.3),
    'stroke-width': cover === 'tiles' ? 1.3 : 1.6,
    opacity: 0.55,
  })
  pen.line([topLeft, topRight], shade(roof, 0.22), 5, { 'stroke-linecap': 'round' })
}

export type Block = {
  x: number
  width: number
  eaves: number
  rise: number
  z?: number
  depth?: number
  overhang?: number
}

/** A roof that slopes to the street, its ends sloping too, over a gutter. */
export function hipRoof(
  site: Site,
  { x, width, eaves, rise, z = 0, depth = 8, overhang = 0.5 }: Block,
  cover: RoofCover,
) {
  const { stage, light, finish } = site
  const [left, right] = [x - overhang, x + width + overhang]
  const front = z - overhang
  const middle = z + depth / 2
  stage.floor(
    left,
    front,
    right - left,
    overhang + 0.1,
    seenIn(light, shade(finish.trim, -0.3)),
    eaves - 0.1,
  )
  const inset = Math.min((right - left) / 2, depth / 2 + overhang)
  // From above, or from beyond its end, the roof shows its side too.
  const [eyeX, eyeY] = stage.camera.eye
  const side = seenIn(light, shade(finish.roof, -0.2))
  for (const [edge, ridge] of [
    [left, left + inset],
    [right, right - inset],
  ] as const) {
    const level = eaves + ((eyeX - edge) / (ridge - edge)) * rise
    if (eyeY <= level) continue
    stage.face(
      [
        [edge, eaves, front],
        [edge, eaves, z + depth + overhang],
        [ridge, eaves + rise, middle],
      ],
      side,
    )
  }
  slope(
    site,
    [
      [left, eaves, front],
      [right, eaves, front],
    ],
    [
      [left + inset, eaves + rise, middle],
      [right - inset, eaves + rise, middle],
    ],
    cover,
    finish.roof,
  )
  gutter(stage, light, [left, eaves, front], right - left, finish.trim)
}

export function gutter(
  stage: Stage,
  light: Light,
  [x, y, z]: Place,
  width: number,
  colour: string,
) {
  const trim = seenIn(light, colour)
  const plane = stage.plane(z)
  plane.rect(x, y - 0.12, width, 0.16, plane.pen.down(shade(trim, 0.15), shade(trim, -0.2)))
}

/** A triangle of wall under a roof that runs back from the street. */
export function gable(
  site: Site,
  plane: Plane,
  { x, width, eaves, rise, overhang = 0.45 }: Block,
  cladding: Cladding,
  colour: string,
) {
  const { light, finish } = site
  const { pen } = plane
  const middle = x + width / 2
  const drop = (rise / (width / 2)) * overhang
  const paint = claddingTile(plane, cladding, seenIn(light, colour))
  const face: Point[] = [
    [x, eaves],
    [x + width, eaves],
    [middle, eaves + rise],
  ]
  plane.polygon(face, paint)
  plane.polygon(face, pen.down([0, '#0d1526', light.shadow * 1.3], [0.55, '#0d1526', 0.04]))
  const board = seenIn(light, finish.trim)
  const roof = seenIn(light, finish.roof)
  const peak = eaves + rise
  for (const side of [-1, 1]) {
    const foot = middle + side * (width / 2 + overhang)
    const edge = (lift: number, thick: number, tone: string) =>
      plane.polygon(
        [
          [foot, eaves - drop + lift],
          [middle, peak + lift],
          [middle, peak + lift + thick],
          [foot, eaves - drop + lift + thick],
        ],
        tone,
      )
    edge(-0.04, 0.24, side < 0 ? shade(board, 0.08) : shade(board, -0.12))
    edge(0.2, 0.1, side < 0 ? shade(roof, 0.1) : shade(roof, -0.2))
  }
}
