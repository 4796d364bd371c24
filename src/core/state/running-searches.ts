import { useSetIsListingSrLoading, useSetIsMapSrLoading } from './hooks'

/**
 * Searches overlap, and their answers come in any order. Only the newest search writes its result,
 * and the loading flags stay on until the newest one that shows them has ended.
 */
const running = { started: 0, written: 0, newest: 0, loading: 0 }

/** Tells later whether the search that started last is still the newest one. */
export function newestSearch(): () => boolean {
  const { newest } = running
  return () => running.newest === newest
}

type ShowLoading = (isLoading: boolean) => void

async function runSearch<Result>(
  showLoading: ShowLoading | undefined,
  search: () => Promise<Result | undefined>,
  write: (result: Result) => void,
): Promise<void> {
  running.started += 1
  const turn = running.started
  running.newest = turn
  if (showLoading) running.loading = turn
  showLoading?.(true)
  try {
    const result = await search()
    if (result !== undefined && running.newest === turn) {
      running.written = turn
      write(result)
    }
  } finally {
    if (showLoading && running.loading === turn) {
      running.loading = 0
      showLoading(false)
    }
  }
}

/** A page belongs to the results that it was asked from. */
async function runPage<Result>(
  showLoading: ShowLoading,
  load: () => Promise<Result | undefined>,
  write: (result: Result) => void,
): Promise<void> {
  const { written } = running
  showLoading(true)
  try {
    const result = await load()
    const isOutdated = running.loading > 0 || running.written !== written
    if (result !== undefined && !isOutdated) write(result)
  } finally {
    if (running.loading === 0) showLoading(false)
  }
}

/**
 * Every search of the results screens runs through this: `write` is called only when no newer search
 * has started. A failure of the search goes on to the caller.
 */
export function useRunSearch() {
  const setIsListingSrLoading = useSetIsListingSrLoading()
  const setIsMapSrLoading = useSetIsMapSrLoading()

  const showLoading = (isLoading: boolean) => {
    setIsListingSrLoading(isLoading)
    setIsMapSrLoading(isLoading)
  }

  return <Result>(
    search: () => Promise<Result | undefined>,
    write: (result: Result) => void,
    { isQuiet = false } = {},
  ): Promise<void> => runSearch(isQuiet ? undefined : showLoading, search, write)
}

/** The same for a further page of the results on screen. */
export function useRunPage() {
  const setIsListingSrLoading = useSetIsListingSrLoading()
  return <Result>(
    load: () => Promise<Result | undefined>,
    write: (result: Result) => void,
  ): Promise<void> => runPage(setIsListingSrLoading, load, write)
}
