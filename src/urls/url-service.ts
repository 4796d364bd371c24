import { AgencyDetail, AgentDetail } from './agency-and-agent-detail-urls'
import { AgencySr, AgentSr } from './agent-and-agency-search-urls'
import { AiSearchResultUrl } from './ai-search-url'
import { Article } from './article-urls'
import { Auction } from './auction-urls'
import { ListingSr } from './listing-search-url'
import { LocationProfile } from './location-profile'
import { ProjectDetail } from './project-detail-url'
import { ProjectSr } from './project-search-url'
import { ListingDetail, PriceEstimator, TrackedPropertyDetail } from './property-urls'
import { SchoolCatchmentSr } from './school-search-url'
import { CommonHelpers } from './url-helpers'
import { UrlType } from './url-type'

/**
 * Page URLs of the web site, without scheme and host, to data and back. A reader gives nothing for
 * a URL of another page, so any URL may be offered to it.
 */
export const UrlService = {
  LocationProfiles: LocationProfile,
  Auctions: Auction,
  AgencyDetails: AgencyDetail,
  AgentDetails: AgentDetail,
  UrlType,
  PriceEstimator,
  CommonHelpers,
  ListingDetail,
  ListingSr,
  AgencySr,
  Article,
  ProjectDetail,
  ProjectSr,
  SchoolCatchmentSr,
  AgentSr,
  TrackedPropertyDetail,
  AiSearchResultUrl,
}
