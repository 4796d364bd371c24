import { act, renderHook } from '@testing-library/react-native'
import { useDayOver } from './use-day-over'

afterEach(() => jest.useRealTimers())

test('an app that is open over midnight moves on from a day that has passed', () => {
  jest.useFakeTimers({ now: new Date('2026-12-27T23:50:00+11:00') })
  const choose = jest.fn()
  renderHook(() => useDayOver('2026-12-27 00:00:00', choose))
  act(() => jest.advanceTimersByTime(5 * 60_000))
  expect(choose).not.toHaveBeenCalled()
  act(() => jest.advanceTimersByTime(10 * 60_000))
  expect(choose).toHaveBeenCalledWith('2027-01-02 00:00:00')
})
