import type { transformAnalyticsRecord } from '#/analytics/visitor-record'
import type { ListingDetailRecord } from '#/core/records'
import { apiConstants } from '#/shell/configuration'
import { capitalizeFirstLetterOfEachWord, getListingFullAddress } from '#/ui/display/common-helpers'
import { EListingStatus, ESaleMethod } from '#/urls'

/** Auctions take no offers, and some agencies none either. */
export const isShowMakeAnOfferButton = ({ saleMethod, status, agency }: ListingDetailRecord) =>
  saleMethod === ESaleMethod.sale &&
  status === EListingStatus.onMarket &&
  Boolean(agency && !agency.hideMakeAnOffer)

type Visitor = NonNullable<ReturnType<typeof transformAnalyticsRecord>>

/** What the partner is told; it takes nothing but texts. */
export function getOfferRequest(listing: ListingDetailRecord, customMetadata?: Visitor) {
  const agent = listing.agents?.[0]
  const listingId = String(listing.id ?? '')
  return {
    listingId,
    customMetadata,
    address: {
      line1: getListingFullAddress(listing),
      city: capitalizeFirstLetterOfEachWord(listing.suburbName ?? ''),
      state: listing.state ?? '',
      postcode: String(listing.postcode ?? ''),
    },
    agents: [
      {
        phone: agent?.mobile ?? '',
        email: agent?.email ?? '',
        firstName: agent?.firstName ?? '',
        lastName: agent?.lastName ?? '',
      },
    ],
    url: `${apiConstants.brixApiUrl}/${listingId}`,
  }
}
