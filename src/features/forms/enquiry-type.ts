/** What a buyer wants from a new development. */
export const EInquiryType = {
  General: 'general',
  Brochure: 'brochure',
  FloorPlan: 'floorplan',
  Inspection: 'inspection',
} as const
export type EInquiryType = (typeof EInquiryType)[keyof typeof EInquiryType]

/** Made anew with each press, so that the same choice can be made twice. */
export type ChosenEnquiryType = { value: EInquiryType; date: string }

export const chooseEnquiryType = (value: EInquiryType): ChosenEnquiryType => ({
  value,
  date: new Date().toISOString(),
})
