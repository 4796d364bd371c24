import { readStoredRecord } from '#/core/stored-json'
import { syncStore } from '#/platform/sync-store'
import { CONSENT_KEY } from '#/shell/session-keys'

/** What the user said about marketing e-mails, and when. */
export type ConsentRecord = { email?: string; time?: string; hasConsent?: boolean }

/** The empty text when nothing has been recorded yet. */
export const getConsentEmail = (): ConsentRecord | '' =>
  readStoredRecord<ConsentRecord>(
    { getItem: (key) => syncStore.getText(key) ?? null },
    CONSENT_KEY,
  ) ?? ''

export function setConsentEmail(optedOut: boolean): void {
  const record = { ...(getConsentEmail() || {}), hasConsent: !optedOut }
  syncStore.set(CONSENT_KEY, JSON.stringify(record))
}
