import type { Maybe } from '#/core/records/api-record'
import { removeExtraSpacesInNumber } from '#/ui/display/common-helpers'
import { ESaleMethod } from '#/urls'
import type { ContactAgentFields } from './listing-enquiries'

/** What an enquiry to an agent can be about. */
type Topic = Extract<keyof ContactAgentFields, `isRegarding${string}`>

export const REGARDING_DEFAULTS: Record<Topic, boolean> = {
  isRegardingPriceInformation: false,
  isRegardingAvailableDate: false,
  isRegardingLengthOfLease: false,
  isRegardingRentalApplication: false,
  isRegardingSchedulingAnInspection: false,
  isRegardingSimilarProperties: false,
  isRegardingRatesAndFees: false,
  isRegardingOther: false,
}

type TopicOption = { topic: Topic; label: string }

const price: TopicOption = { topic: 'isRegardingPriceInformation', label: 'Price information' }
const inspection: TopicOption = {
  topic: 'isRegardingSchedulingAnInspection',
  label: 'Scheduling an inspection',
}
const other: TopicOption = { topic: 'isRegardingOther', label: 'Other' }

const SALE_REGARDING_OPTIONS: readonly TopicOption[] = [
  price,
  inspection,
  { topic: 'isRegardingSimilarProperties', label: 'Similar properties' },
  { topic: 'isRegardingRatesAndFees', label: 'Rates and fees' },
  other,
]

const LEASE_REGARDING_OPTIONS: readonly TopicOption[] = [
  { topic: 'isRegardingAvailableDate', label: 'Available date' },
  { topic: 'isRegardingLengthOfLease', label: 'Length of lease' },
  { topic: 'isRegardingRentalApplication', label: 'Rental application' },
  price,
  inspection,
  other,
]

/** What can be asked about a home; nothing any more once it is sold. */
export function getTopicOptions(saleMethod: Maybe<string>): readonly TopicOption[] {
  if (!isOpenToEnquiries(saleMethod)) return []
  return saleMethod === ESaleMethod.lease ? LEASE_REGARDING_OPTIONS : SALE_REGARDING_OPTIONS
}

const isOpenToEnquiries = (saleMethod: Maybe<string>) =>
  Boolean(saleMethod) && saleMethod !== ESaleMethod.sold

/** Texts reach Australian mobiles only. */
export const canText = (saleMethod: Maybe<string>, number: Maybe<string>): boolean =>
  isOpenToEnquiries(saleMethod) &&
  /^(?:\+61|0)4\d{8,10}$/.test(removeExtraSpacesInNumber(number) ?? '')

export type PreApprovalAnswer = NonNullable<ContactAgentFields['isFinancePreApproved']>

const preApprovals: readonly string[] = [
  'approved',
  'unapproved',
  'undisclosed',
] satisfies readonly PreApprovalAnswer[]

const isPreApproval = (answer: string): answer is PreApprovalAnswer => preApprovals.includes(answer)

/** The answer that the user gave before, which comes with the listing. */
export function readPreApproval(answer: unknown): PreApprovalAnswer | undefined {
  const text = String(answer ?? '').toLowerCase()
  return isPreApproval(text) ? text : undefined
}
