import { configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { SharedServiceProvider } from '#/core'
import { PrivacyOptInUseCase } from '#/core/consent/privacy-opt-in'
import { diContainer } from '#/core/registry'
import { syncStore } from '#/platform/sync-store'
import { post } from '#/shell/requests'
import { provideStore } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { EListingStatus, ESaleMethod } from '#/urls'
import { provideMissingProfileFetch } from '../fields/missing-profile'
import { AgentInfo } from './AgentInfo'

jest.mock('@react-navigation/native', () => {
  const navigation = { addListener: () => () => {} }
  return {
    ...jest.requireActual('@react-navigation/native'),
    useNavigation: () => navigation,
    useIsFocused: () => true,
  }
})
jest.mock('#/shell/requests', () => ({ post: jest.fn() }))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('#/shell/toasts', () => ({ handleToast: jest.fn() }))
jest.mock('#/ui/overlays/NativeModalView', () => ({
  NativeModalView: ({ visible, children }: { visible: boolean; children: ReactNode }) =>
    visible && children,
}))

const consent = new PrivacyOptInUseCase(
  {
    getItem: (key) => syncStore.getText(key) ?? null,
    setItem: (key, text) => syncStore.set(key, text),
  },
  { isLoggedIn: () => false },
  { updateNotificationSettings: async () => ({}) },
)
const services: Record<string, unknown> = {
  PrivacyOptInUseCase: consent,
  SubscriberService: { getUser: () => ({}) },
}
jest.spyOn(diContainer, 'get').mockImplementation((name) => services[name] as never)

const listing = { id: 7, status: EListingStatus.onMarket, saleMethod: ESaleMethod.sale }

function open(profileData: object) {
  const store = configureStore({
    reducer: (_, action) => ({
      myAccount: { profileData: action.payload ?? profileData },
      login: { profile: { subscriberId: 0 } },
    }),
  })
  provideStore(store)
  provideMissingProfileFetch(() => {})
  render(
    <Provider store={store}>
      <SharedServiceProvider>
        <AgentInfo propertyDetail={listing} />
      </SharedServiceProvider>
    </Provider>,
  )
  return (payload: object) => act(async () => store.dispatch({ type: 'profile', payload }))
}

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text)
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
const send = () => {
  fireEvent.press(screen.getByText('Send enquiry'))
  return wait(400)
}
const answer = (data: object) => jest.mocked(post).mockResolvedValueOnce({ status: 200, data })
const thanks = () => screen.queryByText('Thank you for your enquiry')

beforeEach(() => {
  jest.useFakeTimers()
  jest.mocked(post).mockReset()
  syncStore.set('__halvo_consentInfo', '')
})

test('asks for consent to a new address, keeps what was refused and starts afresh once sent', async () => {
  consent.execute({ email: 'ann@example.com', isEnquirySubmitted: true })
  open({})
  await send()
  expect(screen.getByText('* First name can not be empty')).toBeTruthy()

  type('First name, required', 'Ben')
  type('Last name, required', 'Lee')
  type('Message', 'Is it quiet?')
  type('Email, required', 'ben@example.com')
  expect(screen.queryByText(/I accept the/)).toBeNull()
  await send()
  expect(screen.getByText(/I accept the/)).toBeTruthy()
  expect(post).not.toHaveBeenCalled()

  answer({ success: false, message: 'No enquiries today' })
  await send()
  answer({ success: false })
  await send()
  // A failed request has shown its own toast.
  jest.mocked(post).mockRejectedValueOnce({ status: 500 })
  await send()
  expect(jest.mocked(handleToast).mock.calls.filter(([text]) => text)).toEqual([
    ['No enquiries today', false],
    ['Something went wrong!', false],
  ])
  expect(thanks()).toBeNull()
  expect(syncStore.getText('__halvo_consentInfo')).toContain('ann@example.com')

  answer({})
  await send()
  expect(jest.mocked(post).mock.lastCall?.[1]).toMatchObject({
    email: 'ben@example.com',
    message: 'Is it quiet?',
  })
  expect(thanks()).toBeTruthy()
  expect(screen.getByLabelText('Message').props.defaultValue).toBe('')
  expect(screen.getByLabelText('Email, required').props.defaultValue).toBe('ben@example.com')
})

test("takes the account's own details as they are, since the user cannot change the address", async () => {
  open({
    firstName: 'Ann',
    lastName: 'Lee',
    email: 'x7@privaterelay.example.com',
    mobile: '0491 570 156',
  })
  answer({ success: true })
  await send()
  expect(thanks()).toBeTruthy()
})

test('an enquiry on its way is closed, and thanks for it wait for the second half of a double tap', async () => {
  open({ firstName: 'Ann', lastName: 'Lee', email: 'ann@example.com' })
  answer({ success: true })
  fireEvent.press(screen.getByText('Send enquiry'))
  await wait(300)
  expect(post).toHaveBeenCalled()
  expect(screen.queryByLabelText('Message')).toBeNull()
  expect(thanks()).toBeNull()
  await wait(100)
  expect(screen.getByLabelText('Message')).toBeTruthy()
  expect(thanks()).toBeTruthy()
})

test('an address typed before the profile arrived stays editable and under the rules', async () => {
  const receiveProfile = open({})
  type('Email, required', 'ben@example')
  await receiveProfile({ firstName: 'Ann', lastName: 'Lee', email: 'ann@example.com' })
  await send()
  expect(screen.getByText('Invalid email')).toBeTruthy()
  expect(screen.getByLabelText('Email, required').props.editable).toBe(true)
  expect(post).not.toHaveBeenCalled()
})

test.each([
  ['nothing', [], 'Ann'],
  ['a text', ['Ben'], 'Ben'],
  ["the profile's own text", ['A', 'Ann'], 'Ann'],
])('a late profile leaves the focus to a field with %s in it', async (_, typed, shown) => {
  const receiveProfile = open({})
  const getField = () => screen.getByLabelText('First name, required')
  const field = getField()
  for (const text of typed) type('First name, required', text)
  await receiveProfile({ firstName: 'Ann' })
  // The focus goes with the input that has it.
  expect(getField() === field).toBe(true)
  expect(field.props.defaultValue).toBe(shown)
})
