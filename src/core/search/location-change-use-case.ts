import { ELocationGroupId, EToastMsg } from '../enums'
import { messageOf } from '../failures'
import type { AnalyticsManagerPort, NavigationPort, SrAnalyticsPort, ToasterPort } from '../ports'
import { ListingChangeHandler } from './listing-change-handler'
import { ListingSrMapper, type SearchPresentation } from './listing-sr-mapper'
import type { ListingSrRepositoryImpl } from './listing-sr-repository'
import type { LocationChange, LocationChangeHandler } from './location-change'
import { ProjectChangeHandler } from './project-change-handler'
import { SchoolCatchmentChangeHandler } from './school-catchment-change-handler'
import type { RecentlyViewed, RecentSearchesKeeper } from './search-memory'

/** Picks what happens by the kind of the first chosen place. */
export class LocationChangeHandlerFactory {
  constructor(
    private readonly srAnalyticsService: SrAnalyticsPort,
    private readonly recentSearchService: RecentSearchesKeeper,
    private readonly navigationService: NavigationPort,
    private readonly listingSrRepository: ListingSrRepositoryImpl,
    private readonly analyticsManagerService: AnalyticsManagerPort,
    private readonly recentlyViewService: RecentlyViewed,
  ) {}

  create(groupId: string): LocationChangeHandler {
    switch (groupId) {
      case ELocationGroupId.PROJECT:
        return new ProjectChangeHandler(this.navigationService, this.srAnalyticsService)
      case ELocationGroupId.SCHOOL:
        return new SchoolCatchmentChangeHandler(
          this.listingSrRepository,
          this.srAnalyticsService,
          this.recentSearchService,
          this.analyticsManagerService,
          this.recentlyViewService,
        )
      default:
        return new ListingChangeHandler(
          this.srAnalyticsService,
          this.listingSrRepository,
          this.recentSearchService,
          this.analyticsManagerService,
          this.recentlyViewService,
        )
    }
  }
}

/** Searches the chosen places. A failure is told to the user and gives nothing. */
export class LocationChangeUseCase {
  constructor(
    private readonly srAnalyticsService: SrAnalyticsPort,
    private readonly cacheService: { clear(): Promise<void> },
    private readonly recentSearchService: RecentSearchesKeeper,
    private readonly navigationService: NavigationPort,
    private readonly listingSrRepository: ListingSrRepositoryImpl,
    private readonly analyticsManagerService: AnalyticsManagerPort,
    private readonly recentlyViewService: RecentlyViewed,
    private readonly toasterService: ToasterPort,
  ) {}

  async execute(change: LocationChange): Promise<SearchPresentation | undefined> {
    const [first] = change.selectedLocations
    if (!first) return undefined

    this.cacheService.clear()
    const handlers = new LocationChangeHandlerFactory(
      this.srAnalyticsService,
      this.recentSearchService,
      this.navigationService,
      this.listingSrRepository,
      this.analyticsManagerService,
      this.recentlyViewService,
    )
    try {
      return await handlers.create(first.groupId).handle({
        ...change,
        appliedFilters: ListingSrMapper.toHandlerFilter(change.appliedFilters),
      })
    } catch (problem) {
      this.toasterService.customToaster(messageOf(problem) ?? EToastMsg.somethingWrong, 'error')
      return undefined
    }
  }
}

declare module '#/core/registry' {
  interface Services {
    LocationChangeUseCase: LocationChangeUseCase
  }
}
