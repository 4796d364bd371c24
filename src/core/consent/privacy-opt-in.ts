import { CONSENT_KEY } from '#/shell/session-keys'
import type { ConfigPort, HttpPort, StoragePort } from '../ports'
import { readStoredRecord } from '../stored-json'
import type { SubscriberService } from '../subscriber/subscriber-service'
import {
  beginsAnew,
  type ConsentInfo,
  type ConsentStatus,
  determineShowDisclaimerStatus,
  determineShowPreferenceCenterLinkStatus,
  hasChangedEmail,
  isConsentExpired,
  isFirstTimeUser,
} from './consent-rules'

export class PrivacyOptInRepositoryImpl {
  constructor(
    private readonly httpService: Pick<HttpPort, 'put'>,
    private readonly configService: Pick<ConfigPort, 'getApiPaths'>,
  ) {}

  updateNotificationSettings(body: { optIn: boolean }) {
    const path = this.configService.getApiPaths().notificationSettings
    return this.httpService.put<unknown>({ path, body })
  }
}

/** Decides how a form asks for consent to marketing, and records it once an enquiry was sent. */
export class PrivacyOptInUseCase {
  constructor(
    private readonly storageService: Pick<StoragePort, 'getItem' | 'setItem'>,
    private readonly subscriberService: Pick<SubscriberService, 'isLoggedIn'>,
    private readonly privacyOptInRepository: Pick<
      PrivacyOptInRepositoryImpl,
      'updateNotificationSettings'
    >,
  ) {}

  readonly determineShowDisclaimerStatus = determineShowDisclaimerStatus
  readonly determineShowPreferenceCenterLinkStatus = determineShowPreferenceCenterLinkStatus
  readonly isFirstTimeUser = isFirstTimeUser
  readonly hasChangedEmail = hasChangedEmail
  readonly isConsentExpired = isConsentExpired

  /** The status follows from the consent as it was before this enquiry. */
  execute({
    email = '',
    isEnquirySubmitted,
  }: {
    email?: string
    isEnquirySubmitted: boolean
  }): ConsentStatus {
    const consent = this.getStoredConsent()
    const status = this.determineConsentStatus(consent, email, isEnquirySubmitted)
    this.updateConsentInfoIfNeeded(email, consent, isEnquirySubmitted)
    this.updateConsentInfo(this.subscriberService.isLoggedIn(), isEnquirySubmitted)
    return status
  }

  getStoredConsent(): ConsentInfo {
    return readStoredRecord<ConsentInfo>(this.storageService, CONSENT_KEY) ?? {}
  }

  determineConsentStatus(consent: ConsentInfo, email: string, isSubmitted: boolean): ConsentStatus {
    return isSubmitted
      ? this.determineShowPreferenceCenterLinkStatus(consent, email)
      : this.determineShowDisclaimerStatus(consent, email)
  }

  /** Sending an enquiry is consent, also after an earlier refusal. */
  updateConsentInfoIfNeeded(email: string, consent: ConsentInfo, isSubmitted: boolean): void {
    if (!isSubmitted) return
    const period = this.shouldUpdateConsentInfo(email, consent, isSubmitted)
      ? { email, time: new Date().toISOString() }
      : consent
    this.storageService.setItem(CONSENT_KEY, JSON.stringify({ ...period, hasConsent: true }))
  }

  shouldUpdateConsentInfo(email: string, consent: ConsentInfo, isSubmitted: boolean): boolean {
    return isSubmitted && beginsAnew(consent, email)
  }

  async updateConsentInfo(isLoggedIn: boolean, isSubmitted: boolean): Promise<void> {
    if (!isLoggedIn || !isSubmitted) return
    try {
      await this.privacyOptInRepository.updateNotificationSettings({ optIn: true })
    } catch {
      // The enquiry was sent all the same, and the next one opts in again.
    }
  }
}

declare module '#/core/registry' {
  interface Services {
    PrivacyOptInRepository: PrivacyOptInRepositoryImpl
    PrivacyOptInUseCase: PrivacyOptInUseCase
  }
}
