import { CommonHelpers } from '#/urls'
import { EAvmConfidence, EAvmConfidenceColor } from '../enums'
import type { AddressParts, OrbelPropertyRecord } from '../records'
import { formatPrice } from '../text/numbers'

export const getListingFullAddress = (listing: AddressParts) =>
  CommonHelpers.getFullAddress({ ...listing, streetName: listing.streetAddress ?? '' })

/** "12 Smith St, Carlton, VIC 3053", as the parts were received. */
export const getPropertyFullAddress = ({
  streetAddress,
  suburbName,
  state,
  postcode = '',
}: AddressParts) => `${[streetAddress, suburbName, state].join(', ')} ${postcode}`

/** "$1.2M - $1.4M" */
export function getPropertyPriceText({ avmLow, avmHigh }: Partial<OrbelPropertyRecord>): string {
  const bounds = [avmLow, avmHigh].flatMap((price) => (price ? [`$${formatPrice(price, 1)}`] : []))
  return bounds.join(' - ') || 'Estimate unavailable'
}

const confidenceColors = new Map<string | undefined, EAvmConfidenceColor>([
  [EAvmConfidence.Low, EAvmConfidenceColor.Low],
  [EAvmConfidence.MediumLow, EAvmConfidenceColor.MediumLow],
  [EAvmConfidence.Medium, EAvmConfidenceColor.Medium],
  [EAvmConfidence.MediumHigh, EAvmConfidenceColor.MediumHigh],
])

export const getPropertyConfidenceColor = (confidence?: string): EAvmConfidenceColor =>
  confidenceColors.get(confidence) ?? EAvmConfidenceColor.High
