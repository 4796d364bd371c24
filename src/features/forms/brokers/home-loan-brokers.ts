import { Broker } from '#/core/calculators/enums'
import { apiConstants, homeLoanBrokers } from '#/shell/configuration'
import { HIDE_HEADER_FOOTER } from '#/theme/web-links'

export { Broker, PropertyType } from '#/core/calculators/enums'

export const EToastMsg = { agentNotFound: 'Agent not found!' } as const

/** The kind of page that an enquiry to a broker starts from. */
export const HomeLoanInquiryPageSource = {
  LISTING_PAGE: 'listingPage',
  ORBEL_PAGE: 'orbelPage',
  HOME_LOAN_PAGE: 'homeLoanPage',
  TRACK_PROPERTY_PAGE: 'trackPropertyPage',
} as const
export type HomeLoanInquiryPageSource =
  (typeof HomeLoanInquiryPageSource)[keyof typeof HomeLoanInquiryPageSource]

export const PurchaseTimeline = {
  IMMEDIATELY: 'immediately',
  WITHIN_3_MONTHS: 'within_3_months',
  THREE_TO_SIX_MONTHS: '3_to_6_months',
  SIX_PLUS_MONTHS: '6_plus_months',
  JUST_RESEARCHING: 'just_researching',
} as const

export const PropertyPurchasePurpose = {
  REFINANCE_MY_MORTGAGE: 'refinance_my_mortgage',
  MY_FIRST_HOME: 'my_first_home',
  HOME_TO_LIVE_IN: 'home_to_live_in',
  INVESTMENT_PROPERTY: 'investment_property',
  BUY_MY_NEXT_HOME: 'buy_my_next_home',
  REFINANCE_CURRENT_LOAN: 'refinance_current_loan',
  JUST_EXPLORING: 'just_exploring_my_options',
} as const

/** Both brokers get the same number of enquiries. */
export const redirectToBrokerPage = (): Broker =>
  Math.random() < 0.5 ? Broker.DEVAD : Broker.ZADIZI

export const getBrokerName = (broker: Broker | undefined): string =>
  broker === Broker.ZADIZI ? 'Zadizi' : 'Devad'

/** A broker's page of the site, at the form that books a call. */
export const getBrokerRedirectUrl = (): string => {
  const site = apiConstants.domainUrl.replace(/\/$/, '')
  return `${site}/${redirectToBrokerPage()}/refinance/${HIDE_HEADER_FOOTER}&${bookingForm}`
}

const bookingForm = '#book-call-form'

export const normalizeUrl = (url: string): string => url.trim().replace(/\/$/, '').toLowerCase()

export function extractBrokerPage(url: string): Broker {
  const [, broker] = normalizeUrl(url).match(/\/(devad|zadizi)(?=\/|$)/) ?? []
  return broker === Broker.DEVAD ? Broker.DEVAD : Broker.ZADIZI
}

/** Whether a link leads to a broker's booking form, for which the app has a form of its own. */
export function isBrokerRedirectUrl(url: string, brokerUrl: string): boolean {
  const address = normalizeUrl(url)
  if (address === normalizeUrl(brokerUrl)) return true
  return /\/(devad|zadizi)\//.test(address) && address.includes(bookingForm)
}

export type Booking = {
  firstName?: string
  lastName?: string
  email?: string
  phone?: string
  brokerPageName?: Broker
}

/** Where a call with a broker is booked. */
export function getBookingUrl({
  firstName = '',
  lastName = '',
  email = '',
  phone = '',
  brokerPageName = Broker.DEVAD,
}: Booking): string {
  const query = new URLSearchParams({
    firstname: firstName,
    lastname: lastName,
    email,
    [brokerPageName === Broker.DEVAD ? 'mobilephone' : 'phone']: phone,
    embed: 'true',
  })
  return `${homeLoanBrokers[brokerPageName].bookingUrl}?${query}`
}
