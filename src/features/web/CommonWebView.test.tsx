import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { configureStore } from '@reduxjs/toolkit'
import { act, render, screen } from '@testing-library/react-native'
import { type Ref, useImperativeHandle } from 'react'
import { Provider } from 'react-redux'
import { SharedServiceProvider } from '#/core'
import { diContainer } from '#/core/registry'
import { openLink } from '#/platform/links'
import type { WebViewProps, WebViewRef } from '#/platform/WebView'
import { NavigationService } from '#/shell/navigation'
import { loginInitialState } from '#/shell/session/login-state'
import { handleToast } from '#/shell/toasts'
import { CommonWebView } from './CommonWebView'
import { SiteSessionEraser } from './SiteSessionEraser'

jest.mock('#/shell/configuration', () => ({
  ...jest.requireActual('#/shell/configuration'),
  apiConstants: { domainUrl: 'https://halvo.test', brixApiUrl: 'https://halvo.test' },
}))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

jest.mock('#/platform/links', () => ({ openLink: jest.fn() }))

jest.mock('#/shell/toasts', () => ({ handleToast: jest.fn() }))
jest.mock('#/analytics/tracker', () => ({ trackMatomoEvent: jest.fn() }))

const mockErasing = jest.fn()
jest.mock('react-native-webview', () => ({ WebView: (props: object) => mockErasing(props) }))

let mockPage: WebViewProps
const mockRunScript = jest.fn()
jest.mock('#/platform/WebView', () => ({
  WebView: ({ ref, ...props }: WebViewProps & { ref: Ref<Partial<WebViewRef>> }) => {
    mockPage = props
    mockUseHandle(ref)
    return null
  },
}))
const mockUseHandle = (ref: Ref<Partial<WebViewRef>>) =>
  useImperativeHandle(ref, () => ({ runScript: mockRunScript }))

const put = jest.fn(async (): Promise<object> => ({ success: true }))
const services: Record<string, unknown> = {
  AnalyticsService: { trackEvent: jest.fn() },
  ConfigService: { getApiPaths: () => ({ savePurchasingPowerMetrics: 'purchasing-power' }) },
  HttpService: { put },
  ToasterService: { customToaster: jest.fn() },
}
jest.spyOn(diContainer, 'get').mockImplementation((name) => services[name] as never)

const Stack = createNativeStackNavigator()

const site = 'https://halvo.test'
const result = { maxPurchasePower: 900_000, calculatorMetrics: { state: 'VIC' }, other: 1 }
const saving = JSON.stringify({ type: 'Finish', action: 'savePurchasingPower', value: result })

function open(url?: string) {
  const profile = { ...loginInitialState.profile, token: 'secret' }
  const store = configureStore({ reducer: { login: () => ({ ...loginInitialState, profile }) } })
  render(
    <Provider store={store}>
      <SharedServiceProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Web" component={CommonWebView} initialParams={{ url }} />
          </Stack.Navigator>
        </NavigationContainer>
      </SharedServiceProvider>
    </Provider>,
  )
}

beforeEach(() => jest.clearAllMocks())

test('a page that a link leads to outside gets no session and is not listened to', async () => {
  open()
  await act(async () => mockPage.onNavigate?.('https://partner.test/'))
  await act(async () => {
    mockPage.onLoad?.()
    mockPage.onMessage?.(saving, site)
  })
  expect(mockPage.startScript).toBeUndefined()
  expect(mockRunScript).not.toHaveBeenCalled()
  expect(put).not.toHaveBeenCalled()

  await act(async () => mockPage.onNavigate?.('https://halvo.test/home-loans/'))
  expect(mockPage.url).toBe('https://halvo.test/home-loans/?hideHeaderFooter=true')
  expect(mockPage.startScript).toContain('secret')
  await act(async () => {
    mockPage.onLoad?.()
    mockPage.onMessage?.(saving, site)
  })
  expect(mockRunScript).toHaveBeenCalledWith(expect.stringContaining('secret'))
  const body = { maxPurchasePower: 900_000, calculatorMetrics: '{"state":"VIC"}' }
  expect(put).toHaveBeenCalledWith({ path: 'purchasing-power', body })
})

const borrowing = { type: 'Finish', action: 'secondaryAction', value: { borrowingAmount: 1 } }

describe.each([saving, JSON.stringify(borrowing)])('a result (%#)', (message) => {
  test.each([
    [{ message: 'Saved' }, false],
    [{ success: false, message: 'Too high' }, true],
  ])('that is answered with %j is refused: %s', async (answer, isRefused) => {
    jest.spyOn(NavigationService, 'getCurrentRoute').mockReturnValue({ key: 'web' } as never)
    const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue()
    put.mockResolvedValueOnce(answer)
    open()
    await act(async () => mockPage.onMessage?.(message, site))
    const errors = jest.mocked(handleToast).mock.calls.filter(([, isGood]) => isGood === false)
    expect(errors).toEqual(isRefused ? [['Too high', false]] : [])
    expect(goBack).toHaveBeenCalledTimes(isRefused ? 0 : 1)
  })
})

test('a foreign frame in a page of the site is not listened to', async () => {
  open()
  for (const sender of ['https://partner.test', 'https://halvo.test.example/', 'null', '']) {
    await act(async () => mockPage.onMessage?.(saving, sender))
  }
  expect(put).not.toHaveBeenCalled()
})

test('of the addresses that a page names, only those of pages are loaded', async () => {
  const push = jest.spyOn(NavigationService, 'push').mockReturnValue()
  open()
  const first = mockPage.url
  const name = (url: string) =>
    act(async () => {
      mockPage.onOpenWindow?.(url)
      const message = { type: 'navigation', action: 'openBrokerPage', url }
      mockPage.onMessage?.(JSON.stringify(message), site)
    })

  await name('javascript:alert(1)')
  await name('mailto:kim@halvo.test')
  expect(mockPage.url).toBe(first)
  expect(push).not.toHaveBeenCalled()
  expect(jest.mocked(openLink).mock.calls.flat()).toEqual(Array(2).fill('mailto:kim@halvo.test'))

  await name('https://broker.test/')
  expect(mockPage.url).toBe('https://broker.test/')
  expect(push).toHaveBeenCalledTimes(1)

  open('file:///etc/hosts')
  expect(mockPage.url).toBe('https://broker.test/')
})

test('each site that has known the user is emptied after the sign-out, until that is done', async () => {
  open()
  await act(async () => mockPage.onNavigate?.('https://news.halvo.test/a'))
  await act(async () => mockPage.onNavigate?.('https://partner.test/'))
  const erasing = () => mockErasing.mock.lastCall[0]

  render(<SiteSessionEraser />)
  expect(erasing().source.baseUrl).toBe('https://halvo.test/')
  act(() => erasing().onMessage())

  render(<SiteSessionEraser />)
  expect(erasing().source.baseUrl).toBe('https://news.halvo.test/')
  act(() => erasing().onMessage())
  expect(screen.toJSON()).toBeNull()
})
