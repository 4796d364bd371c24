import { reportSwipe } from './swipe-report'

test('swipes within 300 ms are one report, whichever carousel they are on', () => {
  jest.useFakeTimers()
  const [first, second] = [jest.fn(), jest.fn()]
  reportSwipe(first)
  jest.advanceTimersByTime(299)
  reportSwipe(second)
  expect(first).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  reportSwipe(first)
  jest.runAllTimers()
  expect(first).toHaveBeenCalledTimes(2)
  expect(second).not.toHaveBeenCalled()
})
