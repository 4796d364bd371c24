import type { ComponentType } from 'react'
import { AgentInfo } from './AgentInfo'
import { FORM_NAMES, type FormId } from './form-names'
import { IntrestedForm } from './IntrestedForm'
import { NewDevelopmentEnquiryForm } from './NewDevelopmentEnquiryForm'
import { NoteModal } from './NoteModal'

/** The forms that the app has. Whoever opens one passes the props that it takes. */
export const FORM_COMPONENTS = {
  [FORM_NAMES.PROPERTY_REVIEW_FORM]: IntrestedForm,
  [FORM_NAMES.NEW_DEVELOPMENT_ENQUIRY_FORM]: NewDevelopmentEnquiryForm,
  [FORM_NAMES.NOTE_MODAL]: NoteModal,
  [FORM_NAMES.LISTING_EMAIL_AGENT]: AgentInfo,
} as Partial<Record<FormId, ComponentType<object>>>
