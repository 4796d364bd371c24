/*
 * Runs the auction home page in a real navigator and store, with analytics, HTML text and requests
 * replaced. The faked requests note each letter asked for, so the test can follow a round trip:
 * open on A, choose E, leave, come back. It checks what is drawn, what was fetched and what was
 * reported.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { trackMatomoPageView } from '#/analytics/tracker'
import { NavigationService, navigationRef } from '#/shell/navigation'
import { AuctionResultsHome } from './AuctionResultsHome'
import { auctionReducer } from './auction-slice'

jest.mock('#/analytics/tracker', () => ({
  trackMatomoEvent: () => {},
  trackMatomoPageView: jest.fn(),
}))
jest.mock('#/ui/text/RenderHtmlText', () => ({ RenderHtmlText: () => null }))

/**
 * Jest lifts the mock factories above the imports and lets them use outer variables whose names
 * begin with `mock`.
 */
const mockLetters: string[] = []
jest.mock('#/shell/requests', () => ({
  // A call without a query is the landing page; one with the letter E answers with the suburb
  // "Eltona".
  get: async (_: string, query?: { character: string }) => {
    if (!query) return { status: 200, data: { data: { mostRecentWeek: {} } } }
    mockLetters.push(query.character)
    const suburb = { Suburb: `${query.character}ltona`, SuburbResults: [] }
    const data = { auctionResults: { WeeklyResultsList: [suburb] } }
    return { status: 200, data: { success: true, data } }
  },
}))

test('whoever comes back finds the first letter again, loaded anew', async () => {
  const store = configureStore({ reducer: combineReducers({ auction: auctionReducer }) })
  const Stack = createNativeStackNavigator()
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Auction Result" component={AuctionResultsHome} />
          <Stack.Screen name="Suburb">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  await screen.findByText('Altona')
  fireEvent.press(screen.getByText('E'))
  await screen.findByText('Eltona')

  await act(async () => navigationRef.navigate('Suburb' as never))
  act(() => NavigationService.goBack())
  // Checked before the new answer is let in, so the suburbs kept from the first visit must show at
  // once.
  expect(screen.getByText('Altona')).toBeOnTheScreen()
  expect(screen.getByRole('tab', { name: 'A' })).toBeSelected()
  // Lets the pending requests settle, as the third page view is reported after them.
  await act(async () => {})
  expect(mockLetters).toEqual(['A', 'E', 'A'])
  const views = jest.mocked(trackMatomoPageView).mock.calls
  expect(views.map(([view]) => view.customInformation?.dimension41)).toEqual(['A', 'E', 'A'])
})
