import { configureStore } from '@reduxjs/toolkit'
import { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { get, post } from '#/shell/requests'
import { handleToast } from '#/shell/toasts'
import {
  auctionAlertApi,
  auctionReducer,
  getAuctionBySuburb,
  getAuctionSearchByAlphabet,
  getAuctionSearchResult,
  suburbsKey,
  updateAuctionSearch,
} from './auction-slice'

jest.mock('#/shell/requests', () => ({ get: jest.fn(), post: jest.fn() }))
jest.mock('#/shell/session/token', () => ({
  getLoginToken: () => '',
  sessionHeader: (token = '') => ({ 'x-kor-brix-token': token }),
}))
jest.mock('#/shell/toasts', () => ({ handleToast: jest.fn() }))
jest.mock('#/analytics/tracker', () => ({
  trackMatomoEvent: jest.fn(),
  trackMatomoPageView: jest.fn(),
}))

const answer = (data: object) => Promise.resolve({ status: 200, data })
const results = (suburbs: object[]) =>
  answer({ success: true, data: { auctionResults: { WeeklyResultsList: suburbs } } })

const setUp = () => configureStore({ reducer: { auction: auctionReducer } })
const stKilda = { suburbName: 'St Kilda East', state: 'VIC', postcode: '3183' }
const kew = { suburbName: 'KEW', state: 'VIC', postcode: '3101' }

beforeEach(() => jest.clearAllMocks())

test('suburbs are asked for by slug, and their results are reported once they arrive', async () => {
  const sales = [
    { id: 7, agentId: [4, 5], propertyTypes: ['House'], street: 'HIGH', streetExt: 'ST' },
    { id: 8, entityType: 'project', projectSlug: 'the-tower', bedrooms: 2, bedroomText: '1 - 2' },
  ]
  const found = { Suburb: 'ST KILDA EAST', SuburbResults: sales, locationRecords: stKilda }
  jest.mocked(post).mockReturnValue(results([found]))
  const store = setUp()
  const locations = [stKilda, kew]
  await store.dispatch(getAuctionBySuburb({ locations, searchText: 'kew' }))

  expect(jest.mocked(post).mock.lastCall?.[1]).toEqual({
    locations: [
      { state: 'vic', suburbNameSlug: 'st-kilda-east', postcode: '3183' },
      { state: 'vic', suburbNameSlug: 'kew', postcode: '3101' },
    ],
  })
  expect(store.getState().auction.auctionBySuburb[suburbsKey(locations)]?.data).toMatchObject([
    found,
  ])
  expect(jest.mocked(trackMatomoPageView).mock.lastCall?.[0].customInformation).toEqual({
    dimension6: 'VIC',
    dimension9: 'St Kilda East',
    dimension17: 3183,
    dimension24: 'kew',
    dimension30: 'VIC|St Kilda East|3183||VIC|Kew|3101',
  })
  const sent = jest.mocked(trackMatomoEvent).mock.calls.map(([event]) => event)
  const place = { dimension9: 'St Kilda East' }
  expect(
    sent.map(({ customEventCategory: category, customInformation }) => [
      category,
      customInformation,
    ]),
  ).toEqual([
    [
      'LocationProfile',
      {
        ...place,
        dimension6: 'VIC',
        dimension17: '3183',
        dimension30: 'St Kilda East|VIC|3183',
      },
    ],
    [
      'Listings',
      { ...place, dimension1: 7, dimension2: 'BUY', dimension5: 4, dimension51: 'HIGH ST' },
    ],
    ['NewDevelopments', { ...place, dimension1: 'the-tower', dimension48: '1 - 2' }],
  ])
})

/** Holds back the next answer, and gives the function that lets it come. */
function holdBack(request: typeof get | typeof post) {
  let release: (value: ReturnType<typeof answer>) => void = () => {}
  jest.mocked(request).mockReturnValueOnce(
    new Promise((resolve) => {
      release = resolve
    }),
  )
  return release
}

test('an overtaken answer is neither kept nor reported', async () => {
  const store = setUp()
  const releases = [holdBack(get), holdBack(post)]
  const older = [
    store.dispatch(getAuctionSearchByAlphabet('K')),
    store.dispatch(getAuctionBySuburb({ locations: [kew] })),
  ]
  jest.mocked(get).mockReturnValueOnce(results([{ Suburb: 'BRIGHTON' }]))
  jest.mocked(post).mockReturnValueOnce(results([]))
  await store.dispatch(getAuctionSearchByAlphabet('B'))
  await store.dispatch(getAuctionBySuburb({ locations: [stKilda] }))
  const newest = store.getState()

  for (const release of releases) release(results([{ Suburb: 'KEW', SuburbResults: [{ id: 7 }] }]))
  await Promise.all(older)
  expect(store.getState()).toBe(newest)
  expect(trackMatomoPageView).toHaveBeenCalledTimes(1)
  expect(trackMatomoEvent).not.toHaveBeenCalled()
})

test.each([
  [{ success: true }, { data: [], hasFailed: false }],
  [
    { success: true, data: {} },
    { data: [], hasFailed: false },
  ],
  [{ success: false }, { hasFailed: true }],
])('the answer %j leaves %j, and no page view', async (body, page) => {
  const store = setUp()
  for (const request of [get, post]) jest.mocked(request).mockReturnValueOnce(answer(body))
  await store.dispatch(getAuctionSearchByAlphabet('K'))
  await store.dispatch(getAuctionBySuburb({ locations: [kew] }))
  const { auctionSearchByAlphabet, auctionBySuburb } = store.getState().auction
  expect(auctionSearchByAlphabet.K).toMatchObject(page)
  expect(auctionBySuburb[suburbsKey([kew])]).toMatchObject(page)
  expect(trackMatomoPageView).not.toHaveBeenCalled()
})

test('suggestions leave out what is chosen, and stay away once they are cleared', async () => {
  const store = setUp()
  const data = [kew, stKilda].map((place) => ({
    ...place,
    locationType: 'suburb',
    displayText: place.suburbName,
  }))
  jest.mocked(post).mockReturnValueOnce(answer({ data }))
  await store.dispatch(getAuctionSearchResult({ searchText: 'kil', excludeLocations: [kew] }))
  expect(store.getState().auction.auctionSearchResult).toMatchObject([stKilda])

  const release = holdBack(post)
  const late = store.dispatch(getAuctionSearchResult({ searchText: 'kild' }))
  store.dispatch(updateAuctionSearch([]))
  release(answer({ data }))
  await late
  expect(store.getState().auction).toMatchObject({ auctionSearchResult: [], noDataFound: false })
})

const endings: [body: object, message: string, isSuccess: boolean][] = [
  [{ success: true }, 'Saved successfully', true],
  [
    { success: true, data: { toastMsg: 'You follow Kew already' } },
    'You follow Kew already',
    false,
  ],
  [{ success: false, message: 'Ten suburbs are the most.' }, 'Ten suburbs are the most.', false],
]

test.each(endings)('to %j the user hears %j', async (body, message, isSuccess) => {
  jest.mocked(post).mockReturnValue(answer(body))
  await setUp().dispatch(auctionAlertApi(4719))
  expect(jest.mocked(handleToast).mock.calls).toEqual([[message, isSuccess]])
})
