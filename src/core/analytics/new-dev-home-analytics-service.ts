/*
 * Reports the new developments home page, its two investment sections and the searches started
 * from it. Opening the page sends a page view followed by one event for each section. A search
 * combines the place of the first location with the filter, whereas choosing a project directly
 * sends the place without a filter. The first location also decides the category of a search.
 */
import {
  EAnalyticsEventAction as Action,
  EAnalyticsEventCategory as Category,
  EAnalyticsTitleType,
  type EventDimensions,
  EAnalyticsEventType as Type,
} from '#/analytics/events'
import type { AnalyticsPort, ReportedFilter } from '../ports'
import type { SearchLocation } from '../records'
import { renderMulSearchLocation } from '../search/location-names'
import { placeDimensions } from './result-dimensions'
import { orAny } from './search-dimensions'
import { sendEvent, sendPageView } from './send-event'

/** Reports the home page of the new developments and the searches that start there. */
export class NewDevHomeAnalyticsService {
  readonly eventCategory = Category.NewDevelopments

  constructor(private readonly analyticsService: AnalyticsPort) {}

  /**
   * Sends the page view before the section events. The url goes only to the last of the three
   * calls.
   */
  processPageViewEvents(state: string, bedroom: string, url?: string): void {
    this.trackPageView()
    this.trackFeatureInvestmentInteraction(state)
    this.trackBestInvestmentInteraction(bedroom, url)
  }

  trackPageView(): void {
    sendPageView(this.analyticsService, () => ({
      title: EAnalyticsTitleType.NewDevHomePage,
      url: '/new-developments/',
    }))
  }

  /**
   * "All", in any case, means no particular state and is sent without a state dimension; another
   * value is sent as it was given.
   */
  trackFeatureInvestmentInteraction(state: string): void {
    sendEvent(this.analyticsService, () => ({
      category: this.eventCategory,
      action: Action.ViewStateFeatureInvestment,
      type: Type.NdViewStateFeatureInvestment,
      dimensions: state.toLowerCase() === 'all' ? {} : { state },
    }))
  }

  trackBestInvestmentInteraction(bedroom: string, url?: string): void {
    sendEvent(this.analyticsService, () => ({
      category: this.eventCategory,
      action: Action.ViewBedroomBestInvestment,
      type: Type.NdViewBedroomBestInvestment,
      dimensions: { bedroom },
      url,
    }))
  }

  /**
   * The presence of a listing id decides how the accommodation is named: with an id the filter's
   * bedrooms go to bedroomRange, without one to bedroom. An empty id counts as absent here. The id
   * and the keyword are set outside the shared dimensions, which contain neither.
   */
  trackFilterSearchInteraction(
    filter: ReportedFilter,
    locations: SearchLocation[],
    searchKeyword?: string,
    listingId?: string,
    url?: string,
  ): void {
    sendEvent(this.analyticsService, () => ({
      category: this.getSearchCategory(locations),
      action: Action.Search,
      type: Type.NdSearch,
      dimensions: {
        listingId_GnafId: listingId,
        ...this.getPageViewCommonDimensions(filter, locations, Boolean(listingId)),
        searchKeyword,
      },
      url,
    }))
  }

  /**
   * For a project picked without a filter: the event has no price, property type or accommodation,
   * and no url.
   */
  trackFilterSearchInteractionForProjectSelection(
    locations: SearchLocation[],
    searchKeyword?: string,
    listingId?: string,
  ): void {
    sendEvent(this.analyticsService, () => ({
      category: this.getSearchCategory(locations),
      action: Action.Search,
      type: Type.NdSearch,
      dimensions: {
        listingId_GnafId: listingId,
        ...this.getPageViewCommonDimensionsForProject(locations),
        searchKeyword,
      },
    }))
  }

  /** A chosen project is told by ranges, as projects are; a search by the counts of its filter. */
  private getPageViewCommonDimensions(
    filter: ReportedFilter,
    locations: SearchLocation[],
    isRange: boolean,
  ): EventDimensions {
    const bathroom = orAny(filter.bathrooms)
    const bedroom = orAny(filter.bedrooms)
    const carpark = orAny(filter.carparks)
    // The filter's values are added even if there are no locations, in which case only the place
    // dimensions are missing.
    return {
      ...this.getPageViewCommonDimensionsForProject(locations),
      ...(isRange
        ? { bathroomRange: bathroom, bedroomRange: bedroom, carparkRange: carpark }
        : { bathroom, bedroom, carpark }),
      lowerPrice: orAny(filter.priceFrom),
      upperPrice: orAny(filter.priceTo),
      propertyType: orAny(filter.propertyTypes),
      includeSurrSuburb: filter.includeSurrounding,
    }
  }

  /**
   * State, suburb, street and school come from the first location alone, while suburbMul is
   * rendered from the whole list. With two suburbs, the second therefore shows up nowhere but in
   * suburbMul. An empty list gives no dimensions, so the filter search can still spread the
   * result.
   */
  private getPageViewCommonDimensionsForProject(locations: SearchLocation[]): EventDimensions {
    const place = locations[0]
    if (!place) return {}
    return {
      ...placeDimensions(place),
      street: place.streetName,
      schoolName: place.schoolName,
      suburbMul: renderMulSearchLocation(locations),
    }
  }

  /**
   * A search counts as a school catchment search if its first location has a school slug; later
   * locations are not looked at. An empty list falls back to the category of new developments.
   */
  private getSearchCategory(locations: SearchLocation[]): Category {
    return locations[0]?.schoolNameSlug ? Category.SchoolCatchment : this.eventCategory
  }
}
