import { createAsyncThunk } from '@reduxjs/toolkit'
import { MobileApiEndpoints } from './endpoints'
import { logError } from './error-log'
import { get } from './requests'

/** The page types that have partner disclaimers. */
export const EDisclaimerPageType = {
  listingDetail: 'listingDetail',
  orbelDetail: 'orbelDetail',
  suburbProfile: 'suburbProfile',
  projectDetail: 'projectDetail',
  lgaProfile: 'lgaProfile',
} as const
export type EDisclaimerPageType = (typeof EDisclaimerPageType)[keyof typeof EDisclaimerPageType]

export type DisclaimerLevel = { heading?: string; bodyText?: string }

/**
 * The partner behind the estimates, on how far to trust them and where the figures come from. All
 * but the texts on confidence are HTML.
 */
export type PartnerDisclaimer = {
  partnerDisclaimersLogo?: string
  propertyPriceEstimator?: DisclaimerLevel & {
    copyright?: DisclaimerLevel
    anzCopyright?: DisclaimerLevel
    stateCopyright?: DisclaimerLevel
    absData?: DisclaimerLevel
    suburbTrendsCopyright?: DisclaimerLevel
  }
  confidence?: {
    heading?: string
    highConfidence?: DisclaimerLevel
    mediumConfidence?: DisclaimerLevel
    lowConfidence?: DisclaimerLevel
    footerText?: string
  }
  avmPrice?: DisclaimerLevel
  disclaimerSource?: { heading?: string }
}

/** The partner's texts for a page type and state, and the page type they were asked for. */
export type PartnerDisclaimerRecord = PartnerDisclaimer & { currentPage?: string }

type Answer = { success?: boolean; data?: PartnerDisclaimer; currentPage?: string }

/** Only an answer that was taken tells its page; a failed request gives nothing. */
async function requestDisclaimer(pageType: string, state: string): Promise<Answer | undefined> {
  try {
    const query = { pageType, state }
    const { data, status } = await get<Answer>(MobileApiEndpoints.partnerDisclaimer, query)
    return status === 200 ? { ...data, currentPage: pageType } : {}
  } catch (error) {
    logError({ error, eventName: '/forPartner/partnerDisclaimer' })
    return undefined
  }
}

/** The texts that the partner behind the estimates wants on a page of this type and state. */
export async function partnerDisclaimerAPI(
  pageType: EDisclaimerPageType,
  state: string,
): Promise<PartnerDisclaimerRecord | undefined> {
  const answer = await requestDisclaimer(pageType, state)
  if (!answer) return undefined
  const { data, currentPage } = answer
  return currentPage ? { ...data, currentPage } : {}
}

/** Loads the same texts into the store. */
export const partnerDisclaimer = createAsyncThunk(
  'forPartner/partnerDisclaimer',
  ({ currentPage, currentState }: { currentPage: EDisclaimerPageType; currentState: string }) =>
    requestDisclaimer(currentPage, currentState),
)
