import { createAsyncThunk } from '@reduxjs/toolkit'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { get } from '#/shell/requests'
import { RouteNames } from '#/shell/routes'
import type { AppDispatch } from '#/shell/store'
import { getListingDetailsinfo } from '#/ui/display/address-display'
import { ELocationType } from '#/ui/search/search-navigation'
import { UrlService } from '#/urls'
import type { RecentSearchRecord } from './recent-search-texts'
import type { ChosenLocation } from './search-input'

/** The page of one home or new development, and its address on the web site. */
type PlacePage = { url: string } & (
  | { screenName: typeof RouteNames.listingDetails; params: { listingId: number } }
  | { screenName: typeof RouteNames.pageEstimationDetails; params: ChosenLocation }
  | {
      screenName: typeof RouteNames.projectProfileDetails
      params: { isChild: false; projectData: object | undefined }
    }
)

const noPage = { screenName: '', params: {}, url: '' } as const

/** Whether a suggestion is one home or new development, which has a page of its own. */
export const hasOwnPage = ({ locationType, seoSlug }: ChosenLocation): boolean =>
  locationType === ELocationType.property ||
  locationType === ELocationType.projects ||
  Boolean(seoSlug)

/** What a picked home or new development opens. A home without a live listing has its estimate. */
export async function findPlacePage(
  place: ChosenLocation,
  dispatch: AppDispatch,
  prefersEstimate = false,
): Promise<PlacePage> {
  if (place.locationType === ELocationType.projects && !place.seoSlug) {
    const url = getProjectUrl(place)
    const projectData = UrlService.ProjectDetail.getDataFromProjectDetailUrl(url)
    return getProjectPage(url, projectData)
  }
  if (prefersEstimate && place.seoSlug) return getEstimatePage(place)
  return (await findListingPage(place, dispatch)) ?? getEstimatePage(place)
}

/** What a home or new development among the recent searches opens; an empty name opens nothing. */
export async function onRecentSearchPropertyClick(
  { locations, pageUrl }: Pick<RecentSearchRecord, 'locations' | 'pageUrl'>,
  dispatch: AppDispatch,
): Promise<PlacePage | typeof noPage> {
  try {
    const [place] = locations ?? []
    if (place?.projectSlug) return getProjectPage(getProjectUrl(place), place)
    const wasListed = Boolean(getListingDetailsinfo(pageUrl)?.listingid)
    if (place?.seoSlug && !wasListed) return getEstimatePage(place)
    if (place?.locationType !== ELocationType.property) return noPage
    return (await findListingPage(place, dispatch)) ?? getEstimatePage(place)
  } catch (error) {
    logError({ error, eventName: '/propertySearch/onRecentSearchPropertyClick' })
    return noPage
  }
}

const getProjectUrl = (place: ChosenLocation) =>
  UrlService.ProjectDetail.getUrlFromProjectDetailData({
    ...addressOf(place),
    projectSlug: place.projectSlug ?? '',
  })

const getProjectPage = (url: string, projectData: object | undefined): PlacePage => ({
  screenName: RouteNames.projectProfileDetails,
  params: { isChild: false, projectData },
  url,
})

const getEstimateUrl = (place: ChosenLocation) =>
  UrlService.PriceEstimator.getUrlFromData(addressOf(place))

/** Not every address comes with the name of its estimate, which is made of it. */
export const withSeoSlug = <Place extends ChosenLocation>(place: Place): Place => ({
  ...place,
  seoSlug:
    place.seoSlug ?? UrlService.PriceEstimator.getDataFromUrl(getEstimateUrl(place))?.seoSlug,
})

const getEstimatePage = (place: ChosenLocation): PlacePage => ({
  screenName: RouteNames.pageEstimationDetails,
  params: withSeoSlug(place),
  url: getEstimateUrl(place),
})

/** Asks for the listing of an address. The answer's `data` is its page, when it is on the market. */
const propertyMarketDecider = createAsyncThunk(
  'homeScreen/propertyMarketDecider',
  async (gnafId: string): Promise<{ data?: string | null } | undefined> => {
    try {
      const { data, status } = await get<{ data?: string | null }>(
        MobileApiEndpoints.propertyMarketDecider,
        { gnafId },
      )
      return status === 200 && data ? data : undefined
    } catch {
      return undefined
    }
  },
)

async function findListingPage(
  place: ChosenLocation,
  dispatch: AppDispatch,
): Promise<PlacePage | undefined> {
  const answer = await dispatch(propertyMarketDecider(place.gnafId ?? '')).unwrap()
  const listingId = getListingDetailsinfo(answer?.data)?.listingid
  if (!listingId) return undefined
  const address = { ...addressOf(place), listingId }
  return {
    screenName: RouteNames.listingDetails,
    params: { listingId },
    url: UrlService.ListingDetail.getUrlFromListingDetailData(address),
  }
}

const addressOf = ({ streetAddress, suburbName, state, postcode }: ChosenLocation) => ({
  streetAddress,
  suburbName,
  state,
  postcode,
})
