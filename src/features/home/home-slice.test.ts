import { configureStore } from '@reduxjs/toolkit'
import {
  AsyncfetchFeaturedListing,
  AsyncfetchSavedProperties,
  AsyncfetchSavedSearch,
  getListSearchResult,
  homeReducer,
  saveSelectedProperty,
  setFeaturedListing,
  toggleSearchModal,
  updateListingSearch,
  updateSelectedSearchtext,
} from './home-slice'

type Answer = { status: number; data: unknown }

/** Requests wait here until a test answers them. */
const mockSent: { body: unknown; answer: (answer: Answer) => void; fail: () => void }[] = []
const mockToast = jest.fn()
jest.mock('#/shell/requests', () => {
  const send = (_: string, body: unknown) =>
    new Promise((answer, reject) => {
      mockSent.push({ body, answer, fail: () => reject({ status: 500 }) })
    })
  return { get: send, post: send }
})
jest.mock('#/shell/session/token', () => ({
  getLoginToken: () => 'session-1',
  sessionHeader: (token = 'session-1') => ({ 'x-kor-brix-token': token }),
}))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('#/shell/toasts', () => ({ handleToast: (...toast: unknown[]) => mockToast(...toast) }))

const createStore = () => configureStore({ reducer: { Home: homeReducer } })

beforeEach(() => {
  mockSent.length = 0
  mockToast.mockClear()
})

const everyPlace = {
  excludeState: false,
  excludeCity: false,
  excludeLga: false,
  excludeRegion: false,
}
const suburbsOnly = { excludeState: true, excludeCity: true, excludeLga: true, excludeRegion: true }
const chosen = [{ state: 'VIC', locationType: 'suburb', locationId: 3 }]

test.each([
  [
    'every kind of place',
    {},
    {
      scope: {
        excludeLocations: false,
        excludeStreets: false,
        excludeProperties: true,
        excludeProject: false,
        excludeSchool: false,
        locationScope: everyPlace,
      },
    },
  ],
  [
    'further suburbs',
    { isMultiSearchEnabled: true, excludeLocations: chosen },
    {
      scope: {
        excludeLocations: false,
        excludeStreets: true,
        excludeProperties: true,
        excludeProject: true,
        excludeSchool: true,
        locationScope: suburbsOnly,
      },
      excludeLocationSearch: chosen,
    },
  ],
  [
    'addresses',
    { isPropertiesOnly: true },
    {
      scope: {
        excludeLocations: true,
        excludeStreets: true,
        excludeProperties: false,
        excludeProject: true,
        excludeSchool: true,
      },
    },
  ],
])('asks the location search for %s', (_, search, body) => {
  createStore().dispatch(getListSearchResult({ suburb: 'o’brien', ...search }))
  expect(mockSent.map((sent) => sent.body)).toEqual([{ searchText: "o'brien", ...body }])
})

test('suggestions are those of the last text, whichever answer comes last', async () => {
  const store = createStore()
  const home = () => store.getState().Home
  const richmond = {
    locationType: 'suburb',
    id: 2,
    displayText: 'Richmond',
    suburbName: 'Richmond',
    state: 'VIC',
    postcode: '3121',
  }
  const first = store.dispatch(getListSearchResult({ suburb: 'ri' }))
  const second = store.dispatch(getListSearchResult({ suburb: 'ric' }))
  mockSent[1]?.answer({
    status: 200,
    data: {
      data: [
        richmond,
        { ...richmond, suburbName: undefined },
        { locationType: 'suburb' },
        { displayText: 'Of no kind' },
      ],
    },
  })
  mockSent[0]?.answer({ status: 200, data: { data: [] } })
  await Promise.all([first, second])
  expect(home().sectionedProperty).toMatchObject([{ title: 'Suburb', data: [{ id: 2 }] }])
  expect(home().noDataFound).toBe(false)

  const late = store.dispatch(getListSearchResult({ suburb: 'rich' }))
  store.dispatch(updateListingSearch([]))
  mockSent[2]?.answer({ status: 200, data: { data: [{ locationType: 'suburb' }] } })
  await late
  expect(home().sectionedProperty).toEqual([])

  const empty = store.dispatch(getListSearchResult({ suburb: 'richm' }))
  mockSent[3]?.answer({ status: 200, data: { data: [] } })
  await empty
  expect(home().noDataFound).toBe(true)

  await store.dispatch(getListSearchResult({ suburb: 'x'.repeat(301) }))
  expect(mockSent).toHaveLength(4)
  expect(mockToast).toHaveBeenCalledTimes(1)
  expect(home().noDataFound).toBe(false)
})

test.each([
  ['no answer', undefined],
  ['an unreadable answer', '{"success": tr'],
  ['a refusal', { success: false, data: [] }],
  ['an answer without a list', { success: true, data: {} }],
])('%s fails the suggestions, and does not say that there are none', async (_, data) => {
  const store = createStore()
  const request = store.dispatch(getListSearchResult({ suburb: 'kew' }))
  if (data) mockSent[0]?.answer({ status: 200, data })
  else mockSent[0]?.fail()
  await expect(request.unwrap()).rejects.toBeDefined()
  expect(store.getState().Home.noDataFound).toBe(false)
})

test('the shortlist is that of the last answered question, until the session ends', async () => {
  const store = createStore()
  const saved = () => store.getState().Home.SavedProperties
  const answer = (id: number) => ({
    status: 200,
    data: { data: { onMarketListings: [{ id, note: 'Nice' }], friendsCount: 2 } },
  })
  const ask = () => store.dispatch(AsyncfetchSavedProperties())

  const requests = [ask(), ask()]
  mockSent[1]?.answer(answer(2))
  mockSent[0]?.answer(answer(1))
  await Promise.all(requests)
  const expected = {
    onMarketListings: [{ itemType: 'onMarketListings', id: 2, note: 'Nice' }],
    soldListings: [],
    orbelProperties: [],
    friendsCount: 2,
  }
  expect(saved()).toEqual(expected)

  const failed = ask()
  mockSent[2]?.fail()
  await failed
  expect(saved()).toEqual(expected)
  expect(store.getState().Home.savedPropertiesStatus).toBe('failed')
})

test('saved searches stay when they cannot be read again', async () => {
  const store = createStore()
  const saved = { filters: [{ id: 1 }], subAucResults: [] }
  const request = store.dispatch(AsyncfetchSavedSearch())
  mockSent[0]?.answer({ status: 200, data: { data: saved } })
  await request
  const failed = store.dispatch(AsyncfetchSavedSearch())
  mockSent[1]?.fail()
  await failed
  expect(store.getState().Home).toMatchObject({ SavedSearch: saved, savedSearchLoading: false })
})

test('the home page outlives the session, without what its user has viewed', async () => {
  const store = createStore()
  const request = AsyncfetchFeaturedListing()
  const listing = { id: 5, saleMethod: 'Sale', status: 'Sold' }
  mockSent[0]?.answer({
    status: 200,
    data: { data: { featuredListings: [listing], recentlyViewedListings: [listing, { id: 6 }] } },
  })
  const page = await request
  if (!page) throw new Error('The answer gave no page')
  store.dispatch(setFeaturedListing(page))
  const home = store.getState().Home
  expect(home.transformedRecentlyViewedListingsLogin).toEqual([
    expect.objectContaining({ ...listing, banner: 'Sold' }),
    undefined,
  ])
})

test('the typed text stays with the places that it found, and serves no later search', () => {
  const store = createStore()
  const reopen = () => {
    store.dispatch(toggleSearchModal(false))
    store.dispatch(toggleSearchModal(true))
    return store.getState().Home.selectedSearch
  }
  store.dispatch(updateSelectedSearchtext('ke'))
  store.dispatch(saveSelectedProperty(chosen))
  expect(reopen()).toBe('ke')
  store.dispatch(saveSelectedProperty([]))
  expect(reopen()).toBe('')
})
