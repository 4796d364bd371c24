import { PropertyDetails, type PropertyLocation } from './property-details'
import { decodeQueryParams, encodeQueryParams, splitUrl } from './query-params'
import { slugify } from './slugs'
import { UrlType } from './url-type'
import { toWholeNumber } from './whole-numbers'

export type PriceEstimatorData = {
  streetAddressWithSuburb: string
  state: string
  postcode: string
  /** Names the property to the estimate page. */
  seoSlug: string
}

export type ListingDetailData = {
  listingId: number
  /** Missing when the street is hidden. */
  streetAddress?: string
  state: string
  suburbName: string
  postcode: string
}

const baseUrl = '/property/'

export const PriceEstimator = {
  baseUrl,

  getDataFromUrl(url: string): PriceEstimatorData | undefined {
    if (!UrlType.isPriceEstimatorSearchResult(url)) return undefined
    const property = PropertyDetails.getCommonDataFromOrbelAndListingDetailsUrl(url)
    if (!property?.streetAddress) return undefined
    const { streetAddress, suburb, state, postcode } = property
    return {
      streetAddressWithSuburb: `${streetAddress}, ${suburb}`,
      seoSlug: `${slugify(streetAddress)}-${slugify(suburb)}-${state}-${postcode}`,
      state,
      postcode,
    }
  },

  getUrlFromData(data: PropertyLocation & { streetAddress: string | null | undefined }): string {
    const location = PropertyDetails.getCommonLocationUrlForOrbelAndListingDetails(data)
    return `${baseUrl}${location}${slugify(data.streetAddress)}/`
  },
}

export const ListingDetail = {
  baseUrl,

  getDataFromListingDetailUrl(url: string): ListingDetailData | undefined {
    if (!UrlType.isPropertyDetails(url)) return undefined
    const property = PropertyDetails.getCommonDataFromOrbelAndListingDetailsUrl(url)
    if (!property?.listingId) return undefined
    const { listingId, streetAddress, state, suburb, postcode } = property
    return { listingId, streetAddress, state, suburbName: suburb, postcode }
  },

  getUrlFromListingDetailData(
    data: PropertyLocation & {
      listingId: number
      streetAddress?: string | null
      isStreetHidden?: boolean | null
    },
  ): string {
    const location = PropertyDetails.getCommonLocationUrlForOrbelAndListingDetails(data)
    const street = data.isStreetHidden ? '' : slugify(data.streetAddress)
    return `${baseUrl}${location}${street ? `${street}-` : ''}${data.listingId}/`
  },
}

const trackedPropertyBaseUrl = '/account/track-properties/details/'

export const TrackedPropertyDetail = {
  baseUrl: trackedPropertyBaseUrl,

  getDataFromTrackedPropertyDetailUrl(url: string): { trackId: number } | undefined {
    if (!UrlType.isTrackedPropertyDetail(url)) return undefined
    const trackId = toWholeNumber(decodeQueryParams(splitUrl(url).query)?.trackId)
    return trackId === undefined ? undefined : { trackId }
  },

  getUrlFromTrackedPropertyDetailData: ({ trackId }: { trackId: number }) =>
    `${trackedPropertyBaseUrl}${encodeQueryParams({ trackId })}`,
}
