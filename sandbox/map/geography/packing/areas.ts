import {
  booleanOpWithPolyTree,
  ClipType,
  difference,
  FillRule,
  intersect,
  type Paths64,
  type PolyPath64,
  PolyTree64,
} from 'clipper2-ts'
import type { Place } from '../../../country/places'
import { type Cell, cellsByState } from '../../cells'
import { degreesAt } from '../../mercator'
import { type Area, DEGREE_STEPS, type Line } from '../shape'
import { mergedRings } from './merged'

const pathsOf = (rings: Line[]): Paths64 =>
  rings.map((ring) =>
    ring.map(([lon, lat]) => ({
      x: Math.round(lon * DEGREE_STEPS),
      y: Math.round(lat * DEGREE_STEPS),
    })),
  )

/** Outlines, each followed by its holes. */
function ringsOf(tree: PolyPath64): Line[] {
  const rings: Line[] = []
  for (let index = 0; index < tree.count; index++) {
    const outline = tree.child(index)
    const holes = Array.from({ length: outline.count }, (_, at) => outline.child(at))
    for (const { poly } of [outline, ...holes]) {
      if (!poly?.[0]) continue
      rings.push([...poly, poly[0]].map(({ x, y }) => [x / DEGREE_STEPS, y / DEGREE_STEPS]))
    }
    for (const hole of holes) rings.push(...ringsOf(hole))
  }
  return rings
}

const regionIdOf = ({ state, citySlug }: Place) => `${state.toLowerCase()}-${citySlug}`

const mergedLines = (cells: Cell[]) => mergedRings(cells).map((ring) => ring.map(degreesAt))

/** States and regions, cut to the coast. */
export function areasOn(coast: Line[], grounds: Map<string, Line>): (Area & { rings: Line[] })[] {
  const land = pathsOf(coast)
  const capital = pathsOf([grounds.get('ACT') ?? []])
  const areas: (Area & { rings: Line[] })[] = []
  for (const [state, ground] of grounds) {
    const whole = intersect(land, pathsOf([ground]), FillRule.NonZero)
    const stateLand = state === 'NSW' ? difference(whole, capital, FillRule.NonZero) : whole
    const add = (area: Omit<Area, 'state'>, clip: Paths64) => {
      const tree = new PolyTree64()
      booleanOpWithPolyTree(ClipType.Intersection, stateLand, clip, tree, FillRule.EvenOdd)
      areas.push({ ...area, state, rings: ringsOf(tree) })
    }
    add({ boundaryType: 'state', id: state, name: state }, pathsOf([ground]))
    const cells = cellsByState().get(state)?.cells ?? []
    for (const id of new Set(cells.map(({ place }) => regionIdOf(place)))) {
      const own = cells.filter(({ place }) => regionIdOf(place) === id)
      const name = own[0]?.place.city ?? ''
      add({ boundaryType: 'tourismRegion', id, name }, pathsOf(mergedLines(own)))
    }
  }
  return areas
}
