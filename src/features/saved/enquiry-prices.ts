import { AppStrings } from '#/theme/strings'
import { formatNumber } from '#/ui/display/formats'
import type { EnquiredListing, EnquiredProperty } from './enquiry-records'

export function getEnquiryPriceText({
  priceText,
  isWithdrawn,
  isLeased,
}: Pick<EnquiredListing, 'priceText' | 'isWithdrawn' | 'isLeased'>): string {
  return priceText || (isWithdrawn || isLeased ? 'No longer available' : '')
}

export function getAppraisalPriceText({
  priceText,
  AvmEstimatedPrice,
}: Pick<EnquiredProperty, 'priceText' | 'AvmEstimatedPrice'>): string {
  if (priceText) return priceText
  const { Minimum: lowest, Maximum: highest } = AvmEstimatedPrice ?? {}
  if (!lowest || !highest) return AppStrings.noEstimation
  return `$${formatNumber(lowest, 1)} - $${formatNumber(highest, 1)}`
}
