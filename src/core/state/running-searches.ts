import type { WhenShown } from '../search/when-shown'
import {
  useRunningSearches,
  useSetAppliedFilters,
  useSetIsListingSrLoading,
  useSetIsMapSrLoading,
  useSetListingSrResponse,
  useSetRunningSearches,
} from './hooks'
import { useReadSearchState } from './strategy'
import { type RunningSearches, type SearchState, startValues } from './values'

type Options = {
  /** Shows no loading. */
  isQuiet?: boolean
  /** Undoes a search that only adds to the results on show: when it fails, they stay. */
  takeBack?: () => void
}

/**
 * Every search of the results screens runs through this. Searches overlap, and their answers come in
 * any order: only the newest one writes its result, and the loading flags stay on until the newest
 * one that shows them has ended. A search that gives nothing has failed; what it throws goes on to
 * the caller.
 */
export function useRunSearch() {
  const readState = useReadSearchState()
  const setRunningSearches = useSetRunningSearches()
  const showLoading = useShowLoading()
  const dropEstimates = useDropEstimates()

  const running = () => readState().runningSearches
  const note = (change: Partial<RunningSearches>) => setRunningSearches({ ...running(), ...change })

  return <Result>(
    search: (whenShown: WhenShown) => Promise<Result | undefined>,
    write: (result: Result) => void,
    { isQuiet = false, takeBack }: Options = {},
  ): Promise<void> => {
    const { newest: before, hasFailed: hadFailed } = running()
    const turn = before + 1
    const works: (() => void)[] = []
    const wasSeeingAll = isSeeingAll(readState())
    note({ newest: turn, hasFailed: false, ...(!isQuiet && { loading: turn }) })
    if (!isQuiet) showLoading(true)

    const take = (result: Result | undefined) => {
      if (result === undefined || running().newest !== turn) return
      const isSwitchedOff = wasSeeingAll && !isSeeingAll(readState())
      write(result)
      if (isSwitchedOff) dropEstimates()
      note({ written: turn })
      for (const work of works) work()
    }

    const end = () => {
      const { newest, written, loading } = running()
      if (newest === turn && written !== turn) {
        takeBack?.()
        note({ hasFailed: takeBack ? hadFailed : true })
      }
      if (loading !== turn) return
      note({ loading: 0 })
      showLoading(false)
    }

    return attempt(() => search((work) => works.push(work)))
      .then(take)
      .finally(end)
  }
}

/**
 * The same for a further page, which belongs to the results that it was asked from. Tells whether
 * the page was written.
 */
export function useRunPage() {
  const readState = useReadSearchState()
  const setIsListingSrLoading = useSetIsListingSrLoading()
  const running = () => readState().runningSearches

  return <Result>(
    load: (whenShown: WhenShown) => Promise<Result | undefined>,
    write: (result: Result) => void,
  ): Promise<boolean> => {
    const { written } = running()
    const works: (() => void)[] = []
    setIsListingSrLoading(true)
    return attempt(() => load((work) => works.push(work)))
      .then((result) => {
        if (result === undefined || running().loading || running().written !== written) return false
        write(result)
        for (const work of works) work()
        return true
      })
      .finally(() => {
        if (!running().loading) setIsListingSrLoading(false)
      })
  }
}

/** For a search that ends before it is sent: the flags stay only with another one on its way. */
export function useEndLoading(): () => void {
  const readState = useReadSearchState()
  const showLoading = useShowLoading()
  return () => {
    if (!readState().runningSearches.loading) showLoading(false)
  }
}

export const useHasSearchFailed = (): boolean => useRunningSearches().hasFailed

/** Starts at once, and rejects also for what is thrown before the first wait. */
const attempt = async <Result>(work: () => Promise<Result>): Promise<Result> => work()

function useShowLoading() {
  const setIsListingSrLoading = useSetIsListingSrLoading()
  const setIsMapSrLoading = useSetIsMapSrLoading()
  return (isLoading: boolean) => {
    setIsListingSrLoading(isLoading)
    setIsMapSrLoading(isLoading)
  }
}

const isSeeingAll = ({ toggleSeeAll, appliedFilters }: SearchState) =>
  toggleSeeAll || Boolean(appliedFilters.includeOrbelProperties)

function useDropEstimates() {
  const readState = useReadSearchState()
  const setAppliedFilters = useSetAppliedFilters()
  const setListingSrResponse = useSetListingSrResponse()
  return () => {
    const { appliedFilters, listingSrResponse } = readState()
    const { orbelProperties } = startValues.listingSrResponse
    setAppliedFilters({ ...appliedFilters, includeOrbelProperties: false })
    setListingSrResponse({ ...listingSrResponse, orbelProperties })
  }
}
