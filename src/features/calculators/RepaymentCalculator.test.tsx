import { configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { CalculatorRepositoryImpl, RepaymentCalculatorService } from '#/core'
import { SharedContext } from '#/core/contexts'
import { apiConstants } from '#/shell/configuration'
import { netInfoReducer } from '#/shell/store/net-info-slice'
import { RepaymentCalculator } from './RepaymentCalculator'
import type { ValueSlider } from './ValueSlider'

const mockSliders = new Map<string, ComponentProps<typeof ValueSlider>>()
jest.mock('./ValueSlider', () => ({
  ValueSlider: (props: ComponentProps<typeof ValueSlider>) => {
    mockSliders.set(props.label, props)
    return null
  },
}))

const trackCalculatorUsage = jest.fn()
const configService = { getAppConfig: () => apiConstants as never }
const services = {
  repaymentCalculatorService: new RepaymentCalculatorService(
    new CalculatorRepositoryImpl(configService),
  ),
  listingCalculatorAnalyticsService: { trackCalculatorUsage },
}

const store = configureStore({ reducer: { netInfo: netInfoReducer } })
const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}

const open = (borrowingAmount?: number) =>
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <SharedContext value={services as never}>
          <RepaymentCalculator
            calculationDetails={{ ...apiConstants.repaymentCalculator, propertyPrice: 600_000 }}
            pageType="listing"
            matomoDetails={{ suburb: 'Richmond' }}
            borrowingAmount={borrowingAmount}
          />
        </SharedContext>
      </SafeAreaProvider>
    </Provider>,
  )

const typePrice = (text: string) =>
  fireEvent.changeText(screen.getByLabelText('Estimated property value'), text)
const slide = (label: string, percent: number) =>
  act(() => mockSliders.get(label)?.onChange(percent))
const read = () => ['Deposit', 'Loan amount'].map((label) => mockSliders.get(label)?.valueText)

test('follows price, deposit and loan, and reports its first use alone', () => {
  open()
  screen.getByText('$2,701/month')
  screen.getByText('30 years term, 5.42% Principal & Interest $480,000 loan')
  expect(trackCalculatorUsage).not.toHaveBeenCalled()

  slide('Loan amount', 50)
  expect(read()).toEqual(['$300,000   50%', '$300,000'])
  slide('Deposit', 100)
  screen.getByText('$0/month')

  typePrice('$25,000,000')
  screen.getByText('Property price cannot exceed $20,000,000')
  expect(read()).toEqual(['$4,000,000   20%', '$16,000,000'])
  expect(trackCalculatorUsage).toHaveBeenCalledTimes(1)
})

test('a price typed anew keeps the loan that the user can have', () => {
  open(400_000)
  expect(read()).toEqual(['$200,000   33%', '$400,000'])
  typePrice('$6')
  expect(read()).toEqual(['$0   0%', '$50,000'])
  typePrice('$650,000')
  expect(read()).toEqual(['$250,000   38%', '$400,000'])
})

test('other terms count once they are applied', () => {
  open()
  fireEvent.press(screen.getByLabelText('Edit loan details'))
  fireEvent.press(screen.getByLabelText('Interest Only'))
  fireEvent.press(screen.getByText('Cancel'))
  screen.getByText('$2,701/month')

  fireEvent.press(screen.getByLabelText('Edit loan details'))
  fireEvent.press(screen.getByLabelText('Interest Only'))
  slide('Loan terms', 1)
  fireEvent.press(screen.getByText('Update terms'))
  screen.getByText('$2,472/month')
  screen.getByText('1 year term, 6.18% Interest Only $480,000 loan')
})

test('cents that are typed key by key do not count', () => {
  open()
  const shown = () => screen.getByLabelText('Estimated property value').props.value
  typePrice('')
  for (const key of '650000.50') typePrice(shown() + key)
  expect(read()).toEqual(['$130,000   20%', '$520,000'])
  fireEvent(screen.getByLabelText('Estimated property value'), 'blur')
  expect(shown()).toBe('$650,000')
})

test('a rate counts with all its decimals', () => {
  open()
  fireEvent.press(screen.getByLabelText('Edit loan details'))
  fireEvent.changeText(screen.getByLabelText('Interest rate'), '5.125%')
  fireEvent.press(screen.getByText('Update terms'))
  screen.getByText('30 years term, 5.125% Principal & Interest $480,000 loan')
})
