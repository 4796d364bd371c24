import type { ListingFilter, ListingPinRecord, SearchLocation } from '../records'

/** The pins of one page, counted from 1. */
export const getPinsForPage = <Pin extends Pick<ListingPinRecord, 'id'>>(
  page: number,
  size: number,
  pins: readonly Pin[],
): Pin[] => pins.slice((page - 1) * size, page * size)

/** Nothing was searched yet while the size is 0. */
export const countPages = (total: number, size: number): number =>
  size > 0 ? Math.ceil(total / size) : 0

export const getLocationFromAppliedFilters = ({ locations }: ListingFilter): SearchLocation[] =>
  locations ?? []
