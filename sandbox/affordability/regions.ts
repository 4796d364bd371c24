import type { TourismRegion } from '#/core/affordability/records'
import { type Area, areas } from '../country/areas'
import { geography } from '../map/geography/geography'
import type { Line } from '../map/geography/shape'

/** The map's tiles name the regions so too. */
const idOf = ({ state, slug }: Area) => `${state.toLowerCase()}-${slug}`

const regions = areas.filter(({ type }) => type === 'city' || type === 'region')

export const regionById = (id: string) => regions.find((region) => idOf(region) === id)

function cornersOf(rings: Line[]): TourismRegion['bboxCoordinates'] {
  const [lons, lats] = [0, 1].map((axis) => rings.flat().map((spot) => spot[axis] as number))
  const least = (all: number[] = []) => all.reduce((a, b) => Math.min(a, b))
  const most = (all: number[] = []) => all.reduce((a, b) => Math.max(a, b))
  return [
    [least(lons), most(lats)],
    [most(lons), least(lats)],
  ]
}

/** Capital cities and the country around them; the largest first. */
export const regionsOf = (state: string): TourismRegion[] =>
  regions
    .filter((region) => region.state === state)
    .sort((a, b) => b.people - a.people)
    .flatMap((region) => {
      const id = idOf(region)
      const shape = geography().areas.find((area) => area.id === id)
      return shape
        ? { id, tourismRegionName: region.name, bboxCoordinates: cornersOf(shape.rings) }
        : []
    })
