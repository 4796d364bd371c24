import type { SrAnalyticsPort } from '../ports'
import type { ListingsByIdsRequest, ProjectRecord, SearchFilter } from '../records'
import { startValues } from '../state/values'
import type { ListingSrRepositoryImpl } from './listing-sr-repository'
import { PageChangeUseCase } from './page-change-use-case'
import { filterProjectHomes } from './project-homes'
import { hasFurtherPages } from './usePageChange'

const pins = Array.from({ length: 60 }, (_, index) => ({
  id: index + 1,
  isListing: true as const,
  entityType: 'listing' as const,
}))

it.each([
  [1, 25, 1, 25],
  [3, 25, 51, 60],
  [4, 25, undefined, undefined],
  [1, 0, undefined, undefined],
])('page %i of size %i holds the homes %s to %s', async (pageNumber, size, first, last) => {
  const getListingsByIds = jest.fn(async ({ listingIds }: ListingsByIdsRequest) => ({
    success: true,
    data: listingIds.map((id) => ({ id, entityType: 'listing' as const })),
  }))
  const trackPaginationInteraction = jest.fn()
  const useCase = new PageChangeUseCase(
    { getListingsByIds } as Partial<ListingSrRepositoryImpl> as ListingSrRepositoryImpl,
    { trackPaginationInteraction } as Partial<SrAnalyticsPort> as SrAnalyticsPort,
    { customToaster: (message) => expect(message).toBeUndefined() },
  )
  const reports: (() => void)[] = []
  const page = await useCase.execute({
    whenShown: (report) => reports.push(report),
    pageNumber,
    listingSrResponse: { ...startValues.listingSrResponse, pins, size },
    appliedFilters: { saleMethod: ['Auction'], locations: [{ state: 'vic' }] },
    isFrom: 'HOME',
  })
  expect(page?.listings[0]?.id).toBe(first)
  expect(page?.listings.at(-1)?.id).toBe(last)
  expect(getListingsByIds).toHaveBeenCalledTimes(first ? 1 : 0)
  if (!first) return
  expect(getListingsByIds.mock.calls[0]?.[0].saleMethod).toBe('Sale')
  expect(page?.filters.page).toBe(pageNumber)
  expect(trackPaginationInteraction).not.toHaveBeenCalled()
  for (const report of reports) report()
  expect(trackPaginationInteraction).toHaveBeenCalledTimes(1)
})

it.each([
  [{ pinsTotal: 25, size: 25 }, false],
  [{ pinsTotal: 26, size: 25 }, true],
  [{ pinsTotal: 26, size: 0 }, false],
  [{ pinsTotal: 26, size: 25, appliedFilters: {} }, false],
])('results with %j have further pages: %s', (response, expected) => {
  expect(hasFurtherPages({ ...startValues.listingSrResponse, ...response })).toBe(expected)
})

const tower: ProjectRecord = {
  id: 9,
  entityType: 'project',
  title: 'The Tower',
  projectSlug: 'the-tower',
  properties: [
    { id: 1, bedrooms: 2, bathrooms: 1, propertyType: 'Townhouse', priceFrom: 750_000 },
    { id: 2, bedrooms: 3, carparks: 2, propertyType: 'Apartment', priceFrom: 900_000 },
    { id: 3, bedrooms: 3, isHidden: true },
    { id: 4 },
  ],
}

it.each<[Partial<SearchFilter>, number[]]>([
  [{}, [1, 2, 4]],
  [{ bedrooms: 2 }, [1, 2]],
  [{ bedrooms: 2, exactBeds: true }, [1]],
  [{ bathrooms: 1 }, [1]],
  [{ carparks: 3 }, []],
  [{ propertyTypes: ['house'] }, [1]],
  [{ priceFrom: 800_000 }, [2]],
  [{ priceTo: 800_000 }, [1]],
  [{ priceTo: 0, propertyTypes: [] }, [1, 2, 4]],
])('a new development shows a search of %j the homes %j', (filter, ids) => {
  const [shown] = filterProjectHomes([tower], filter)
  expect((shown as ProjectRecord).properties?.map(({ id }) => id)).toEqual(ids)
  expect(filterProjectHomes([{ ...tower, title: undefined }], filter)).toEqual([
    { ...tower, title: undefined },
  ])
})
