import type { ComponentType } from 'react'
import { AgencyEnquiryForm } from './agents/AgencyEnquiryForm'
import { AgentEnquiryForm } from './agents/AgentEnquiryForm'
import { AppraisalForm } from './agents/AppraisalForm'
import { BasicAppraisalForm } from './agents/BasicAppraisalForm'
import { BrokerEnquiryFlow } from './brokers/BrokerEnquiryFlow'
import { EstimateForm } from './estimates/EstimateForm'
import { FollowProperty } from './estimates/FollowProperty'
import { SendRequestForm } from './estimates/SendRequestForm'
import { FORM_NAMES, type FormId } from './form-names'
import { AgentInfo } from './listing/AgentInfo'
import { IntrestedForm } from './listing/IntrestedForm'
import { NoteModal } from './listing/NoteModal'
import { NewDevelopmentEnquiryForm } from './project/NewDevelopmentEnquiryForm'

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
