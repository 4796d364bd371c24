import { type Home, positionOfHome, streetSlugOf } from '../country/homes'
import type { Listing } from '../country/listings'
import type { Point } from '../country/nearby'
import { slugOf } from '../country/places'
import {
  type Project,
  positionOfProject,
  projectPrice,
  shownHomesOf,
  streetNameOf,
} from '../country/projects'

/** What a search finds: an advertised home or a new development. */
export type Item = Listing | Project

/** Homes that are not advertised have a place on the map too. */
export type Located = Item | Home

export const isProject = (item: Located): item is Project => 'homes' in item

const homeOf = (item: Listing | Home) => ('home' in item ? item.home : item)

export const positionOf = (item: Located): Point =>
  isProject(item) ? positionOfProject(item) : positionOfHome(homeOf(item))

/** Where the map shows it: the home of a hidden address stands in the middle of its suburb. */
export function shownPositionOf(item: Located): Point {
  if (!('isStreetHidden' in item) || !item.isStreetHidden) return positionOf(item)
  const { lat, lon } = item.place
  return { lat, lon }
}

export const streetOf = (item: Located) =>
  isProject(item) ? slugOf(streetNameOf(item)) : streetSlugOf(homeOf(item))

export const priceOf = (item: Item) => (isProject(item) ? projectPrice(item) : item.price)

export const bedroomsOf = (item: Item) =>
  isProject(item)
    ? Math.max(...shownHomesOf(item).map(({ bedrooms }) => bedrooms))
    : item.home.bedrooms

export const soldDaysAgoOf = (item: Item) => (isProject(item) ? 0 : item.soldDaysAgo)
