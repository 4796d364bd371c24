import type { BoundingBox } from '../ports'
import type { BoundaryFeature, BoundaryMap } from './boundary-map'
import type { AffordabilitySuburb, TourismRegion } from './records'
import { MapMode } from './stepper-state'

type Tap = {
  feature?: BoundaryFeature
  mode: MapMode
  mapService?: BoundaryMap | null
  selectedStateId?: string | null
  touristRegions?: readonly TourismRegion[]
  suburbs?: readonly AffordabilitySuburb[]
}

export type TappedArea =
  | { stateId: string }
  | { id: string; regionName: string }
  | Pick<AffordabilitySuburb, 'suburbId' | 'suburbName' | 'postcode'>

export class MapInteractionUseCase {
  /** The area that a tap chooses, of those that the step offers. */
  execute({ feature, ...tap }: Tap): TappedArea | false {
    return feature ? this.changeHighlightedArea(feature, tap) : false
  }

  private changeHighlightedArea(
    feature: BoundaryFeature,
    { mode, mapService, selectedStateId, touristRegions, suburbs }: Omit<Tap, 'feature'>,
  ): TappedArea | false {
    if (!mapService) return false
    const { isValid, details } = mapService.isBoundaryType(feature, mode)
    const { id, state } = details
    if (!isValid || !id) return false
    // The id of a state may be a number, which no other step knows.
    if (mode === MapMode.State) return { stateId: state ?? id }
    if (mode === MapMode.TouristRegion) {
      const region = touristRegions?.find((one) => String(one.id) === id)
      return region ? { id, regionName: region.tourismRegionName } : false
    }
    if (mode !== MapMode.Suburb) return false
    const suburb = suburbs?.find(
      ({ suburbId }) => String(suburbId).toLowerCase() === id.toLowerCase(),
    )
    if (!suburb || suburb.state !== selectedStateId) return false
    const { suburbId, suburbName, postcode } = suburb
    return { suburbId, suburbName, postcode }
  }
}

type Move = {
  suburbs?: readonly AffordabilitySuburb[] | null
  mapService?: Pick<BoundaryMap, 'getMapBoundingBox'> | null
  existingBoundingBox?: BoundingBox
}

export class MapMovementUseCase {
  /** The suburbs of which the map shows at least a corner. */
  execute({ suburbs, mapService, existingBoundingBox }: Move): AffordabilitySuburb[] {
    if (!suburbs || !mapService) return []
    return this.getSuburbsInMapView(suburbs, existingBoundingBox ?? mapService.getMapBoundingBox())
  }

  private getSuburbsInMapView(
    suburbs: readonly AffordabilitySuburb[],
    [
      west = Number.NaN,
      south = Number.NaN,
      east = Number.NaN,
      north = Number.NaN,
    ]: readonly number[],
  ) {
    return suburbs.filter(({ bboxCoordinates }) => {
      const [one, other] = bboxCoordinates ?? []
      if (!one || !other) return false
      return (
        Math.min(one[0], other[0]) <= east &&
        Math.max(one[0], other[0]) >= west &&
        Math.min(one[1], other[1]) <= north &&
        Math.max(one[1], other[1]) >= south
      )
    })
  }
}
