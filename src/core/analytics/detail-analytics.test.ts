/*
 * Runs the two services that report a single listing or project against a fake analytics port and
 * compares what reaches it. The fake keeps a title or action together with the dimensions after
 * mapEventDimensions, so the expectations are written in the numbered names that are finally sent.
 * The calls are not awaited, so the tests also need the events to arrive synchronously and in
 * order.
 */
import { type EventDimensions, mapEventDimensions } from '#/analytics/events'
import type { ProjectRecord } from '../records'
import { ListingAnalyticsService } from './listing-analytics-service'
import { NewDevParentDetailAnalyticsService } from './new-dev-detail-analytics-service'
import { EntityTypeAnalyticsStrategyFactory } from './strategy-factory'

let sent: [name: string, dimensions: object][]

const analytics = {
  trackPageView: async (title: string, _url: string, dimensions: EventDimensions = {}) => {
    sent.push([title, mapEventDimensions(dimensions)])
  },
  // Of the positional arguments only the second, the action, and the sixth, the dimensions, are
  // kept; a changed argument order would break these tests.
  trackEvent: async (...event: [string, string, string, string, string, EventDimensions?]) => {
    sent.push([event[1], mapEventDimensions(event[5] ?? {})])
  },
}

beforeEach(() => {
  sent = []
})

test('a project is told by ranges, a listing by counts', () => {
  const factory = new EntityTypeAnalyticsStrategyFactory({
    getListingTypeBySaleMethod: () => [],
    getListingTypeByStatus: () => [],
  })
  const service = new ListingAnalyticsService(analytics, factory)
  // pageNo is not among the dimensions that the service passes on, so it is missing from both
  // results. The same bedroom text lands in dimension48 as a range and in dimension10 as a count.
  const card = { listingId_GnafId: 'the-tower', bedroom: '1 - 3', pageNo: 2 }
  service.shareListingTrackEvent('NewDevelopments', '', card, 'Range')
  service.shareListingTrackEvent('Listings', '', card)
  expect(sent).toEqual([
    ['Share', { dimension1: 'the-tower', dimension48: '1 - 3' }],
    ['Share', { dimension1: 'the-tower', dimension10: '1 - 3' }],
  ])
})

test('a project reports its page, its place and the homes that are asked for', () => {
  const project: ProjectRecord & { suburbProfile: { link: string } } = {
    id: 8,
    entityType: 'project',
    projectSlug: 'the-tower',
    suburbName: 'Kew',
    carparkText: '1',
    properties: [{ id: 81, bedrooms: 2, carparks: 0 }],
    suburbProfile: { link: '/vic/kew-3101/' },
  }
  const service = new NewDevParentDetailAnalyticsService(analytics, project)
  service.processPageViewEvents('NewDevParentDetail')
  service.trackChildEnquiryNowInteraction(81)
  // The project has no home 82, so this call adds nothing to the expected events.
  service.trackChildEnquiryNowInteraction(82)
  expect(sent).toEqual([
    ['New Developments page', { dimension1: 'the-tower', dimension9: 'Kew', dimension50: '1' }],
    ['InSearchResult', { dimension9: 'Kew' }],
    ['ViewEnquireNow', { dimension1: '81', dimension9: 'Kew', dimension10: 2 }],
  ])
})
