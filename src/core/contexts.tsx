import { createContext, type ReactNode, useContext } from 'react'
import { diContainer, type Service } from './registry'

/** The keys under which screens find the search services, with their names in the registry. */
const searchServices = {
  priceEstimatorService: 'PriceEstimatorService',
  listingSrService: 'ListingSrService',
  geoSpatialService: 'geoSpatialService',
  listingSrRepository: 'ListingSrRepository',
  srAnalyticsService: 'SrAnalyticsService',
  srCacheService: 'SrCacheService',
  listingSrServiceWithNullAnalyticsService: 'ListingSrServiceWithNullAnalyticsService',
  nullListingSrAnalyticsService: 'NullListingSrAnalyticsService',
  boundingBoxService: 'BoundingBoxService',
  srViewService: 'SrViewService',
  analyticsManagerService: 'AnalyticsManagerService',
  locationChangeUseCase: 'LocationChangeUseCase',
  saveSearchUseCase: 'SaveSearchUseCase',
  addShortlistUseCase: 'AddShortlistUseCase',
  removeShortlistUseCase: 'RemoveShortlistUseCase',
  deleteNoteUseCase: 'DeleteNoteUseCase',
  saveNoteUseCase: 'SaveNoteUseCase',
  filtersUseCase: 'ApplyFiltersUseCase',
  sortUseCase: 'ApplySortUseCase',
  pageChangeUseCase: 'PageChangeUseCase',
  addPropertyToCompareUseCase: 'AddPropertyToCompareUseCase',
  removePropertyFromCompareUseCase: 'RemovePropertyFromCompareUseCase',
  removeAllPropertiesFromCompareUseCase: 'RemoveAllPropertyFromCompareUseCase',
  savePropertiesToCompareGroupUseCase: 'SavePropertiesToCompareGroupUseCase',
  createNewCompareGroupUseCase: 'CreateNewCompareGroupUseCase',
  getCompareGroupsListUseCase: 'GetCompareGroupsListUseCase',
  offSeeAllToggleUseCase: 'OffSeeAllToggleUseCase',
  onSeeAllToggleUseCase: 'OnSeeAllToggleUseCase',
  sendEnquiryUseCase: 'SendEnquiryUseCase',
  mapPanUseCase: 'MapPanUseCase',
  mapZoomInUseCase: 'MapZoomInUseCase',
  mapZoomOutUseCase: 'MapZoomOutUseCase',
  markerClickUseCase: 'MarkerClickUseCase',
} as const

/** The same for the services that all screens share. */
const sharedServices = {
  storageService: 'StorageService',
  navigationService: 'NavigationService',
  httpService: 'HttpService',
  subscriberService: 'SubscriberService',
  GovernmentPlaningAndZoneService: 'GovernmentPlaningAndZoneService',
  authorizedService: 'AuthorizationService',
  toasterService: 'ToasterService',
  listingService: 'ListingService',
  propertyImageRepository: 'PropertyImageRepository',
  propertyImageService: 'PropertyImageService',
  analyticsService: 'AnalyticsService',
  configService: 'ConfigService',
  listingAnalyticsService: 'ListingAnalyticsService',
  repaymentCalculatorService: 'RepaymentCalculatorService',
  listingCalculatorAnalyticsService: 'ListingCalculatorAnalyticsService',
  orbelCalculatorAnalyticsService: 'OrbelCalculatorAnalyticsService',
  recentSearchService: 'RecentSearchService',
  PrivacyOptInUseCase: 'PrivacyOptInUseCase',
  PrivacyOptInRepository: 'PrivacyOptInRepository',
  feedbackService: 'FeedbackService',
  feedbackRepository: 'FeedbackRepository',
} as const

type NamedServices = Readonly<Record<string, string>>
type Found<Names extends NamedServices> = { readonly [Key in keyof Names]: Service<Names[Key]> }

/** Each service is built when a screen first takes it out. */
const find = <Names extends NamedServices>(names: Names) =>
  Object.defineProperties(
    {},
    Object.fromEntries(
      Object.entries(names).map(([key, name]) => [
        key,
        { enumerable: true, get: () => diContainer.get(name) },
      ]),
    ),
  ) as Found<Names>

export const ServiceContext = createContext<Found<typeof searchServices> | undefined>(undefined)
export const SharedContext = createContext<Found<typeof sharedServices> | undefined>(undefined)

export function ServiceProvider({ children }: { children?: ReactNode }) {
  return <ServiceContext value={find(searchServices)}>{children}</ServiceContext>
}

export function SharedServiceProvider({ children }: { children?: ReactNode }) {
  return <SharedContext value={find(sharedServices)}>{children}</SharedContext>
}

export function useServices() {
  const services = useContext(ServiceContext)
  if (!services) throw new Error('useServices must be used within a ServiceProvider')
  return services
}

export function useSharedService() {
  const services = useContext(SharedContext)
  if (!services) throw new Error('useSharedService must be used within a ServiceProvider')
  return services
}
