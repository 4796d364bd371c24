/** The result lists of the agent search, as requests, links and the store name them. */
export const EAgentAgencyTab = { AGENT: 'agents', AGENCY: 'agencies' } as const
export type EAgentAgencyTab = (typeof EAgentAgencyTab)[keyof typeof EAgentAgencyTab]

/** What a suggestion of the agent search is. */
export const EGroupType = { SUBURB: 'SUBURB', AGENCY: 'AGENCY', AGENT: 'AGENT' } as const
export type EGroupType = (typeof EGroupType)[keyof typeof EGroupType]

export const EFindAgentEnquiryType = {
  buying: 'Buying',
  renting: 'Renting',
  selling: 'Selling',
  propertyManagement: 'Property Management',
  generalEnquiry: 'General enquiry',
} as const
export type EFindAgentEnquiryType =
  (typeof EFindAgentEnquiryType)[keyof typeof EFindAgentEnquiryType]

/** The page that an enquiry was sent from. */
export const EEnquiryFromPage = {
  agencyProfile: 'Agency Profile',
  agentProfile: 'Agent Profile',
  agencySr: 'Agency Sr',
  agentSr: 'Agent Sr',
} as const
export type EEnquiryFromPage = (typeof EEnquiryFromPage)[keyof typeof EEnquiryFromPage]
