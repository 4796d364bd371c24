import { createAsyncThunk } from '@reduxjs/toolkit'
import { customUrl } from '#/analytics/page-urls'
import { getAnalyticsRecord, transformAnalyticsRecord } from '#/analytics/visitor-record'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { post } from '#/shell/requests'
import type { RootState } from '#/shell/store'
import { removeExtraSpacesInNumber } from '#/ui/display/common-helpers'
import { outcomeOf, type SendOutcome } from '../send-outcome'

type Person = { firstName: string; lastName: string; email: string; phone?: string }

type Subject =
  | 'PriceInformation'
  | 'AvailableDate'
  | 'LengthOfLease'
  | 'RentalApplication'
  | 'SchedulingAnInspection'
  | 'SimilarProperties'
  | 'RatesAndFees'
  | 'Other'

/** A message to the agent of a listing, as the forms hand it over. */
export type ContactAgentFields = Person & { [Name in `isRegarding${Subject}`]?: boolean } & {
  listingId: number
  /** Empty when the listing tells none. */
  saleMethod: string
  isFinancePreApproved?: 'approved' | 'unapproved' | 'undisclosed'
  eventName?: string
  messageText?: string
  emailType?: string
  EnquiryFromPage?: string
}

/** An owner who asks for a review of a home of their own. */
type PropertyReviewFields = Person & {
  listingId: number
  saleMethod: string
  suburbForAPI: string
  postCode: string
}

type Answer = { toastMsg?: string } | undefined
type Options = { state: RootState }

export const emailAgent = createAsyncThunk<SendOutcome, ContactAgentFields, Options>(
  'listingDetails/postFormDetails',
  async ({ messageText, phone, ...fields }, { getState }) => {
    try {
      const answer = await post<Answer>(MobileApiEndpoints.enquiryListingContactAgent, {
        ...fields,
        emailType: fields.emailType || 'listingInquiry',
        EnquiryFromPage: fields.EnquiryFromPage || 'Listing Detail Page-Enquire Form',
        message: messageText || undefined,
        phoneNumber: removeExtraSpacesInNumber(phone),
        analytics: await getVisitor(getState()),
      })
      return readAnswer(answer)
    } catch (error) {
      logError({ error, eventName: '/listingDetails/postFormDetails' })
      return { kind: 'failed' }
    }
  },
)

export const intrestedPropertyEnquiry = createAsyncThunk<
  SendOutcome,
  PropertyReviewFields,
  Options
>(
  'listingDetails/intrestedPropertyFormDetails',
  async ({ suburbForAPI, postCode, phone, ...fields }, { getState }) => {
    try {
      const answer = await post<Answer>(MobileApiEndpoints.enquiryListingPropertyReview, {
        ...fields,
        // The form has no message, and the back end is always given this one.
        message: 'enquiry test',
        suburbName: suburbForAPI,
        postcode: postCode,
        emailType: 'propertyReview',
        EnquiryFromPage: 'Listing Details Result',
        phoneNumber: removeExtraSpacesInNumber(phone),
        analytics: await getVisitor(getState()),
      })
      return readAnswer(answer)
    } catch (error) {
      logError({ error, eventName: '/listingDetails/intrestedPropertyFormDetails' })
      return { kind: 'failed' }
    }
  },
)

function readAnswer({ data, status }: { data: Answer; status: number }): SendOutcome {
  const outcome = outcomeOf(data, data?.toastMsg || undefined)
  const isUnconfirmed = outcome.kind === 'sent' && status !== 200
  return isUnconfirmed ? { kind: 'failed', text: 'Unable to send enquiry' } : outcome
}

async function getVisitor({ login }: RootState) {
  const visitor = await getAnalyticsRecord(
    login.profile.subscriberId,
    customUrl.listings,
    'ListingsDetails',
  )
  return transformAnalyticsRecord(visitor) ?? undefined
}

export type ReportRequest = {
  address: {
    unitNumber: string
    streetNumber: string
    streetName: string
    suburb: string
    state: string
    postCode: string
  }
  listingId: number
}

/** What the provider of inspection reports offers for an address; nothing when that fails. */
export async function beforeYouBuy<Offer>(body: ReportRequest): Promise<Offer | undefined> {
  try {
    const { data, status } = await post<{ data?: Offer }>(
      MobileApiEndpoints.beforeYouBuyReport,
      body,
    )
    return status === 200 ? data.data : undefined
  } catch (error) {
    logError({ error, eventName: '/listingDetails/beforeYouBuy' })
    return undefined
  }
}
