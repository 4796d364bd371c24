import { PortalProvider } from '@gorhom/portal'
import { configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type ReactNode, useState } from 'react'
import { Modal, Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { netInfoReducer, setIsConnected } from '#/shell/store/net-info-slice'
import { InfoTooltip } from './InfoTooltip'
import { NativeModalView } from './NativeModalView'

jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'))

const frame = { x: 0, y: 0, width: 375, height: 812 }
const insets = { top: 0, right: 0, bottom: 0, left: 0 }

function open(children: ReactNode) {
  const store = configureStore({ reducer: { netInfo: netInfoReducer } })
  const onRequestClose = jest.fn()
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={{ frame, insets }}>
        <NativeModalView visible onRequestClose={onRequestClose}>
          {children}
        </NativeModalView>
      </SafeAreaProvider>
    </Provider>,
  )
  return { store, onRequestClose }
}

function Choice() {
  const [isMade, setIsMade] = useState(false)
  return <Text onPress={() => setIsMade(true)}>{isMade ? 'House' : 'Any home'}</Text>
}

test('keeps what is being set while offline, out of reach, and closes nothing', () => {
  const { store, onRequestClose } = open(<Choice />)
  fireEvent.press(screen.getByText('Any home'))
  const shown = [false, true].map((isConnected) => {
    act(() => {
      store.dispatch(setIsConnected(isConnected))
    })
    act(() => isConnected || screen.UNSAFE_getByType(Modal).props.onRequestClose())
    return [screen.queryByText('House'), screen.queryByText('No internet connection')].map(Boolean)
  })
  expect(shown).toEqual([
    [false, true],
    [true, false],
  ])
  expect(onRequestClose).not.toHaveBeenCalled()
})

test("the phone's back key closes a hint that lies open in the window before the window", () => {
  const { onRequestClose } = open(
    <PortalProvider>
      <InfoTooltip text="How it is reckoned" />
    </PortalProvider>,
  )
  fireEvent.press(screen.getByRole('button', { name: 'More information' }))
  const isHintOpen = () => screen.queryAllByLabelText('Close').length > 1
  const told = [isHintOpen()]
  for (const _ of ['hint', 'window']) {
    act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose())
    told.push(isHintOpen(), onRequestClose.mock.calls.length > 0)
  }
  expect(told).toEqual([true, false, false, false, true])
})
