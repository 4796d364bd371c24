/** The visitor as the app's own analytics name them. */
export type VisitorRecord = {
  deviceResolution?: string
  firstVisitTs?: number | string
  previousVisitTs?: number | string
  url?: string
  urlRef?: string
  userId?: number | string
  visitorId?: string | null
  visitCount?: number | string
  ipAddress?: string
  userAgent?: string
}

export type AgentEnquiryInput = {
  data: {
    firstName: string
    lastName: string
    email: string
    phone?: string
    message?: string
    /** The names of the ticked options. */
    checkbox?: string[]
  }
  emailType: string
  listingId: number | string
  /** The page that the enquiry is sent from. */
  enquiryFrom: string
  saleMethod?: string
  analyticsData: VisitorRecord
}

export const SendEnquiryMapper = {
  toApiData({
    data,
    emailType,
    listingId,
    enquiryFrom,
    saleMethod,
    analyticsData,
  }: AgentEnquiryInput) {
    return {
      listingId: Number(listingId),
      email: data.email.trim(),
      lastName: data.lastName.trim(),
      firstName: data.firstName.trim(),
      ...(data.message && { message: data.message }),
      ...(data.phone && { phoneNumber: data.phone }),
      emailType,
      analytics: toEnquiryVisitor(analyticsData),
      EnquiryFromPage: enquiryFrom,
      saleMethod,
      ...SendEnquiryMapper.getCheckboxData(data.checkbox ?? []),
    }
  },

  getCheckboxData: (names: string[]): Record<string, true> =>
    Object.fromEntries(names.map((name) => [name, true])),
}

/** Enquiries name the visitor's values in their own way. */
const toEnquiryVisitor = (visitor: VisitorRecord) => ({
  DeviceResolution: visitor.deviceResolution,
  FirstVisitTs: visitor.firstVisitTs,
  PreviousVisitTs: visitor.previousVisitTs,
  Url: visitor.url,
  UrlRef: visitor.urlRef,
  UserId: visitor.userId,
  VisitorId: visitor.visitorId,
  VisitCount: visitor.visitCount,
  IpAddress: visitor.ipAddress,
  UserAgent: visitor.userAgent,
})
