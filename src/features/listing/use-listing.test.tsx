import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { NavigationService } from '#/shell/navigation'
import { budgetChanged, globalReducer, setBorrowingPowerSaved } from '#/shell/store/global-slice'
import { getListingDisclaimers, getPropertyDetails } from './listing-detail'
import { useListing } from './use-listing'

let mockIsFocused = true
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ key: 'this screen' }),
  useIsFocused: () => mockIsFocused,
}))
jest.mock('#/core/state', () => ({ useSetIsFrom: () => jest.fn() }))
jest.mock('#/features/home/home-slice', () => ({
  AsyncfetchSavedProperties: () => ({ type: 'saved' }),
}))
jest.mock('#/features/saved/msp-slice', () => ({
  fetchFriendListings: () => ({ type: 'friends' }),
}))
jest.mock('#/shell/session/token', () => ({ getLoginToken: () => 'token' }))
jest.mock('#/shell/toasts', () => ({ handleToast: jest.fn() }))
jest.mock('./listing-detail', () => ({
  getPropertyDetails: jest.fn(),
  getListingDisclaimers: jest.fn(async () => undefined),
}))

type Result = Awaited<ReturnType<typeof getPropertyDetails>>

/** Ends the requests, oldest first. */
let answers: ((result: Result) => void)[] = []
const found = (id: number): Result => ({ error: null, data: { id } })

function open({ isSavedBefore = false } = {}) {
  answers = []
  jest
    .mocked(getPropertyDetails)
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)))
  const store = configureStore({ reducer: { global: globalReducer } })
  store.dispatch(setBorrowingPowerSaved(isSavedBefore))
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  )
  return { store, ...renderHook(() => useListing(7), { wrapper }) }
}

test('a borrowing power that was saved before the page opened comes with the first load', () => {
  const { store } = open({ isSavedBefore: true })
  expect(answers).toHaveLength(1)
  act(() => {
    store.dispatch(setBorrowingPowerSaved(true))
  })
  expect(answers).toHaveLength(2)
})

test('a saved borrowing power loads the listing once more, and an older answer is dropped', async () => {
  const { store, result } = open()
  act(() => {
    store.dispatch(setBorrowingPowerSaved(true))
  })
  expect(answers).toHaveLength(2)
  expect(store.getState().global.borrowingPowerSaved).toBe(false)

  await act(async () => answers[1]?.(found(2)))
  await act(async () => answers[0]?.(found(1)))
  expect(result.current).toMatchObject({ listing: { id: 2 }, isLoading: false })
  expect(answers).toHaveLength(2)
})

test('a listing below other pages loads once when it is in front again', () => {
  const { store, rerender } = open()
  mockIsFocused = false
  act(() => {
    store.dispatch(budgetChanged())
    store.dispatch(budgetChanged())
  })
  expect(answers).toHaveLength(1)
  mockIsFocused = true
  rerender({})
  expect(answers).toHaveLength(2)
})

test('the disclaimers come later, and leave the listing the record that it was', async () => {
  const texts = { partnerDisclaimersLogo: 'logo.png' }
  let send = () => {}
  jest.mocked(getListingDisclaimers).mockReturnValueOnce(
    new Promise((resolve) => {
      send = () => resolve(texts)
    }),
  )
  const { result } = open()
  await act(async () => answers[0]?.(found(7)))
  const { listing } = result.current
  expect(listing).toEqual({ id: 7 })
  await act(async () => send())
  expect(result.current.disclaimers).toBe(texts)
  expect(result.current.listing).toBe(listing)
})

test('a request that fails leaves the screen open, to be tried again', async () => {
  const { result } = open()
  await act(async () =>
    answers[0]?.({ error: 'Something went wrong, Try again later!', data: null }),
  )
  expect(result.current.hasFailed).toBe(true)
  act(() => result.current.tryAgain())
  await act(async () => answers[1]?.(found(7)))
  expect(result.current).toMatchObject({ listing: { id: 7 }, hasFailed: false })
})

test.each([
  ['closes the screen', 'this screen', 1],
  ['leaves the screen before it alone when the refusal has closed it', 'another screen', 0],
])('a listing that is not found %s', async (_what, key, steps) => {
  jest
    .spyOn(NavigationService, 'getCurrentRoute')
    .mockReturnValue({ key, name: 'Listing Details', params: { listingId: 7 } })
  const goBack = jest.spyOn(NavigationService, 'goBack').mockReset()
  open()
  await act(async () => answers[0]?.({ error: 'Listing not found!', data: null }))
  expect(goBack).toHaveBeenCalledTimes(steps)
})
