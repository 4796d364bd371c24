/*
 * Turns what happens on a results page into page views and events for the analytics port. Two
 * strategies take part: the one for the page on screen gives title, path, category and search
 * dimensions, and the one for a single result gives that result's category and dimensions. Nearly
 * everything ends in send, sendForPage or sendForResult, which hand sendEvent a callback, so that
 * dimensions are worked out where a failure is caught. The promises are not awaited, because
 * sendEvent and sendPageView swallow errors and callers need no outcome.
 */
import {
  EAnalyticsEventCategory as Category,
  EAnalyticsEventAction,
  type EventDimensions,
  EAnalyticsEventType as Type,
} from '#/analytics/events'
import { EListingEntityType } from '#/urls'
import { EAppsPageType } from '../enums'
import type {
  AnalyticsManagerPort,
  AnalyticsPort,
  ConfigPort,
  ReportedFilter,
  SrAnalyticsPort,
} from '../ports'
import type {
  ListingSrResponse,
  LocationRecord,
  SearchItem,
  SearchLocation,
  StreetRecord,
} from '../records'
import { getUtmString } from '../text/referral-query'
import type { EntityTypeAnalyticsStrategy, ListingKinds } from './entity-type-strategy'
import {
  type AgentBannerRecord,
  bannerDimensions,
  type LocalExpert,
  type LocalExpertListing,
  localExpertDimensions,
  localExpertListingDimensions,
  type OrbelProperty,
  orbelDimensions,
  placeDimensions,
} from './result-dimensions'
import type { PathAndTitle } from './results-page'
import { saleMethodsOf } from './search-dimensions'
import { sendEvent, sendPageView } from './send-event'
import type { EntityTypeAnalyticsStrategyFactory } from './strategy-factory'

/**
 * Adds to the lookups used by the strategies the one that turns location and street records into
 * searched places.
 */
interface ListingLookups extends ListingKinds {
  getLocation(locations: LocationRecord[], streets: StreetRecord[]): SearchLocation[]
}

type ResultsView = { getSearchResultScreen(): string | null | undefined }

/**
 * Reports the results pages of listings, new developments and school catchments: their views, what
 * they showed and what was tapped there. An event without an address belongs to the last page view.
 */
export class SrAnalyticsService implements SrAnalyticsPort {
  constructor(
    private readonly configService: Pick<ConfigPort, 'getAppConfig'>,
    private readonly analyticsService: AnalyticsPort,
    private readonly listingService: ListingLookups,
    private readonly entityTypeAnalyticsStrategyFactory: EntityTypeAnalyticsStrategyFactory,
    private readonly entityType: EListingEntityType,
    private readonly analyticsManagerService: AnalyticsManagerPort,
    private readonly srViewService: ResultsView,
  ) {}

  trackPageView(
    filter: ReportedFilter,
    locations: SearchLocation[] | undefined,
    sourceUrl?: string,
  ): void {
    // Title, address and dimensions are all worked out inside the callback, so a failing lookup
    // drops this page view instead of reaching the caller.
    sendPageView(this.analyticsService, () => {
      const { urlPath, title } = this.getPage()
      const referral = sourceUrl ? getUtmString(sourceUrl) : ''
      const { domainUrl } = this.configService.getAppConfig()
      return {
        title,
        url: `${domainUrl}/${urlPath}/${referral && `?${referral}`}`,
        dimensions: this.getAnalyticsStrategyFromConstructors().getPageViewCommonDimensions(
          filter,
          locations,
        ),
      }
    })
  }

  processPageViewEvents(
    deviceType: string | undefined,
    filter: ReportedFilter,
    response: ListingSrResponse,
    sourceUrl?: string,
  ): void {
    // The view goes first, since events without an address are counted to the page view before
    // them.
    this.trackMapPageView(deviceType, filter, response, sourceUrl)
    this.trackSearchResultsAnalytics(deviceType, filter, response)
  }

  trackPaginationInteraction(
    _deviceType: string | undefined,
    filter: ReportedFilter,
    results: SearchItem[],
    locations: SearchLocation[],
    url?: string,
  ): void {
    // The places come already looked up, so no records are read here. The url serves twice: as the
    // source of the view's referral and as the address of the listing events.
    this.trackPageView(filter, locations, url)
    this.trackListings(results, url)
  }

  trackMapPageView(
    _deviceType: string | undefined,
    filter: ReportedFilter,
    response: ListingSrResponse,
    sourceUrl?: string,
  ): void {
    this.trackPageView(filter, this.getPlaces(response), sourceUrl)
  }

  /** What a page of results put before the user: results, banner, place and local expert. */
  trackSearchResultsAnalytics(
    _deviceType: string | undefined,
    filter: ReportedFilter,
    response: ListingSrResponse,
  ): void {
    const { listings, agentBanner, localExpert } = response
    // Only the page's path goes with these events, without the domain, the slashes and the
    // referral that trackPageView adds.
    const url = this.getPage().urlPath
    this.trackListings(listings, url)
    // With no results, banner, place and expert are not reported either, even if the response has
    // them.
    if (!listings?.length) return

    // Banner and expert are described together with the first place of the response, so without
    // one neither is sent.
    const place = this.getPlaces(response)[0]
    if (agentBanner && place) {
      this.trackAgentBannerInteraction(agentBanner, 'DisplayBannerAd', place, url)
    }
    // This place comes from the filter, not from the response, so the location profile can be
    // reported even when getPlaces finds nothing.
    const searchedPlace = filter.locations?.[0]
    if (searchedPlace?.suburbName) this.trackLocationProfileInteraction(searchedPlace, url)
    // An expert without listings is not reported at all; with listings, the expert's own event
    // comes before theirs.
    if (localExpert?.listings?.length && place) {
      this.trackLocalExpertInteraction(localExpert, 'DisplayLocalExpert', place, url)
      // The expert's agency source wins for each listing, and an empty one falls back to the
      // listing's own: 'A' on the expert gives 'A', '' leaves what the listing has. The spread
      // makes a copy, so the response is not changed.
      for (const listing of localExpert.listings) {
        const agencySource =
          localExpert.agencySource || (listing as LocalExpertListing).agencySource
        this.trackLocalExpertListing('DisplayLocalExpertListing', { ...listing, agencySource }, url)
      }
    }
  }

  trackListings(results: SearchItem[] | undefined, url?: string): void {
    // Each result is sent by itself, so one that cannot be described does not hold back the rest.
    // A missing list sends nothing.
    for (const result of results ?? []) {
      this.sendForResult(result, EAnalyticsEventAction.InSearchResult, Type.InSearchResult, url)
    }
  }

  trackAgentBannerInteraction(
    banner: AgentBannerRecord,
    action: string,
    place: SearchLocation,
    url?: string,
  ): void {
    this.send(Category.Agent, action, Type.AgentBanner, url, () => bannerDimensions(banner, place))
  }

  trackLocationProfileInteraction(place: SearchLocation, url?: string): void {
    const { InSearchResult } = EAnalyticsEventAction
    this.send(Category.LocationProfile, InSearchResult, Type.LocationProfile, url, () =>
      placeDimensions(place),
    )
  }

  trackLocalExpertInteraction(
    expert: LocalExpert,
    action: string,
    place: SearchLocation,
    url?: string,
  ): void {
    this.send(Category.Agent, action, Type.LocalExpert, url, () =>
      localExpertDimensions(expert, place),
    )
  }

  trackLocalExpertListing(action: string, listing: LocalExpertListing, url?: string): void {
    this.send(Category.Listings, action, Type.LocalExpertListing, url, () =>
      localExpertListingDimensions(listing, this.listingService),
    )
  }

  trackDrawerInteraction(
    filter: ReportedFilter,
    locations: LocationRecord[] | undefined,
    streets: StreetRecord[] | undefined,
    url?: string,
  ): void {
    // Sort and page are left out of the search's dimensions here, as for the other taps that use
    // searchWithoutPaging.
    this.sendForPage('ClickDrawer', Type.ClickDrawer, url, () =>
      this.searchWithoutPaging(filter, locations, streets),
    )
  }

  trackBackToMapButtonInteraction(
    filter: ReportedFilter,
    action: 'ListViewClick' | 'MapViewClick',
    locations: LocationRecord[] | undefined,
    streets: StreetRecord[] | undefined,
    url?: string,
  ): void {
    this.sendForPage(action, Type.BackToMapButton, url, () =>
      this.searchWithoutPaging(filter, locations, streets),
    )
  }

  trackSeoLinkInteraction(action: string, dimensions: EventDimensions, url?: string): void {
    this.sendForPage(action, Type.SeoLink, url, () => dimensions)
  }

  trackFirstTimeMapMoveInteraction(
    filter: ReportedFilter,
    locations: LocationRecord[] | undefined,
    streets: StreetRecord[] | undefined,
    url?: string,
  ): void {
    // Unlike most taps on the page, this one keeps sort and page, because it goes through search
    // directly.
    this.sendForPage('ViewMap', Type.ViewMap, url, () => this.search(filter, locations, streets))
  }

  trackSeeAllButtonInteraction(
    filter: ReportedFilter,
    locations: LocationRecord[] | undefined,
    streets: StreetRecord[] | undefined,
    url?: string,
  ): void {
    this.sendForPage('ClickSeeAll', Type.SeeAll, url, () =>
      this.searchWithoutPaging(filter, locations, streets),
    )
  }

  trackFilterSearchInteraction(
    filter: ReportedFilter,
    locations: SearchLocation[] | undefined,
    searchKeyword?: string,
    listingIdOrGnafId?: string,
    url?: string,
  ): void {
    // The places are already looked up, so the strategy is asked directly. Id and keyword stand
    // after the spread and would replace fields of the same name.
    this.sendForPage(EAnalyticsEventAction.Search, Type.FilterSearch, url, () => ({
      ...this.getAnalyticsStrategyFromConstructors().getPageViewCommonDimensions(filter, locations),
      listingId_GnafId: listingIdOrGnafId,
      searchKeyword,
    }))
  }

  trackBreadcrumbInteraction(filter: ReportedFilter | undefined, url?: string): void {
    // Without a filter there is nothing to tell, so no event is sent.
    if (!filter) return
    this.sendForPage(EAnalyticsEventAction.ClickBreadcrumb, Type.BreadCrumb, url, () => {
      const saleMethods = saleMethodsOf(filter)
      const listingType = this.listingService.getListingTypeBySaleMethod(saleMethods)
      const place = filter.locations?.[0]
      // Without a place the listing type is the only dimension, even when it was derived from an
      // empty list of sale methods.
      if (!place) return { listingType }
      // With a place, the listing type is added only if the filter names a sale method; spreading
      // false adds nothing. Street and school follow placeDimensions so that the place's own
      // values win. The room counts go out as they are: 0 stays 0 here, where a page view would
      // say 'Any'.
      return {
        ...placeDimensions(place),
        ...(saleMethods.length > 0 && { listingType }),
        street: place.streetName,
        schoolName: place.schoolName,
        bedroom: filter.bedrooms,
        bathroom: filter.bathrooms,
        carpark: filter.carparks,
        propertyType: filter.propertyTypes,
      }
    })
  }

  trackSaveSearchInteraction(
    filter: ReportedFilter,
    locations: LocationRecord[] | undefined,
    streets: StreetRecord[] | undefined,
    emailFrequency?: string,
    searchKeyword?: string,
    url?: string,
  ): void {
    // Any place, street or keyword makes it a named search. Empty lists count as none, so [] and
    // [] without a keyword give 'MapSaveSearch', while a keyword alone gives 'SavedSearches'.
    const isNamed = locations?.length || streets?.length || searchKeyword
    const action = isNamed ? 'SavedSearches' : 'MapSaveSearch'
    this.sendForPage(action, Type.SaveSearch, url, () => ({
      ...this.searchWithoutPaging(filter, locations, streets),
      emailFrequency,
      searchKeyword,
    }))
  }

  trackMapLayerSwitchInteraction(category: string, action: string, url?: string): void {
    // No callback is passed, so the event goes out with undefined dimensions.
    this.send(category, action, Type.SwitchMapLayer, url)
  }

  trackExpandMapInteraction(
    category: string,
    filter: ReportedFilter,
    locations: LocationRecord[] | undefined,
    streets: StreetRecord[] | undefined,
  ): void {
    // The caller gives the category, so the page's strategy decides only the dimensions. The
    // undefined is the address, which leaves the event with the last page view.
    this.send(category, 'ClickExpandMap', Type.ExpandMap, undefined, () =>
      this.searchWithoutPaging(filter, locations, streets),
    )
  }

  trackListingDetailInteraction(result: SearchItem, action: string, url?: string): void {
    this.sendForResult(result, action, Type.ViewListing, url)
  }

  trackOrbelDetailInteraction(property: OrbelProperty, action: string): void {
    this.send(Category.Orbel, action, Type.ViewListing, undefined, () => orbelDimensions(property))
  }

  trackPropertyViewInteraction(property: OrbelProperty, imageSource?: string, url?: string): void {
    // The street address stands after the spread so that it replaces any street set by
    // orbelDimensions.
    this.send(Category.Orbel, 'ViewOrbelCard', Type.ViewProperty, url, () => ({
      ...orbelDimensions(property),
      imageSource,
      street: property.streetAddress,
    }))
  }

  trackClusterMarkerInteraction(
    filter: ReportedFilter,
    locations: LocationRecord[] | undefined,
    streets: StreetRecord[] | undefined,
    url?: string,
  ): void {
    this.sendForPage('ClickMapClusterPin', Type.ClusterMarkerClick, url, () =>
      this.searchWithoutPaging(filter, locations, streets),
    )
  }

  trackSchoolCardInteraction(school: LocationRecord, url?: string): void {
    const { ViewSchoolCard } = EAnalyticsEventAction
    // The category is fixed, so a tap on a school card is reported under school catchments
    // whatever page is open.
    this.send(Category.SchoolCatchment, ViewSchoolCard, Type.SchoolCardClick, url, () => ({
      ...placeDimensions(school),
      schoolName: school.schoolName,
    }))
  }

  trackProjectDetailInteraction(
    project: LocationRecord,
    searchKeyword?: string,
    url?: string,
  ): void {
    const { Search } = EAnalyticsEventAction
    // A project is identified by its slug instead of a number, and the category does not depend on
    // the page on screen.
    this.send(Category.NewDevelopments, Search, Type.FilterSearch, url, () => ({
      ...placeDimensions(project),
      listingId_GnafId: project.projectSlug,
      searchKeyword,
      street: project.streetNameSlug,
    }))
  }

  getAppsPageType(): EAppsPageType {
    return this.analyticsManagerService.get()
  }

  /** How the page on screen is reported. */
  getAnalyticsStrategyFromConstructors(): EntityTypeAnalyticsStrategy {
    // The page type is asked for at each call, so a strategy should not be kept across page
    // changes. The entity type is fixed when the service is built.
    return this.entityTypeAnalyticsStrategyFactory.getStrategy(
      this.getAppsPageType(),
      this.entityType,
    )
  }

  /** How one result is reported, whatever page it stands on. */
  getAnalyticsStrategyFromData(entityType?: EListingEntityType): EntityTypeAnalyticsStrategy {
    // Only a project is reported as a new development. A listing or a missing type counts as a
    // listing, so results on a school page do not get the school strategy from here.
    const pageType =
      entityType === EListingEntityType.project ? EAppsPageType.NewDevSr : EAppsPageType.ListingSr
    return this.entityTypeAnalyticsStrategyFactory.getStrategy(pageType, entityType)
  }

  private getPage(): PathAndTitle {
    // The screen is read at the moment of the report, so switching between map and list changes
    // title and path of the next view. It may be null or undefined, which deriveUrlPathAndTitle
    // has to accept.
    const screen = this.srViewService.getSearchResultScreen()
    return this.getAnalyticsStrategyFromConstructors().deriveUrlPathAndTitle(screen)
  }

  /** The places that a response names; none when it names them in part only. */
  private getPlaces(response: ListingSrResponse): SearchLocation[] {
    // Callers use this outside the callbacks of sendEvent and sendPageView, so a lookup that
    // throws would otherwise break the search. With [] the view is still sent, and only what needs
    // a place is left out.
    try {
      return this.getLocations(response.locationESRecords, response.streetESRecords)
    } catch {
      return []
    }
  }

  private getLocations(
    locations: LocationRecord[] | undefined,
    streets: StreetRecord[] | undefined,
  ): SearchLocation[] {
    // Missing records become empty lists, because the lookup takes arrays only.
    return this.listingService.getLocation(locations ?? [], streets ?? [])
  }

  private search(
    filter: ReportedFilter,
    locations: LocationRecord[] | undefined,
    streets: StreetRecord[] | undefined,
  ): EventDimensions {
    // Nothing is caught here: callers run this inside their describe callback, where a failing
    // lookup costs only that one event.
    const places = this.getLocations(locations, streets)
    return this.getAnalyticsStrategyFromConstructors().getPageViewCommonDimensions(filter, places)
  }

  /**
   * Sort and page are taken out by name and the rest is passed on, so the caller's filter stays as
   * it was and any other filter field still gets through.
   */
  private searchWithoutPaging(
    { sort, page, ...filter }: ReportedFilter,
    locations: LocationRecord[] | undefined,
    streets: StreetRecord[] | undefined,
  ): EventDimensions {
    return this.search(filter, locations, streets)
  }

  private sendForPage(
    action: string,
    type: Type,
    url: string | undefined,
    describe: () => EventDimensions,
  ): void {
    // The category follows the page: the same filter search counts under 'Listings' on a listing
    // page and under 'SchoolCatchment' on a school page.
    const category = this.getAnalyticsStrategyFromConstructors().getEventCategory()
    this.send(category, action, type, url, describe)
  }

  private sendForResult(
    result: SearchItem,
    action: string,
    type: Type,
    url: string | undefined,
  ): void {
    sendEvent(this.analyticsService, () => {
      // Reading entityType of a null result throws, so this has to stay inside the callback, where
      // sendEvent drops the event.
      const strategy = this.getAnalyticsStrategyFromData(result.entityType)
      return {
        category: strategy.getEventCategory(),
        action,
        type,
        dimensions: strategy.getEventTrackingCommonDimensions(result),
        url,
      }
    })
  }

  private send(
    category: string,
    action: string,
    type: Type,
    url: string | undefined,
    describe?: () => EventDimensions,
  ): void {
    // The category is already settled here; only describe runs late, under the catch of sendEvent.
    // If it throws, the whole event is dropped and not sent without dimensions.
    sendEvent(this.analyticsService, () => ({
      category,
      action,
      type,
      dimensions: describe?.(),
      url,
    }))
  }
}

/**
 * Adds the service to the registry's Services type. This is for the type checker only and
 * registers nothing when the program runs.
 */
declare module '#/core/registry' {
  interface Services {
    SrAnalyticsService: SrAnalyticsService
  }
}
