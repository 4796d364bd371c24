import { NavigationContainer } from '@react-navigation/native'
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { LocationHeader } from './LocationHeader'
import { locationReducer } from './location-slice'

const mockSearched = jest.fn()
jest.mock('#/shell/requests', () => ({
  post: async (_: string, { searchText }: { searchText: string }) => {
    mockSearched(searchText)
    const found = { id: 1, locationType: 'suburb', displayText: 'Richmond, VIC 3121' }
    return { status: 200, data: { data: searchText === 'richx' ? [] : [found] } }
  },
}))

const type = async (text: string) => {
  fireEvent.changeText(screen.getByLabelText(/^Search council/), text)
  await act(() => jest.advanceTimersByTimeAsync(499))
}
const pause = () => act(() => jest.advanceTimersByTimeAsync(1))

test('places are searched once typing pauses, and shown from the third letter', async () => {
  jest.useFakeTimers()
  const store = configureStore({ reducer: combineReducers({ location: locationReducer }) })
  render(
    <Provider store={store}>
      <NavigationContainer>
        <LocationHeader heading="Victoria" />
      </NavigationContainer>
    </Provider>,
  )

  await type('r')
  await type('ri')
  expect(mockSearched).not.toHaveBeenCalled()
  await pause()
  expect(mockSearched.mock.calls).toEqual([['ri']])
  expect(screen.queryByText('Richmond, VIC 3121')).toBeNull()

  await type('  rich')
  await pause()
  expect(mockSearched).toHaveBeenLastCalledWith('rich')
  expect(screen.getByText('Richmond, VIC 3121')).toBeOnTheScreen()

  await type('richx')
  await pause()
  expect(screen.getByText('No Result Found')).toBeOnTheScreen()
  fireEvent.press(screen.getByLabelText('Clear the search'))
  expect(screen.queryByText('No Result Found')).toBeNull()
})
