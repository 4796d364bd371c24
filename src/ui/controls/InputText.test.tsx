import { fireEvent, render, screen } from '@testing-library/react-native'
import { InputText } from './InputText'

test('reports the text without the blanks around it and leaves them in the field', () => {
  const onChangeText = jest.fn()
  const field = (value: string) => (
    <InputText text="Name" value={value} onChangeText={onChangeText} />
  )
  render(field('Mary'))
  fireEvent.changeText(screen.getByLabelText('Name'), '  Mary Ann ')
  fireEvent.changeText(screen.getByLabelText('Name'), '   ')
  expect(onChangeText.mock.calls).toEqual([['Mary Ann'], ['']])

  // A value handed back by the caller must not reach the field, or it would eat blanks while typing.
  // Phones put a changed default text there too.
  screen.rerender(field('Mary Ann'))
  expect(screen.getByLabelText('Name').props).toMatchObject({ defaultValue: '   ' })
  expect(screen.getByLabelText('Name').props.value).toBeUndefined()
})
