import type { Point } from '../drawing'
import { type Light, mix, seenIn, shade } from '../palette'
import type { Place, Plane } from '../stage'
import type { Site } from './site'

export type Cladding = 'brick' | 'boards' | 'render' | 'battens' | 'stone'

const BRICK_TINTS = [0, -0.1, 0.07, -0.04, 0.03, -0.16, 0.1, -0.07]

/** A tile of the cladding, in hundredths of a metre. */
export function claddingTile(plane: Plane, cladding: Cladding, colour: string) {
  let tile = ''
  const piece = (x: number, y: number, width: number, height: number, fill: string) => {
    tile += `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}"/>`
  }
  switch (cladding) {
    case 'brick':
      piece(0, 0, 96, 40, mix(colour, '#e6ddd0', 0.42))
      for (let course = 0; course < 4; course++) {
        for (let brick = -1; brick < 4; brick++) {
          const tint = BRICK_TINTS[(course * 3 + brick * 5 + 5) % 8] ?? 0
          piece(brick * 24 + (course % 2) * 12, course * 10, 22.6, 8.6, shade(colour, tint))
        }
      }
      return plane.tiled(96, 40, tile)
    case 'boards':
      piece(0, 0, 40, 18, colour)
      piece(0, 0, 40, 2.4, shade(colour, -0.3))
      piece(0, 2.4, 40, 3, shade(colour, -0.09))
      return plane.tiled(40, 18, tile)
    case 'battens':
      for (let batten = 0; batten < 4; batten++) {
        piece(batten * 12, 0, 12, 40, shade(colour, BRICK_TINTS[batten] ?? 0))
        piece(batten * 12, 0, 2.6, 40, shade(colour, -0.5))
      }
      return plane.tiled(48, 40, tile)
    case 'stone':
      piece(0, 0, 120, 60, shade(colour, -0.25))
      ;[
        [0, 0, 44, 18, 0],
        [46, 0, 30, 28, 0.14],
        [78, 0, 40, 14, -0.08],
        [0, 20, 24, 38, 0.08],
        [26, 20, 18, 16, -0.12],
        [26, 38, 50, 20, 0.04],
        [46, 30, 30, 6, 0.2],
        [78, 16, 18, 42, -0.04],
        [98, 16, 20, 22, 0.12],
        [98, 40, 20, 18, 0],
      ].forEach(([x = 0, y = 0, width = 0, height = 0, tint = 0]) => {
        piece(x, y, width, height, shade(colour, tint))
      })
      return plane.tiled(120, 60, tile)
    case 'render':
      return colour
  }
}

export function wall(
  { light }: Site,
  plane: Plane,
  [x, y]: Point,
  [width, height]: Point,
  cladding: Cladding,
  colour: string,
) {
  plane.rect(x, y, width, height, claddingTile(plane, cladding, seenIn(light, colour)))
  const { pen } = plane
  plane.rect(
    x,
    y,
    width,
    height,
    pen.slanting([0, '#fff8ea', 0.16], [0.5, '#fff8ea', 0], [1, '#0f1830', 0.16]),
  )
}

/** A part of the house that stands forward; gives its front to build on. */
export function volume(
  site: Site,
  [x, y, z]: Place,
  [width, height, depth]: Place,
  cladding: Cladding,
  colour: string,
) {
  const { stage, light } = site
  const front = seenIn(light, colour)
  stage.block([x, y, z], [width, height, depth], {
    front,
    side: shade(front, -0.32),
    top: shade(front, 0.1),
    under: shade(front, -0.45),
  })
  const plane = stage.plane(z)
  wall(site, plane, [x, y], [width, height], cladding, colour)
  return plane
}

/** The shade under an overhang, soft at its lower edge. */
export function eavesShade(
  plane: Plane,
  light: Light,
  [x, top]: Point,
  [width, depth]: Point,
  strength = 1.3,
) {
  const dark = light.shadow * strength
  plane.rect(
    x,
    top - depth,
    width,
    depth,
    plane.pen.down([0, '#0d1526', dark], [0.7, '#0d1526', dark * 0.75], [1, '#0d1526', 0]),
  )
}

/** The dimness under a verandah roof; what shines is put over it. */
export function porchShade(plane: Plane, light: Light, [x, y]: Point, [width, height]: Point) {
  const dark = light.shadow
  const fill = plane.pen.down([0, '#0d1526', dark * 1.3], [1, '#0d1526', dark * 0.25])
  plane.rect(x, y, width, height, fill)
}
