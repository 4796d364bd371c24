/*
 * Builds the offer of a building or strata report for one listing, with its state and charges
 * picked by remainders of the listing id.
 */
import type { Listing } from '../country/listings'
import { partnerPage } from '../partners/address'

/** What the provider of building reports offers for a home at the moment. */
export function inspectionReport(listing: Listing, site: string) {
  const { id, home } = listing
  const isHouse = home.landSize > 0
  const isLive = id % 3 === 0
  // Id 9 leaves 1 here, so its report has a second charge of 50 that is not optional.
  const extra = id % 4
  return {
    report_type: isHouse ? 'building-pest' : 'strata',
    is_instigated: isLive,
    is_report_live: isLive,
    price: id % 11 === 0 ? null : isHouse ? 89 : 59,
    second_charge: extra === 1 ? 50 : 0,
    is_second_charge_optional: extra > 1,
    eta: isLive ? 'Ready to download' : 'Ready within 2 business days',
    long_disclaimer:
      '* The full price is due only if you buy the home. The report was made for the provider and may be used by everybody who pays for it.',
    purchase_link: partnerPage(site, `inspection-report?listing=${id}`),
  }
}
