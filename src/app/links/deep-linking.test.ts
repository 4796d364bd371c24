import { renderHook } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { asyncStore } from '#/platform/async-store'
import { logError } from '#/shell/error-log'
import { NavigationService, navigationRef } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { IS_LOGGED_IN } from '#/shell/session-keys'
import { useForegroundUpdates } from '../script-updates'
import { deepLinkingConfig } from './deep-linking'
import { consumePendingDeepLink, savePendingDeepLink } from './pending-deep-link'
import { openPendingDeepLink } from './pending-links'

const mockLink = 'tarnwick://vic/kew-3101/'
const mockCheck = jest.fn<Promise<boolean>, []>()
const mockFetch = jest.fn<Promise<void>, []>()
const mockState = { splash: { activeStack: 'splash' }, login: { isAppVersionIsNotUpdated: true } }

jest.mock('#/platform/updates', () => ({
  isUpdateAvailable: () => mockCheck(),
  fetchUpdate: () => mockFetch(),
}))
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
let mockTell: () => void
jest.mock('../store', () => ({
  store: {
    getState: () => mockState,
    subscribe: (listener: typeof mockTell) => {
      mockTell = listener
      return () => {}
    },
  },
}))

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

test('an open app follows links, keeps one that finds its session ended, and leaves out the end of a social sign-in', async () => {
  mockCheck.mockResolvedValue(false)
  const follow = jest.fn()
  deepLinkingConfig.subscribe(follow)
  await mockReceive('tarnwick://auth?state=1&guid=2')
  await mockReceive(mockLink)
  expect(follow.mock.calls).toEqual([[mockLink]])

  expect(await consumePendingDeepLink()).toBeNull()
  mockState.splash.activeStack = 'auth'
  mockTell()
  expect(await consumePendingDeepLink()).toBe(mockLink)
})

test.each([RouteNames.myAccountScreen, RouteNames.accountSetting])(
  'a link does not wait for the next user after a sign-out on "%s"',
  async (name) => {
    mockState.splash.activeStack = 'app'
    deepLinkingConfig.subscribe(() => {})
    await mockReceive(mockLink)
    jest.spyOn(NavigationService, 'getCurrentRoute').mockReturnValueOnce({ key: '', name })
    mockState.splash.activeStack = 'auth'
    mockTell()
    expect(await consumePendingDeepLink()).toBeNull()
  },
)

test('a link goes on waiting while the version of the store is required', async () => {
  await savePendingDeepLink(mockLink)
  await openPendingDeepLink()
  expect(await consumePendingDeepLink()).toBe(mockLink)
})

test('links wait for each download of an update, but only until it fails', async () => {
  mockState.splash.activeStack = 'app'
  mockState.login.isAppVersionIsNotUpdated = false
  mockCheck.mockResolvedValue(true)
  await jest.advanceTimersByTimeAsync(11_000)
  const [follow, open] = [jest.fn(), jest.spyOn(navigationRef, 'dispatch').mockReturnValue()]
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  deepLinkingConfig.subscribe(follow)
  await mockReceive(mockLink)
  expect(follow).not.toHaveBeenCalled()

  renderHook(useForegroundUpdates)
  const turn = jest.mocked(AppState.addEventListener).mock.lastCall?.[1]
  const comeBack = async () => {
    turn?.('background')
    turn?.('active')
    await jest.advanceTimersByTimeAsync(0)
  }
  mockFetch.mockRejectedValueOnce(new Error('No room'))
  await comeBack()
  expect(open).toHaveBeenCalledTimes(1)
  await mockReceive(mockLink)
  expect(follow.mock.calls).toEqual([[mockLink]])

  mockFetch.mockReturnValueOnce(new Promise(() => {}))
  await comeBack()
  await mockReceive(mockLink)
  expect(follow).toHaveBeenCalledTimes(1)
})
