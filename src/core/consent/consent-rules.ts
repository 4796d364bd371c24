/** What the device remembers of the user's consent to marketing. Every field may be missing. */
export type ConsentInfo = {
  /** The address with which the consent began. */
  email?: string
  /** When it began, as ISO text. */
  time?: string
  hasConsent?: boolean
}

export type ConsentStatus = {
  /** The form spells out the consent instead of only naming the privacy policy. */
  showDisclaimer: boolean
  /** The success dialog leads to the marketing preferences. */
  showPreferenceCenterLink: boolean
}

const CONSENT_DAYS = 30
const DAY_IN_MS = 86_400_000

const localMidnight = (time: Date) =>
  new Date(time.getFullYear(), time.getMonth(), time.getDate()).getTime()

export function isConsentExpired(time: string): boolean {
  const passed = localMidnight(new Date()) - localMidnight(new Date(time))
  // A day is an hour short where summer time begins.
  return Math.round(passed / DAY_IN_MS) >= CONSENT_DAYS
}

export const isFirstTimeUser = (consent: ConsentInfo) => !consent.email

/** A form whose e-mail is still empty has not changed it. */
export const hasChangedEmail = (storedEmail: string | undefined, email: string) =>
  Boolean(email && storedEmail && storedEmail !== email)

/** Whether an enquiry with this e-mail begins a new period of consent. */
export const beginsAnew = (consent: ConsentInfo, email: string) =>
  isFirstTimeUser(consent) || consent.email !== email || isOver(consent)

const isOver = ({ time }: ConsentInfo) => Boolean(time && isConsentExpired(time))

/** For a form that is being filled in. */
export const determineShowDisclaimerStatus = (
  consent: ConsentInfo,
  email: string,
): ConsentStatus => ({
  showDisclaimer:
    !consent.hasConsent ||
    isFirstTimeUser(consent) ||
    isOver(consent) ||
    hasChangedEmail(consent.email, email),
  showPreferenceCenterLink: false,
})

/** For an enquiry that was just sent. */
export const determineShowPreferenceCenterLinkStatus = (
  consent: ConsentInfo,
  email: string,
): ConsentStatus => ({
  showDisclaimer: false,
  showPreferenceCenterLink: beginsAnew(consent, email) || !consent.hasConsent,
})
