import type { AsyncThunk, AsyncThunkConfig, UnknownAction } from '@reduxjs/toolkit'
import { createPagesReducer, type LoadedPages } from '#/features/locations/loaded-pages'

/** Another request has started since, for the same place or any other. */
export function isOvertaken(pages: LoadedPages<unknown>, requestId: string): boolean {
  const all = Object.values(pages)
  const own = all.find((page) => page.requestId === requestId)
  return !own || all.some(({ turn }) => turn > own.turn)
}

/** For pages that load whenever they come to the front: only the newest request has an outcome. */
export function createNewestPagesReducer<Data, Place>(
  load: AsyncThunk<Data | undefined, Place, AsyncThunkConfig>,
  keyOf: (place: Place) => string,
) {
  const reduce = createPagesReducer(load, keyOf)
  return (pages: LoadedPages<Data>, action: UnknownAction): LoadedPages<Data> =>
    load.settled(action) && isOvertaken(pages, action.meta.requestId)
      ? pages
      : reduce(pages, action)
}
