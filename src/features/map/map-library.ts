import { EAnalyticsEventCategory } from '#/analytics/events'
import { EModuleType, type PriceEstimatorService } from '#/core'
import type { BoundingBox } from '#/core/ports'
import type { Corners, ListingSrResponse, MapBox, OrbelPropertyRecord } from '#/core/records'
import { getSetCorners } from '#/core/search/map-box'
import type { Bounds, Position, VisibleBounds } from '#/platform/map'
import { apiConstants } from '#/shell/configuration'
import { calculateBounds } from '#/shell/distances'
import { AppStrings } from '#/theme/strings'
import { addPaddingToBoundsArray } from './map-service'

export {
  addMarkersToMap,
  getMarkerPriceText,
  type MapMarker,
  type MarkerItem,
  markerSVGWidth,
} from './marker-kinds'

export function getNewBounds(corners: readonly [Position, Position]): Bounds
export function getNewBounds(corners?: readonly [Position, Position]): Bounds | undefined
export function getNewBounds(corners?: readonly [Position, Position]): Bounds | undefined {
  return corners && { ne: corners[0], sw: corners[1] }
}

/** The two other corners, latitude first. */
export const getAdditionalBounds = (bounds?: Bounds) =>
  bounds && { nw: [bounds.ne[1], bounds.sw[0]], se: [bounds.sw[1], bounds.ne[0]] }

/** No map reports its bounds here; those who ask do without. */
export const getMapVisibleBounds = (): VisibleBounds | undefined => undefined

export const formatVisibleBounds = ([ne, sw]: VisibleBounds): BoundingBox => [...sw, ...ne]

/** Where the map of a search's answer should look: at the searched places, else at its pins. */
export function setMapBoundsOnMapLayer({
  schoolInfo,
  locationESRecords,
  pins,
  orbelProperties,
}: ListingSrResponse): Bounds | undefined {
  const places = (schoolInfo?.length ? schoolInfo : locationESRecords) ?? []
  const boxes = places.flatMap(({ coordinates }) =>
    coordinates?.length ? addPaddingToBounds(coordinates) : [],
  )
  if (boxes.length) return getEncompassingBounds(boxes)

  const points = [...pins, ...orbelProperties.data].flatMap(({ location, isStreetHidden }) =>
    location?.lat && location.lon && !isStreetHidden ? location : [],
  )
  return calculateBounds(points) ?? undefined
}

/** The corners stay the north-west and the south-east one; cameras take any two opposite ones. */
const addPaddingToBounds = (corners: Corners) =>
  getNewBounds(addPaddingToBoundsArray(corners, 0.002))

const getEncompassingBounds = (boxes: readonly Bounds[]): Bounds => ({
  ne: [Math.min(...boxes.map(({ ne }) => ne[0])), Math.max(...boxes.map(({ ne }) => ne[1]))],
  sw: [Math.max(...boxes.map(({ sw }) => sw[0])), Math.min(...boxes.map(({ sw }) => sw[1]))],
})

/** Carries the map area of a filter over to another record. */
export const applyFilterOnLocation = <Target extends object>(
  filter: Partial<MapBox>,
  target: Target,
): Target & Partial<MapBox> => ({ ...target, ...getSetCorners(filter) })

export function getAnalyticsEventCategory(module: EModuleType): EAnalyticsEventCategory {
  if (module === EModuleType.SCHOOL) return EAnalyticsEventCategory.SchoolCatchment
  return module === EModuleType.PROJECT
    ? EAnalyticsEventCategory.NewDevelopments
    : EAnalyticsEventCategory.Listings
}

/** Whether there is something to say about how far to trust an estimate. */
export const renderToolTipConfidenceDetails = (
  { avmConfidenceBand: band, avmHigh, avmLow }: OrbelPropertyRecord,
  estimator: Pick<PriceEstimatorService, 'generatePropertyConfidenceText'>,
): boolean => Boolean(band && estimator.generatePropertyConfidenceText(avmHigh, avmLow, band))

type PicturedListing = { heroImageUrl?: string | null; imageUrlSlug?: string | null }

/** The small picture of a listing, as image source. */
export function getHeroImage(listing?: PicturedListing | null): { uri: string } | null {
  const { heroImageUrl, imageUrlSlug } = listing ?? {}
  if (typeof heroImageUrl !== 'string' || typeof imageUrlSlug !== 'string') return null
  const [, , file] = heroImageUrl.split('/')
  if (file === undefined) return null
  const folder = `${apiConstants.imageBasePath}${AppStrings.listingURL}${imageUrlSlug}`
  return { uri: `${folder}${AppStrings.imageResolution2}${AppStrings.imageWidth1}${file}` }
}
