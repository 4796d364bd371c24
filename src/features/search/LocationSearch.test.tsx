import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import type { ReactTestInstance } from 'react-test-renderer'
import { AppColors } from '#/theme/colors'
import { AutoComplete } from './LocationSearch'

const frame = { x: 0, y: 0, width: 375, height: 812 }
const insets = { top: 0, right: 0, bottom: 0, left: 0 }

const heard: string[] = []
let addPlace: (name: string) => void

function Host() {
  const [places, setPlaces] = useState(['Kew', 'Carlton'])
  addPlace = (name) => setPlaces([...places, name])
  return (
    <AutoComplete
      value={places}
      canAddMoreLocation
      placeholder="Add a suburb"
      onChangeText={(text) => heard.push(text)}
      removeSuburbClick={(position) => setPlaces(places.filter((_, index) => index !== position))}
      onPressBackArrow={() => {}}
    />
  )
}

const field = () => screen.getByPlaceholderText('Add a suburb')
const press = (key: string) => fireEvent(field(), 'keyPress', { nativeEvent: { key } })
const type = (text: string) => fireEvent.changeText(field(), text)

/** The chips, the one that the next Backspace removes in brackets. */
const chips = () =>
  screen.getAllByLabelText(/^Remove/).map((close) => {
    const name = close.props.accessibilityLabel.replace('Remove ', '')
    return colorAround(close) === AppColors.iconColor ? `[${name}]` : name
  })

function colorAround(element: ReactTestInstance | null): unknown {
  if (!element) return undefined
  const { backgroundColor } = StyleSheet.flatten(element.props.style) ?? {}
  return backgroundColor ?? colorAround(element.parent)
}

test('Backspace in the empty field marks the last chip, then removes it', () => {
  jest.useFakeTimers()
  render(<Host />, {
    wrapper: ({ children }) => (
      <SafeAreaProvider initialMetrics={{ frame, insets }}>{children}</SafeAreaProvider>
    ),
  })
  expect(heard).toEqual([''])

  press('Backspace')
  expect(chips()).toEqual(['Kew', '[Carlton]'])
  press('a')
  type('a')
  expect(chips()).toEqual(['Kew', 'Carlton'])
  press('Backspace')
  type('')
  expect(chips()).toEqual(['Kew', 'Carlton'])
  press('Backspace')
  press('Backspace')
  expect(chips()).toEqual(['Kew'])

  type('fitz')
  act(() => addPlace('Fitzroy'))
  expect(field().props.value).toBe('')
  expect(heard.slice(-2)).toEqual(['fitz', ''])
  type('nor')
  fireEvent.press(screen.getByLabelText('Remove Kew'))
  expect(chips()).toEqual(['Fitzroy'])
  expect(field().props.value).toBe('nor')
})
