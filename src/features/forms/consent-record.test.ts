import { syncStore } from '#/platform/sync-store'
import { getConsentEmail, setConsentEmail } from './consent-record'

jest.mock('#/platform/sync-store', () => {
  const values = new Map<string, string>()
  return {
    syncStore: {
      getText: (key: string) => values.get(key),
      set: (key: string, value: string) => values.set(key, value),
    },
  }
})

test('opting out and in keeps what else is known', () => {
  const key = '__halvo_consentInfo'
  expect(getConsentEmail()).toBe('')
  setConsentEmail(true)
  expect(getConsentEmail()).toEqual({ hasConsent: false })
  const known = { email: 'jo@site.test', time: '2024-05-04T00:00:00.000Z' }
  syncStore.set(key, JSON.stringify({ ...known, hasConsent: false }))
  setConsentEmail(false)
  expect(getConsentEmail()).toEqual({ ...known, hasConsent: true })
})
