import type { Drawing, Point } from '../drawing'
import { type Light, mix, seenIn, shade } from '../palette'
import type { Plane } from '../stage'
import type { Site } from './site'
import { eavesShade } from './walls'

export type Opening = {
  /** Panes across and up. */
  panes?: Point
  frame?: string
  sill?: boolean
  curtains?: boolean
}

export function glassOf(pen: Drawing, light: Light) {
  const day = [mix(light.sky[1], '#5d7486', 0.55), '#4c6274', '#2f3f4d'] as const
  const night = ['#ffe7b4', '#ffcf85', '#f2a85a'] as const
  const at = (index: 0 | 1 | 2) => mix(day[index], night[index], light.glow)
  return pen.down(at(0), at(1), at(2))
}

export function window(
  { light, finish }: Site,
  plane: Plane,
  [x, y]: Point,
  [width, height]: Point,
  { panes = [2, 1], frame = finish.trim, sill = true, curtains = true }: Opening = {},
) {
  const { pen } = plane
  const trim = seenIn(light, frame)
  const edge = 0.07
  plane.rect(x - edge, y - edge, width + edge * 2, height + edge * 2, trim)
  plane.rect(x, y, width, height, glassOf(pen, light))
  if (curtains) {
    const cloth = light.glow > 0.6 ? '#fff1cf' : seenIn(light, '#f3efe6')
    const drape = pen.across([0, cloth, 0.85], [0.5, shade(cloth, -0.18), 0.7], [1, cloth, 0.75])
    plane.rect(x, y, width * 0.16, height, drape)
    plane.rect(x + width * 0.84, y, width * 0.16, height, drape)
  }
  plane.polygon(
    [
      [x + width * 0.2, y + height],
      [x + width * 0.5, y + height],
      [x + width * 0.24, y],
      [x, y],
      [x, y + height * 0.2],
    ],
    '#ffffff',
    { opacity: 0.13 },
  )
  plane.rect(x, y + height - 0.09, width, 0.09, '#0d1526', { opacity: 0.35 })
  const [columns, rows] = panes
  for (let column = 1; column < columns; column++) {
    plane.rect(x + (width * column) / columns - 0.025, y, 0.05, height, trim)
  }
  for (let row = 1; row < rows; row++) {
    plane.rect(x, y + (height * row) / rows - 0.02, width, 0.04, trim)
  }
  if (sill) {
    plane.rect(x - 0.12, y - 0.15, width + 0.24, 0.09, shade(trim, 0.1))
    plane.rect(x - 0.12, y - 0.22, width + 0.24, 0.07, '#0d1526', { opacity: light.shadow * 0.8 })
  }
}

export function door(
  { light, finish }: Site,
  plane: Plane,
  [x, y]: Point,
  { width = 1, height = 2.1, colour = finish.door, sidelight = false, panels = 4 } = {},
) {
  const { pen } = plane
  const leaf = seenIn(light, colour)
  const trim = seenIn(light, finish.trim)
  const whole = width + (sidelight ? 0.45 : 0)
  plane.rect(x - 0.08, y, whole + 0.16, height + 0.08, trim)
  plane.rect(x, y, width, height, pen.across(shade(leaf, 0.12), shade(leaf, -0.12)))
  for (let panel = 0; panel < panels; panel++) {
    const tall = (height - 0.2) / panels
    plane.rect(
      x + width * 0.16,
      y + 0.14 + panel * tall,
      width * 0.68,
      tall - 0.12,
      pen.down(shade(leaf, -0.28), shade(leaf, -0.04)),
    )
  }
  if (sidelight) plane.rect(x + width + 0.08, y + 0.1, 0.34, height - 0.1, glassOf(pen, light))
  plane.rect(x + width * 0.86, y + height * 0.42, 0.04, 0.3, '#e9dfc8')
}

export function garageDoor(
  { light }: Site,
  plane: Plane,
  [x, y]: Point,
  [width, height]: Point,
  colour: string,
) {
  const { pen } = plane
  const leaf = seenIn(light, colour)
  plane.rect(x - 0.1, y, width + 0.2, height + 0.1, shade(leaf, -0.4))
  plane.rect(x, y, width, height, pen.down(shade(leaf, -0.14), shade(leaf, 0.06)))
  for (let panel = 1; panel < 5; panel++) {
    const level = y + (height * panel) / 5
    plane.rect(x, level, width, 0.03, shade(leaf, -0.34))
    plane.rect(x, level - 0.025, width, 0.025, shade(leaf, 0.2))
  }
  eavesShade(plane, light, [x, y + height], [width, 0.45])
}

/** A lamp beside a door, with its halo once the sun is low. */
export function lamp({ light }: Site, plane: Plane, x: number, y: number) {
  const { pen } = plane
  if (light.glow > 0.3) {
    plane.ellipse(
      x,
      y,
      1.3,
      1.3,
      pen.radiating([0, '#ffd996', 0.65 * light.glow], [1, '#ffd996', 0]),
    )
  }
  plane.rect(x - 0.06, y - 0.14, 0.12, 0.28, light.glow > 0.3 ? '#fff0c9' : '#32363b')
}
