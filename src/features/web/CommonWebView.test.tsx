import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { configureStore } from '@reduxjs/toolkit'
import { act, render, screen } from '@testing-library/react-native'
import { type Ref, useImperativeHandle } from 'react'
import { Provider } from 'react-redux'
import { SharedServiceProvider } from '#/core'
import { diContainer } from '#/core/registry'
import { loginInitialState } from '#/features/account/login-state'
import type { WebViewProps, WebViewRef } from '#/platform/WebView'
import { CommonWebView } from './CommonWebView'

jest.mock('#/shell/configuration', () => ({
  ...jest.requireActual('#/shell/configuration'),
  apiConstants: { domainUrl: 'https://halvo.test', brixApiUrl: 'https://halvo.test' },
}))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn(), provideErrorPost: jest.fn() }))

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

const put = jest.fn(async () => ({ success: true }))
const services: Record<string, unknown> = {
  AnalyticsService: { trackEvent: jest.fn() },
  ConfigService: { getApiPaths: () => ({ savePurchasingPowerMetrics: 'purchasing-power' }) },
  HttpService: { put },
  ToasterService: { customToaster: jest.fn() },
}
jest.spyOn(diContainer, 'get').mockImplementation((name) => services[name] as never)

const Stack = createNativeStackNavigator()

test('a page that a link leads to outside gets no session and is not listened to', async () => {
  const profile = { ...loginInitialState.profile, token: 'secret' }
  const store = configureStore({ reducer: { login: () => ({ ...loginInitialState, profile }) } })
  render(
    <Provider store={store}>
      <SharedServiceProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Web" component={CommonWebView} />
          </Stack.Navigator>
        </NavigationContainer>
      </SharedServiceProvider>
    </Provider>,
  )
  const result = { maxPurchasePower: 900_000, calculatorMetrics: { state: 'VIC' }, other: 1 }
  const saving = JSON.stringify({ type: 'Finish', action: 'savePurchasingPower', value: result })

  await act(async () => mockPage.onNavigate?.('https://partner.test/'))
  await act(async () => {
    mockPage.onLoad?.()
    mockPage.onMessage?.(saving)
  })
  expect(mockPage.startScript).toBeUndefined()
  expect(mockRunScript).not.toHaveBeenCalled()
  expect(put).not.toHaveBeenCalled()

  await act(async () => mockPage.onNavigate?.('https://halvo.test/home-loans/'))
  expect(mockPage.url).toBe('https://halvo.test/home-loans/?hideHeaderFooter=true')
  expect(mockPage.startScript).toContain('secret')
  await act(async () => {
    mockPage.onLoad?.()
    mockPage.onMessage?.(saving)
  })
  expect(mockRunScript).toHaveBeenCalledWith(expect.stringContaining('secret'))
  const body = { maxPurchasePower: 900_000, calculatorMetrics: '{"state":"VIC"}' }
  expect(put).toHaveBeenCalledWith({ path: 'purchasing-power', body })
  screen.unmount()
})
