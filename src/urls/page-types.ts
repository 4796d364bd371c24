/** Kinds of pages of the web site. The misspelt names are those that the whole app uses. */
export const EResiPageType = {
  ListignSearchResult: 'listing-search-result',
  AgencyListignSearchResult: 'agency-listing-search-result',
  InspectionListignSearchResult: 'inspection-listing-search-result',
  AuctionListignSearchResult: 'auction-listing-search-result',
  MapListignSearchResult: 'map-listing-search-result',
  BuyLanding: 'buy-landing-page',
  SoldLanding: 'sold-landing-page',
  RentLanding: 'rent-landing-page',
  PropertyDetail: 'property-details',
  TrackedPropertyDetail: 'tracked-property-detail',
  ProfileLandingPage: 'profile-landing-page',
  StateProfile: 'state-profile-page',
  CityProfile: 'city-profile-page',
  RegionProfile: 'region-profile-page',
  SuburbProfile: 'suburb-profile-page',
  StreetProfile: 'street-profile-page',
  FindAgentLanding: 'find-agent-landing-page',
  AgentDetail: 'agent-detail-page',
  AgencySearchResult: 'agency-search-result-page',
  AgencyDetail: 'agency-detail-page',
  AuctionLanding: 'auction-landing-page',
  AuctionSearchResult: 'auction-search-result-page',
  AuctionMultipleSearchResult: 'auction-multiple-search-result-page',
  PriceEstimatorLanding: 'price-estimator-landing-page',
  PriceEstimatorSearchResult: 'price-estimator-result-page',
  ProjectLanding: 'project-landing-page',
  ProjectDetail: 'project-Detail-page',
  ProjectChildDetail: 'project-child-detail-page',
  ProjectSr: 'project-sr-page',
  LgaProfile: 'lga-profile-page',
  SchoolCatchmentLanding: 'school-catchment-landing-page',
  SchoolCatchmentSr: 'school-catchment-sr-page',
  AgentsSearchResult: 'agents-search-result',
  AgenciesSearchResult: 'agencies-search-result',
  AiSearchResult: 'ai-search-result',
} as const
/**
 * The union of the values, not of the keys: 'listing-search-result' fits, 'ListignSearchResult'
 * does not. It rests on the const assertion above, without which the values would widen to string
 * and any text would pass. A new entry joins the union by itself. Compare through the constant
 * rather than retyping the text, since the values follow no single pattern: ProjectDetail is
 * 'project-Detail-page' with a capital D, and some values end in -page while others do not.
 */
export type EResiPageType = (typeof EResiPageType)[keyof typeof EResiPageType]

/** Which list a school's search shows. */
export const ESchoolCatchmentSrPageType = {
  listing: 'listing',
  inspection: 'inspection',
  auction: 'auction',
  project: 'project',
} as const
/**
 * Key and value are the same word here, so a plain 'auction' fits this type, while EResiPageType
 * takes only its longer texts, such as 'auction-landing-page'.
 */
export type ESchoolCatchmentSrPageType =
  (typeof ESchoolCatchmentSrPageType)[keyof typeof ESchoolCatchmentSrPageType]
