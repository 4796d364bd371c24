import { asyncStore } from '#/platform/async-store'
import { logError } from '#/shell/error-log'
import { IS_LOGGED_IN } from '#/shell/session-keys'
import { deepLinkingConfig } from './deep-linking'
import { consumePendingDeepLink, savePendingDeepLink } from './pending-deep-link'
import { openPendingDeepLink } from './pending-links'

const mockLink = 'tarnwick://vic/kew-3101/'
const mockCheck = jest.fn<Promise<boolean>, []>()
const mockState = { splash: { activeStack: 'splash' }, login: { isAppVersionIsNotUpdated: true } }

jest.mock('#/platform/updates', () => ({ isUpdateAvailable: () => mockCheck() }))
let mockReceive: (url: string) => Promise<void>
jest.mock('#/platform/links', () => ({
  getInitialLink: async () => mockLink,
  onLink: (listener: typeof mockReceive) => {
    mockReceive = listener
  },
}))
jest.mock('#/platform/notifications', () => ({
  getInitialNotification: async () => undefined,
  onNotificationEvent: () => {},
}))
jest.mock('#/platform/push-messages', () => ({}))
jest.mock('#/shell/store-version', () => ({ checkAppUpdateAvailable: async () => false }))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('../store', () => ({ store: { getState: () => mockState } }))

beforeAll(() => {
  jest.useFakeTimers()
  return asyncStore.set(IS_LOGGED_IN, 'true')
})

test.each([
  ['fails', () => Promise.reject(new Error('Down'))],
  ['never answers', () => new Promise<boolean>(() => {})],
])('a link opens although the update service %s', async (_, check) => {
  jest.clearAllMocks()
  mockCheck.mockImplementation(check)
  const links = Promise.all([deepLinkingConfig.getInitialURL(), deepLinkingConfig.getInitialURL()])
  await jest.advanceTimersByTimeAsync(11_000)
  expect(await links).toEqual([mockLink, mockLink])
  expect(mockCheck).toHaveBeenCalledTimes(1)
  expect(logError).toHaveBeenCalledTimes(1)
})

test('an open app follows links, but for the one that ends a social sign-in', async () => {
  mockCheck.mockResolvedValue(false)
  const follow = jest.fn()
  deepLinkingConfig.subscribe(follow)
  await mockReceive('tarnwick://auth?state=1&guid=2')
  await mockReceive(mockLink)
  expect(follow.mock.calls).toEqual([[mockLink]])
})

test('a link goes on waiting while the version of the store is required', async () => {
  await savePendingDeepLink(mockLink)
  await openPendingDeepLink()
  expect(await consumePendingDeepLink()).toBe(mockLink)
})
