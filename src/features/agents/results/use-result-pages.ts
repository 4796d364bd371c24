import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useFurtherPages } from '#/ui/scrolling/use-further-pages'
import { type AgentResultPage, noResults, type Results, withPage } from './result-pages'

type Options<Answer, Result> = {
  /** Names all that is searched for. Without it what is shown stays. */
  search: string | undefined
  /** A list in the background loads nothing; back in front it asks for its last page again. */
  isActive: boolean
  /** Gives nothing when the page could not be had. */
  loadPage: (page: number) => Promise<Answer | undefined>
  getResults: (answer: Answer) => AgentResultPage<Result> | undefined
  /** Told the answers that are shown: one that comes late is not. */
  onAnswer: (answer: Answer, page: number) => void
}

/** Loads the pages of a result list, and gives the props that let the list ask for more. */
export function useResultPages<Answer, Result extends { id: number }>({
  search,
  isActive,
  loadPage,
  getResults,
  onAnswer,
}: Options<Answer, Result>) {
  const [results, setResults] = useState<Results<Result>>(noResults)
  const running = useRef<{ search: string; page: number }>(undefined)

  /** Whether the page is missing. One that was overtaken is not: nothing waits for it. */
  const load = async (page: number): Promise<boolean> => {
    if (search === undefined) return true
    const request = { search, page }
    running.current = request
    const answer = await loadPage(page)
    if (running.current !== request) return false
    running.current = undefined
    setResults((last) => withPage(last, request, answer && getResults(answer)))
    if (answer) onAnswer(answer, page)
    return answer === undefined
  }

  const loadAgain = useEffectEvent(() => {
    const isKnown = results.search === search && !results.hasFailed
    load(isKnown ? results.page : 1)
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies(search): each search is loaded anew
  useEffect(() => {
    if (isActive) loadAgain()
    return () => {
      running.current = undefined
    }
  }, [isActive, search])

  const askForPage = () => {
    const next = results.page + 1
    if (running.current?.page === next) return true
    if (!results.hasMore) return false
    setResults((last) => ({ ...last, hasPageFailed: false }))
    load(next).then((isMissing) => {
      // The list tells of its end once: the next push is to ask again.
      if (isMissing) furtherPages.onEndReached()
    })
    return true
  }
  const furtherPages = useFurtherPages(`${results.search} ${results.page}`, askForPage)

  const tryAgain = () => {
    setResults(noResults)
    load(1)
  }

  const isLoading =
    results.search === undefined || (search !== undefined && results.search !== search)
  return { results, isLoading, furtherPages, askForPage, tryAgain }
}
