import { configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createContext, use } from 'react'
import { Provider } from 'react-redux'
import { trackMatomoPageView } from '#/analytics/tracker'
import { SharedServiceProvider } from '#/core'
import { diContainer } from '#/core/registry'
import {
  trackedPropertiesChanged,
  trackedPropertiesReducer,
} from '#/features/estimates/tracked-properties-slice'
import { loginInitialState } from '#/shell/session/login-state'
import { globalReducer, setBorrowingPowerSaved } from '#/shell/store/global-slice'
import { MyProfile } from './MyProfile'

const Focus = createContext(true)
const mockUseIsFocused = () => use(Focus)
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: () => {},
  useIsFocused: () => mockUseIsFocused(),
}))
jest.mock('#/ui/text/RenderHtmlText', () => ({ RenderHtmlText: () => null }))
jest.mock('#/analytics/tracker', () => ({ trackMatomoPageView: jest.fn() }))

const get = jest.fn(async (_request: { path: string }) => ({ success: true, data: {} }))
const services: Record<string, unknown> = {
  ConfigService: {
    getApiPaths: () => ({
      getProfile: 'profile',
      getFinances: 'finances',
      trackProperty: 'tracked',
    }),
  },
  HttpService: { get },
}
jest.spyOn(diContainer, 'get').mockImplementation((name) => services[name] as never)

test('an estimate saved before the page opened comes with its first load, a later one with another', async () => {
  const store = configureStore({
    reducer: {
      global: globalReducer,
      login: () => loginInitialState,
      trackedProperties: trackedPropertiesReducer,
    },
  })
  const saveEstimate = () => act(async () => store.dispatch(setBorrowingPowerSaved(true)))
  const expectLoads = (count: number) => {
    expect(get.mock.calls.filter(([{ path }]) => path === 'finances')).toHaveLength(count)
    expect(trackMatomoPageView).toHaveBeenCalledTimes(count)
  }

  const page = (isInFront: boolean) => (
    <Provider store={store}>
      <SharedServiceProvider>
        <Focus value={isInFront}>
          <MyProfile />
        </Focus>
      </SharedServiceProvider>
    </Provider>
  )

  await saveEstimate()
  const { rerender } = render(page(true))
  const finances = await screen.findByText('My finances')
  await act(async () => fireEvent.press(finances))
  expectLoads(1)
  await saveEstimate()
  expectLoads(2)

  rerender(page(false))
  await saveEstimate()
  // A home's page that lies between takes the mark for itself.
  act(() => store.dispatch(setBorrowingPowerSaved(false)))
  expectLoads(2)
  await act(async () => rerender(page(true)))
  expectLoads(3)

  const getListLoads = () => get.mock.calls.filter(([{ path }]) => path === 'tracked').length
  expect(getListLoads()).toBe(1)
  await act(async () => store.dispatch(trackedPropertiesChanged()))
  expect(getListLoads()).toBe(2)
})
