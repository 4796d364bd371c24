import { EListingEntityType, UrlService } from '#/urls'
import type { ProjectChildRecord, ProjectRecord, SearchFilter, SearchItem } from '../records'

type Filter = Omit<SearchFilter, 'saleMethod'>
type Passes = (home: ProjectChildRecord, filter: Filter) => boolean

const hasRooms = (rooms = Number.NaN, wanted?: number, isExact?: boolean): boolean =>
  !wanted || (isExact ? rooms === wanted : rooms >= wanted)

/** What a home of a new development has to pass. One that lacks the compared value fails. */
export const homeFilters = {
  filterByBathrooms: ({ bathrooms }, filter) =>
    hasRooms(bathrooms, filter.bathrooms, filter.exactBaths),

  filterByBedrooms: ({ bedrooms }, filter) => hasRooms(bedrooms, filter.bedrooms, filter.exactBeds),

  filterBycarparks: ({ carparks }, filter) => hasRooms(carparks, filter.carparks, filter.exactCars),

  filterByPropertyTypes({ propertyType }, { propertyTypes = [] }) {
    const type = propertyType?.toLowerCase()
    return (
      propertyTypes.length === 0 ||
      propertyTypes.some((wanted) => type?.includes(wanted.toLowerCase()))
    )
  },

  filterByPriceFrom: ({ priceFrom }, filter) =>
    !filter.priceFrom || (priceFrom ?? Number.NaN) >= filter.priceFrom,

  filterByPriceTo: ({ priceFrom }, filter) =>
    !filter.priceTo || (priceFrom ?? Number.NaN) <= filter.priceTo,

  filterIsHidden: ({ isHidden }) => !isHidden,
} satisfies Record<string, Passes>

const filters: readonly Passes[] = Object.values(homeFilters)

/** Leaves the new developments with the homes that match the search, ready to be opened. */
export const filterProjectHomes = (items: readonly SearchItem[], filter: Filter): SearchItem[] =>
  items.map((item) =>
    item.entityType === EListingEntityType.project && item.title && item.properties?.length
      ? { ...item, properties: matchingHomes(item, item.properties, filter) }
      : item,
  )

/** The page of a home inside a new development. */
export const projectHomeLink = (
  { projectSlug = '' }: Pick<ProjectRecord, 'projectSlug'>,
  { id, state, suburbName, postcode }: ProjectChildRecord,
): string =>
  UrlService.ProjectDetail.getUrlFromProjectChildDetailData({
    id,
    state,
    suburbName,
    postcode,
    projectSlug,
  })

function matchingHomes(
  project: ProjectRecord,
  homes: readonly ProjectChildRecord[],
  filter: Filter,
): ProjectChildRecord[] {
  const { developmentContactNo, inspections } = project
  return homes
    .filter((home) => filters.every((passes) => passes(home, filter)))
    .map((home) => ({
      ...home,
      listingDetailLink: projectHomeLink(project, home),
      developmentContactNo,
      inspections,
    }))
}
