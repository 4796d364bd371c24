import { Dimensions } from 'react-native'
import { EToastMsg } from '#/core/enums'
import type { ListingDetailRecord } from '#/core/records'
import { unlessEmpty } from '#/core/records'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { EDisclaimerPageType, partnerDisclaimerAPI } from '#/shell/partner-disclaimer'
import { get } from '#/shell/requests'
import { getDeviceIP } from '#/shell/session'
import { ImageLocationHeight } from '#/theme/device-constants'
import { normalizeStateName } from '#/ui/display/formats'
import {
  listingDetailsPageNotFoundViewPost,
  listingDetailsPageViewPost,
  listingHomeEnergyView,
  locationInSearchResultTrackEvent,
} from './listing-analytics'

export const EEnergyRating = {
  POOR: 'poor',
  AVERAGE: 'average',
  GOOD: 'good',
  EXCELLENT: 'excellent',
  OUTSTANDING: 'outstanding',
} as const
export type EEnergyRating = (typeof EEnergyRating)[keyof typeof EEnergyRating]

export const EDescriptionTab = {
  propertyDescription: 'Property Description',
  insights: 'Insights',
} as const
export type EDescriptionTab = (typeof EDescriptionTab)[keyof typeof EDescriptionTab]

type Result = { error: null; data: ListingDetailRecord } | { error: string; data: null }

const notFound: Result = { error: EToastMsg.listingNotFound, data: null }

/** The listing of that id; withdrawn and leased ones come without analytics. */
export async function getPropertyDetails(
  listingId: number | string,
  pageUrl: string | undefined,
  token: string,
): Promise<Result> {
  try {
    const mapSize = {
      mapWidth: String(Math.round(Dimensions.get('window').width)),
      mapHeight: String(ImageLocationHeight),
    }
    const { data: answer, status } = await get<{
      data?: ListingDetailRecord
      redirectUrl?: string
    }>(`${MobileApiEndpoints.listingDetails}${listingId}`, mapSize, {
      'x-forwarded-for': await getDeviceIP(),
      'brix-token': token,
    })
    const listing = unlessEmpty(answer?.data)
    if (status !== 200 || answer.redirectUrl || !listing) return notFound
    if (listing.withdrawnOrLeasedDetails) listingDetailsPageNotFoundViewPost(pageUrl)
    else trackListing(listing)
    return { error: null, data: listing }
  } catch (error) {
    // A refused request has told the user already.
    if (error instanceof Error) logError({ error, eventName: '/ListingDetails/getPropertyDetails' })
    return isGone(error) ? notFound : { error: EToastMsg.somethingWrongTryLater, data: null }
  }
}

/** What the sheets far down on the page of a listing say: the page does not wait for it. */
export const getListingDisclaimers = ({ state }: Pick<ListingDetailRecord, 'state'>) =>
  partnerDisclaimerAPI(EDisclaimerPageType.listingDetail, normalizeStateName(state ?? ''))

const isGone = (failure: unknown) =>
  typeof failure === 'object' &&
  failure !== null &&
  'status' in failure &&
  (failure.status === 404 || failure.status === 301)

function trackListing(listing: ListingDetailRecord) {
  listingDetailsPageViewPost(listing)
  locationInSearchResultTrackEvent(listing)
  if (listing.showHomeEnergyScore && listing.homeEnergyScore) listingHomeEnergyView(listing)
}
