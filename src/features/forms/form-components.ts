import type { ComponentType } from 'react'
import { AgencyEnquiryForm } from './AgencyEnquiryForm'
import { AgentEnquiryForm } from './AgentEnquiryForm'
import { AgentInfo } from './AgentInfo'
import { AppraisalForm } from './AppraisalForm'
import { BasicAppraisalForm } from './BasicAppraisalForm'
import { BrokerEnquiryFlow } from './BrokerEnquiryFlow'
import { EstimateForm } from './EstimateForm'
import { FollowProperty } from './FollowProperty'
import { FORM_NAMES, type FormId } from './form-names'
import { IntrestedForm } from './IntrestedForm'
import { NewDevelopmentEnquiryForm } from './NewDevelopmentEnquiryForm'
import { NoteModal } from './NoteModal'
import { SendRequestForm } from './SendRequestForm'

/** Whoever opens a form passes the props that it takes. */
export const FORM_COMPONENTS = {
  [FORM_NAMES.BASIC_APPRAISAL_FORM]: BasicAppraisalForm,
  [FORM_NAMES.AGENT_AGENCY_APPRAISAL_FORM]: AppraisalForm,
  [FORM_NAMES.PROPERTY_REVIEW_FORM]: IntrestedForm,
  [FORM_NAMES.OFF_MARKET_APPRAISAL_FORM]: SendRequestForm,
  [FORM_NAMES.IMPROVE_ESTIMATE_FORM]: EstimateForm,
  [FORM_NAMES.AGENCY_ENQUIRY_FORM]: AgencyEnquiryForm,
  [FORM_NAMES.AGENT_ENQUIRY_FORM]: AgentEnquiryForm,
  [FORM_NAMES.BROKER_ENQUIRY_FORM]: BrokerEnquiryFlow,
  [FORM_NAMES.NEW_DEVELOPMENT_ENQUIRY_FORM]: NewDevelopmentEnquiryForm,
  [FORM_NAMES.NOTE_MODAL]: NoteModal,
  [FORM_NAMES.LISTING_EMAIL_AGENT]: AgentInfo,
  [FORM_NAMES.FOLLOW_PROPERTY]: FollowProperty,
} as Record<FormId, ComponentType<object>>
