import { configureStore } from '@reduxjs/toolkit'
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { AddFriends } from './AddFriends'
import { mspReducer } from './msp-slice'

const mockPost = jest.fn(async (_address: string, _body: { emails: string[] }) => ({
  status: 200,
  data: {},
}))
jest.mock('#/shell/requests', () => ({
  post: (address: string, body: { emails: string[] }) => mockPost(address, body),
}))
jest.mock('#/shell/session/token', () => ({ sessionHeader: () => ({}) }))
jest.mock('#/shell/toasts', () => ({ handleToast: () => {} }))
jest.mock('#/analytics/visitor-record', () => ({
  getAnalyticsRecord: async () => ({}),
  transformAnalyticsRecord: () => ({}),
}))
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0 }) }))
jest.mock('react-native-keyboard-controller', () => ({
  KeyboardAwareScrollView: require('react-native').ScrollView,
}))

test('an address that still stands in the field is invited too, unless it is none', async () => {
  const store = configureStore({
    reducer: { MSP: mspReducer, login: () => ({ profile: { subscriberId: 7 } }) },
  })
  const onClose = jest.fn()
  render(
    <Provider store={store}>
      <AddFriends onCloseModal={onClose} />
    </Provider>,
  )
  const field = () => screen.getByPlaceholderText('Enter an email address')
  fireEvent.changeText(field(), 'ann@example.com')
  fireEvent(field(), 'submitEditing')
  await screen.findByText('ann@example.com')

  fireEvent.changeText(field(), 'ben@')
  fireEvent.press(screen.getByText('Share'))
  await screen.findByText('Please enter a valid email address.')
  expect(mockPost).not.toHaveBeenCalled()

  fireEvent.changeText(field(), 'ben@example.com')
  fireEvent.press(screen.getByText('Share'))
  await waitFor(() => expect(onClose).toHaveBeenCalled())
  expect(mockPost.mock.lastCall?.[1].emails).toEqual(['ann@example.com', 'ben@example.com'])
})
