import { act, renderHook } from '@testing-library/react-native'
import { SharedContext } from '../contexts'
import { type EquityCalculatorOptions, useEquityCalculator } from './useEquityCalculator'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const bounds = { minPropertyValue: 50_000, maxPropertyValues: 20_000_000 }

function open(options: Partial<EquityCalculatorOptions>) {
  const post = jest.fn(async (_request: { body: object }) => ({ success: true }))
  const services = {
    httpService: { post },
    configService: { getApiPaths: () => ({ saveEquityCalculatorMetrics: 'equity' }) },
    toasterService: { customToaster: jest.fn() },
  }
  const { result } = renderHook(() => useEquityCalculator({ ...bounds, ...options }), {
    wrapper: ({ children }) => <SharedContext value={services as never}>{children}</SharedContext>,
  })
  const read = () => {
    const { getPropertyValue, getLoanValue, getEquityValue } = result.current
    return [getPropertyValue(), getLoanValue(), getEquityValue()]
  }
  type Calculator = typeof result.current
  const use = (change: (calculator: Calculator) => void) => act(() => change(result.current))
  return { post, read, use }
}

test.each([
  [800_000, 300_000, 340_000],
  [123_457, 0, 98_765],
  [100_000, 90_000, 0],
])('a home worth %d with a loan of %d leaves %d', (propertyValue, loanBalance, expected) => {
  expect(open({ propertyValue, loanBalance }).read()).toEqual([
    propertyValue,
    loanBalance,
    expected,
  ])
})

test('amounts stay within bounds, and a loan outlives the digits of a value being typed', () => {
  const { read, use } = open({ propertyValue: 800_000, loanBalance: 300_000 })
  use(({ onChangePropertyInput }) => onChangePropertyInput(200_000))
  expect(read()).toEqual([200_000, 200_000, 0])
  use(({ onChangePropertyInput }) => onChangePropertyInput(25_000_000))
  expect(read()).toEqual([20_000_000, 300_000, 15_700_000])
  use(({ onPropertyValueSlider }) => onPropertyValueSlider(0))
  expect(read()).toEqual([50_000, 50_000, 0])
  use(({ onPropertyValueSlider }) => onPropertyValueSlider(50))
  use(({ onLoanSlider }) => onLoanSlider(40))
  expect(read()).toEqual([10_025_000, 4_010_000, 4_010_000])
  use(({ onChangePropertyInput }) => onChangePropertyInput(50_000))
  use(({ onChangeLoanInput }) => onChangeLoanInput(650_000))
  expect(read()).toEqual([50_000, 50_000, 0])
  use(({ onChangePropertyInput }) => onChangePropertyInput(900_000))
  expect(read()).toEqual([900_000, 650_000, 70_000])
})

test('the figures of a tracked home are kept once the user lets them rest', async () => {
  const { post, use } = open({ propertyValue: 800_000, seoSlug: '1-high-street', trackId: 7 })
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(post).not.toHaveBeenCalled()

  for (const loan of [100, 1000, 100_000]) {
    use(({ onChangeLoanInput }) => onChangeLoanInput(loan))
    await act(() => jest.advanceTimersByTimeAsync(300))
  }
  expect(post).not.toHaveBeenCalled()
  await act(() => jest.advanceTimersByTimeAsync(100))
  const figures = { propertyValue: 800_000, loanBalance: 100_000, usableEquity: 540_000 }
  const body = { ...figures, seoSlug: '1-high-street', trackId: 7 }
  expect(post.mock.calls).toEqual([[{ path: 'equity', body }]])
})

test('a later save waits for an earlier one', async () => {
  const { post, use } = open({ propertyValue: 800_000, seoSlug: '1-high-street', trackId: 7 })
  let answer = () => {}
  post.mockImplementationOnce(
    () => new Promise((resolve) => (answer = () => resolve({ success: true }))),
  )
  use(({ onChangeLoanInput }) => onChangeLoanInput(1))
  await act(() => jest.advanceTimersByTimeAsync(400))
  use(({ onChangeLoanInput }) => onChangeLoanInput(2))
  await act(() => jest.advanceTimersByTimeAsync(400))
  expect(post).toHaveBeenCalledTimes(1)
  await act(async () => answer())
  expect(post).toHaveBeenCalledTimes(2)
})
