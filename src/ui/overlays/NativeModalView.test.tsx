import { configureStore } from '@reduxjs/toolkit'
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { netInfoReducer, setIsConnected } from '#/shell/store/net-info-slice'
import { NativeModalView } from './NativeModalView'

jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'))

const frame = { x: 0, y: 0, width: 375, height: 812 }
const insets = { top: 0, right: 0, bottom: 0, left: 0 }

test('hides while offline and comes back by itself, without asking its owner to close', () => {
  const store = configureStore({ reducer: { netInfo: netInfoReducer } })
  const onRequestClose = jest.fn()
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={{ frame, insets }}>
        <NativeModalView visible onRequestClose={onRequestClose}>
          <Text>Delete this search?</Text>
        </NativeModalView>
      </SafeAreaProvider>
    </Provider>,
  )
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
