import type { RouteNames } from '#/shell/routes'

/** The forms that open as a page of their own. */
export const FORM_NAMES = {
  BASIC_APPRAISAL_FORM: 'basicAppraisalForm',
  AGENT_AGENCY_APPRAISAL_FORM: 'appraisalForm',
  PROPERTY_REVIEW_FORM: 'propertyReviewForm',
  OFF_MARKET_APPRAISAL_FORM: 'offMarketAppraisalForm',
  IMPROVE_ESTIMATE_FORM: 'improveEstimateForm',
  AGENCY_ENQUIRY_FORM: 'agencyEnquiryForm',
  AGENT_ENQUIRY_FORM: 'agentEnquiryForm',
  BROKER_ENQUIRY_FORM: 'brokerEnquiryForm',
  NEW_DEVELOPMENT_ENQUIRY_FORM: 'newDevelopmentEnquiryForm',
  NOTE_MODAL: 'noteModal',
  LISTING_EMAIL_AGENT: 'listingEmailAgent',
  FOLLOW_PROPERTY: 'followProperty',
} as const

export type FormId = (typeof FORM_NAMES)[keyof typeof FORM_NAMES]

export type FormRendererParams = {
  formId: FormId
  /** What the form takes as its props. */
  formProps: object
}

declare module '#/shell/routes' {
  interface RouteParams {
    [RouteNames.formRenderer]: FormRendererParams
  }
}
