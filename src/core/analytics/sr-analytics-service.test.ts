/*
 * Runs the reporting service with its real strategies and page-type manager against a recording
 * analytics port, and checks which reports go out, in what order and with what dimensions. The
 * tests read the record without awaiting anything: sendEvent and sendPageView run up to the port
 * call synchronously, and the port's functions here push before they return. A change that put an
 * await before that call would make these tests see an empty record.
 */
import type { EventDimensions } from '#/analytics/events'
import type { ListingRecord, ListingSrResponse, ProjectRecord, SearchLocation } from '../records'
import { AnalyticsManagerService } from './analytics-manager-service'
import { SrAnalyticsService } from './sr-analytics-service'
import { EntityTypeAnalyticsStrategyFactory } from './strategy-factory'

const kew = { state: 'VIC', suburbName: 'Kew', postcode: '3101' }
/**
 * Bedrooms of 0 stand for a filter that is not set, so the page view is expected to say 'Any'.
 */
const filter = { saleMethod: ['Sale'], locations: [{ ...kew, state: 'vic' }], page: 2, bedrooms: 0 }
const listing: ListingRecord = { id: 7, entityType: 'listing', ...kew, agentId: [3, 4] }
const project: ProjectRecord = {
  id: 8,
  entityType: 'project',
  projectSlug: 'the-tower',
  bedroomText: '1 - 3',
}

function createReports(pageType: 'ListingSr' | 'SchoolSr' = 'ListingSr') {
  // Page views are kept under their title and events under their category and action, so one list
  // shows the order of both.
  const sent: [name: string, url: string | undefined, dimensions: EventDimensions | undefined][] =
    []
  // Stays undefined until show() is called, and the expected title is then that of the list page.
  let screen: string | undefined
  // Gives Kew whatever records it is asked about, so a place is found although the response below
  // has no location records.
  const listingService = {
    getLocation: (): SearchLocation[] => [kew],
    getListingTypeBySaleMethod: () => ['BUY'],
    getListingTypeByStatus: () => ['BUY'],
  }
  const service = new SrAnalyticsService(
    { getAppConfig: () => ({ domainUrl: 'https://site' }) as never },
    {
      trackPageView: async (title, url, dimensions) => {
        sent.push([title, url, dimensions])
      },
      trackEvent: async (category, action, _name, _value, _type, dimensions, url) => {
        sent.push([`${category} ${action}`, url, dimensions])
      },
    },
    listingService,
    new EntityTypeAnalyticsStrategyFactory(listingService),
    'listing',
    new AnalyticsManagerService(pageType),
    { getSearchResultScreen: () => screen },
  )
  return {
    service,
    sent,
    // Reads the names anew at each call, so it can be used after further reports have been made.
    told: () => sent.map(([name]) => name),
    show: (next: string) => {
      screen = next
    },
  }
}

const response = {
  listings: [listing, project],
  agentBanner: {
    webLink: 'https://smith.example/kew/',
    agencyId: 5,
    agencySource: '',
    fileName: '',
  },
  localExpert: {
    agencyProfileLink: '/real-estate-agency/smith-kew-42/',
    agencySource: 'A',
    listings: [listing],
  },
} as Partial<ListingSrResponse> as ListingSrResponse

// The banner and the local expert need a place, which comes from getLocation, while the location
// profile takes its place from the filter.
test('a search reports its page, then what the page showed', () => {
  const { service, sent, told } = createReports()
  service.processPageViewEvents('phone', filter, response, '/for-sale/?gclid=abc')

  expect(told()).toEqual([
    'Search Listings - List page',
    'Listings InSearchResult',
    'NewDevelopments InSearchResult',
    'Agent DisplayBannerAd',
    'LocationProfile InSearchResult',
    'Agent DisplayLocalExpert',
    'Listings DisplayLocalExpertListing',
  ])
  // The click id in the source address is expected to come back as campaign parameters behind the
  // page's own path.
  const referral = 'utm_campaign=google-ad&utm_source=gclid&utm_id=abc'
  expect(sent[0]?.[1]).toBe(`https://site/search/listings/list/?${referral}`)
  expect(sent[0]?.[2]).toMatchObject({ bedroom: 'Any', pageNo: 2, propertyType: 'Any' })
  // Of the agents [3, 4] only the first is reported.
  expect(sent[1]?.[2]).toMatchObject({ listingId_GnafId: '7', agentId: 3, suburb: 'Kew' })
  expect(sent[2]?.[2]).toMatchObject({ listingId_GnafId: 'the-tower', bedroomRange: '1 - 3' })
  expect(sent[3]?.[2]).toMatchObject({ domainName: 'smith.example/kew', agencyId: 5 })
  // The response gives no agency id for the expert, so 42 has to come from the end of the profile
  // link.
  expect(sent[5]?.[2]).toMatchObject({ agencyId: 42 })
  expect(sent[6]?.[2]).toMatchObject({ agencySource: 'A' })
})

test('an empty page reports its view only', () => {
  const { service, told } = createReports()
  // Banner and local expert are still in this response, which shows that an empty result list
  // alone keeps them from being reported.
  service.processPageViewEvents('phone', filter, { ...response, listings: [] })
  expect(told()).toEqual(['Search Listings - List page'])
})

test('the screen and the kind of search decide how the page is called', () => {
  const { service, sent, show } = createReports('SchoolSr')
  const school = { ...kew, schoolName: 'Kew High' }
  show('map')
  // The surroundings flag is set on purpose: the school's name must keep it out of the dimensions.
  service.trackPageView({ ...filter, includeSurrounding: true }, [school])
  service.trackFilterSearchInteraction(filter, [school], 'kew')

  expect(sent[0]?.slice(0, 2)).toEqual([
    'Search Schools - Map page',
    'https://site/search/schools/map/',
  ])
  expect(sent[0]?.[2]).toMatchObject({ schoolName: 'Kew High' })
  expect(sent[0]?.[2]).not.toHaveProperty('includeSurrSuburb')
  expect(sent[1]?.[0]).toBe('SchoolCatchment Search')
})

test('records that lack what a report reads stop neither the search nor the tap', () => {
  const { service, told } = createReports()
  // The null result throws while it is described, and the listing after it must still be reported.
  const broken = { listings: [null, listing], localExpert: {}, agentBanner: {} }
  expect(() => {
    service.processPageViewEvents('phone', filter, broken as never)
    // Without places, streets or a keyword the search counts as one saved from the map.
    service.trackSaveSearchInteraction(filter, undefined, undefined)
    service.trackProjectDetailInteraction(undefined as never)
  }).not.toThrow()
  expect(told()).toContain('Listings InSearchResult')
  expect(told()).toContain('Listings MapSaveSearch')
})
