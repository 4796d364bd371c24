import { AppState } from 'react-native'
import { onNetworkChange } from '#/platform/network-state'
import { lookUpPublicIp } from './public-ip'

let mockReport = { isConnected: true, isInternetReachable: true, kind: 'WIFI' }
jest.mock('#/platform/network-state', () => ({
  getNetworkReport: async () => mockReport,
  onNetworkChange: jest.fn(),
}))
jest.mock('./configuration', () => ({ publicIpUrl: 'https://address.test' }))

const wifi = mockReport
const mobile = { ...wifi, kind: 'CELLULAR' }
const none = { isConnected: false, isInternetReachable: false, kind: 'NONE' }

const service = jest.spyOn(global, 'fetch')
const appState = jest.spyOn(AppState, 'addEventListener')

function change(report: typeof wifi) {
  mockReport = report
  jest.mocked(onNetworkChange).mock.calls[0]?.[0](report)
}

test('the address is asked for once in a network, and anew in the next', async () => {
  let asked = 0
  service.mockImplementation(async () => new Response(`203.0.113.${++asked}\n`))
  expect(await Promise.all([lookUpPublicIp(), lookUpPublicIp()])).toEqual([
    '203.0.113.1',
    '203.0.113.1',
  ])
  change(wifi)
  expect(await lookUpPublicIp()).toBe('203.0.113.1')

  change(none)
  expect(await lookUpPublicIp()).toBe('')
  change(wifi)
  expect(await lookUpPublicIp()).toBe('203.0.113.2')
  change(mobile)
  expect(await lookUpPublicIp()).toBe('203.0.113.3')

  appState.mock.calls[0]?.[1]('background')
  expect(await lookUpPublicIp()).toBe('203.0.113.4')
})

test('a service that does not answer is left alone for a minute', async () => {
  change(none)
  change(wifi)
  const now = jest.spyOn(Date, 'now').mockReturnValue(1_000_000)
  service.mockRejectedValueOnce(new Error('Aborted')).mockResolvedValueOnce(new Response('::1'))
  await expect(lookUpPublicIp()).rejects.toThrow('Aborted')
  await expect(lookUpPublicIp()).rejects.toThrow('Aborted')
  now.mockReturnValue(1_060_001)
  expect(await lookUpPublicIp()).toBe('::1')
})
