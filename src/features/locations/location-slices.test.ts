import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { logError } from '#/shell/error-log'
import { isPageHeld, pageClosed, pageOpened } from './loaded-pages'
import { councilKey, fetchCityLocation, fetchLgaLocation, locationReducer } from './location-slice'
import { getSearchResult, transformSearchData, updateSearchSuburb } from './place-search-slice'
import { fetchSuburb } from './suburb-slice'

type Answer = { status: number; data: unknown }

/** Requests wait here until a test answers them. */
const mockSent: { answer: (answer: Answer) => void; fail: () => void }[] = []
jest.mock('#/shell/requests', () => {
  const send = () =>
    new Promise((answer, reject) => {
      mockSent.push({ answer, fail: () => reject({ status: 400 }) })
    })
  return { get: send, post: send }
})
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('#/analytics/tracker', () => ({
  trackMatomoEvent: jest.fn(),
  trackMatomoPageView: jest.fn(),
}))

const createStore = () =>
  configureStore({ reducer: combineReducers({ location: locationReducer }) })

const answer = (index: number, data: unknown, status = 200) =>
  mockSent[index]?.answer({ status, data: { data } })

beforeEach(() => {
  mockSent.length = 0
  jest.clearAllMocks()
})

test('every page keeps its own place, also while it loads anew or fails to', async () => {
  const store = createStore()
  const pageOf = (lgaName: string) =>
    store.getState().location.lga[councilKey({ state: 'VIC', lgaName })]
  const load = (lgaName: string) => store.dispatch(fetchLgaLocation({ state: 'vic', lgaName }))

  const [yarra, monash] = [load('YARRA'), load('Monash')]
  expect(pageOf('Yarra')).toMatchObject({ isLoading: true })
  answer(1, { LgaName: 'Monash' })
  await monash
  answer(0, { LgaName: 'Yarra' })
  await yarra
  expect([pageOf('Yarra')?.data, pageOf('Monash')?.data]).toEqual([
    { LgaName: 'Yarra' },
    { LgaName: 'Monash' },
  ])

  const again = load('Yarra')
  expect(pageOf('Yarra')).toMatchObject({ isLoading: true, data: { LgaName: 'Yarra' } })
  mockSent[2]?.fail()
  await again
  expect(pageOf('Yarra')).toMatchObject({
    isLoading: false,
    hasFailed: true,
    data: { LgaName: 'Yarra' },
  })

  const nowhere = load('Nowhere')
  answer(3, null)
  await nowhere
  expect(pageOf('Nowhere')).toMatchObject({ isLoading: false, hasFailed: false, data: undefined })
})

test('a record without any member is no page', async () => {
  const store = createStore()
  const council = store.dispatch(fetchLgaLocation({ state: 'vic', lgaName: 'Yarra' }))
  const suburb = store.dispatch(fetchSuburb({ state: 'vic', postalCode: '3101', name: 'Kew' }))
  answer(0, {})
  answer(1, {})
  expect([await council.unwrap(), await suburb.unwrap()]).toEqual([undefined, undefined])
  expect(trackMatomoPageView).not.toHaveBeenCalled()
})

test.each(['answers', 'fails'])('an overtaken request that %s changes nothing', async (outcome) => {
  const store = createStore()
  const [older, newer] = [1, 1].map((id) => store.dispatch(fetchCityLocation(id)))
  answer(1, { city: 'New' })
  await newer
  if (outcome === 'fails') mockSent[0]?.fail()
  else answer(0, { city: 'Old' })
  await older
  expect(store.getState().location.city[1]).toMatchObject({
    hasFailed: false,
    data: { city: 'New' },
  })
  expect(trackMatomoPageView).toHaveBeenCalledTimes(1)
})

test('the open pages stay, and of the others the most recent', () => {
  const store = createStore()
  const kept = () => Object.keys(store.getState().location.city).join(' ')
  const page = { kind: fetchCityLocation.typePrefix, key: '9' }
  store.dispatch(pageOpened(page))
  store.dispatch(pageOpened(page))
  for (const id of [9, 8, 7, 6, 5, 4, 3, 8, 2]) store.dispatch(fetchCityLocation(id))
  store.dispatch(pageClosed(page))
  expect(kept()).toBe('2 3 4 5 8 9')
  store.dispatch(pageClosed(page))
  expect(kept()).toBe('2 3 4 5 8')
})

test('only the place that was asked for last is held, once it has come', async () => {
  const store = createStore()
  const held = () => ['1', '2'].filter((id) => isPageHeld(store.getState().location.city, id))
  for (const id of [1, 2]) {
    const loading = store.dispatch(fetchCityLocation(id))
    expect(held()).toEqual([])
    answer(id - 1, { id })
    await loading
    expect(held()).toEqual([String(id)])
  }
})

test('a fault in one report is logged, and leaves the page and the other reports', async () => {
  const loading = createStore().dispatch(
    fetchSuburb({ state: 'vic', postalCode: '3101', name: 'Kew' }),
  )
  answer(0, { Suburb: 'KEW', listings: { sale: [{ streetName: 5 }] }, agencies: [{ id: 1 }] })
  expect(await loading.unwrap()).toMatchObject({ Suburb: 'KEW' })
  expect(logError).toHaveBeenCalledTimes(1)
  expect(trackMatomoEvent).toHaveBeenCalledWith(
    expect.objectContaining({ customEventCategory: 'Agent' }),
  )
})

const suburb = { locationType: 'suburb', displayText: 'Kew' } as const
const council = { locationType: 'lga', displayText: 'Yarra' } as const
const region = { locationType: 'region', displayText: 'Hume' } as const

test('the suggestions are those for the latest text, of places with a profile', async () => {
  const store = createStore()
  const search = () => store.getState().location.search

  const [first, second] = ['yar', 'yarr'].map((text) => store.dispatch(getSearchResult(text)))
  answer(1, [council, region])
  await second
  answer(0, [suburb])
  await first
  expect(search().searchSuburbData).toEqual([{ title: 'lga', data: [council] }])

  const late = store.dispatch(getSearchResult('zzz'))
  store.dispatch(updateSearchSuburb([]))
  answer(2, [])
  await late
  expect(search()).toMatchObject({ searchSuburbData: [], noDataFound: false })
})

test('suggestions of one kind stand together as long as they follow each other', () => {
  const titles = transformSearchData([suburb, suburb, council, suburb]).map(({ title, data }) => [
    title,
    data.length,
  ])
  expect(titles).toEqual([
    ['suburb', 2],
    ['lga', 1],
    ['suburb', 1],
  ])
})
