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
