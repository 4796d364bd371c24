import type { Point } from '../drawing'
import { mix, seenIn, shade } from '../palette'
import { treeLine } from '../plants'
import type { Scene } from './site'

/** Far towers of the city, highest about its middle. */
export function skyline(
  { stage, random, light }: Scene,
  base = stage.at([0, 0, 9])[1],
  tallest = 340,
) {
  const { pen } = stage
  const night = light.glow > 0.6
  const centre = 350 + random.next() * 500
  const unit = tallest / 340
  const pane = `<rect x="2" y="2" width="5" height="5" fill="${night ? '#ffdf9e' : '#ffffff'}" opacity="${night ? 0.55 : 0.2}"/>`
  for (const [haze, reach] of [
    [0.62, 1],
    [0.4, 0.7],
    [0.2, 0.42],
  ] as const) {
    for (let x = -30; x < 1200; ) {
      const width = (26 + random.next() * 44) * unit
      const rise = 0.32 + 0.68 * Math.exp(-(((x - centre) / 300) ** 2))
      const height = tallest * reach * rise * (0.55 + random.next() * 0.45)
      const stone = random.pick(['#7d8ea0', '#6f8fae', '#93887e', '#5f7488', '#a39a90'])
      const colour = mix(seenIn(light, stone), light.sky[2], haze)
      const top = base - height
      const crown = random.next()
      if (crown < 0.14) pen.rect(x + width / 2 - 1.5, top - 42 * unit, 3, 44 * unit, colour)
      else if (crown < 0.3)
        pen.polygon(
          [
            [x, top + 1],
            [x + width, top + 1],
            [x + width, top - 22 * unit],
          ],
          colour,
        )
      else if (crown < 0.44)
        pen.rect(x + width * 0.2, top - 14 * unit, width * 0.6, 15 * unit, colour)
      pen.rect(x, top, width, height, pen.across(shade(colour, 0.16), shade(colour, -0.08)))
      pen.rect(x + 4, top + 6, width - 8, height - 6, pen.tiled(10, 11, pane))
      x += width + (random.next() * 14 - 5) * unit
    }
  }
}

/** Ranges behind a line of trees. */
export function hills({ stage, random, light }: Scene, base = stage.at([0, 0, 60])[1] + 6) {
  const { pen } = stage
  const phase = random.next() * 6
  for (const [height, colour] of [
    [105, mix(seenIn(light, '#6f8fa6'), light.sky[2], 0.5)],
    [62, mix(seenIn(light, '#6d8c6c'), light.sky[2], 0.32)],
  ] as const) {
    const points: Point[] = [[0, base]]
    for (let x = 0; x <= 1200; x += 24) {
      const wave = Math.sin(x / 190 + phase + height) * 0.5 + Math.sin(x / 83 + phase * 2) * 0.18
      points.push([x, base - height * (0.62 + wave * 0.6)])
    }
    pen.polygon([...points, [1200, base]], pen.down(colour, mix(colour, '#ffffff', 0.18)))
  }
  treeLine(pen, random, base + 4, 38, seenIn(light, '#5c7a55'))
}
