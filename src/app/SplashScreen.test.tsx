import { render, waitFor } from '@testing-library/react-native'
import { getOTADownloading } from '#/shell/session'
import { SplashScreen } from './SplashScreen'

const mockShow = jest.fn(async () => '')

jest.mock('#/platform/updates', () => ({
  isUpdateAvailable: async () => true,
  fetchUpdate: () => Promise.reject(new Error('No room')),
}))
jest.mock('#/platform/notifications', () => ({}))
jest.mock('#/platform/push-messages', () => ({}))
jest.mock('#/analytics/clarity', () => ({}))
jest.mock('#/shell/store-version', () => ({ checkAppUpdateAvailable: async () => false }))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('./store', () => ({ store: { dispatch: jest.fn() } }))
jest.mock('./first-stack', () => ({ showFirstStack: () => mockShow() }))

test('after an update that the phone cannot take, the next launch is no relaunch', async () => {
  render(<SplashScreen />)
  await waitFor(() => expect(mockShow).toHaveBeenCalled())
  expect(await getOTADownloading()).toBe(false)
})
