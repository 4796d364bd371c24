import { logError } from './error-log'
import { reloadSavedProperties } from './notes'
import { endSession } from './session/sign-out'
import { provideStore, store } from './store'

jest.mock('./public-ip', () => ({ lookUpPublicIp: async () => '' }))
jest.mock('./session/stacks', () => ({ navigateToAuthStack: jest.fn() }))

const told = jest.spyOn(console, 'error').mockImplementation()

const logWithStore = () => {
  const dispatch = (thunk: (...given: unknown[]) => unknown) => thunk(jest.fn(), jest.fn())
  provideStore({ dispatch } as never)
  return logError({ error: 'x', eventName: '/a' })
}

test.each([
  ['The store', () => expect(store.getState).toThrow()],
  ['The reading of the saved properties', () => expect(reloadSavedProperties).toThrow()],
  ['The request of the error log', logWithStore],
  ['What a sign-out resets', endSession],
])('%s is missed aloud, also where the failure is caught', async (name, need) => {
  told.mockClear()
  await need()
  await new Promise((resolve) => setTimeout(resolve))
  expect(String(told.mock.calls[0])).toContain(`${name} was needed before`)
})
