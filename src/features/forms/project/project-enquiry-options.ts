import { ELeadsEnquiryPreferredContactMethod as ContactMethod } from '#/core'

export { PRICE_RANGE } from '#/ui/display/formats'

const toOptions = (texts: readonly string[]) => texts.map((text) => ({ label: text, value: text }))

export const PREFERRED_CONTACT_METHOD = toOptions([
  ContactMethod.Phone,
  ContactMethod.Email,
  ContactMethod.SMS,
])

export const BEST_DESCRIPTION = toOptions([
  'First Home Buyers',
  'Downsizers',
  'Young Family',
  'Investor',
  'Just Looking',
  'Owner Occupier',
])

export const PLANNING_TO_PURCHASE_DURATION = toOptions([
  '1-3 months',
  '3-6 months',
  '6-12 months',
  '12-18 months',
  '18 months +',
])
