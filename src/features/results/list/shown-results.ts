import type { ListingSrResponse, SearchItem } from '#/core/records'
import { LAST_PAGE, LIST_DATA_PER_PAGE } from '#/ui/search/search-navigation'

type Results = readonly SearchItem[]

/** What the list has gathered from the search state, which holds one page at a time. */
export type ShownResults = {
  /** Counts the searches, so that each starts at the top. */
  search: number
  rows: Results
  /** The last page that was asked for. */
  page: number
  /** Whether that page is still to come. */
  isAwaited: boolean
  /** The page after it was asked for in vain. */
  hasPageFailed: boolean
  /** The page of the search state that was taken in last. */
  source: Results
}

export const startWith = (source: Results): ShownResults => ({
  search: 0,
  rows: source,
  page: 1,
  isAwaited: false,
  hasPageFailed: false,
  source,
})

/** Takes in the homes that the search state holds now. */
export function withResults(shown: ShownResults, source: Results): ShownResults {
  const { rows, search, isAwaited } = shown
  // Notes, flags and the like renew the records of a page that is there already.
  const isSamePage =
    source.length === shown.source.length &&
    source.every(({ id }, index) => id === shown.source[index]?.id)
  if (isSamePage) {
    return { ...shown, source, rows: [...rows.slice(0, rows.length - source.length), ...source] }
  }
  if (isAwaited && source.length) {
    return { ...shown, source, rows: [...rows, ...source], isAwaited: false }
  }
  return { ...startWith(source), search: search + 1 }
}

/** Gives up a page that did not come, or that belongs to an earlier search; it can be asked again. */
export const withoutPage = (shown: ShownResults, hasPageFailed = false): ShownResults =>
  shown.isAwaited ? { ...shown, page: shown.page - 1, isAwaited: false, hasPageFailed } : shown

export const withNextPage = (shown: ShownResults): ShownResults => ({
  ...shown,
  page: shown.page + 1,
  isAwaited: true,
  hasPageFailed: false,
})

/** Pages are cut from the pins, which may be fewer than the homes found. */
export const hasNextPage = (
  { rows, page }: ShownResults,
  { filterTotal, pins, size }: ListingSrResponse,
): boolean =>
  page < LAST_PAGE &&
  rows.length >= LIST_DATA_PER_PAGE &&
  filterTotal > rows.length &&
  size > 0 &&
  pins.length > page * size
