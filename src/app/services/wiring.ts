import { AnalyticsService } from '#/analytics/analytics-service'
import {
  AddPropertyToCompareUseCase,
  AddShortlistUseCase,
  AnalyticsManagerService,
  ApplyFiltersUseCase,
  ApplySortUseCase,
  BoundingBoxService,
  CreateNewCompareGroupUseCase,
  DeleteNoteUseCase,
  diContainer,
  EAppsPageType,
  EntityTypeAnalyticsStrategyFactory,
  EventStrategyRegistryService,
  FeedbackRepositoryImpl,
  FeedbackService,
  GetCompareGroupsListUseCase,
  GovernmentPlaningAndZoneRepositoryImpl,
  GovernmentPlaningAndZoneService,
  InMemoryCacheService,
  ListingAnalyticsService,
  ListingRepositoryImpl,
  ListingService,
  ListingSrCacheService,
  ListingSrRepositoryImpl,
  ListingSrService,
  LocationChangeUseCase,
  MapPanUseCase,
  MapZoomInUseCase,
  MapZoomOutUseCase,
  MarkerClickUseCase,
  OffSeeAllToggleUseCase,
  OnSeeAllToggleUseCase,
  PageChangeUseCase,
  PriceEstimatorService,
  PrivacyOptInRepositoryImpl,
  PrivacyOptInUseCase,
  PropertyImageRepositoryImpl,
  PropertyImageService,
  PropertyRepositoryImpl,
  RecentlyViewService,
  RecentSearchService,
  RemoveAllPropertyFromCompareUseCase,
  RemovePropertyFromCompareUseCase,
  RemoveShortlistUseCase,
  SaveNoteUseCase,
  SavePropertiesToCompareGroupUseCase,
  SaveSearchUseCase,
  SendEnquiryUseCase,
  SrAnalyticsService,
  SrViewService,
  SubscriberRepositoryImpl,
  SubscriberService,
} from '#/core'
import { AnalyticsDataMapperService } from '#/core/analytics/analytics-data-mapper'
import {
  ListingCalculatorAnalyticsService,
  OrbelCalculatorAnalyticsService,
} from '#/core/calculators/calculator-analytics'
import {
  CalculatorRepositoryImpl,
  RepaymentCalculatorService,
} from '#/core/calculators/repayment-calculator'
import { ConfigService, RestHttpService } from '#/shell/core-http'
import { ToasterService } from '#/shell/toaster-service'
import type { EListingEntityType } from '#/urls'
import { AsyncStorageService, AuthorizationService, GeoSpatialServiceImpl } from './device-ports'
import { NavigationService, type Navigator } from './navigation-service'
import { NullListingSrAnalyticsService } from './silent-search-reports'
import { SrCacheService } from './sr-cache-service'

const { register } = diContainer

/** Looked up when a service that needs it is built, so the order of registration is free. */
const the =
  <Name extends string>(name: Name) =>
  () =>
    diContainer.get(name)

function setupSharedServices(navigator: Navigator) {
  class NavigationServiceWrapper extends NavigationService {
    constructor() {
      super(navigator)
    }
  }

  register('StorageService', AsyncStorageService)
  register('ConfigService', ConfigService)
  register('ToasterService', ToasterService)
  register('NavigationService', NavigationServiceWrapper)
  register('HttpService', RestHttpService, the('ConfigService'))
  register('EventStrategyRegistryService', EventStrategyRegistryService)
  register('AuthorizationService', AuthorizationService)
  register(
    'SubscriberRepository',
    SubscriberRepositoryImpl,
    the('HttpService'),
    the('ConfigService'),
  )
  register(
    'SubscriberService',
    SubscriberService,
    the('SubscriberRepository'),
    the('StorageService'),
  )
  register(
    'GovernmentPlaningAndZonesRepository',
    GovernmentPlaningAndZoneRepositoryImpl,
    the('HttpService'),
    the('ConfigService'),
  )
  register(
    'GovernmentPlaningAndZoneService',
    GovernmentPlaningAndZoneService,
    the('GovernmentPlaningAndZonesRepository'),
  )
  register('ListingRepository', ListingRepositoryImpl, the('HttpService'), the('ConfigService'))
  register(
    'ListingService',
    ListingService,
    the('ListingRepository'),
    the('StorageService'),
    the('ConfigService'),
  )
  register(
    'EntityTypeAnalyticsStrategyFactory',
    EntityTypeAnalyticsStrategyFactory,
    the('ListingService'),
  )
  register(
    'PropertyImageRepository',
    PropertyImageRepositoryImpl,
    the('HttpService'),
    the('ConfigService'),
  )
  register('PropertyImageService', PropertyImageService, the('PropertyImageRepository'))
  register('AnalyticsDataMapperService', AnalyticsDataMapperService, the('ListingService'))
  register(
    'AnalyticsService',
    AnalyticsService,
    the('AnalyticsDataMapperService'),
    the('SubscriberService'),
  )
  register(
    'ListingAnalyticsService',
    ListingAnalyticsService,
    the('AnalyticsService'),
    the('EntityTypeAnalyticsStrategyFactory'),
  )
  register(
    'ListingCalculatorAnalyticsService',
    ListingCalculatorAnalyticsService,
    the('AnalyticsService'),
  )
  register(
    'OrbelCalculatorAnalyticsService',
    OrbelCalculatorAnalyticsService,
    the('AnalyticsService'),
  )
  register('RepaymentCalculatorRepository', CalculatorRepositoryImpl, the('ConfigService'))
  register(
    'RepaymentCalculatorService',
    RepaymentCalculatorService,
    the('RepaymentCalculatorRepository'),
  )
  register('RecentSearchService', RecentSearchService, the('StorageService'))
  register('FeedbackRepository', FeedbackRepositoryImpl, the('HttpService'), the('ConfigService'))
  register('FeedbackService', FeedbackService, the('FeedbackRepository'), the('StorageService'))
}

/** Tells the registry how to build every service of the core; screens take them from its contexts. */
export function setupListingSrServices(
  navigator: Navigator,
  entityType: EListingEntityType,
  appsPageType: EAppsPageType = EAppsPageType.ListingSr,
) {
  setupSharedServices(navigator)
  register('SrCacheService', SrCacheService)
  register('AnalyticsManagerService', AnalyticsManagerService, () => appsPageType)
  register('SrViewService', SrViewService)
  register(
    'SrAnalyticsService',
    SrAnalyticsService,
    the('ConfigService'),
    the('AnalyticsService'),
    the('ListingService'),
    the('EntityTypeAnalyticsStrategyFactory'),
    entityType,
    the('AnalyticsManagerService'),
    the('SrViewService'),
  )
  register('ListingSrRepository', ListingSrRepositoryImpl, the('HttpService'), the('ConfigService'))
  register('NullListingSrAnalyticsService', NullListingSrAnalyticsService)
  register(
    'ListingSrService',
    ListingSrService,
    the('ListingSrRepository'),
    the('StorageService'),
    the('SrAnalyticsService'),
    the('SrCacheService'),
  )
  register(
    'ListingSrServiceWithNullAnalyticsService',
    ListingSrService,
    the('ListingSrRepository'),
    the('StorageService'),
    the('NullListingSrAnalyticsService'),
    the('SrCacheService'),
  )
  register('PropertyRepository', PropertyRepositoryImpl, the('HttpService'), the('ConfigService'))
  register(
    'PriceEstimatorService',
    PriceEstimatorService,
    the('PropertyRepository'),
    the('ConfigService'),
    the('SrAnalyticsService'),
    the('StorageService'),
  )
  register(
    'RecentlyViewService',
    RecentlyViewService,
    the('SubscriberService'),
    the('StorageService'),
    the('ConfigService'),
  )
  register(
    'SaveSearchUseCase',
    SaveSearchUseCase,
    the('SubscriberService'),
    the('ToasterService'),
    the('SrAnalyticsService'),
    the('AuthorizationService'),
  )
  register('CacheService', InMemoryCacheService)
  register(
    'LocationChangeUseCase',
    LocationChangeUseCase,
    the('SrAnalyticsService'),
    the('CacheService'),
    the('RecentSearchService'),
    the('NavigationService'),
    the('ListingSrRepository'),
    the('AnalyticsManagerService'),
    the('RecentlyViewService'),
    the('ToasterService'),
  )
  register(
    'ApplyFiltersUseCase',
    ApplyFiltersUseCase,
    the('ListingSrRepository'),
    the('RecentSearchService'),
    the('RecentlyViewService'),
    the('ToasterService'),
    the('BoundingBoxService'),
    the('geoSpatialService'),
    the('SrAnalyticsService'),
  )
  register(
    'ApplySortUseCase',
    ApplySortUseCase,
    the('ListingSrRepository'),
    the('RecentSearchService'),
    the('RecentlyViewService'),
    the('ToasterService'),
    the('BoundingBoxService'),
    the('geoSpatialService'),
    the('SrAnalyticsService'),
  )
  register('OffSeeAllToggleUseCase', OffSeeAllToggleUseCase)
  register(
    'OnSeeAllToggleUseCase',
    OnSeeAllToggleUseCase,
    the('ListingSrRepository'),
    the('RecentSearchService'),
    the('RecentlyViewService'),
    the('ToasterService'),
    the('BoundingBoxService'),
    the('geoSpatialService'),
    the('SrAnalyticsService'),
  )
  register(
    'AddShortlistUseCase',
    AddShortlistUseCase,
    the('SubscriberService'),
    the('ToasterService'),
    the('AuthorizationService'),
  )
  register(
    'RemoveShortlistUseCase',
    RemoveShortlistUseCase,
    the('SubscriberService'),
    the('ToasterService'),
    the('AuthorizationService'),
  )
  register(
    'SaveNoteUseCase',
    SaveNoteUseCase,
    the('SubscriberService'),
    the('AuthorizationService'),
    the('ToasterService'),
    the('ListingAnalyticsService'),
  )
  register(
    'DeleteNoteUseCase',
    DeleteNoteUseCase,
    the('SubscriberService'),
    the('AuthorizationService'),
    the('ToasterService'),
    the('ListingAnalyticsService'),
  )
  register(
    'AddPropertyToCompareUseCase',
    AddPropertyToCompareUseCase,
    the('StorageService'),
    the('ToasterService'),
  )
  register(
    'RemovePropertyFromCompareUseCase',
    RemovePropertyFromCompareUseCase,
    the('StorageService'),
    the('ToasterService'),
  )
  register(
    'RemoveAllPropertyFromCompareUseCase',
    RemoveAllPropertyFromCompareUseCase,
    the('StorageService'),
  )
  register(
    'CreateNewCompareGroupUseCase',
    CreateNewCompareGroupUseCase,
    the('SubscriberService'),
    the('ToasterService'),
    the('AuthorizationService'),
  )
  register(
    'GetCompareGroupsListUseCase',
    GetCompareGroupsListUseCase,
    the('SubscriberService'),
    the('ToasterService'),
    the('AuthorizationService'),
  )
  register(
    'SavePropertiesToCompareGroupUseCase',
    SavePropertiesToCompareGroupUseCase,
    the('SubscriberService'),
    the('ToasterService'),
    the('AuthorizationService'),
  )
  register(
    'PageChangeUseCase',
    PageChangeUseCase,
    the('ListingSrRepository'),
    the('SrAnalyticsService'),
    the('ToasterService'),
  )
  register(
    'SendEnquiryUseCase',
    SendEnquiryUseCase,
    the('ListingSrRepository'),
    the('ToasterService'),
  )
  register(
    'ListingSrCacheService',
    ListingSrCacheService,
    the('SrCacheService'),
    the('SrAnalyticsService'),
    the('ListingSrRepository'),
  )
  register(
    'MapPanUseCase',
    MapPanUseCase,
    the('SrAnalyticsService'),
    the('geoSpatialService'),
    the('BoundingBoxService'),
    the('ToasterService'),
    the('ListingSrRepository'),
    the('RecentlyViewService'),
    the('ListingSrCacheService'),
  )
  register(
    'MapZoomOutUseCase',
    MapZoomOutUseCase,
    the('SrAnalyticsService'),
    the('geoSpatialService'),
    the('BoundingBoxService'),
    the('ToasterService'),
    the('ListingSrRepository'),
    the('RecentlyViewService'),
    the('ListingSrCacheService'),
  )
  register(
    'MapZoomInUseCase',
    MapZoomInUseCase,
    the('SrAnalyticsService'),
    the('geoSpatialService'),
    the('BoundingBoxService'),
    the('ToasterService'),
    the('ListingSrRepository'),
    the('RecentlyViewService'),
    the('ListingSrCacheService'),
  )
  register('MarkerClickUseCase', MarkerClickUseCase, the('RecentlyViewService'))
  register('BoundingBoxService', BoundingBoxService)
  register('geoSpatialService', GeoSpatialServiceImpl)
  register(
    'PrivacyOptInRepository',
    PrivacyOptInRepositoryImpl,
    the('HttpService'),
    the('ConfigService'),
  )
  register(
    'PrivacyOptInUseCase',
    PrivacyOptInUseCase,
    the('StorageService'),
    the('SubscriberService'),
    the('PrivacyOptInRepository'),
  )
}
