import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { AppState, type AppStateStatus } from 'react-native'
import { ResendOTPButton } from './ResendOTPButton'

let tellAppState: (state: AppStateStatus) => void
const onPress = jest.fn()

function Owner() {
  const [isWaiting, setIsWaiting] = useState(true)
  const resend = () => {
    onPress()
    setIsWaiting(true)
  }
  return (
    <ResendOTPButton
      showTimer={isWaiting}
      onTimerComplete={() => setIsWaiting(false)}
      onPressResendOtp={resend}
    />
  )
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    tellAppState = listener
    return { remove: () => {} }
  })
  render(<Owner />)
})

const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000))

/** Timers stand still meanwhile, the clock does not. */
const spendInBackground = (seconds: number) =>
  act(() => {
    tellAppState('background')
    jest.setSystemTime(Date.now() + seconds * 1000)
    tellAppState('active')
  })

test('counts a minute down, and another one after each press', () => {
  expect(screen.getByText('Resend code in 60 seconds')).toBeTruthy()
  fireEvent.press(screen.getByRole('button'))
  pass(59)
  fireEvent.press(screen.getByText('Resend code in 1 second'))
  expect(onPress).not.toHaveBeenCalled()
  pass(1)
  fireEvent.press(screen.getByText('Resend code'))
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(screen.getByText('Resend code in 60 seconds')).toBeTruthy()
})

test.each([
  [30, 'Resend code in 15 seconds'],
  [43, 'Resend code in 2 seconds'],
  [44, 'Resend code'],
  [4000, 'Resend code'],
  // The clock was set back a day.
  [-86_400, 'Resend code in 45 seconds'],
])('with 45 seconds left, %i in the background', (seconds, title) => {
  pass(15)
  spendInBackground(seconds)
  expect(screen.getByText(title)).toBeTruthy()
})
