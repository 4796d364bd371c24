import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { configureStore } from '@reduxjs/toolkit'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ScrollView, StatusBar } from 'react-native'
import { Provider } from 'react-redux'
import { SharedServiceProvider, StateManagementProvider, setStateManagementStrategy } from '#/core'
import { diContainer } from '#/core/registry'
import { loginReducer } from '#/features/account/login-slice'
import { loginInitialState } from '#/shell/session/login-state'
import { netInfoReducer } from '#/shell/store/net-info-slice'
import type { AiFirstHomeHeader } from './AiFirstHomeHeader'
import { HomeScreen } from './HomeScreen'
import { homeReducer } from './home-slice'
import type { PostSignUpModal } from './PostSignUpModal'

const mockAsked: string[] = []
jest.mock('#/shell/requests', () => ({
  get: async (address: string) => {
    mockAsked.push(address.replace(/^.*\/mobile\/|\?.*$/g, ''))
    return { status: 200, data: { data: {} } }
  },
}))
const mockAskPermission = jest.fn()
jest.mock('#/features/notifications/push-service', () => ({
  requestUserPermission: () => mockAskPermission(),
}))
jest.mock('#/analytics/tracker', () => ({ trackMatomoPageView: jest.fn() }))
jest.mock('#/analytics/clarity', () => ({}))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

let mockHeader: Parameters<typeof AiFirstHomeHeader>[0] | undefined
let mockQuestions: Parameters<typeof PostSignUpModal>[0] | undefined
jest.mock('./AiFirstHomeHeader', () => ({
  imageHeight: 400,
  AiFirstHomeHeader: (props: typeof mockHeader) => {
    mockHeader = props
    return null
  },
}))
jest.mock('./PostSignUpModal', () => ({
  PostSignUpModal: (props: typeof mockQuestions) => {
    mockQuestions = props
    return null
  },
}))

const services: Record<string, unknown> = {
  RecentSearchService: { getLatestThreeSearches: () => [] },
}
jest.spyOn(diContainer, 'get').mockImplementation((name) => services[name] as never)

setStateManagementStrategy('context')

const Stack = createNativeStackNavigator()
const ada = { token: 'session-1', subscriberId: 7, firstName: 'Ada', lastName: 'L', email: 'a@b.c' }

async function open(profile: object = {}, { params = {}, isAppVersionIsNotUpdated = false } = {}) {
  const login = {
    ...loginInitialState,
    isAppVersionIsNotUpdated,
    profile: { ...loginInitialState.profile, ...profile },
  }
  const store = configureStore({
    reducer: {
      Home: homeReducer,
      login: loginReducer,
      netInfo: netInfoReducer,
    },
    preloadedState: { login },
  })
  const draw = (key: number) => (
    <Provider key={key} store={store}>
      <QueryClientProvider client={new QueryClient()}>
        <StateManagementProvider type="context">
          <SharedServiceProvider>
            <NavigationContainer>
              <Stack.Navigator>
                <Stack.Screen name="HomeScreen" component={HomeScreen} initialParams={params} />
              </Stack.Navigator>
            </NavigationContainer>
          </SharedServiceProvider>
        </StateManagementProvider>
      </QueryClientProvider>
    </Provider>
  )
  const { rerender } = render(draw(1))
  await act(() => jest.advanceTimersByTimeAsync(400))
  /** As a link does that reaches the running app. */
  return { setUpAnew: () => rerender(draw(2)) }
}

const wait = () => act(() => jest.advanceTimersByTimeAsync(600))

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  mockAsked.length = 0
})
afterEach(() => jest.useRealTimers())

test('a signed-out visitor gets the home page alone', async () => {
  await open()
  await wait()
  expect(mockAsked).toEqual(['listings/home-page'])
  expect(mockAskPermission).not.toHaveBeenCalled()
})

test('the clock is dark once the picture beneath it has gone', async () => {
  const setBarStyle = jest.spyOn(StatusBar, 'setBarStyle')
  await open()
  const seen = [0, 500, 100].map((y) => {
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { y } } })
    return setBarStyle.mock.lastCall?.[0]
  })
  expect(seen).toEqual(['light-content', 'dark-content', 'light-content'])
})

test('nothing is loaded or asked while the app must be updated', async () => {
  await open(ada, { isAppVersionIsNotUpdated: true })
  await wait()
  expect(mockAsked).toEqual([])
  expect(mockAskPermission).not.toHaveBeenCalled()
  expect(screen.getByText('Update Now')).toBeTruthy()
})

test('a new user is asked for preferences first, then for the permission, once', async () => {
  const { setUpAnew } = await open({ ...ada, isNewUser: true })
  await wait()
  expect(mockQuestions?.visible).toBe(true)
  expect(mockAskPermission).not.toHaveBeenCalled()

  act(() => {
    mockQuestions?.onComplete([], [])
    mockQuestions?.onPressClose()
  })
  expect(mockQuestions?.visible).toBe(false)
  await wait()
  expect(mockAskPermission).toHaveBeenCalledTimes(1)

  setUpAnew()
  expect(mockQuestions?.visible).toBe(false)
})

test.each([
  [{}, 'Buy', 'Location'],
  [{ tabType: 'Rent' }, 'Rent', 'Location'],
  [{ topTab: 'budget' }, 'Buy', 'Budget'],
  [{ tabType: 'Estimate' }, 'Estimate', 'Estimate'],
])('a link with %j opens on %s under %s', async (params, saleMethod, activeTopTab) => {
  await open({}, { params })
  expect(mockHeader).toMatchObject({ saleMethod, activeTopTab })
})
