import { MAX_PAGE_AGENT_AGENCY } from '#/ui/search/search-navigation'

type Item = { id: number }

export type AgentResultPage<Result> = { data: Result[]; total: number }

/** The results gathered so far for one search. */
export type Results<Result> = {
  /** Nothing before the first answer. */
  search?: string
  items: Result[]
  /** Over all pages. */
  total: number
  /** The last one that was loaded. */
  page: number
  hasFailed: boolean
  /** The page after it was asked for in vain. */
  hasPageFailed: boolean
}

export const noResults: Results<never> = {
  items: [],
  total: 0,
  page: 0,
  hasFailed: false,
  hasPageFailed: false,
}

export const hasMoreResults = ({ items, total, page }: Results<unknown>): boolean =>
  page > 0 && page < MAX_PAGE_AGENT_AGENCY && items.length < total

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
  if (page === 1 || !isSameSearch) return { ...noResults, search, items: data, total, page }
  const known = new Set(results.items.map(({ id }) => id))
  return {
    ...results,
    items: [...results.items, ...data.filter(({ id }) => !known.has(id))],
    total,
    page: Math.max(page, results.page),
    hasPageFailed: false,
  }
}
