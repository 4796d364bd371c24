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
let mockToken = ''
jest.mock('#/shell/session/token', () => ({ getSessionToken: () => mockToken }))

const device = {
  screenWidth: 411,
  screenHeight: 914,
  deviceOs: 'android',
  appVersion: '4.0.0',
  trackingId: undefined,
  userAgent: 'agent',
  pageViewId: '',
}

test('the record of a first visit without a network', async () => {
  jest.mocked(getDeviceInformation).mockResolvedValueOnce(device)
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

test.each([
  ['goes on', 'session-1', 'session-1', true],
  ['begins', '', 'session-1', true],
  ['ends', 'session-1', '', false],
  ['makes way for another', 'session-1', 'session-2', false],
])('a session that %s during the look-up', async (_, before, after, comes) => {
  mockToken = before
  jest.mocked(getDeviceInformation).mockResolvedValueOnce(device)
  jest.mocked(getDeviceIP).mockImplementationOnce(async () => {
    mockToken = after
    return ''
  })
  const goOn = jest.fn()
  getAnalyticsRecord(7, '').then(goOn)
  await new Promise(setImmediate)
  expect(goOn).toHaveBeenCalledTimes(comes ? 1 : 0)
})
