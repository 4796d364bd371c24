import { getDeviceInformation, getDeviceIP } from '#/shell/session'
import { getAnalyticsRecord, transformAnalyticsRecord } from './visitor-record'

jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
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
