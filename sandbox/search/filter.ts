import { dateText, today } from '../country/calendar'
import { featuresOf } from '../country/features'
import type { Home, HomeType } from '../country/homes'
import type { Listing } from '../country/listings'
import { type Project, type ProjectHome, shownHomesOf } from '../country/projects'
import { auctionOf, inspectionsOf, visitsOfProject } from '../country/visits'
import type { Search } from './request'

/** The filter counts flats of both names as one type. */
const typeNamesOf = (type: HomeType) =>
  type === 'Apartment' || type === 'Unit' ? ['Apartment & Unit', 'Apartment', 'Unit'] : [type]

const isAmong = (wanted: string[], type: HomeType) =>
  !wanted.length || typeNamesOf(type).some((name) => wanted.includes(name))

const hasRooms = (count: number, wanted: number, isExact: boolean) =>
  !wanted || (isExact ? count === wanted : count >= wanted)

const isBetween = (value: number, from: number, to: number) => value >= from && (!to || value <= to)

type Rooms = Pick<ProjectHome, 'bedrooms' | 'bathrooms' | 'carparks'>

const fits = (search: Search, type: HomeType, rooms: Rooms, price: number, landSize: number) =>
  isAmong(search.propertyTypes, type) &&
  hasRooms(rooms.bedrooms, search.bedrooms, search.exactBeds) &&
  hasRooms(rooms.bathrooms, search.bathrooms, search.exactBaths) &&
  hasRooms(rooms.carparks, search.carparks, search.exactCars) &&
  isBetween(price, search.priceFrom, search.priceTo) &&
  isBetween(landSize, search.landSizeFrom, search.landSizeTo)

const SOLD_DAYS: Record<string, number> = {
  '3months': 92,
  '6months': 183,
  '1year': 365,
  '2years': 2 * 365,
  '3years': 3 * 365,
  '5years': 5 * 365,
  any: Number.POSITIVE_INFINITY,
}

/** Sold searches reach back a year unless they say otherwise. */
export const soldDaysOf = ({ soldWithin }: Search) => SOLD_DAYS[soldWithin] ?? 365

function hasBuildStatus({ isNewConstruction, isHomeAndLand }: Listing, wanted: string[]) {
  const builds = { isNewConstruction, isHomeAndLand }
  return !wanted.length || wanted.some((status) => builds[status as keyof typeof builds])
}

function isOnDay(listing: Listing, { inspectionDay, auctionDay }: Search) {
  const now = today()
  if (
    inspectionDay &&
    !inspectionsOf(listing, now).some(({ day }) => dateText(day) === inspectionDay)
  ) {
    return false
  }
  const auction = auctionDay ? auctionOf(listing, now) : undefined
  return !auctionDay || (auction !== undefined && dateText(auction.day) === auctionDay)
}

export function matchesListing(search: Search, listing: Listing) {
  const { home, price, market, status } = listing
  if (!fits(search, home.type, home, price, home.landSize)) return false
  if (search.excludeUnderContract && status === 'Under Contract') return false
  if (search.onlyAuctions && !listing.byAuction) return false
  if (market === 'sold' && listing.soldDaysAgo > soldDaysOf(search)) return false
  if (!hasBuildStatus(listing, search.buildStatus) || !isOnDay(listing, search)) return false
  if (!search.features.length) return true
  const features = featuresOf(listing)
  return search.features.every((feature) => features.includes(feature))
}

/** A development is found when one of its homes would be. */
export function matchesProject(search: Search, project: Project) {
  if (search.onlyAuctions || search.features.length || search.auctionDay) return false
  if (
    search.inspectionDay &&
    !visitsOfProject(project).some(({ day }) => dateText(day) === search.inspectionDay)
  ) {
    return false
  }
  return matchingHomesOf(search, project).length > 0
}

export const matchingHomesOf = (search: Search, project: Project) =>
  shownHomesOf(project).filter(
    (home) =>
      fits(search, home.type, home, home.price, home.landSize) &&
      (!search.buildStatus.length ||
        (home.type === 'House' && search.buildStatus.includes('isHomeAndLand'))),
  )

export const matchesHome = (search: Search, home: Home) =>
  fits(search, home.type, home, home.value, home.landSize)
