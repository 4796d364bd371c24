import { isRefusal } from '#/shell/refusal'
import { EListingStatus, ESaleMethod, ESchoolCatchmentSrPageType } from '#/urls'
import { removeObjectKeys } from '../collections'
import { EModuleType } from '../enums'
import { withoutFailing } from '../failures'
import { ListingSrCacheService } from '../map/listing-sr-cache-service'
import type { SearchReportsPort, SrCachePort, StoragePort } from '../ports'
import type {
  ListingFilter,
  ListingPinRecord,
  ListingsByIdsRequest,
  OrbelPropertyRecord,
  SearchItem,
  SearchLocation,
  SearchRequest,
  SearchResponseBody,
  SelectedLocation,
} from '../records'
import { slugify } from '../text/words'
import { removeDuplicatePins, truncatePins } from './cache-merge'
import { mapListingsToDataLayer } from './data-layer'
import { getSortOrder, type Sortable, sortByPrice, sortListings } from './listing-order'
import type { ListingSrRepositoryImpl } from './listing-sr-repository'
import { noPageUrl } from './location-change'
import { getPropertiesBySelectedMarkers, isSelectedMarkersAreOnSameLocation } from './markers'
import { filterProjectHomes, homeFilters } from './project-homes'
import { countPages, getLocationFromAppliedFilters, getPinsForPage } from './result-pages'
import { withSearchedSaleMethods } from './sale-methods'
import { getLocationsDetails } from './search-locations'
import { UrlServiceFactory } from './url-service-factory'
import { atOnce } from './when-shown'

type PinKey = 'id' | 'gnafId'
type Pin = ListingPinRecord | OrbelPropertyRecord

type ChangedSearch = { response: SearchResponseBody; newFilters: ListingFilter; url: string }

/** The searches that screens run on their own, and small answers about their results. */
export class ListingSrService {
  private readonly mapResults: ListingSrCacheService

  constructor(
    private readonly repo: ListingSrRepositoryImpl,
    _storageService: StoragePort,
    private readonly srAnalyticsService: SearchReportsPort,
    private readonly srCacheService: SrCachePort,
  ) {
    this.mapResults = new ListingSrCacheService(srCacheService, srAnalyticsService, repo)
  }

  getUpdatedListingsFullData(
    pins: readonly ListingPinRecord[],
    known: readonly SearchItem[],
    filters: ListingFilter,
    deviceType?: string,
    whenShown = atOnce,
  ): Promise<SearchItem[]> {
    return this.mapResults.getUpdatedListingsFullData(pins, known, filters, deviceType, whenShown)
  }

  async getSearchListingsByLocation(
    deviceType: string | undefined,
    filters: ListingFilter,
    url?: string,
  ): Promise<SearchResponseBody> {
    const answer = await this.repo.getSearchResultsByLocation({
      ...removeObjectKeys(filters, ['pageType']),
      ...(filters.pageType === ESchoolCatchmentSrPageType.project && { onlyProject: true }),
    })
    this.reportPage(deviceType, filters, answer, url)
    return answer
  }

  getListingsBySurroundedBoundaries(body: SearchRequest): Promise<SearchResponseBody> {
    return this.repo.getListingsBySurroundedBoundaries(body)
  }

  /** A search in the area of the map, whose pins stay there while new ones come. */
  async getListingsByGridIds(
    deviceType: string | undefined,
    filters: ListingFilter,
    body: SearchRequest,
    url?: string,
    whenShown = atOnce,
  ): Promise<SearchResponseBody> {
    const answer = await this.repo.getListingsByGridIds(body)
    whenShown(() => this.reportPage(deviceType, filters, answer, url))
    // A refusal has nothing to merge.
    if (isRefusal(answer)) return answer
    return this.mapResults.processListingSrResponse({
      response: answer,
      filters,
      deviceType,
      whenShown,
    })
  }

  getListingsByIds(
    deviceType: string | undefined,
    filters: ListingFilter,
    body: ListingsByIdsRequest,
    url = '',
  ) {
    return this.mapResults.getListingsByIds(deviceType, filters, body, url)
  }

  async handleStreetChangeWithArray(
    selected: readonly SelectedLocation[],
    filters: ListingFilter,
    deviceType?: string,
    searchKeyword?: string,
    moduleType?: EModuleType,
    url?: string,
  ): Promise<ChangedSearch> {
    const locations = this.getStreetLocationWithArray(selected)
    const newFilters = {
      ...withSearchedSaleMethods(removeObjectKeys(filters, ['locations'])),
      ...(locations && { locations }),
      page: 1,
    }
    if (locations) this.reportFilter(filters, locations, searchKeyword, url)
    const pageUrl = await this.getStreetOrLocationUrlWithArray(selected, newFilters, moduleType)
    if (!pageUrl) throw new Error('url not generated from UrlService')
    const response = await this.getSearchListingsByLocation(deviceType, newFilters, pageUrl)
    return { response, newFilters, url: pageUrl }
  }

  async handleLocationChangeWithArray(
    selected: readonly SelectedLocation[],
    filters: ListingFilter,
    deviceType?: string,
    searchKeyword?: string,
    moduleType?: EModuleType,
    url?: string,
  ): Promise<ChangedSearch> {
    const locations = getLocationsDetails(selected)
    const newFilters = { ...withSearchedSaleMethods(filters), page: 1, locations }
    this.reportFilter(filters, locations, searchKeyword, url)
    const urlFilters = removeObjectKeys(newFilters, ['pageType'])
    const pageUrl = await this.getStreetOrLocationUrlWithArray(selected, urlFilters, moduleType)
    if (!pageUrl) throw noPageUrl()
    const response = await this.getSearchListingsByLocation(deviceType, newFilters, pageUrl)
    return { response, newFilters, url: pageUrl }
  }

  async getStreetOrLocationUrlWithArray(
    selected: readonly SelectedLocation[],
    filters: ListingFilter,
    moduleType: EModuleType = EModuleType.PROJECT,
  ): Promise<string | undefined> {
    const urlFilters = this.prepareFiltersForUrlWithArray(selected, filters)
    return this.getUrlFromListingSrData(moduleType, removeObjectKeys(urlFilters, ['zoom', 'size']))
  }

  prepareFiltersForUrlWithArray(
    selected: readonly SelectedLocation[],
    filters: ListingFilter,
  ): ListingFilter {
    const [first] = selected
    if (!first) return filters
    const isStreet = first.value && 'streetName' in first.value
    const locations = isStreet
      ? this.getStreetLocationWithArray(selected)
      : getLocationsDetails(selected)
    return { ...filters, locations }
  }

  getStreetLocationWithArray([first]: readonly SelectedLocation[]): SearchLocation[] | undefined {
    if (!first?.value) return undefined
    const { state = '', suburbName, postcode, streetName } = first.value
    return [
      {
        state: state.toLowerCase(),
        suburbNameSlug: slugify(suburbName ?? ''),
        suburbName,
        postcode,
        streetName,
        streetNameSlug: slugify(streetName ?? ''),
      },
    ]
  }

  /** The record given stays as it is, since it may belong to the store. */
  getUrlFromListingSrData(
    moduleType: EModuleType | undefined,
    filters: ListingFilter,
  ): string | undefined {
    return UrlServiceFactory.getUrlStrategy(moduleType)?.getUrlFromSrData({ ...filters })
  }

  removeDuplicatePins(pins: readonly Pin[], key: PinKey) {
    return removeDuplicatePins<Partial<Record<PinKey, unknown>>>(this.cached(key), pins, key)
  }

  mergePins(pins: readonly Pin[], key: PinKey): Pin[] {
    return [...this.cached(key), ...pins]
  }

  sortAndMergeUnifiedListings<Item extends Sortable>({
    listing,
    sort,
    saleMethod,
  }: {
    listing: readonly Item[]
    sort?: string
    saleMethod?: string
  }): Item[] {
    return sortListings(listing, sort, saleMethod)
  }

  priceSort<Item extends Sortable>(
    saleMethod: string | undefined,
    records: readonly Item[],
    direction: 'Asc' | 'Desc',
  ): Item[] {
    return sortByPrice(records, saleMethod, direction)
  }

  getBadgeTextForListing(status?: string, saleMethod?: string): string {
    if (status === EListingStatus.comingSoon || status === EListingStatus.sold) return status
    return saleMethod === ESaleMethod.lease ? 'Rent' : 'Buy'
  }

  /** Homes on the market come before the others. */
  sortListingsByIsListing<Item extends { isListing?: boolean }>(records: readonly Item[]): Item[] {
    return [
      ...records.filter(({ isListing }) => isListing),
      ...records.filter(({ isListing }) => !isListing),
    ]
  }

  readonly truncatePins = truncatePins
  readonly getSortOrderForListings = getSortOrder
  readonly getPropertiesBySelectedMarkers = getPropertiesBySelectedMarkers
  readonly isSelectedMarkersAreOnSameLocation = isSelectedMarkersAreOnSameLocation
  readonly getPinsForPage = getPinsForPage
  readonly getTotalPaginationTilesForSrListing = countPages
  readonly getLocationFromAppliedFilters = getLocationFromAppliedFilters
  readonly mapListingsToDataLayer = mapListingsToDataLayer
  readonly modifyProjectProfileChildProperties = filterProjectHomes
  readonly filterByBathrooms = homeFilters.filterByBathrooms
  readonly filterByBedrooms = homeFilters.filterByBedrooms
  readonly filterBycarparks = homeFilters.filterBycarparks
  readonly filterByPropertyTypes = homeFilters.filterByPropertyTypes
  readonly filterByPriceFrom = homeFilters.filterByPriceFrom
  readonly filterByPriceTo = homeFilters.filterByPriceTo
  readonly filterIsHidden = homeFilters.filterIsHidden

  private cached(key: PinKey): readonly Pin[] {
    return key === 'id' ? this.srCacheService.getPins() : this.srCacheService.getOrbel()
  }

  private reportPage(
    deviceType: string | undefined,
    filters: ListingFilter,
    { data }: SearchResponseBody,
    url: string | undefined,
  ): void {
    withoutFailing(() =>
      this.srAnalyticsService.processPageViewEvents(deviceType, filters, data, url),
    )
  }

  private reportFilter(
    filters: ListingFilter,
    locations: SearchLocation[],
    searchKeyword: string | undefined,
    url: string | undefined,
  ): void {
    this.srAnalyticsService.trackFilterSearchInteraction(
      filters,
      locations,
      searchKeyword,
      undefined,
      url,
    )
  }
}

declare module '#/core/registry' {
  interface Services {
    ListingSrService: ListingSrService
    ListingSrServiceWithNullAnalyticsService: ListingSrService
  }
}
