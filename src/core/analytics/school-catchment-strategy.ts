/*
 * Describes search results pages for a school catchment, where both listings and new developments
 * can turn up. The abstract class assembles the page view and leaves listing type, land size and
 * features to its subclasses. Events for single results are delegated to the listing or new
 * development strategy, depending on the result itself and not on the subclass.
 */
import { EAnalyticsEventCategory, type EventDimensions } from '#/analytics/events'
import type { ReportedFilter } from '../ports'
import type { SearchItem, SearchLocation } from '../records'
import type { EntityTypeAnalyticsStrategy, ListingKinds } from './entity-type-strategy'
import { ListingEntityTypeAnalyticsService } from './listing-strategy'
import { NewDevSrAnalyticsForChildService } from './new-development-strategy'
import { type PathAndTitle, resultsPage } from './results-page'
import { orAny, saleMethodsOf, searchDimensions } from './search-dimensions'

export abstract class SchoolCatchmentSrAnalyticsService implements EntityTypeAnalyticsStrategy {
  constructor(protected readonly listingService: ListingKinds) {}

  /**
   * An empty result means that no listing type is reported at all.
   */
  abstract getListingType(saleMethods: string[]): string[]
  abstract getLandSizeAndFeaturesDetails(
    features: string[] | undefined,
    landSizeFrom: number | undefined,
    landSizeTo: number | undefined,
  ): EventDimensions

  getEventCategory() {
    return EAnalyticsEventCategory.SchoolCatchment
  }

  deriveUrlPathAndTitle(screen: string | null | undefined): PathAndTitle {
    return resultsPage('schools', screen)
  }

  /**
   * An empty listing type is left out instead of being sent as an empty list, because spreading
   * false adds no key. Unlike the listing and new development strategies, this one does not add
   * the dimensions of the surroundings.
   */
  getPageViewCommonDimensions(
    filter: ReportedFilter,
    locations: SearchLocation[] | undefined,
  ): EventDimensions {
    const { features, landSizeFrom, landSizeTo } = filter
    const listingType = this.getListingType(saleMethodsOf(filter))
    return {
      ...searchDimensions(filter, locations),
      ...(listingType.length > 0 && { listingType }),
      ...this.getLandSizeAndFeaturesDetails(features, landSizeFrom, landSizeTo),
    }
  }

  /**
   * The entity type picks the strategy for each result, so one page can report both kinds.
   * Projects go to the child service, which means their texts are sent under the count names: "1 -
   * 3" becomes bedroom, not bedroomRange.
   */
  getEventTrackingCommonDimensions(result: SearchItem): EventDimensions {
    return result.entityType === 'project'
      ? new NewDevSrAnalyticsForChildService().getEventTrackingCommonDimensions(result)
      : new ListingEntityTypeAnalyticsService(this.listingService).getEventTrackingCommonDimensions(
          result,
        )
  }
}

/** The new developments of a catchment, which are not searched by sale method, land or features. */
export class SchoolCatchmentNdSrAnalyticsService extends SchoolCatchmentSrAnalyticsService {
  getListingType(): string[] {
    return []
  }

  /**
   * Ignores the filter but still sets the same three keys as the listing subclass, with empty
   * values.
   */
  getLandSizeAndFeaturesDetails(): EventDimensions {
    return { features: [], minLandArea: '', maxLandArea: '' }
  }
}

/**
 * Passes the filter on: the listing service turns the sale methods into listing types, and land
 * size and features are reported as searched for.
 */
export class SchoolCatchmentListingSrAnalyticsService extends SchoolCatchmentSrAnalyticsService {
  getListingType(saleMethods: string[]): string[] {
    return this.listingService.getListingTypeBySaleMethod(saleMethods)
  }

  getLandSizeAndFeaturesDetails(
    features: string[] | undefined,
    landSizeFrom: number | undefined,
    landSizeTo: number | undefined,
  ): EventDimensions {
    return {
      features: orAny(features),
      minLandArea: orAny(landSizeFrom),
      maxLandArea: orAny(landSizeTo),
    }
  }
}
