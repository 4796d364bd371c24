import 'react-native-gesture-handler/jestSetup'
import { configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type ComponentProps, useState } from 'react'
import { Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { StateManagementProvider } from '#/core'
import { NavigationService } from '#/shell/navigation'
import { netInfoReducer } from '#/shell/store/net-info-slice'
import { openToastHost } from '#/shell/toasts'
import { ELocationType } from '#/ui/search/search-navigation'
import { PropertySearch } from './SearchModal'
import type { ChosenLocation } from './search-input'

const mockRecent = { getRecentSearchList: () => [], addLocationToRecentSearches: jest.fn() }
jest.mock('#/core/contexts', () => ({
  useSharedService: () => ({ recentSearchService: mockRecent }),
}))

let mockFix: (place: { lat: number; lon: number }) => void
jest.mock('#/platform/place', () => ({
  switchPlaceServiceOn: async () => 'on',
  getPlace: () =>
    new Promise((resolve) => {
      mockFix = resolve
    }),
}))

let mockFindPage: (page: object) => void
jest.mock('./place-pages', () => ({
  ...jest.requireActual('./place-pages'),
  findPlacePage: () =>
    new Promise((resolve) => {
      mockFindPage = resolve
    }),
}))

const frame = { x: 0, y: 0, width: 375, height: 812 }
const insets = { top: 0, right: 0, bottom: 0, left: 0 }

const suburbs = ['Kew', 'Carlton', 'Fitzroy', 'Richmond', 'Hawthorn'].map((displayText, id) => ({
  id,
  displayText,
  locationType: 'Suburb',
}))
const council = { id: 'lga', displayText: 'Yarra City Council', locationType: 'Lga' }

const asked = jest.fn(async (_text: string, _isMultiSuburb: boolean) => {})
const onSearchClick = jest.fn()
const onToggleModal = jest.fn()
let chosen: readonly ChosenLocation[]

function Owner(props: Partial<ComponentProps<typeof PropertySearch>>) {
  const [places, setPlaces] = useState<readonly ChosenLocation[]>([])
  chosen = places
  return (
    <PropertySearch
      isModalVisible
      selectedLocation={places}
      searchResults={[...suburbs, council]}
      filterComponent={<Text>Filters</Text>}
      onChangeLocation={setPlaces}
      onUpdateListing={() => {}}
      onToggleModal={onToggleModal}
      fetchSearchResults={asked}
      onSearchClick={onSearchClick}
      {...props}
    />
  )
}

function open(props: Partial<ComponentProps<typeof PropertySearch>> = {}) {
  const store = configureStore({ reducer: { netInfo: netInfoReducer } })
  render(
    <StateManagementProvider type="redux" store={store} rootStateType={store}>
      <SafeAreaProvider initialMetrics={{ frame, insets }}>
        <Owner {...props} />
      </SafeAreaProvider>
    </StateManagementProvider>,
  )
}

const field = () => screen.queryByPlaceholderText(/^Search (suburb|additional)/)

async function pick(name: string) {
  const input = field()
  if (input) fireEvent.changeText(input, name)
  await act(async () => fireEvent.press(screen.getByText(name)))
}

const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds))

async function type(text: string, pause: number) {
  fireEvent.changeText(screen.getByPlaceholderText(/^Search suburb/), text)
  await wait(pause)
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
})

test('a first suburb takes up to four more, and a removed one makes room again', async () => {
  open()
  const toasts: string[] = []
  const close = openToastHost(({ message }) => toasts.push(message), true)
  for (const { displayText } of suburbs.slice(0, 4)) await pick(displayText)
  expect([chosen.length, toasts.length, field()?.props.placeholder]).toEqual([
    4,
    0,
    'Search additional suburbs',
  ])
  await pick('Hawthorn')
  expect(chosen).toEqual(suburbs)
  expect(toasts).toEqual(['You can select maximum 5 number of suburbs only'])
  expect(field()).toBeNull()
  await act(async () => fireEvent.press(screen.getByLabelText('Remove Carlton')))
  expect(chosen).toHaveLength(4)
  expect(field()).not.toBeNull()
  close()
})

test.each([
  ['waits for the search button', {}, false],
  ['goes on to the filters where its owner wants that', { isNonSuburbFilterRedirect: true }, true],
])('a council stands alone and %s', async (_, props, isFilterShown) => {
  open(props)
  await pick(council.displayText)
  expect(chosen).toEqual([council])
  expect(field()).toBeNull()
  expect(screen.queryByText('Filters') !== null).toBe(isFilterShown)
  expect(onSearchClick).toHaveBeenCalledTimes(isFilterShown ? 1 : 0)
})

test('asks for suggestions once typing has paused, from two letters on', async () => {
  open()
  await type('k', 500)
  await type('ke', 499)
  expect(asked).not.toHaveBeenCalled()
  await type('kew', 500)
  expect(asked.mock.calls).toEqual([['kew', false]])
})

test('asks again for what is typed once the place beside it was removed', async () => {
  open()
  await pick('Kew')
  await act(async () =>
    fireEvent.changeText(screen.getByPlaceholderText(/^Search additional/), 'rich'),
  )
  await wait(500)
  await act(async () => fireEvent.press(screen.getByLabelText('Remove Kew')))
  await wait(500)
  expect(asked.mock.calls).toEqual([
    ['rich', true],
    ['rich', false],
  ])
})

test('failed suggestions can be tried again, and only an answer finds nothing', async () => {
  open({ searchResults: [] })
  asked.mockRejectedValueOnce({ status: 500 })
  await type('kew', 500)
  expect(screen.queryByText('No Result Found')).toBeNull()
  fireEvent.press(screen.getByText('Try again'))
  await wait(0)
  expect(asked).toHaveBeenCalledTimes(2)
  expect(screen.queryByText('Try again')).toBeNull()
  expect(screen.queryByText('No Result Found')).not.toBeNull()
})

test.each([
  ['is taken while the user waits', () => {}, 1],
  ['is ignored once a place was chosen', () => pick('Kew'), 0],
  ['is ignored once the window has closed', () => screen.unmount(), 0],
])('a slow position fix %s', async (_, meanwhile, times) => {
  const onChangeUserLocation = jest.fn()
  open({ onChangeUserLocation })
  fireEvent.press(screen.getByText('Current Location'))
  await wait(0)
  await meanwhile()
  await act(async () => mockFix({ lat: -37.8, lon: 145 }))
  expect(onChangeUserLocation).toHaveBeenCalledTimes(times)
  expect(chosen.filter(({ locationType }) => locationType === 'userLocation')).toHaveLength(times)
})

test.each([
  ['opens while the user waits', () => {}, 1],
  ['stays shut once the window has closed', () => screen.unmount(), 0],
])('the page of an address that is slow to look up %s', async (_, meanwhile, times) => {
  const push = jest.spyOn(NavigationService, 'push').mockImplementation(() => {})
  open({ searchResults: [{ displayText: '1 High Street', locationType: ELocationType.property }] })
  await pick('1 High Street')
  meanwhile()
  await act(async () => mockFindPage({ screenName: 'Listing Details', params: {}, url: '/' }))
  expect(push).toHaveBeenCalledTimes(times)
  expect(mockRecent.addLocationToRecentSearches).toHaveBeenCalledTimes(times)
})
