import { syncStore } from '#/platform/sync-store'
import { getDeviceInformation, getDeviceIP } from '#/shell/session'
import {
  getAnalyticsRecord,
  getConsentEmail,
  setConsentEmail,
  transformAnalyticsRecord,
} from './visitor-record'

jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('#/platform/sync-store', () => {
  const values = new Map<string, string>()
  return {
    syncStore: {
      getText: (key: string) => values.get(key),
      set: (key: string, value: string) => values.set(key, value),
    },
  }
})
jest.mock('#/shell/session', () => ({
  getDeviceInformation: jest.fn(),
  getDeviceIP: jest.fn(),
  getVisitCount: () => 0,
  getPrevVisitTimestamp: () => '',
  getFirstVisitTimestamp: () => '1714780800000',
}))

test('the record of a first visit without a network', async () => {
  jest.mocked(getDeviceInformation).mockResolvedValueOnce({
    screenWidth: 411,
    screenHeight: 914,
    deviceOs: 'android',
    appVersion: '4.0.0',
    trackingId: undefined,
    userAgent: 'agent',
    pageViewId: '',
  })
  jest.mocked(getDeviceIP).mockResolvedValueOnce(undefined)
  const record = await getAnalyticsRecord(undefined, 'https://site.test/listings')
  expect(record).toEqual({
    visitorId: null,
    userId: '',
    userAgent: 'agent',
    deviceResolution: '411x914',
    visitCount: '',
    url: 'https://site.test/listings',
    urlRef: '',
    previousVisitTs: '',
    firstVisitTs: '1714780800000',
    ipAddress: '',
  })
  expect(transformAnalyticsRecord(record)).toMatchObject({
    VisitorId: '',
    DeviceResolution: '411x914',
  })
})

test('a device that cannot be read gives no record', async () => {
  jest.mocked(getDeviceInformation).mockResolvedValueOnce(undefined)
  expect(await getAnalyticsRecord(7, '')).toBeUndefined()
  expect(transformAnalyticsRecord(undefined)).toBeNull()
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
