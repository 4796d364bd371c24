import { getSaleMethod } from '#/core'
import type {
  GeoPoint,
  ListingPinRecord,
  MarkerSelection,
  OrbelPropertyRecord,
} from '#/core/records'
import { EListingEntityType, ListingPriceTextService } from '#/urls'

/** One home behind a marker: a listing or project by its id, an estimate by its `seoSlug`. */
export type MarkerItem = MarkerSelection

export type MapMarker = {
  id: number | string
  latitude: number
  longitude: number
  /** Always empty: the map draws the markers itself. */
  imgBase64: string
  data: MarkerItem[]
  /** Of clusters only. */
  properties?: { propertyCount: number }
}

type MapItem = ListingPinRecord | OrbelPropertyRecord
type Placed = MapItem & { location: GeoPoint }

type MarkerLists = [
  estimates: MapMarker[],
  circlePins: MapMarker[],
  clusters: MapMarker[],
  pricePins: MapMarker[],
]

const isListing = (item: MapItem): item is ListingPinRecord => 'isListing' in item && item.isListing

const isPlaced = (item: MapItem): item is Placed => Boolean(item.location)

/** Sorts the homes of a search into the kinds of markers. A hidden street gives no marker. */
export function addMarkersToMap(
  items: readonly MapItem[],
  pinsTotal: number,
  pricePinLimit: number,
): MarkerLists {
  const shown = items.filter(isPlaced).filter((item) => !(isListing(item) && item.isStreetHidden))
  const lists: MarkerLists = [[], [], [], []]
  const [estimates, circlePins, clusters, pricePins] = lists

  for (const [first, ...others] of groupBySpot(shown)) {
    if (others.length) {
      clusters.push(toCluster(first, others))
    } else if (first.location.lat && first.location.lon) {
      const id = isListing(first) ? first.id : (first.gnafId ?? '')
      const marker = { id, ...toPlace(first), data: [toMarkerItem(first)] }
      if (!isListing(first)) estimates.push(marker)
      else if (pinsTotal <= pricePinLimit && getMarkerPriceText(first)) pricePins.push(marker)
      else circlePins.push(marker)
    }
  }
  return lists
}

/** Homes whose places read the same with six decimals, about a hand's breadth, share a spot. */
function groupBySpot(items: readonly Placed[]): Iterable<[Placed, ...Placed[]]> {
  const spots = new Map<string, [Placed, ...Placed[]]>()
  for (const item of items) {
    const { lat, lon } = item.location
    const key = `${lat.toFixed(6)},${lon.toFixed(6)}`
    const spot = spots.get(key)
    if (spot) spot.push(item)
    else spots.set(key, [item])
  }
  return spots.values()
}

const toCluster = (first: Placed, others: readonly Placed[]): MapMarker => ({
  id: JSON.stringify(first.location),
  ...toPlace(first),
  data: [first, ...others].map(toMarkerItem),
  properties: { propertyCount: others.length + 1 },
})

const toPlace = ({ location }: Placed) => ({
  latitude: location.lat,
  longitude: location.lon,
  imgBase64: '',
})

const toMarkerItem = (item: MapItem): MarkerItem =>
  isListing(item) ? { id: item.id, isListing: true } : { id: item.seoSlug, isListing: false }

/** The width of the price pin that holds the text. */
export function markerSVGWidth(priceText?: string): number {
  if (!priceText) return 0
  return 44 + 5 * Math.max(0, priceText.length - 3)
}

type PricedPin = Partial<
  Pick<ListingPinRecord, 'entityType' | 'status' | 'saleMethod' | 'priceText'>
>

/** The short price on a pin; empty for new developments and where no amount is advertised. */
export function getMarkerPriceText({ entityType, status, saleMethod, priceText }: PricedPin) {
  if (entityType === EListingEntityType.project) return ''
  const price = { saleMethod: getSaleMethod(status, saleMethod), priceText, status }
  return ListingPriceTextService.getMapPriceText(price) ?? ''
}
