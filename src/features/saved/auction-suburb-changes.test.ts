import { configureStore } from '@reduxjs/toolkit'
import { homeReducer, setAuctionSuburbs } from '#/features/home/home-slice'
import { provideStore, store } from '#/shell/store'
import { createSuburbChanges } from './auction-suburb-changes'

jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('#/shell/toasts', () => ({ handleToast: jest.fn() }))

/** The list is never read again here, and suburb 9 is refused. */
let mockSaved: number[] = []
jest.mock('#/shell/requests', () => ({
  post: async (_: string, { suburbs }: { suburbs: number[] }) => {
    await new Promise((resolve) => setTimeout(resolve, 5))
    const success = !suburbs.includes(9)
    if (success) mockSaved = [...mockSaved, ...suburbs]
    return { status: 200, data: { success } }
  },
  put: async (_: string, { suburbs }: { suburbs: number[] }) => {
    mockSaved = suburbs
    return { status: 200, data: {} }
  },
}))

test.each([
  ['two removals', [-1, -2], [3]],
  ['an addition and a removal', [4, -1], [2, 3, 4]],
  ['a refused addition and a removal', [9, -1], [2, 3]],
])('%s within one round trip', async (_, steps, left) => {
  provideStore(configureStore({ reducer: { Home: homeReducer } as never }))
  mockSaved = [1, 2, 3]
  store.dispatch(setAuctionSuburbs(mockSaved.map((locationId) => ({ locationId }))))
  const changes = createSuburbChanges()
  await Promise.all(
    steps.map((id) => (id < 0 ? changes.remove(-id) : changes.add({ locationId: id }))),
  )
  expect(mockSaved).toEqual(left)
  expect(changes.expected().map(({ locationId }) => locationId)).toEqual(left)
})
