/*
 * Picks the strategy that says how a page or a result is reported. The page type decides first,
 * and the entity type matters only on school pages. Each call builds a new object, so callers
 * share no strategy, only the listing lookups given to the factory.
 */
import { EAccommodationType } from '#/analytics/events'
import { EListingEntityType } from '#/urls'
import { EAppsPageType } from '../enums'
import type { EntityTypeAnalyticsStrategy, ListingKinds } from './entity-type-strategy'
import { ListingEntityTypeAnalyticsService } from './listing-strategy'
import {
  type NewDevEntityTypeAnalyticsService,
  NewDevSrAnalyticsForChildService,
  NewDevSrAnalyticsForParentService,
} from './new-development-strategy'
import {
  SchoolCatchmentListingSrAnalyticsService,
  SchoolCatchmentNdSrAnalyticsService,
} from './school-catchment-strategy'

export class EntityTypeAnalyticsStrategyFactory {
  constructor(private readonly listingService: ListingKinds) {}

  getStrategy(
    pageType: EAppsPageType | undefined,
    entityType: EListingEntityType | undefined,
  ): EntityTypeAnalyticsStrategy {
    switch (pageType) {
      case EAppsPageType.SchoolSr:
        // On a school page anything that is not a project, a missing type included, is reported as
        // a listing.
        return entityType === EListingEntityType.project
          ? new SchoolCatchmentNdSrAnalyticsService(this.listingService)
          : new SchoolCatchmentListingSrAnalyticsService(this.listingService)
      // The entity type is not looked at here: new development pages get the parent strategy in
      // every case.
      case EAppsPageType.NewDevSr:
        return new NewDevSrAnalyticsForParentService()
      // Also catches an undefined page type, so a caller gets a strategy in any case.
      default:
        return new ListingEntityTypeAnalyticsService(this.listingService)
    }
  }

  getNewDevAnalyticsService(
    accommodationType?: EAccommodationType,
  ): NewDevEntityTypeAnalyticsService {
    // Only a range counts as the parent development; any other type, or none, is taken for a
    // child.
    return accommodationType === EAccommodationType.Range
      ? new NewDevSrAnalyticsForParentService()
      : new NewDevSrAnalyticsForChildService()
  }
}

declare module '#/core/registry' {
  interface Services {
    EntityTypeAnalyticsStrategyFactory: EntityTypeAnalyticsStrategyFactory
  }
}
