export {
  EAccommodationType,
  EAnalyticsEventAction,
  EAnalyticsEventCategory,
  EAnalyticsEventName,
  EAnalyticsEventType,
  EAnalyticsTitleType,
  mapEventDimensions,
} from '#/analytics/events'
export {
  AffordabilitySearchAnalyticsService,
  AffordabilityTagsAnalyticsService,
} from './affordability/affordability-analytics'
export { AffordabilitySearchRepositoryImpl } from './affordability/affordability-repository'
export { AffordabilityListingCardMapper } from './affordability/listing-card-mapper'
export {
  RetrieveStatesUseCase,
  RetrieveSuburbsUseCase,
  RetrieveTouristRegionsUseCase,
  SuburbDetailUseCase,
} from './affordability/location-use-cases'
export { MapInteractionUseCase, MapMovementUseCase } from './affordability/map-use-cases'
export { AffordabilityMarkerClickUseCase } from './affordability/marker-click-use-case'
export { FilterType, MapMode } from './affordability/stepper-state'
export { useAffordabilityStepper } from './affordability/useAffordabilityStepper'
export { AgentAgencySearchUseCase } from './agents/agent-agency-search-use-case'
export {
  AgencyDetailRepositoryImpl,
  AgentProfileRepositoryImpl,
  FindAgentSearchRepositoryImpl,
  PropertyListingsRepositoryImpl,
  SendEnquiryRepositoryImpl,
} from './agents/agent-repositories'
export {
  SendAgencyEnquiryUseCase,
  SendAgentAgencyAppraisalUseCase,
  SendAgentEnquiryUseCase,
  SendAppraisalUseCase,
} from './agents/enquiry-use-cases'
export {
  EAgentAgencyTab,
  EEnquiryFromPage,
  EFindAgentEnquiryType,
  EGroupType,
} from './agents/enums'
export {
  AgencyProfileAnalytics,
  FindAgentAnalyticsService,
  FindAgentPageViewAnalyticsService,
  FindAgentSearchAnalyticsService,
} from './agents/find-agent-analytics'
export {
  AgencyPropertyListingsUseCase,
  AgentPropertyListingsUseCase,
  SeeMoreAgencyListingsUseCase,
  SeeMoreAgentListingsUseCase,
} from './agents/profile-listings-use-cases'
export { AgencyDetailUseCase, AgentProfileUseCase } from './agents/profile-use-cases'
export { SearchSuggestionUseCase } from './agents/search-suggestions'
export { SearchUseCase } from './agents/search-use-case'
export { useAgencyPropertyListings } from './agents/useAgencyPropertyListings'
export { useAgentPropertyListings } from './agents/useAgentPropertyListings'
export { usePropertySearchSuggestion } from './agents/usePropertySearchSuggestion'
export { useSearchSuggestion } from './agents/useSearchSuggestion'
export { AiSearchAnalyticsService } from './ai-search/ai-search-analytics-service'
export { AISearchRepositoryImpl } from './ai-search/ai-search-repository'
export {
  AiSearchUseCase,
  FeedbackUseCase,
  PopularSearchUseCase,
  SearchResultsUseCase,
} from './ai-search/ai-search-use-cases'
export { EAiSearchFeedback, EAiSearchPageType, EAiSearchResultCode } from './ai-search/records'
export { useAiSearchResults } from './ai-search/useAiSearchResults'
export { AnalyticsManagerService } from './analytics/analytics-manager-service'
export { EventStrategyRegistryService } from './analytics/event-strategy-registry'
export { ListingAnalyticsService } from './analytics/listing-analytics-service'
export {
  NewDevChildDetailAnalyticsService,
  NewDevParentDetailAnalyticsService,
} from './analytics/new-dev-detail-analytics-service'
export { NewDevHomeAnalyticsService } from './analytics/new-dev-home-analytics-service'
export { SrAnalyticsService } from './analytics/sr-analytics-service'
export { EntityTypeAnalyticsStrategyFactory } from './analytics/strategy-factory'
export { BorrowingCalculatorAnalyticsService } from './calculators/borrowing-calculator-analytics'
export {
  EApplicantType,
  EBorrowingRepaymentType,
  EIncomeCategory,
  EIncomeFrequency,
  EPropertyPurpose,
} from './calculators/borrowing-power/enums'
export {
  APRA_BUFFER,
  CREDIT_CARD_COMMITMENT_FACTOR,
  DEFAULT_LOAN_TERM,
  DEFAULT_MARKET_RATE,
  DEFAULT_MARKET_RATE_INVESTMENT,
  DTI_CAP,
  FREQUENCY_TO_ANNUAL,
  HEM_ADDITIONAL_DEPENDANT_COST,
  HEM_BASE_BENCHMARKS_2026,
  HEM_INCOME_MULTIPLIERS_2026,
  INCOME_SHADING,
  MAX_LOAN_AMOUNT,
  MEDICARE_LEVY,
  MIN_LOAN_AMOUNT,
  MINIMUM_ASSESSMENT_RATE,
  TAX_BRACKETS_2024_25,
} from './calculators/borrowing-power/rules'
export { useBorrowingPowerCalculator } from './calculators/borrowing-power/useBorrowingPowerCalculator'
export {
  BorrowingCalculatorRepositoryImpl,
  DeleteBorrowingMetricsUseCase,
  GetBorrowingMetricsUseCase,
  SaveBorrowingMetricsUseCase,
} from './calculators/borrowing-power-results'
export {
  ListingCalculatorAnalyticsService,
  OrbelCalculatorAnalyticsService,
} from './calculators/calculator-analytics'
export { CalculatorInteractionsUseCase } from './calculators/calculator-interactions-use-case'
export { validateDecimalNumber } from './calculators/decimal-input'
export {
  Broker,
  ECalculatorPageType,
  ERepaymentType,
  PropertyType,
} from './calculators/enums'
export { EBuyerType, EPropertyType } from './calculators/purchasing-power/enums'
export { PurchasingPowerRepositoryImpl } from './calculators/purchasing-power/purchasing-power-repository'
export { usePurchasingPower } from './calculators/purchasing-power/usePurchasingPower'
export {
  GetPurchasingPowerUseCase,
  SavePurchasingPowerUseCase,
} from './calculators/purchasing-power-results'
export {
  CalculatorRepositoryImpl,
  RepaymentCalculatorService,
} from './calculators/repayment-calculator'
export { useCalculatorInteractions } from './calculators/useCalculatorInteractions'
export { useEquityCalculator } from './calculators/useEquityCalculator'
export { usePurchasingPowerForPriceFilter } from './calculators/usePurchasingPowerForPriceFilter'
export {
  CreateNewCompareGroupUseCase,
  GetCompareGroupsListUseCase,
  SavePropertiesToCompareGroupUseCase,
} from './compare/compare-groups'
export {
  AddPropertyToCompareUseCase,
  RemoveAllPropertyFromCompareUseCase,
  RemovePropertyFromCompareUseCase,
} from './compare/compare-list'
export { useCompareListings } from './compare/useCompareListings'
export { PrivacyOptInRepositoryImpl, PrivacyOptInUseCase } from './consent/privacy-opt-in'
export { usePrivacyOptIn } from './consent/usePrivacyOptIn'
export { ServiceProvider, SharedServiceProvider, useServices, useSharedService } from './contexts'
export {
  ANALYTICS,
  debounceDelayKeys,
  deviceTypeLatLong,
  EAccessDeviceType,
  EAlertTypes,
  EAppsPageType,
  EAvmConfidence,
  EAvmConfidenceColor,
  ECookies,
  EFitMapToMarkers,
  EGridLevel,
  EGroupIcon,
  EGroupLabel,
  EGTMClassType,
  ELAScreen,
  ELeadsEnquiryPreferredContactMethod,
  EListingCategory,
  EListingPageType,
  EListingRank,
  ELocationGroupId,
  ELocationTypes,
  EModalType,
  EModuleType,
  EModuleTypeNew,
  ENotificationTypes,
  EPropertyImageSource,
  ESaveSearchFrequency,
  EStates,
  EToastMsg,
  existingCompareGroupHeading,
  generalCompareConfigureDetails,
  newCompareGroupHeading,
  selectedComparisonConfigures,
  storageKeys,
} from './enums'
export { PriceEstimatorService } from './estimates/price-estimator-service'
export {
  PropertyImageRepositoryImpl,
  PropertyImageService,
} from './estimates/property-image-service'
export { PropertyRepositoryImpl } from './estimates/property-repository'
export { usePropertyImage } from './estimates/usePropertyImage'
export { FeedbackRepositoryImpl } from './feedback/feedback-repository'
export { FeedbackService } from './feedback/feedback-service'
export { EFeedbackType } from './feedback/records'
export { useFeedback } from './feedback/useFeedback'
export * from './helpers'
export { AuthorizationService } from './listing/authorization-service'
export { InMemoryCacheService } from './listing/in-memory-cache-service'
export { ListingRepositoryImpl } from './listing/listing-repository'
export { ListingService } from './listing/listing-service'
export {
  NewDevDetailService,
  NewDevEnquiryFormRepoImpl,
  NewDevEnquiryFormService,
  NewDevHomeRepoImpl,
  NewDevHomeService,
  NewDevRepositoryImpl,
} from './listing/new-developments'
export {
  GovernmentPlaningAndZoneRepositoryImpl,
  GovernmentPlaningAndZoneService,
} from './listing/planning-zones'
export { RecentSearchService } from './listing/recent-search-service'
export { RecentlyViewService } from './listing/recently-view-service'
export { SrViewService } from './listing/sr-view-service'
export { useGovernmentPlaningAndZoneApiRequest } from './listing/useGovernmentPlaningAndZoneApiRequest'
export { BoundingBoxService } from './map/bounding-box-service'
export { ListingSrCacheService } from './map/listing-sr-cache-service'
export { MapGridService } from './map/map-grid-service'
export { MapPanUseCase } from './map/map-pan-use-case'
export { MapZoomInUseCase, MapZoomOutUseCase } from './map/map-zoom-use-cases'
export { MarkerClickUseCase } from './map/marker-click-use-case'
export { useListingSrMap } from './map/useListingSrMap'
export { useListingsByGridIds } from './map/useListingsByGridIds'
export { useMapPan, useMapZoom } from './map/useMapMoves'
export { useMarkerClick } from './map/useMarkerClick'
export { IMapService } from './ports'
export { PostSignUpAnalyticsImpl } from './profile/post-sign-up-analytics'
export { PostSignUpRepositoryImpl } from './profile/post-sign-up-repository'
export {
  DeletePreApprovalUseCase,
  DeletePurchasingPowerUseCase,
  GetFinanceUseCase,
  GetProfileUseCase,
  SaveIncomeUseCase,
  SavePreApprovalUseCase,
  SaveSituationGoalsUseCase,
  SaveStateLocationUseCase,
  UpdateProfileUseCase,
} from './profile/profile-use-cases'
export {
  EFrequencyType,
  EPreApprovalStatusType,
  EPreApprovalType,
  SubscriberSituationType,
} from './profile/records'
export { useGetStepperProgress } from './profile/useGetStepperProgress'
export { diContainer } from './registry'
export { ListingSrRepositoryImpl } from './search/listing-sr-repository'
export { ListingSrService } from './search/listing-sr-service'
export { LocationChangeUseCase } from './search/location-change-use-case'
export { PageChangeUseCase } from './search/page-change-use-case'
export { SaveSearchUseCase } from './search/save-search-use-case'
export { completeResults } from './search/search-answer'
export { OffSeeAllToggleUseCase, OnSeeAllToggleUseCase } from './search/see-all-use-cases'
export { ApplyFiltersUseCase, ApplySortUseCase } from './search/sort-and-filter-use-cases'
export { UrlServiceFactory } from './search/url-service-factory'
export { useListingSrFilters } from './search/useListingSrFilters'
export { useListingsByFilters } from './search/useListingsByFilters'
export { useLocationChange } from './search/useLocationChange'
export { usePageChange } from './search/usePageChange'
export { usePaginationInfo } from './search/usePaginationInfo'
export { useSeeAllToggle } from './search/useSeeAllToggle'
export { useFilters, useSort } from './search/useSortAndFilter'
export {
  getStateManager,
  listingSrReducer,
  StateManagementProvider,
  setStateManagementStrategy,
} from './state'
export { DeleteNoteUseCase, SaveNoteUseCase } from './subscriber/note-use-cases'
export { SendEnquiryUseCase } from './subscriber/send-enquiry-use-case'
export { AddShortlistUseCase, RemoveShortlistUseCase } from './subscriber/shortlist-use-cases'
export { SubscriberRepositoryImpl } from './subscriber/subscriber-repository'
export { SubscriberService } from './subscriber/subscriber-service'
export { useNote } from './subscriber/useNote'
export { useNoteApiRequest } from './subscriber/useNoteApiRequest'
export { useRecentlyViewedProperties } from './subscriber/useRecentlyViewedProperties'
export { useSendEnquiry } from './subscriber/useSendEnquiry'
export { useShortListAndNoteChange } from './subscriber/useShortListAndNoteChange'
export { useListingSrShortlist, useShortlist } from './subscriber/useShortlist'
export { useShortlistApiRequest } from './subscriber/useShortlistApiRequest'
export { useSubscriberInfo } from './subscriber/useSubscriberInfo'
export {
  ESuburbTrendGrowthTrend,
  ESuburbTrendPropertyType,
  ESuburbTrendSaleMethod,
} from './suburb-trends/records'
export {
  SuburbTrendFilterUseCase,
  SuburbTrendRepository,
} from './suburb-trends/suburb-trend-repository'
export { useSuburbTrend } from './suburb-trends/useSuburbTrend'
export { EClHistoryTransactionType, EFollowPropertyRelationship } from './tracking/records'
export {
  TrackPropertyDetailRepository,
  TrackPropertyRepository,
} from './tracking/tracking-repositories'
export {
  GetAllTrackedPropertiesUseCase,
  GetTrackPropertyDetailUseCase,
  RemoveTrackPropertyUseCase,
} from './tracking/tracking-use-cases'
export { useAddTrackProperty } from './tracking/useAddTrackProperty'
