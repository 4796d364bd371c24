import { trackMatomoEvent } from '#/analytics/tracker'
import type { AnalyticsPort } from '#/core/ports'
import type { GalleryItem } from '#/ui/pictures/listing-pictures'
import { type GalleryData, trackPageChange } from './gallery-events'

jest.mock('#/analytics/tracker', () => ({ trackMatomoEvent: jest.fn() }))

const trackEvent = jest.fn(async (_category: string, _action: string) => {})
const analytics: AnalyticsPort = { trackEvent, trackPageView: async () => {} }

const picture: GalleryItem = { imageSource: 'https://picture.test' }
const shared = { images: Array(5).fill(picture), index: 0 }
const listing: GalleryData = {
  ...shared,
  screenName: 'Listing Details',
  propertyData: { id: 7 },
  floorplanOptions: { isDisplayButton: true, imageIndex: 3 },
}
const project: GalleryData = {
  ...shared,
  screenName: 'Project Profile Details',
  projectDetail: { id: 8, entityType: 'project' },
  appsPageType: 'NewDevParentDetail',
}

test.each<[string, GalleryData, page: number, string[]]>([
  ['a photo of a listing', listing, 1, ['Listings PhotoCarousel']],
  ['its first floor plan', listing, 3, ['Listings ViewFloorPlan']],
  ['its last picture', listing, 4, ['Listings DisplayPopupPropertyReview']],
  [
    'any of its floor plans alone',
    { ...listing, clickFloorPlanButton: true },
    1,
    ['Listings ViewFloorPlan'],
  ],
  ['a picture of a project', project, 4, ['NewDevelopments PhotoCarousel']],
  [
    'a picture of an estimate',
    { ...shared, screenName: 'Price Estimation Details', propertyData: {} },
    4,
    ['Orbel PhotoCarousel'],
  ],
  ['one of a tracked home', { ...shared, screenName: 'Tracked Property Detail' }, 4, []],
])('moving on to %s', async (_what, data, page, expected) => {
  jest.clearAllMocks()
  trackPageChange(data, page, analytics)
  await Promise.resolve()
  const sent = [
    ...jest
      .mocked(trackMatomoEvent)
      .mock.calls.map(([event]) => `${event.customEventCategory} ${event.customEventAction}`),
    ...trackEvent.mock.calls.map(([category, action]) => `${category} ${action}`),
  ]
  expect(sent).toEqual(expected)
})
