import { configureStore } from '@reduxjs/toolkit'
import { get } from '#/shell/requests'
import { getMissingProfile, getProfileData, myAccountReducer } from './my-account-slice'

jest.mock('#/shell/requests', () => ({ get: jest.fn() }))
jest.mock('#/shell/session/token', () => ({ sessionHeader: () => ({}) }))

test('a profile is read again while it is missing, and only then', async () => {
  const store = configureStore({ reducer: { myAccount: myAccountReducer } })
  const ask = () => store.dispatch(getMissingProfile() as never)
  jest.mocked(get).mockRejectedValueOnce({ status: 500 })
  await store.dispatch(getProfileData())

  jest.mocked(get).mockResolvedValue({ status: 200, data: { data: { email: 'ann@example.com' } } })
  ask()
  ask()
  expect(get).toHaveBeenCalledTimes(2)
  await new Promise(setImmediate)
  expect(store.getState().myAccount.profileData.email).toBe('ann@example.com')
  ask()
  expect(get).toHaveBeenCalledTimes(2)
})
