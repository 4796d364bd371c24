import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { Loose, Maybe } from '#/core/records/api-record'
import { apiConstants } from '#/shell/configuration'
import { handleToast } from '#/shell/toasts'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY, FONT_WEIGHT, MAX_LENGTH_FOR_SEARCH } from '#/theme/device-constants'
import { fontScale } from '#/theme/scaling'
import { EAgencySrSortTypes, EAgentSrSortTypes, ESaleMethod, UrlService } from '#/urls'

export {
  convertUnifiedSearchResponse,
  ELocationType,
  getMultiSearchEnabled,
  isCurrentLocationSelected,
  renderSearchAddress,
  type SuggestionRow,
} from './search-locations'

/** The tabs of the results screen. */
export const EListingSrTabs = {
  listTab: 'listTab',
  auctionTab: 'auctionTab',
  inspectionTab: 'inspectionTab',
} as const
export type EListingSrTabs = (typeof EListingSrTabs)[keyof typeof EListingSrTabs]

export const LIST_DATA_PER_PAGE = 25
export const INSPECTION_AUCTION_DATA_PER_PAGE = 20
export const AGENCY_DATA_PER_PAGE = 10
export const AGENT_DATA_PER_PAGE = 10
/** Lists load no page after this one. */
export const LAST_PAGE = 4
export const MAX_PAGE_AGENT_AGENCY = 4

export const AGENCY_SORT_OPTIONS = [
  { label: 'Recommended', value: EAgencySrSortTypes.recommended },
  { label: 'Sold', value: EAgencySrSortTypes.sold },
]

export const AGENT_SORT_OPTIONS = [
  { label: 'Recommended', value: EAgentSrSortTypes.recommended },
  { label: 'Sold', value: EAgentSrSortTypes.sold },
  { label: 'Median sold price', value: EAgentSrSortTypes.medianSoldPrice },
  { label: 'Median days on market', value: EAgentSrSortTypes.medianDaysOnMarket },
  { label: 'Total sales', value: EAgentSrSortTypes.totalSales },
]

export const screenOptionsForAllStacks = {
  headerShadowVisible: false,
  headerTintColor: AppColors.blackColor,
  headerTitleStyle: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontWeight: FONT_WEIGHT.FW_600,
    fontSize: fontScale(15),
  },
  contentStyle: { backgroundColor: AppColors.white },
  headerBackButtonDisplayMode: 'minimal',
} satisfies NativeStackNavigationOptions

export const headerHiddenConfig = { headerShown: false } satisfies NativeStackNavigationOptions

export const isSaveSearchDisabled = (
  filter: Maybe<Loose<{ saleMethod: string | readonly string[] }>>,
  tab: string,
): boolean =>
  tab !== EListingSrTabs.listTab || Boolean(filter?.saleMethod?.includes(ESaleMethod.sold))

/** Whether the text is too long to be searched for; the user has been told then. */
export function handleSearchTextLength(text: string): boolean {
  const isTooLong = text.length > MAX_LENGTH_FOR_SEARCH
  if (isTooLong) {
    handleToast(`Search text exceeds maximum length of ${MAX_LENGTH_FOR_SEARCH} characters`, false)
  }
  return isTooLong
}

/** Where the listings of surrounding suburbs begin among all that are loaded. */
export function getSurroundingListingStartIndex(
  startIndex: number,
  currentStartIndex: number,
  pageLevel: number,
  loadedCount: number,
): number {
  if (pageLevel === 1) return startIndex
  return startIndex > 0 ? loadedCount + startIndex : currentStartIndex
}

/** The web page of a new development, or of one home in it. */
export function getShareAddressURL(
  project: Maybe<
    Loose<{
      id: number
      state: string
      suburbName: string
      postcode: string
      projectSlug: string
      parentDetailLink: string
    }>
  >,
): string {
  if (!project) return ''
  const page = {
    state: project.state ?? '',
    suburbName: project.suburbName ?? '',
    postcode: project.postcode ?? '',
    projectSlug: project.projectSlug ?? '',
  }
  const path = project.parentDetailLink
    ? UrlService.ProjectDetail.getUrlFromProjectChildDetailData({ ...page, id: project.id ?? 0 })
    : UrlService.ProjectDetail.getUrlFromProjectDetailData(page)
  return `${apiConstants.brixApiUrl}${path}`
}
