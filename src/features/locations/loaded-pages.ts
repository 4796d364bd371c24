import {
  type AsyncThunk,
  type AsyncThunkConfig,
  createAction,
  type UnknownAction,
} from '@reduxjs/toolkit'

/** What is known of the page of one place. The data stays while the page loads anew. */
export type LoadedPage<Data> = {
  isLoading: boolean
  hasFailed?: boolean
  data?: Data
  /** Of the newest request for the place, the only one whose outcome counts. */
  requestId?: string
  /** The place that was asked for last has the highest. */
  turn: number
  /** How many screens show the page. */
  openCount: number
}

export type LoadedPages<Data> = Readonly<Record<string, LoadedPage<Data>>>

/** `kind` is the type prefix of the request that loads such pages. */
type PageName = { kind: string; key: string }

export const pageOpened = createAction<PageName>('pages/opened')
export const pageClosed = createAction<PageName>('pages/closed')

const closedPagesKept = 5

/**
 * Keeps what a request loads, each answer under its place: pages of the same kind lie on top of each
 * other in the app, and none may show what belongs to another. Of the pages that no screen holds
 * with `useOpenPage`, only the most recent stay.
 */
export function createPagesReducer<Data, Place>(
  load: AsyncThunk<Data | undefined, Place, AsyncThunkConfig>,
  keyOf: (place: Place) => string,
) {
  return (pages: LoadedPages<Data> = {}, action: UnknownAction): LoadedPages<Data> => {
    const change = (key: string, changes: Partial<LoadedPage<Data>>) =>
      dropOldPages({
        ...pages,
        [key]: { isLoading: true, turn: 0, openCount: 0, ...pages[key], ...changes },
      })

    if (pageOpened.match(action) || pageClosed.match(action)) {
      const { kind, key } = action.payload
      const openCount = (pages[key]?.openCount ?? 0) + (action.type === pageOpened.type ? 1 : -1)
      // The end of a session empties the store before its screens close.
      return kind === load.typePrefix && openCount >= 0 ? change(key, { openCount }) : pages
    }
    if (load.pending.match(action)) {
      const { arg, requestId } = action.meta
      const turn = getLastTurn(pages) + 1
      return change(keyOf(arg), { isLoading: true, hasFailed: false, requestId, turn })
    }
    if (load.fulfilled.match(action) || load.rejected.match(action)) {
      const key = keyOf(action.meta.arg)
      if (pages[key]?.requestId !== action.meta.requestId) return pages
      const outcome = load.fulfilled.match(action) ? { data: action.payload } : { hasFailed: true }
      return change(key, { isLoading: false, ...outcome })
    }
    return pages
  }
}

/** Whether the place is the last of its kind that was asked for, and its page has come. */
export function isPageHeld(pages: LoadedPages<unknown>, key: string): boolean {
  const page = pages[key]
  return page?.data !== undefined && !page.hasFailed && page.turn === getLastTurn(pages)
}

const getLastTurn = (pages: LoadedPages<unknown>) =>
  Math.max(0, ...Object.values(pages).map(({ turn }) => turn))

function dropOldPages<Data>(pages: LoadedPages<Data>): LoadedPages<Data> {
  const old = Object.values(pages)
    .filter(({ openCount }) => openCount === 0)
    .sort((one, other) => other.turn - one.turn)
    .slice(closedPagesKept)
  return Object.fromEntries(Object.entries(pages).filter(([, page]) => !old.includes(page)))
}
