/** How an enquirer wants to be reached; nothing chosen is sent as an empty text. */
export const ELeadsEnquiryPreferredContactMethod = {
  Email: 'Email',
  Phone: 'Phone Call',
  SMS: 'SMS',
  NONE: '',
} as const
export type ELeadsEnquiryPreferredContactMethod =
  (typeof ELeadsEnquiryPreferredContactMethod)[keyof typeof ELeadsEnquiryPreferredContactMethod]

export const EGTMClassType = {
  email: 'email',
  phone: 'phone',
} as const
export type EGTMClassType = (typeof EGTMClassType)[keyof typeof EGTMClassType]
