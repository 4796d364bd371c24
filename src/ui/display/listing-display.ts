import type { ChildcareService } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import { apiConstants } from '#/shell/configuration'
import { ConstImages } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { CommonHelpers, EListingStatus, ESaleMethod } from '#/urls'
import { getHeroImageWhenNoImagesAvailable } from '../pictures/listing-pictures'
import { type AustralianZone, type Moment, momentIn } from './australian-time'
import { isValidString, type ListingAddress } from './common-helpers'
import { type EstimateRecord, showFormattedPrice } from './estimate-display'
import { dayjs } from './utc-dates'

export { showPropertyReview } from '../pictures/listing-pictures'

/** The transactions in a property's history. */
export const ETransactionStatus = {
  Unknown: 0,
  Sale: 1,
  Sold: 2,
  Lease: 3,
  Leased: 4,
  Withdrawn: 5,
} as const
export type ETransactionStatus = (typeof ETransactionStatus)[keyof typeof ETransactionStatus]

/** Estimates stand among the listings of saved and recently viewed items. */
export function getPropertyPrice(
  item: Maybe<EstimateRecord & Loose<{ itemType: string; status: string; priceText: string }>>,
): string | null {
  if (!item) return null
  if (item.itemType === 'orbelProperties') return showFormattedPrice(item)
  if (item.status === null) return null
  if (item.status === EListingStatus.comingSoon) return AppStrings.comingSoon
  return item.priceText ?? null
}

export function getSaleMethodType(
  listing: Maybe<Loose<{ status: string; saleMethod: string }>>,
): string | null {
  if (!listing || listing.status === null) return null
  const { saleMethod } = listing
  return saleMethod && saleMethod !== ESaleMethod.sold ? ` ${AppStrings.for} ${saleMethod}` : ''
}

type LabelledStatistics = Loose<{ Labels: readonly unknown[] }>

export function isMeetTheNeighborsAvailable(
  statistics: Maybe<
    Loose<{
      Occupation: LabelledStatistics
      AgeGroup: LabelledStatistics
      Households: unknown
      Occupancy: unknown
    }>
  >,
): boolean | null {
  if (!statistics) return null
  const { Occupation, AgeGroup, Households, Occupancy } = statistics
  return Boolean(Occupation?.Labels?.length && AgeGroup?.Labels?.length && Households && Occupancy)
}

export const handlesuburbName = (name: unknown): string =>
  typeof name === 'string' ? `${name} ${AppStrings.suburbtrends}` : AppStrings.suburbtrends

export function getAgentContact(
  agent: Maybe<Loose<{ phone: string; mobile: string; isMobileHidden: boolean }>>,
): string | null {
  return (agent?.isMobileHidden && agent.phone) || agent?.mobile || null
}

/** API times are the clock's at the property, so they are written as they stand. */
function formatAsWritten(text: unknown, format: string): string | null {
  const time = isValidString(text) ? dayjs.utc(text) : undefined
  return time?.isValid() ? time.format(format) : null
}

export const renderInspectionDayDate = (text: unknown): string | null =>
  formatAsWritten(text, 'dddd, D MMMM YYYY')

export const renderAuctionDayDate = renderInspectionDayDate

export function renderInspectionTime(start: unknown, end: unknown): string | null {
  const from = formatAsWritten(start, 'h:mm a')
  const to = formatAsWritten(end, 'h:mm a')
  return from && to ? `${from} - ${to}` : null
}

export const getDateAndTime = (date: Moment, format: string): string => dayjs(date).format(format)

/** The one-line address of calendar events. */
export function getInspectionAddress(listing: Maybe<ListingAddress>): string | null {
  if (
    !isValidString(listing?.suburbName) ||
    typeof listing?.state !== 'string' ||
    typeof listing.postcode !== 'string'
  ) {
    return null
  }
  const { streetAddress, isStreetHidden } = listing
  return CommonHelpers.getFullAddress({
    ...listing,
    streetName: streetAddress,
    isStreetHidden: isStreetHidden || !streetAddress,
  })
}

/** A property's wall-clock time in UTC, as calendars take it. */
export function calenderEventDate(
  text: Maybe<string>,
  zone: AustralianZone = 'Australia/Sydney',
): string | null {
  const moment = text ? momentIn(zone, text) : undefined
  return moment?.isValid() ? moment.toISOString() : null
}

export function transformSuburbSearch<Suburb extends Loose<{ displayText: unknown }>>(
  suburbs: Maybe<readonly Suburb[]>,
): (Suburb & { displayText: string })[] | null {
  if (!suburbs?.length) return null
  return suburbs.map((suburb) => ({ ...suburb, displayText: String(suburb.displayText ?? '') }))
}

/** The search that a status and a sale method belong to; auctions are found among the sales. */
export function getSaleMethod(status: Maybe<string>, saleMethod: Maybe<string>): string | null {
  if (!status || !saleMethod) return null
  if (status === EListingStatus.sold) return ESaleMethod.sold
  return saleMethod === ESaleMethod.auction ? ESaleMethod.sale : saleMethod
}

export const getTransactionStatus = (value: Maybe<number>): string | null =>
  Object.entries(ETransactionStatus).find(([, status]) => status === value)?.[0] ?? null

export function getPropertyStatusText(
  detail: Loose<{ onMarketDetails: Loose<{ saleMethod: string }> }>,
): string {
  if (!detail.onMarketDetails) return ''
  const isLease = detail.onMarketDetails.saleMethod === ESaleMethod.lease
  return isLease ? AppStrings.forRent : AppStrings.forSale
}

export const getChildcareList = (services: readonly ChildcareService[]) =>
  services.map((service) => {
    const places = service.numberOfApprovedPlaces
    return {
      title: service.serviceName ?? '',
      subTitle: service.fullAddress || service.serviceAddress || '',
      tags: [
        service.serviceType,
        ...(service.careType ?? []),
        places && `${places} ${places > 1 ? 'places' : 'place'}`,
      ].filter(isValidString),
    }
  })

export function getHeroImage(
  listing: Maybe<Loose<{ heroImageUrl: string; imageUrlSlug: string; status: string }>>,
): { uri: string } | null {
  if (!listing) return null
  const { heroImageUrl, imageUrlSlug, status } = listing
  if (heroImageUrl?.includes('/') && imageUrlSlug) {
    const uri = getHeroImageWhenNoImagesAvailable(heroImageUrl, imageUrlSlug, '/750-min/')
    return uri ? { uri } : null
  }
  return status === EListingStatus.comingSoon ? { uri: ConstImages.comingSoon } : null
}

export const getBrandingImage = (fileName: unknown): string | null =>
  isValidString(fileName) ? `${apiConstants.imageBasePath}listing/376-min/${fileName}` : null
