import { act, render, screen } from '@testing-library/react-native'
import { AppState, type AppStateStatus } from 'react-native'
import { HeadlessCheck } from './HeadlessCheck'

jest.mock('@react-native-firebase/messaging', () => ({}))
jest.mock('./App', () => ({ App: 'App' }))

const turn = (state: AppStateStatus) =>
  act(() => jest.mocked(AppState.addEventListener).mock.lastCall?.[1](state))

test('an app that a push message woke draws nothing until the user opens it', () => {
  AppState.currentState = 'background'
  render(<HeadlessCheck />)
  turn('inactive')
  expect(screen.toJSON()).toBeNull()

  turn('active')
  expect(screen.toJSON()).not.toBeNull()
})

test.each(['active', 'inactive', 'unknown'] as const)('a start while %s draws at once', (state) => {
  AppState.currentState = state
  render(<HeadlessCheck />)
  expect(screen.toJSON()).not.toBeNull()
})

test('a start that turns active before anybody listens for it draws too', () => {
  AppState.currentState = 'background'
  jest.mocked(AppState.addEventListener).mockImplementationOnce(() => {
    AppState.currentState = 'active'
    return { remove: () => {} }
  })
  render(<HeadlessCheck />)
  expect(screen.toJSON()).not.toBeNull()
})
