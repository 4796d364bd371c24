import type { Point } from '../drawing'
import { seenIn, shade } from '../palette'
import type { Plane } from '../stage'
import type { Site } from './site'

export function post(
  { light, finish }: Site,
  plane: Plane,
  x: number,
  y: number,
  height: number,
  width = 0.14,
  colour = finish.trim,
) {
  const tone = seenIn(light, colour)
  plane.rect(
    x - width / 2,
    y,
    width,
    height,
    plane.pen.across(shade(tone, 0.12), shade(tone, -0.28)),
  )
}

/** Upright bars between two rails. */
export function balustrade(
  { light }: Site,
  plane: Plane,
  [x, y]: Point,
  [width, height]: Point,
  colour: string,
  gap = 0.13,
) {
  const tone = seenIn(light, colour)
  const { pen, scale } = plane
  const count = Math.round(width / gap)
  let bars = ''
  for (let bar = 0; bar <= count; bar++) {
    const [left, top] = plane.at(x + (width * bar) / count, y + height)
    bars += `M${left.toFixed(1)} ${top.toFixed(1)}V${(top + height * scale).toFixed(1)}`
  }
  pen.path(bars, 'none', { stroke: tone, 'stroke-width': scale * 0.035 })
  plane.rect(x, y + height - 0.03, width, 0.08, shade(tone, 0.08))
  plane.rect(x, y + 0.06, width, 0.05, tone)
}

export function glassRail({ light }: Site, plane: Plane, [x, y]: Point, [width, height]: Point) {
  const { pen } = plane
  plane.rect(
    x,
    y,
    width,
    height,
    pen.slanting([0, '#e6f2f5', 0.55], [0.45, '#b7d0d8', 0.28], [1, '#8fb0bd', 0.4]),
  )
  plane.rect(x, y + height, width, 0.05, seenIn(light, '#aeb7bb'))
}
