import { clipLine, clipRing, edgesOfBox } from '../clip'
import { boxOfTile, EXTENT, type Spot, type Tile, WORLD } from '../mercator'

/** The side of a satellite tile, in pixels. */
export const SIDE = 512

/** What lies on the ground, from the lowest layer up. */
const LAYERS = [
  'ground',
  'block',
  'yard',
  'pool',
  'street',
  'oval',
  'shadow',
  'roof',
  'roof-side',
  'tree',
  'shore',
  'sea',
  'shallow',
  'river',
  'road-verge',
  'road',
  'road-line',
] as const

export type InkLayer = (typeof LAYERS)[number]

/** Far beyond the edge, so that wide lines and shadows cross from tile to tile. */
const MARGIN = 500

/** Collects flat shapes in map metres, joined into one path for each colour. */
export function createInk(tile: Tile) {
  const paths = new Map<InkLayer, Map<string, string[]>>(LAYERS.map((layer) => [layer, new Map()]))
  const box = boxOfTile(tile, MARGIN)
  const edges = edgesOfBox(box)
  const scale = (SIDE * 2 ** tile.z) / WORLD
  const written = ([x, y]: Spot) =>
    `${(x * scale - tile.x * SIDE).toFixed(1)} ${(y * scale - tile.y * SIDE).toFixed(1)}`
  const add = (layer: InkLayer, style: string, path: string) => {
    const styles = paths.get(layer)
    const path0 = styles?.get(style)
    if (path0) path0.push(path)
    else styles?.set(style, [path])
  }
  return {
    box,
    /** Pixels to a map metre. */
    scale,
    fill(layer: InkLayer, colour: string, ring: Spot[]) {
      const corners = clipRing(ring, edges)
      if (corners.length > 2) add(layer, `fill="${colour}"`, `M${corners.map(written).join('L')}Z`)
    },
    /** Its width, and the dashes and gaps if it has some, in map metres. */
    line(layer: InkLayer, colour: string, wide: number, line: Spot[], dashes?: number[]) {
      const width = Math.max(0.6, wide * scale).toFixed(1)
      const ends = dashes
        ? `stroke-dasharray="${dashes.map((dash) => (dash * scale).toFixed(1)).join(' ')}"`
        : 'stroke-linecap="round"'
      const style = `fill="none" stroke="${colour}" stroke-width="${width}" stroke-linejoin="round" ${ends}`
      for (const part of clipLine(line, edges)) add(layer, style, `M${part.map(written).join('L')}`)
    },
    /** Shapes that are in tile coordinates already, with holes. */
    tileShape(layer: InkLayer, style: string, rings: Spot[][]) {
      const shrink = SIDE / EXTENT
      const path = rings.map(
        (ring) =>
          `M${ring.map(([x, y]) => `${(x * shrink).toFixed(1)} ${(y * shrink).toFixed(1)}`).join('L')}`,
      )
      add(layer, `fill-rule="evenodd" ${style}`, path.join(''))
    },
    drawing() {
      const shapes = LAYERS.map((layer) => {
        const styles = [...(paths.get(layer) ?? [])]
        const drawn = styles.map(([style, path]) => `<path ${style} d="${path.join('')}"/>`)
        return layer === 'shallow'
          ? `<g clip-path="url(#sea)">${drawn.join('')}</g>`
          : drawn.join('')
      })
      const sea = [...(paths.get('sea')?.values() ?? [])].flat().join('')
      const clip = `<clipPath id="sea"><path clip-rule="evenodd" d="${sea}"/></clipPath>`
      return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}">${clip}${shapes.join('')}</svg>`
    },
  }
}

export type Ink = ReturnType<typeof createInk>
