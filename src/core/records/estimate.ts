import type { EAvmConfidence } from '../enums'
import type { AddressParts, GeoPoint } from './address'

/** What lies between two levels is written in two ways. */
export type ConfidenceBand = EAvmConfidence | 'LOW_MEDIUM' | 'MEDIUM_HIGH'

/** A home that is not on the market, with its estimated value. */
export type OrbelPropertyRecord = AddressParts & {
  seoSlug: string
  gnafId?: string
  fullAddress?: string
  location?: GeoPoint
  bedrooms?: number
  bathrooms?: number
  carSpaces?: number
  propertyType?: string
  sourcePropertyType?: string
  sa1Code?: string
  /** `photo` is a path of three segments, the others are file names. */
  image?: { photo?: string; coreLogic?: string; google?: string; satellite?: string }
  avmLow?: number
  avmHigh?: number
  avmConfidenceBand?: ConfidenceBand
  isShortListed?: boolean
  isRecentlyViewed?: boolean
}
