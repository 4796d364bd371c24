import { PortalProvider } from '@gorhom/portal'
import { configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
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

test('hides while offline and comes back by itself, without asking its owner to close', () => {
  const { store, onRequestClose } = open(<Text>Delete this search?</Text>)
  const isShown = () => screen.queryByText('Delete this search?') !== null
  const shown = [isShown()]
  for (const isConnected of [false, true]) {
    act(() => {
      store.dispatch(setIsConnected(isConnected))
    })
    shown.push(isShown())
  }
  expect(shown).toEqual([true, false, true])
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
