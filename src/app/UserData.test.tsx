import { configureStore } from '@reduxjs/toolkit'
import { act, render } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { SharedServiceProvider } from '#/core'
import { diContainer } from '#/core/registry'
import { netInfoReducer } from '#/shell/store/net-info-slice'
import { UserData } from './UserData'

const mockAsked: string[] = []
jest.mock('#/shell/requests', () => ({
  get: async (address: string) => {
    mockAsked.push(address.replace(/^.*\/mobile\//, ''))
    return { status: 200, data: { data: {} } }
  },
}))
jest.mock('#/shell/session/token', () => ({ sessionHeader: () => ({}) }))

const stored = new Map<string, string>()
const services: Record<string, unknown> = {
  StorageService: { setItem: (key: string, text: string) => stored.set(key, text) },
  SubscriberService: { getUser: () => JSON.parse(stored.get('korUser') ?? '{}') },
}
jest.spyOn(diContainer, 'get').mockImplementation((name) => services[name] as never)

async function open(isAppVersionIsNotUpdated = false) {
  const login = {
    isAppVersionIsNotUpdated,
    profile: { token: 'session-1', subscriberId: 7, firstName: 'Ada' },
  }
  const store = configureStore({ reducer: { login: () => login, netInfo: netInfoReducer } })
  render(
    <Provider store={store}>
      <SharedServiceProvider>
        <UserData />
      </SharedServiceProvider>
    </Provider>,
  )
  await act(async () => {})
}

beforeEach(() => {
  stored.clear()
  mockAsked.length = 0
})

test('shortlist and profile are read, unless the app must be updated', async () => {
  await open(true)
  expect(mockAsked).toEqual([])
  await open()
  expect(mockAsked).toEqual(['subscriber/shortlist-listings', 'subscriber/profile/'])
})

test.each([
  ['nobody', undefined, 'Ada'],
  ['the same user under another name', { userId: 7, firstName: 'Augusta' }, 'Augusta'],
  ['another user', { userId: 8, firstName: 'Bob' }, 'Ada'],
])('the stored user after %s', async (_, before, firstName) => {
  if (before) stored.set('korUser', JSON.stringify(before))
  await open()
  expect(JSON.parse(stored.get('korUser') ?? '{}')).toMatchObject({ userId: 7, firstName })
})
