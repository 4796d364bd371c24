import type { ConfigPort, HttpPort, StoragePort } from '../ports'
import { readStoredRecord } from '../stored-json'
import type { SubscriberService } from '../subscriber/subscriber-service'
import {
  type ConsentInfo,
  type ConsentStatus,
  consentAfterEnquiry,
  determineShowDisclaimerStatus,
  determineShowPreferenceCenterLinkStatus,
} from './consent-rules'

const KEY = '__halvo_consentInfo'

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

  /** The status follows from the consent as it was before this enquiry. */
  execute({
    email = '',
    isEnquirySubmitted,
  }: {
    email?: string
    isEnquirySubmitted: boolean
  }): ConsentStatus {
    const consent = this.getStoredConsent()
    if (!isEnquirySubmitted) return determineShowDisclaimerStatus(consent, email)

    const status = determineShowPreferenceCenterLinkStatus(consent, email)
    this.storageService.setItem(KEY, JSON.stringify(consentAfterEnquiry(consent, email)))
    if (this.subscriberService.isLoggedIn()) this.optIn()
    return status
  }

  getStoredConsent(): ConsentInfo {
    return readStoredRecord<ConsentInfo>(this.storageService, KEY) ?? {}
  }

  private async optIn(): Promise<void> {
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
