import type { ListingDetailRecord } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import type { ReportRequest } from '#/features/forms/listing/listing-enquiries'
import { AppStrings } from '#/theme/strings'
import { getSaleMethod } from '#/ui/display/listing-kinds'
import { EListingStatus, ESaleMethod } from '#/urls'

/** What the provider of inspection reports offers for a home. */
export type BybReportRecord = Loose<{
  report_type: string
  is_instigated: boolean
  is_report_live: boolean
  /** In dollars, as is the further charge. */
  price: number
  second_charge: number
  is_second_charge_optional: boolean
  eta: string
  long_disclaimer: string
  purchase_link: string
}>

export const hasReport = (listing: ListingDetailRecord): boolean =>
  listing.status === EListingStatus.onMarket &&
  getSaleMethod(listing) === ESaleMethod.sale &&
  Boolean(listing.beforeYouBuyReport) &&
  !listing.isHideBybAgency

export const getReportRequest = (listing: ListingDetailRecord): ReportRequest => ({
  address: {
    unitNumber: listing.unitNumber ?? '',
    streetNumber: listing.streetNumber ?? '',
    streetName: listing.streetName ?? '',
    suburb: listing.suburbName ?? '',
    state: listing.state ?? '',
    postCode: listing.postcode ?? '',
  },
  listingId: listing.id ?? 0,
})

export const getReportTitle = (type: Maybe<string>): string =>
  type === AppStrings.buildingPest ? AppStrings.buildandpest : AppStrings.strataReport

/** Stands before the address; the provider's other two states need no words. */
export function getReportMessage({ is_instigated, is_report_live }: BybReportRecord): string {
  if (Boolean(is_instigated) === Boolean(is_report_live)) return ''
  return is_instigated ? AppStrings.requestInspectionMsg : AppStrings.inspectionReportMsg
}

/** What follows the price: the further charge, or a mark where there is one to come. */
export function getFurtherCharge({
  second_charge,
  is_second_charge_optional,
}: BybReportRecord): string {
  if (is_second_charge_optional) return ''
  return second_charge ? `+ $${second_charge}*` : '*'
}
