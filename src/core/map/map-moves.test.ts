import type {
  BoundingBox,
  GeoSpatialPort,
  IMapService,
  SrAnalyticsPort,
  SrCachePort,
} from '../ports'
import type { ListingFilter, ListingPinRecord, ListingSrResponse, SearchRequest } from '../records'
import { startValues } from '../state/values'
import { BoundingBoxService } from './bounding-box-service'
import { ListingSrCacheService } from './listing-sr-cache-service'
import { MapPanUseCase } from './map-pan-use-case'
import { MapZoomInUseCase, MapZoomOutUseCase } from './map-zoom-use-cases'

const pinAt = (id: number, lon: number): ListingPinRecord => ({
  id,
  isListing: true,
  entityType: 'listing',
  location: { lat: -37.8, lon },
})
const onScreen: ListingSrResponse = {
  ...startValues.listingSrResponse,
  pins: [pinAt(1, 144.9), pinAt(2, 150)],
  listings: [{ id: 1, entityType: 'listing' }],
  orbelProperties: { total: 74, data: [{ seoSlug: 'a' }] },
  pinsTotal: 199,
}
const box: BoundingBox = [144.8, -37.9, 145, -37.7]
const corners = {
  topLeftLatitude: -37.7,
  topLeftLongitude: 144.8,
  bottomRightLatitude: -37.9,
  bottomRightLongitude: 145,
}
const filters: ListingFilter = {
  saleMethod: Object.freeze(['Sale', 'Auction']) as string[],
  locations: [{ state: 'vic' }],
  zoom: 12,
  page: 3,
}

function createMap(
  answer: () => unknown = () => ({
    success: true,
    data: { ...onScreen, pins: [pinAt(3, 145)], listings: [{ id: 3, entityType: 'listing' }] },
  }),
) {
  const events: string[] = []
  const searched: SearchRequest[] = []
  const toasts: unknown[] = []
  const held = [pinAt(9, 145)]
  const cache: Partial<SrCachePort> = {
    MAX_PINS: 200,
    getPins: () => held,
    getOrbel: () => [],
    getListings: () => [{ id: 9, entityType: 'listing' }],
    clear: () => held.splice(0),
  }
  const analytics: Partial<SrAnalyticsPort> = {
    trackFirstTimeMapMoveInteraction: () => events.push('first move'),
    trackMapLayerSwitchInteraction: (category, action) => events.push(`${category} ${action}`),
    trackSearchResultsAnalytics: () => events.push('results'),
  }
  const boundingBox = new BoundingBoxService()
  const services = [
    analytics as SrAnalyticsPort,
    {} as GeoSpatialPort,
    boundingBox,
    { customToaster: (message?: string) => toasts.push(message) },
    {
      getListingsByGridIds: async (body: SearchRequest) => {
        searched.push(body)
        return answer() as { success: boolean; data: ListingSrResponse }
      },
    },
    { handleRecentlyViewedUpdates: <Answer>(given: Answer) => given },
    new ListingSrCacheService(cache as SrCachePort, {} as SrAnalyticsPort, {
      getListingsByIds: async () => ({ success: true, data: [] }),
    }),
  ] as const
  const srMapInstance: IMapService = {
    hasGridCells: false,
    getMapBoundingBox: () => box,
    isCoordinateInBoundingBox: ([lon]) => lon < box[2],
    getFeaturesInBoundingBox: async () => [],
    getCurrentZoomLevel: () => 0,
    removeOverlaysToolTip: () => undefined,
  }
  const move = {
    filters,
    srMapInstance,
    fromModuleType: 'HOME' as const,
    listingSrResponse: onScreen,
  }
  return { services, events, searched, toasts, boundingBox, move }
}

const idsOf = (result?: { response: { data: ListingSrResponse } }) =>
  result?.response.data.pins.map(({ id }) => id)

it('searches the area that the map was dragged to, and keeps the pins it has', async () => {
  const { services, events, searched, boundingBox, move } = createMap()
  const result = await new MapPanUseCase(...services).execute(move)
  expect(boundingBox.getBoundingBox()).toBe(box)
  expect(searched).toEqual([{ saleMethod: ['Sale'], page: 1, ...corners }])
  expect(result?.filters).toEqual({ saleMethod: ['Sale'], page: 1, locations: [], ...corners })
  expect(idsOf(result)).toEqual([9])
  expect(events).toEqual(['first move', 'results'])
})

it.each([
  [199, 74, {}, [1]],
  [200, 74, {}, [9]],
  [200, 74, { includeOrbelProperties: true }, [1]],
  [199, 75, { includeOrbelProperties: true }, [9]],
])(
  'narrows %d pins and %d estimates to the view when they are all there is %#',
  async (pinsTotal, total, estimates, ids) => {
    const { services, searched, move } = createMap()
    const result = await new MapZoomInUseCase(...services).execute({
      ...move,
      filters: { ...filters, ...estimates },
      listingSrResponse: { ...onScreen, pinsTotal, orbelProperties: { total, data: [] } },
      zoom: 14,
    })
    expect(idsOf(result)).toEqual(ids)
    expect(searched).toHaveLength(ids[0] === 1 ? 0 : 1)
    expect(result.filters).not.toHaveProperty('locations')
  },
)

it.each([
  [17, 18, ['Listings ViewNearMapSatellite']],
  [18, 19, []],
  [undefined, 18, []],
])('from zoom %s to %s reports %j', async (prevZoom, zoom, reported) => {
  const { services, events, move } = createMap()
  await new MapZoomInUseCase(...services).execute({ ...move, isFirstMapMove: true, prevZoom, zoom })
  expect(events).toEqual([...reported, 'results'])
})

it('starts afresh after zooming out', async () => {
  const { services, move } = createMap()
  const result = await new MapZoomOutUseCase(...services).execute({ ...move, zoom: 10 })
  expect(idsOf(result)).toEqual([3])
})

it('tells why a search was refused', async () => {
  const { services, toasts, move } = createMap(() => ({ success: false, message: 'Too wide' }))
  await expect(new MapPanUseCase(...services).execute(move)).resolves.toBeUndefined()
  const zoom = new MapZoomOutUseCase(...services).execute({ ...move, zoom: 10 })
  await expect(zoom).rejects.toThrow('Too wide')
  expect(toasts).toEqual(['Too wide', 'Too wide'])
})
