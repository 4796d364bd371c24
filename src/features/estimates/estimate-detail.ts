import { EToastMsg } from '#/core/enums'
import type { OrbelDetailRecord, PartnerDisclaimer } from '#/core/records'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { EDisclaimerPageType, partnerDisclaimerAPI } from '#/shell/partner-disclaimer'
import { get, post } from '#/shell/requests'
import { ImageLocationHeight, WIDTH } from '#/theme/device-constants'
import { checkIsEstimationAvailable, isShowEstimationInfo } from '#/ui/display/estimate-display'
import { normalizeStateName } from '#/ui/display/formats'
import {
  priceEstimationAlternatePageViewPost,
  priceEstimationNotFoundPageViewPost,
} from './estimate-analytics'
import type { EstimationDetailsParams } from './estimate-params'

type Result = { error: null; data: OrbelDetailRecord } | { error: string; data: null }

const notFound: Result = { error: EToastMsg.listingNotFound, data: null }

/** What is known about a home. */
export async function getPriceEstimationDetail({
  seoSlug,
}: Pick<EstimationDetailsParams, 'seoSlug'>): Promise<Result> {
  try {
    const { data: answer, status } = await get<{ data?: OrbelDetailRecord | null }>(
      MobileApiEndpoints.orbelDetail,
      { map_width: 375, map_height: ImageLocationHeight, seo_slug: seoSlug },
    )
    const record = answer?.data ?? {}
    if (status !== 200 || Object.keys(record).length === 0) {
      priceEstimationNotFoundPageViewPost()
      return notFound
    }
    if (record.isAlternatePage) priceEstimationAlternatePageViewPost(record)
    return { error: null, data: record }
  } catch {
    return { error: EToastMsg.somethingWrongTryLater, data: null }
  }
}

/** The texts that the partner behind an estimate wants beside it: no page waits for them. */
export async function getDisclaimer(
  record: OrbelDetailRecord,
): Promise<PartnerDisclaimer | undefined> {
  const isDue = checkIsEstimationAvailable(record) || isShowEstimationInfo(record)
  if (!record.state || !isDue) return undefined
  const state = normalizeStateName(record.state)
  return partnerDisclaimerAPI(EDisclaimerPageType.orbelDetail, state)
}

/** The address of a picture of the map around a home; the empty text when the server refuses. */
export async function getLocationImage({
  location,
}: Pick<OrbelDetailRecord, 'location'>): Promise<string | undefined> {
  if (!location?.lat || !location.lon) return undefined
  try {
    const { data, status } = await post<{ success?: boolean; data?: string }>(
      MobileApiEndpoints.staticMap,
      {
        markerCoordinates: [[Number(location.lon), Number(location.lat)]],
        mapWidth: String(Math.round(WIDTH)),
        mapHeight: String(ImageLocationHeight),
      },
    )
    return (status === 200 && data.success && data.data) || ''
  } catch (error) {
    logError({ error, eventName: '/estimation/getLocationImage' })
    return undefined
  }
}
