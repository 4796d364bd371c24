import type { AddressParts, GeoPoint, ListingRecord } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import type { PropertyPictures } from '#/core/records/estimate-detail'
import type { EstimateRecord } from '#/ui/display/estimate-display'

type SentItem = {
  seoSlug?: string
  fullAddress?: string
  gnafId?: string
  location?: GeoPoint
  image?: PropertyPictures
  isWithdrawn?: boolean
  isLeased?: boolean
  /** When the user wrote, as a text to show. */
  enquiredAt?: string
}

/** A listing that the user asked about or made an offer for. */
export type EnquiredListing = Omit<ListingRecord, keyof SentItem> &
  SentItem & {
    /** Stands for the address where there is no suburb. */
    Address?: string
  }

/** A property that the user loves or wants appraised, advertised or not. */
export type EnquiredProperty = SentItem &
  AddressParts &
  Pick<EstimateRecord, 'onMarketListing' | 'avmEstimate' | 'AvmEstimatedPrice'> & {
    status?: string
    bedrooms?: number
    bathrooms?: number
    carSpaces?: number
    priceText?: Maybe<string>
    listingDetailLink?: Maybe<string>
    orbelDetailLink?: Maybe<string>
  }

export type LovedProperty = EnquiredProperty & { headImageSource?: string | null }

export type Offer = EnquiredListing & { imageUrl?: string; addressWithoutState: string }

/** The answer of the back end. */
export type SentEnquiries = {
  enquiry: EnquiredListing[]
  iLoveThisProperties: EnquiredProperty[]
  makeAnOffer: EnquiredListing[]
  appraisalProperties: EnquiredProperty[]
}

/** The same with what the cards need. */
export type ShownEnquiries = SentEnquiries & {
  iLoveThisProperties: LovedProperty[]
  makeAnOffer: Offer[]
}
