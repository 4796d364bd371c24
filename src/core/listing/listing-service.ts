/*
 * Puts the helpers for homes behind one object, so that callers need a single service. Many
 * members are plain references to functions from neighbouring modules. Methods are written out
 * where configuration or the repository is needed, or where another member is offered under a
 * second name. Reading and writing the opened homes is inherited from the base class.
 */
import { ComparePropertyService } from '../compare/compare-property-service'
import type { ConfigPort, StoragePort } from '../ports'
import type {
  ListingRecord,
  ListingSrResponse,
  LocationRecord,
  OrbelPropertyRecord,
  ProjectChildRecord,
  SearchLocation,
  StreetRecord,
} from '../records'
import { isBBoxExist } from '../search/map-box'
import { SortFilterMapper } from '../search/sort-filter-mapper'
import {
  compareListing,
  compareProjectHome,
  getCompareGroupErrorMessage,
  getListingAndPropertiesForComparison,
} from './compare-records'
import { DeviceViewedHomes } from './device-viewed-homes'
import {
  getBadgeTextAndColor,
  getListingTypeBySaleMethod,
  getListingTypeByStatus,
  getStatus,
  getTierTypeByRank,
} from './listing-kinds'
import type { ListingRepositoryImpl } from './listing-repository'
import {
  checkLocationsInUrlData,
  formatLocationForSEO,
  getLocationId,
  retrieveFullStateName,
  shouldSkipFilterCountFetch,
} from './searched-places'
import {
  updateListingsWithShortListings,
  updateListingWithShortListing,
  updateProjectPinsWithShortListedNotes,
  updateProjectsWithShortListings,
  updatePropertiesWithShortListedSlugs,
} from './shortlist-flags'

/** What screens and reports ask about homes, beside the homes that were opened on this device. */
export class ListingService extends DeviceViewedHomes {
  /**
   * Only `repo` becomes a field here; the other two are passed to the base class, which keeps them
   * as protected fields.
   */
  constructor(
    private readonly repo: Pick<ListingRepositoryImpl, 'getListingsCount'>,
    storageService: Pick<StoragePort, 'getItem' | 'setItem'>,
    configService: Pick<ConfigPort, 'getAppConfig'>,
  ) {
    super(storageService, configService)
  }

  /**
   * These five functions do not use `this`, so they can be passed around apart from the service.
   */
  readonly getStatus = getStatus
  readonly getBadgeTextAndColor = getBadgeTextAndColor
  readonly getListingTypeBySaleMethod = getListingTypeBySaleMethod
  readonly getListingTypeByStatus = getListingTypeByStatus
  readonly getTierTypeByRank = getTierTypeByRank

  readonly formatLocationForSEO = formatLocationForSEO
  readonly retrieveFullStateName = retrieveFullStateName
  readonly getLocationId = getLocationId
  readonly checkLocationsInUrlData = checkLocationsInUrlData
  readonly checkIsBBoxExist = isBBoxExist
  readonly shouldSkipFilterCountFetch = shouldSkipFilterCountFetch
  /**
   * Called through the service, `this` inside these two is the service and not `SortFilterMapper`,
   * so they must not depend on it. The same holds for the `ComparePropertyService` members below.
   */
  readonly getLocationData = SortFilterMapper.getLocationData
  readonly getStreetData = SortFilterMapper.getStreetData

  /**
   * Pins and listings share one function, also offered below as `updateListingsWithShortListings`;
   * a change to it reaches both.
   */
  readonly updatePinsWithShortListedNotes = updateListingsWithShortListings
  readonly updateProjectPinsWithShortListedNotes = updateProjectPinsWithShortListedNotes
  readonly updatePropertiesWithShortListedSlugs = updatePropertiesWithShortListedSlugs
  readonly updateListingsWithShortListings = updateListingsWithShortListings
  readonly updateProjectsWithShortListings = updateProjectsWithShortListings
  readonly updateListingWithShortListing = updateListingWithShortListing
  /**
   * The same function as the line above, so a single listing and a single property are marked by
   * the same rules.
   */
  readonly updatePropertyWithShortListing = updateListingWithShortListing

  readonly getListingAndPropertiesForComparison = getListingAndPropertiesForComparison
  readonly isPropertyExist = ComparePropertyService.isPropertyExist
  readonly compareLimitExhausted = ComparePropertyService.compareLimitExhausted
  readonly getCompareGroupErrorMessage = getCompareGroupErrorMessage

  getComparePropertyDataFromListing(listing: ListingRecord) {
    // Configuration is read at each call, so a later change to the image path is picked up.
    return compareListing(listing, this.configService.getAppConfig())
  }

  getChildComparePropertyDataFromListing(home: ProjectChildRecord) {
    // The result carries a `projectProfileId`, which `getListingAndPropertiesForComparison` needs
    // to send the home together with its project.
    return compareProjectHome(home, this.configService.getAppConfig())
  }

  /** The searched places as reports name them; a street says more than its suburb. */
  getLocation(locations?: LocationRecord[], streets?: StreetRecord[]): SearchLocation[] {
    return SortFilterMapper.toAnalyticsLocation(locations, streets)
  }

  getListingsCount(body: object) {
    return this.repo.getListingsCount(body)
  }

  /**
   * Shares its name with a helper that also takes the viewed list; here the list comes from device
   * storage, so the response is enough.
   */
  updatePropertiesWithRecentlyView(response: ListingSrResponse): ListingSrResponse {
    return this.updateRecentlyViewedPropertyWithLocalStorage(response)
  }

  getPropertyImage(property: OrbelPropertyRecord, size: string): string {
    // Follows the inherited choice of picture: the photo first, then the `coreLogic` one.
    return this.getOrbelPropertyImage(property, size)
  }
}

declare module '#/core/registry' {
  interface Services {
    ListingService: ListingService
  }
}
