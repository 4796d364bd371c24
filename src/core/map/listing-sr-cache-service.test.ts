import type { SrCachePort, StoragePort } from '../ports'
import type {
  ListingPinRecord,
  ListingsByIdsRequest,
  OrbelPropertyRecord,
  SearchItem,
} from '../records'
import type { ListingSrRepositoryImpl } from '../search/listing-sr-repository'
import { ListingSrService } from '../search/listing-sr-service'
import { startValues } from '../state/values'
import { ListingSrCacheService } from './listing-sr-cache-service'

const pin = (id: number): ListingPinRecord => ({
  id,
  isListing: true,
  entityType: 'listing',
  priceFrom: ((id * 7919) % 1000) * 1000,
  isPriceHidden: id % 10 === 0,
  weightage: id,
})
const listing = (id: number): SearchItem => ({ ...pin(id), entityType: 'listing' })
const estimate = (gnafId: string): OrbelPropertyRecord => ({ seoSlug: gnafId, gnafId })
const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => from + index)

function mapHolding(pins: number[], listings: number[] = []) {
  const getListingsByIds = jest.fn(async ({ listingIds }: ListingsByIdsRequest) => ({
    success: true,
    data: listingIds.map(listing),
  }))
  const cache: Partial<SrCachePort> = {
    getPins: () => pins.map(pin),
    getListings: () => listings.map(listing),
    getOrbel: () => [estimate('A'), estimate('B')],
  }
  const failing = () => {
    throw new Error('Reports must not stop a search')
  }
  const service = new ListingSrCacheService(
    cache as SrCachePort,
    { trackPaginationInteraction: failing },
    { getListingsByIds },
  )
  const merge = (ids: number[], estimates: string[] = [], sort = 'price-asc') =>
    service.processListingSrResponse({
      filters: { saleMethod: ['Sale'], sort },
      response: {
        success: true,
        data: {
          ...startValues.listingSrResponse,
          pins: ids.map(pin),
          orbelProperties: { total: 9, data: estimates.map(estimate) },
        },
      },
    })
  return { merge, getListingsByIds }
}

it('joins 500 pins with those of the map, in order, and completes the first of them', async () => {
  const { merge, getListingsByIds } = mapHolding(range(1, 200), range(1, 500))
  const { data } = await merge(range(101, 600))

  const ids = data.pins.map(({ id }) => id)
  expect([...ids].sort((a, b) => a - b)).toEqual(range(1, 500))
  const shown = data.pins.slice(0, 450).map(({ priceFrom }) => priceFrom ?? 0)
  expect(shown).toEqual([...shown].sort((a, b) => a - b))
  expect(ids.slice(450)).toEqual(range(1, 50).map((tenth) => tenth * 10))
  expect(data.listings.map(({ id }) => id)).toEqual(ids.slice(0, 25))
  expect(getListingsByIds).not.toHaveBeenCalled()
})

it.each([
  ['nothing', [], [2, 4], [2, 4]],
  ['some of the answer', [1, 2, 3], [2, 4, 5, 6], [1, 2, 3, 4]],
  ['all of the answer', [1, 2], [1, 2], [1, 2]],
  ['more than the answer', [1, 2, 3], [4], [1, 2, 3]],
  ['a pin that comes twice', [1], [1, 1, 2], [1, 2]],
])('keeps the pins of a map that holds %s', async (_held, held, answered, expected) => {
  const { data } = await mapHolding(held).merge(answered, [], 'date-desc')
  expect(data.pins.map(({ id }) => id)).toEqual(expected)
})

it('asks once for the homes that neither the answer nor the map holds', async () => {
  const { merge, getListingsByIds } = mapHolding([], [1, 3])
  const { data } = await merge([1, 2, 3, 4])
  expect(getListingsByIds.mock.calls).toEqual([[{ listingIds: [4, 2], saleMethod: 'Sale' }]])
  expect(data.listings.map(({ id }) => id)).toEqual(data.pins.map(({ id }) => id))
})

it('keeps the estimates of the map only while the answer has some', async () => {
  const { merge } = mapHolding([])
  const withSome = await merge([], ['B', 'C', 'D'])
  expect(withSome.data.orbelProperties).toEqual({ total: 3, data: ['A', 'B', 'C'].map(estimate) })
  const without = await merge([])
  expect(without.data.orbelProperties).toEqual({ total: 0, data: [] })
})

it('reports the homes of a moved map, and those loaded to complete them, once they are shown', async () => {
  const reported: string[] = []
  const repository: Partial<ListingSrRepositoryImpl> = {
    getListingsByGridIds: async () => ({
      success: true,
      data: { ...startValues.listingSrResponse, pins: [pin(1)] },
    }),
    getListingsByIds: async () => ({ success: true, data: [listing(1)] }),
  }
  const service = new ListingSrService(
    repository as ListingSrRepositoryImpl,
    {} as StoragePort,
    {
      trackFilterSearchInteraction: () => {},
      processPageViewEvents: () => reported.push('page'),
      trackPaginationInteraction: () => reported.push('loaded homes'),
    },
    {
      getPins: () => [],
      getListings: () => [],
      getOrbel: () => [],
    } as Partial<SrCachePort> as SrCachePort,
  )
  const reports: (() => void)[] = []
  const filters = { saleMethod: ['Sale'] }
  await service.getListingsByGridIds('', filters, filters, '', (report) => reports.push(report))
  expect(reported).toEqual([])
  for (const report of reports) report()
  expect(reported).toEqual(['page', 'loaded homes'])
})
