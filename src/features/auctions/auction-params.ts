import { getSelectedLocationName } from '#/core'
import type { LocationRecord } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import type { ChosenLocation } from '#/features/search/search-input'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import type { NeighbouringSuburbRecord } from './auction-records'

export type AuctionSearchParams = {
  /** A link brings the one suburb that it names. */
  locations: readonly ChosenLocation[] | ChosenLocation
  /** What the user typed to find them. */
  searchText?: string
}

declare module '#/shell/routes' {
  interface RouteParams {
    [RouteNames.auctionSearch]: AuctionSearchParams
  }
}

/** The suburbs that a screen was opened for; those of a link know neither their kind nor a name. */
export const getChosenSuburbs = (
  locations: Maybe<AuctionSearchParams['locations']>,
): ChosenLocation[] =>
  [locations ?? []].flat().map((suburb: ChosenLocation) => ({
    ...suburb,
    locationType: suburb.locationType || 'suburb',
    displayText: suburb.displayText || nameSuburb(suburb),
  }))

/** "Richmond, VIC 3121" */
export const nameSuburb = ({ suburbName, state, postcode }: Omit<LocationRecord, 'locationType'>) =>
  getSelectedLocationName({ suburbName, state, postcode, locationType: 'suburb' })

/** Opens the results of a suburb beside the one on show. */
export function openNeighbour({ locationId, ...names }: NeighbouringSuburbRecord): void {
  const suburb = {
    suburbName: names.suburbName ?? '',
    state: names.state ?? '',
    postcode: names.postcode ?? '',
  }
  NavigationService.push(RouteNames.auctionSearch, {
    locations: [
      {
        ...suburb,
        displayText: nameSuburb(suburb),
        locationType: 'suburb',
        ...(locationId && { locationId }),
      },
    ],
  })
}
