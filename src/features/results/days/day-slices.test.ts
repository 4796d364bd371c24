import { configureStore } from '@reduxjs/toolkit'
import { filterReducer, setFilter } from '#/features/search/filter-slice'
import { defaultFilters } from '#/features/search/listing-filter'
import { listingSearchReducer, saveSelectedProperty } from '#/features/search/listing-search-slice'
import { asyncFetchAuctionList, listingSearchAuctionReducer } from './auction-slice'
import {
  asyncFetchInspectionList,
  listingSearchInspectionReducer,
  setInspectionDate,
} from './inspection-slice'

const mockSent: { body: object; answer: (status: number, data?: object) => void }[] = []
jest.mock('#/shell/requests', () => ({
  post: (_: string, body: object) =>
    new Promise((resolve) => {
      const answer = (status: number, data?: object) => resolve({ status, data: { data } })
      mockSent.push({ body, answer })
    }),
}))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

const kew = { locationType: 'suburb', state: 'VIC', suburbName: 'Kew', postcode: '3101' }

const createStore = () => {
  const store = configureStore({
    reducer: {
      listingSearch: listingSearchReducer,
      listingSearchInspection: listingSearchInspectionReducer,
      listingSearchAuction: listingSearchAuctionReducer,
      filter: filterReducer,
    },
  })
  store.dispatch(saveSelectedProperty([kew]))
  store.dispatch(setInspectionDate('2026-12-05 00:00:00'))
  return store
}

const page = (ids: number[], surroundingLocListingStartIndex = -1) => ({
  listings: { total: 40, data: ids.map((id) => ({ id })) },
  surroundingLocListingStartIndex,
  inspectionsByDate: [{ date: '2026-12-05 00:00:00', inspections: 40 }],
  auctionResult: '/auction-results/vic/kew-3101/',
})

beforeEach(() => {
  mockSent.length = 0
})

it('asks for the homes of the day in the words of each list', () => {
  const store = createStore()
  store.dispatch(setFilter({ ...defaultFilters, saleMethod: 'Rent', excludeUnderContract: true }))
  const dispatch = store.dispatch as (action: unknown) => void
  dispatch(asyncFetchInspectionList(1))
  dispatch(asyncFetchAuctionList(2))
  const shared = {
    size: 20,
    locations: [{ suburbName: 'kew', suburbNameSlug: 'kew', state: 'vic', postcode: '3101' }],
    includeSurrounding: true,
    excludeUnderContract: false,
    exactBaths: false,
    exactBeds: false,
    exactCars: false,
    propertyTypes: [],
  }
  expect(mockSent.map(({ body }) => body)).toEqual([
    { ...shared, saleMethod: 'Lease', page: 1, inspectionStartAt: '2026-12-05' },
    { ...shared, page: 2, auctionAt: expect.stringMatching(/^\d{4}-\d\d-\d\d$/) },
  ])
})

it('joins the pages, and keeps the homes and what stands among them when a request fails', async () => {
  const store = createStore()
  const state = () => store.getState().listingSearchInspection
  const load = async (number: number, status: number, data?: object) => {
    const loaded = (store.dispatch as (action: unknown) => Promise<unknown>)(
      asyncFetchInspectionList(number),
    )
    mockSent.at(-1)?.answer(status, data)
    await loaded
  }
  await load(1, 200, page([1, 2]))
  expect(state().isWhole).toBe(false)
  await load(2, 200, page([3], 1))
  expect(state()).toMatchObject({
    listings: { total: 40, data: [{ id: 1 }, { id: 2 }, { id: 3 }] },
    isWhole: true,
    surroundingLocListingStartIndex: 3,
  })
  const failures: [number, object?][] = [[201, page([4])], [200]]
  for (const [status, data] of failures) {
    await load(3, status, data)
    expect(state()).toMatchObject({
      loading: false,
      listings: { total: 0, data: [{ id: 1 }, { id: 2 }, { id: 3 }] },
      inspectionsByDate: [],
      auctionResult: '/auction-results/vic/kew-3101/',
    })
  }
})

it.each([
  ['day', () => setInspectionDate('2026-12-06 00:00:00'), []],
  ['search', () => saveSelectedProperty([{ ...kew, suburbName: 'Carlton' }]), []],
  ['sale method', () => setFilter({ ...defaultFilters, saleMethod: 'Rent' }), []],
  ['name of the place', () => saveSelectedProperty([{ ...kew, displayText: 'Kew' }]), [{ id: 1 }]],
])('takes an answer after another %s as it should', async (_, change, homes) => {
  const store = createStore()
  const loaded = (store.dispatch as (action: unknown) => Promise<unknown>)(
    asyncFetchInspectionList(1),
  )
  store.dispatch(change())
  mockSent[0]?.answer(200, page([1]))
  await loaded
  expect(store.getState().listingSearchInspection.listings.data).toMatchObject(homes)
})

it('drops a further page of homes that have been loaded anew since', async () => {
  const store = createStore()
  const load = (number: number) =>
    (store.dispatch as (action: unknown) => Promise<unknown>)(asyncFetchInspectionList(number))
  const loads = [load(1)]
  mockSent[0]?.answer(200, page([1]))
  await loads[0]
  loads.push(load(2), load(1))
  mockSent[2]?.answer(200, page([1]))
  await loads[2]
  mockSent[1]?.answer(200, page([2]))
  await loads[1]
  expect(store.getState().listingSearchInspection.listings.data).toMatchObject([{ id: 1 }])
})

it.each(['2026-12-27', '2026-12-27T00:00:00.000Z', '2026-12-26T13:00:00+00:00'])(
  'knows the chosen day by %s too',
  async (date) => {
    const store = createStore()
    const loaded = (store.dispatch as (action: unknown) => Promise<unknown>)(
      asyncFetchAuctionList(1),
    )
    mockSent[0]?.answer(200, { listings: {}, auctionsByDate: [{ date, auctions: 2 }] })
    await loaded
    const days = [{ date: '2026-12-27 00:00:00', auctions: 2 }]
    expect(store.getState().listingSearchAuction.auctionsByDate).toEqual(days)
  },
)

it('completes a day with gaps', async () => {
  const store = createStore()
  const loaded = (store.dispatch as (action: unknown) => Promise<unknown>)(asyncFetchAuctionList(1))
  mockSent[0]?.answer(200, { listings: { data: [{ priceText: '$1' }, { id: 4 }] } })
  await loaded
  expect(store.getState().listingSearchAuction).toMatchObject({
    listings: { total: 1, data: [{ id: 4, entityType: 'listing' }] },
    auctionsByDate: [],
    locationESRecords: [],
  })
})
