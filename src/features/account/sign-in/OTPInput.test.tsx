import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { TextInput } from 'react-native'
import { OTPInput } from './OTPInput'

const focus = jest.spyOn(TextInput.prototype, 'focus')
jest.spyOn(TextInput.prototype, 'isFocused').mockImplementation(function (this: TextInput) {
  return this.props['aria-label'] === focused()
})

const focused = () => focus.mock.contexts.at(-1)?.props['aria-label'] ?? 'Digit 1 of 4'

beforeEach(() => focus.mockClear())

function Code({ start }: { start: string[] }) {
  const [code, setCode] = useState(start)
  return <OTPInput length={4} value={code} onChange={setCode} />
}

const press = (field: string, key: string) =>
  fireEvent(screen.getByLabelText(field), 'keyPress', {
    nativeEvent: { key },
    preventDefault: () => {},
  })
const change = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text)
const cells = () => screen.getAllByLabelText(/^Digit/).map((field) => field.props.value)

test.each(['1123', '4444'])('%s can be typed over a refused code', (code) => {
  render(<Code start={['1', '1', '2', '4']} />)
  for (const digit of code) {
    const field = focused()
    const isSame = screen.getByLabelText(field).props.value === digit
    press(field, digit)
    // Android tells of no change when a digit replaces itself.
    if (!isSame) change(field, digit)
  }
  expect(cells()).toEqual([...code])
})

test('a digit typed twice before the focus has moved on fills two cells', () => {
  render(<Code start={['', '', '', '']} />)
  // Android's keyboards tell of a key after its change.
  for (const text of ['1', '11']) {
    change('Digit 1 of 4', text)
    press('Digit 1 of 4', '1')
  }
  expect([...cells(), focused()]).toEqual(['1', '1', '', '', 'Digit 3 of 4'])
})
