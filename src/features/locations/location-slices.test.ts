import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { councilKey, fetchLgaLocation, locationReducer } from './location-slice'
import { getSearchResult, transformSearchData, updateSearchSuburb } from './place-search-slice'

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
})

test('every page keeps its own place, also while it loads anew or fails to', async () => {
  const store = createStore()
  const pageOf = (lgaName: string) =>
    store.getState().location.lga[councilKey({ state: 'VIC', lgaName })]
  const load = (lgaName: string) => store.dispatch(fetchLgaLocation({ state: 'vic', lgaName }))

  const [yarra, monash] = [load('YARRA'), load('Monash')]
  expect(pageOf('Yarra')).toEqual({ isLoading: true })
  answer(1, { LgaName: 'Monash' })
  await monash
  answer(0, { LgaName: 'Yarra' })
  await yarra
  expect([pageOf('Yarra')?.data, pageOf('Monash')?.data]).toEqual([
    { LgaName: 'Yarra' },
    { LgaName: 'Monash' },
  ])

  const again = load('Yarra')
  expect(pageOf('Yarra')).toEqual({ isLoading: true, data: { LgaName: 'Yarra' } })
  mockSent[2]?.fail()
  await again
  expect(pageOf('Yarra')).toEqual({
    isLoading: false,
    hasFailed: true,
    data: { LgaName: 'Yarra' },
  })

  const nowhere = load('Nowhere')
  answer(3, null)
  await nowhere
  expect(pageOf('Nowhere')).toEqual({ isLoading: false, data: undefined })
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
