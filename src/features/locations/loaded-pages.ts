import type { AsyncThunk, AsyncThunkConfig, UnknownAction } from '@reduxjs/toolkit'

/** What is known of the page of one place. The data stays while the page loads anew. */
export type LoadedPage<Data> = { isLoading: boolean; hasFailed?: boolean; data?: Data }

export type LoadedPages<Data> = Readonly<Record<string, LoadedPage<Data>>>

/**
 * Keeps what a request loads, each answer under its place: pages of the same kind lie on top of each
 * other in the app, and none may show what belongs to another.
 */
export function createPagesReducer<Data, Place>(
  load: AsyncThunk<Data | undefined, Place, AsyncThunkConfig>,
  keyOf: (place: Place) => string,
) {
  return (pages: LoadedPages<Data> = {}, action: UnknownAction): LoadedPages<Data> => {
    const put = (place: Place, page: LoadedPage<Data>) => ({ ...pages, [keyOf(place)]: page })
    const dataOf = (place: Place) => pages[keyOf(place)]?.data

    if (load.pending.match(action)) {
      const { arg } = action.meta
      return put(arg, { isLoading: true, data: dataOf(arg) })
    }
    if (load.fulfilled.match(action)) {
      return put(action.meta.arg, { isLoading: false, data: action.payload })
    }
    if (load.rejected.match(action)) {
      const { arg } = action.meta
      return put(arg, { isLoading: false, hasFailed: true, data: dataOf(arg) })
    }
    return pages
  }
}
