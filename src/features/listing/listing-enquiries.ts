import { createAsyncThunk } from '@reduxjs/toolkit'
import { customUrl } from '#/analytics/page-urls'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { post } from '#/shell/requests'
import type { RootState } from '#/shell/store'
import { removeExtraSpacesInNumber } from '#/ui/common-helpers'
import { getAnalyticsRecord, transformAnalyticsRecord } from '#/ui/visitor-record'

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

type Answer = { success?: boolean; toastMsg?: string; message?: string }
type Options = { state: RootState; rejectValue: string | undefined }

const sent = 'Data Sent Successfully'
const notSent = 'Unable to send enquiry'

export const emailAgent = createAsyncThunk<string, ContactAgentFields, Options>(
  'listingDetails/postFormDetails',
  async ({ messageText, phone, ...fields }, { getState, rejectWithValue }) => {
    try {
      const { data, status } = await post<Answer>(MobileApiEndpoints.enquiryListingContactAgent, {
        ...fields,
        emailType: fields.emailType || 'listingInquiry',
        EnquiryFromPage: fields.EnquiryFromPage || 'Listing Detail Page-Enquire Form',
        message: messageText || undefined,
        phoneNumber: removeExtraSpacesInNumber(phone),
        analytics: await getVisitor(getState()),
      })
      if (status === 200 && data.success === true) return sent
      return rejectWithValue(data.toastMsg || data.message || notSent)
    } catch (error) {
      logError({ error, eventName: '/listingDetails/postFormDetails' })
      return rejectWithValue(notSent)
    }
  },
)

export const intrestedPropertyEnquiry = createAsyncThunk<string, PropertyReviewFields, Options>(
  'listingDetails/intrestedPropertyFormDetails',
  async ({ suburbForAPI, postCode, phone, ...fields }, { getState, rejectWithValue }) => {
    try {
      const { data, status } = await post<Answer>(MobileApiEndpoints.enquiryListingPropertyReview, {
        ...fields,
        suburbName: suburbForAPI,
        postcode: postCode,
        emailType: 'propertyReview',
        EnquiryFromPage: 'Listing Details Result',
        phoneNumber: removeExtraSpacesInNumber(phone),
        analytics: await getVisitor(getState()),
      })
      if (status === 200 && data.success === true) return sent
      return rejectWithValue(data.toastMsg || data.message)
    } catch (error) {
      logError({ error, eventName: '/listingDetails/intrestedPropertyFormDetails' })
      return rejectWithValue(undefined)
    }
  },
)

async function getVisitor({ login }: RootState) {
  const visitor = await getAnalyticsRecord(login.profile.subscriberId, customUrl.listings)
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
