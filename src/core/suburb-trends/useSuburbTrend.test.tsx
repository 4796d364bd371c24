import { act, renderHook } from '@testing-library/react-native'
import { SharedContext } from '../contexts'
import type { SuburbTrendRecord } from './records'
import { useSuburbTrend } from './useSuburbTrend'

const houses: SuburbTrendRecord = {
  saleMethod: 'Sale',
  propertyType: 'House',
  bedroom: 3,
  isAllBedroom: false,
  medianPrice: 900_000,
}
const richmond = { suburbName: 'Richmond', postcode: '3121', state: 'VIC' }

function open() {
  const answers: { resolve: (body: unknown) => void; reject: (problem: unknown) => void }[] = []
  const get = jest.fn(
    (_request: { queryParams: object }) =>
      new Promise<unknown>((resolve, reject) => answers.push({ resolve, reject })),
  )
  const services = {
    httpService: { get },
    configService: { getApiPaths: () => ({ suburbTrends: 'common/suburb-trend' }) },
  }
  const { result } = renderHook(
    () => useSuburbTrend({ initialSuburbTrendsResponse: houses, ...richmond }),
    {
      wrapper: ({ children }) => (
        <SharedContext value={services as never}>{children}</SharedContext>
      ),
    },
  )
  return {
    result,
    get,
    change: (type: 'propertyType' | 'saleMethod' | 'bedrooms' | 'trendPeriod', value: string) =>
      act(async () => void result.current.onTrendFilterChange(type, value)),
    answer: (index: number, data: SuburbTrendRecord | null) =>
      act(async () => answers[index]?.resolve({ success: true, data })),
    fail: (index: number) => act(async () => answers[index]?.reject({ status: 500 })),
  }
}

it('asks for homes of all sizes when their type changes, and for nothing when the period does', async () => {
  const { result, get, change, answer } = open()
  expect(result.current.trendFilterState).toMatchObject({
    saleMethod: 'Buy',
    bedrooms: '3 Bedrooms',
  })

  await change('trendPeriod', '3 year trend')
  expect(get).not.toHaveBeenCalled()

  await change('propertyType', 'Apartment & Unit')
  expect(get).toHaveBeenCalledWith({
    path: 'common/suburb-trend',
    queryParams: { ...richmond, saleMethod: 'Sale', propertyType: 'Apartment & Unit', bedroom: 0 },
  })
  await answer(0, { propertyType: 'Apartment & Unit', saleMethod: 'Sale', bedroom: 0 })
  expect(result.current.trendFilterState).toEqual({
    propertyType: 'Apartment & Unit',
    saleMethod: 'Buy',
    bedrooms: 'Bedrooms',
    trendPeriod: '3 year trend',
  })

  await change('bedrooms', '2 Bedrooms')
  expect(get.mock.lastCall?.[0].queryParams).toMatchObject({ bedroom: 2 })
  await answer(1, null)
  expect(result.current.trendFilterState.bedrooms).toBe('Bedrooms')
  expect(result.current.suburbTrends).toMatchObject({ isAllBedroom: true, medianPrice: null })
})

it('shows the answer to the latest choice, whichever comes first', async () => {
  const { result, change, answer } = open()
  await change('saleMethod', 'Rent')
  await change('saleMethod', 'Buy')
  await answer(1, { saleMethod: 'Sale', medianPrice: 950_000 })
  await answer(0, { saleMethod: 'Rent', medianPrice: 620 })
  expect(result.current.suburbTrends.medianPrice).toBe(950_000)
})

it('keeps the figures of the last answer when a request fails, and asks again on demand', async () => {
  const { result, change, answer, fail } = open()
  await change('saleMethod', 'Rent')
  await fail(0)
  expect(result.current).toMatchObject({
    trendFilterState: { saleMethod: 'Rent' },
    shownFilterState: { saleMethod: 'Buy' },
    suburbTrends: houses,
    isLoading: false,
  })

  await act(async () => void result.current.tryAgain?.())
  await answer(1, { saleMethod: 'Rent', medianPrice: 620 })
  expect(result.current).toMatchObject({
    shownFilterState: { saleMethod: 'Rent' },
    suburbTrends: { medianPrice: 620 },
    tryAgain: undefined,
  })
})
