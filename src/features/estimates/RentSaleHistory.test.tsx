import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { RentSaleHistory } from './RentSaleHistory'

test('a double tap opens the history once, a moment later', () => {
  jest.useFakeTimers()
  const history = Array.from({ length: 5 }, () => ({ agencyName: 'Lee & Co' }))
  render(<RentSaleHistory history={history} scrollToPosition={() => {}} />)
  const rows = () => screen.getAllByText('Lee & Co').length
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time))

  for (const _tap of [1, 2]) {
    fireEvent.press(screen.getByText(/^Show (more|less)$/))
    wait(40)
  }
  expect(rows()).toBe(4)
  wait(100)
  expect(rows()).toBe(5)
})
