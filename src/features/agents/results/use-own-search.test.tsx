import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { configureStore } from '@reduxjs/toolkit'
import { act, render } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { agencyFilterReducer } from '../agency-filter-slice'
import { findAgentReducer, updateAgentSelectedSearch } from '../find-agent-slice'
import { useOwnSearch } from './use-own-search'

const Stack = createNativeStackNavigator<{ list: undefined; other: undefined }>()
const navigation = createNavigationContainerRef<{ list: undefined; other: undefined }>()
const richmond = { suburbName: 'Richmond' }
const kew = { suburbName: 'Kew' }

let search: ReturnType<typeof useOwnSearch> | undefined
const List = () => {
  search = useOwnSearch()
  return null
}

test('a list below another page keeps its search, and takes it up again', () => {
  const store = configureStore({
    reducer: { findAgent: findAgentReducer, agencyFilter: agencyFilterReducer },
  })
  store.dispatch(updateAgentSelectedSearch([richmond]))
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="list" component={List} />
          <Stack.Screen name="other">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  const shared = () => store.getState().findAgent.selectedAgentSearch

  act(() => navigation.navigate('other'))
  act(() => {
    store.dispatch(updateAgentSelectedSearch([kew]))
  })
  expect(search?.places).toEqual([richmond])
  const named = { ...richmond, displayText: 'Richmond, VIC 3121' }
  act(() => search?.rename(named))
  expect(shared()).toEqual([kew])

  act(() => navigation.goBack())
  expect([search?.places, shared()]).toEqual([[named], [named]])
})
