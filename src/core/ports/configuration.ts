import type { ERepaymentType } from '../calculators/enums'

/** What the core and the features above it ask the API for. */
export type ApiPathName =
  | 'searchListingsByLocation'
  | 'dynamicPropertyImage'
  | 'subscriberShortlistFollowProperties'
  | 'listingsByIds'
  | 'listingsByBBox'
  | 'listingUrlForOrbelProperty'
  | 'shortlistListings'
  | 'addEditNote'
  | 'fetchGroups'
  | 'saveListingsForComparison'
  | 'sentInquiryToAgent'
  | 'recentlyViewed'
  | 'filterResultsSummary'
  | 'newDevParentDetailPage'
  | 'newDevChildDetailPage'
  | 'enquiryForm'
  | 'saveSearchListingSrPage'
  | 'notificationSettings'
  | 'findPropertySearchSuggestion'
  | 'orbelAppraisalEnquiry'
  | 'newDevHomePage'
  | 'findAgentSearchSuggestion'
  | 'agencyDetail'
  | 'agentSearchResult'
  | 'agencySearchResult'
  | 'agentDetail'
  | 'agentListings'
  | 'agencyListings'
  | 'sendEnquiry'
  | 'sendAgentEnquiry'
  | 'govPlaningAndZones'
  | 'sendAgentAgencyAppraisal'
  | 'suburbTrends'
  | 'trackPropertyDetail'
  | 'trackProperty'
  | 'affordabilitySearchCities'
  | 'affordabilitySearchTouristRegions'
  | 'affordabilitySearchSuburbs'
  | 'affordabilitySearchSuburbTrendsAndListings'
  | 'saveBorrowingPowerMetrics'
  | 'deleteBorrowingPowerMetrics'
  | 'getProfile'
  | 'getFinances'
  | 'saveIncomeDetails'
  | 'savePreApproval'
  | 'saveIncome'
  | 'saveStateLocation'
  | 'saveSituationGoals'
  | 'updateProfile'
  | 'saveEquityCalculatorMetrics'
  | 'getBorrowingPowerMetrics'
  | 'getFeedbackConfig'
  | 'submitFeedback'
  | 'submitComment'
  | 'getPurchasingPowerMetrics'
  | 'savePurchasingPowerMetrics'
  | 'deletePreApproval'
  | 'deletePurchasingPower'

/** Only a client that offers the free-text search has these. */
export type AiSearchPathName = 'aiSearchResult' | 'aiPopularSearches' | 'aiSearchFeedback'

/** Relative to the API's root, without a leading slash. */
export type ApiPaths = Readonly<
  Record<ApiPathName, string> & Partial<Record<AiSearchPathName, string>>
>

export interface AppConfig {
  readonly pindleAPI: string
  readonly domainUrl: string
  /** Where the pictures of listings, estimates and projects lie. */
  readonly imagePath: string
  /** Where street and satellite pictures lie. */
  readonly googleApiImagePath: string
  readonly mapBox_primary_key: string
  readonly suburbLargeGridId: string
  readonly mapbox_suburb_large_grid_id: string
  readonly repaymentCalculator: {
    readonly interestRate: string
    readonly investmentInterestRate: string
    readonly interestOnlyRate: string
    readonly investmentInterestOnlyRate: string
    readonly loanTerm: string
    readonly repaymentType: ERepaymentType
    readonly deposit: number
    readonly minPropertyPrice: number
    readonly maxPropertyPrice: number
    readonly minInterestRate: number
    readonly maxInterestRate: number
  }
  readonly theme: { readonly color: MarkerColors }
}

type MarkerColors = Readonly<
  Record<'atPrimary' | 'atJordyBlue300' | 'atWhite' | 'atSlate400' | 'atBlack', string>
>

export interface ConfigPort {
  getAppConfig(): AppConfig
  getApiPaths(): ApiPaths
}
