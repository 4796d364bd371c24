import { AppState } from 'react-native'
import { onNotificationEvent, setBackgroundNotificationHandler } from './notifications'

let mockTell: (response: object) => void
jest.mock('expo-notifications', () => ({
  DEFAULT_ACTION_IDENTIFIER: 'pressed',
  setNotificationHandler: () => {},
  getLastNotificationResponse: () => mockPress('launch'),
  addNotificationResponseReceivedListener: (listener: typeof mockTell) => {
    mockTell = listener
  },
}))

function mockPress(identifier: string) {
  return { actionIdentifier: 'pressed', notification: { request: { identifier, content: {} } } }
}

test('a press is kept while the app is away, and while its first screen is on its way', () => {
  const [open, keep] = [jest.fn(), jest.fn()]
  setBackgroundNotificationHandler(({ notification }) => keep(notification.id))
  AppState.currentState = 'active'
  mockTell(mockPress('launch'))
  mockTell(mockPress('early'))

  onNotificationEvent(({ notification }) => open(notification.id))
  mockTell(mockPress('open'))
  AppState.currentState = 'background'
  mockTell(mockPress('away'))

  expect(keep.mock.calls).toEqual([['early'], ['away']])
  expect(open.mock.calls).toEqual([['open']])
})
