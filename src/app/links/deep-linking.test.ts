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
jest.mock('#/platform/links', () => ({ getInitialLink: async () => mockLink }))
jest.mock('#/platform/notifications', () => ({ getInitialNotification: async () => undefined }))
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

test('a link goes on waiting while the version of the store is required', async () => {
  await savePendingDeepLink(mockLink)
  await openPendingDeepLink()
  expect(await consumePendingDeepLink()).toBe(mockLink)
})
