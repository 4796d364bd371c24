import { withoutRepeats } from '#/core/records'
import { AGENT_DATA_PER_PAGE, MAX_PAGE_AGENT_AGENCY } from '#/ui/search/search-navigation'

type Item = { id: number }

export type AgentResultPage<Result> = { data: Result[]; total: number }

/** The results gathered so far for one search. */
export type Results<Result> = {
  /** Nothing before the first answer. */
  search?: string
  items: Result[]
  /** Over all pages, with what never comes. */
  total: number
  /** The last one that was loaded. */
  page: number
  hasMore: boolean
  hasFailed: boolean
  /** The page after it was asked for in vain. */
  hasPageFailed: boolean
}

export const noResults: Results<never> = {
  items: [],
  total: 0,
  page: 0,
  hasMore: false,
  hasFailed: false,
  hasPageFailed: false,
}

/** A page that could not be had leaves what was loaded for the same search. */
export function withPage<Result extends Item>(
  results: Results<Result>,
  { search, page }: { search: string; page: number },
  answer: AgentResultPage<Result> | undefined,
): Results<Result> {
  const isSameSearch = results.search === search
  if (!answer) {
    if (!isSameSearch) return { ...noResults, search, hasFailed: true }
    return { ...results, hasPageFailed: page > results.page }
  }
  const { data, total } = answer
  const isFirst = page === 1 || !isSameSearch
  return {
    ...noResults,
    search,
    items: withoutRepeats(isFirst ? data : [...results.items, ...data], ({ id }) => id),
    total,
    page,
    hasMore: data.length > 0 && page < MAX_PAGE_AGENT_AGENCY && page * AGENT_DATA_PER_PAGE < total,
  }
}
