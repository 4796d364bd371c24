export type { AgentOrAgencySrData } from './agent-and-agency-search-urls'
export type { AuctionSearchData } from './auction-urls'
export * from './enums'
export {
  cleanSaleMethodsArray,
  isLocationValid,
  type ListingSrData,
  type SearchLocation,
} from './listing-search-data'
export { ListingPriceTextService } from './map-pin-price'
export { PreviousUrlService } from './older/previous-url-service'
export * from './page-types'
export type { LocationProfileData } from './profile-data-from-url'
export type { ProjectDetailData } from './project-detail-url'
export { CommonHelpers } from './url-helpers'
export { UrlService } from './url-service'
