import { EModuleType } from '#/core'
import { getSetCorners } from '#/core/search/map-box'
import type { SearchState } from '#/core/state'
import { DISMISSED_REMINDERS_KEY } from '#/shell/session-keys'
import { type ListingSrData, type SearchLocation, UrlService } from '#/urls'

const thirtyDays = 2_592_000_000

type Storage = {
  getItem(key: string): string | null
  setItem(key: string, value: string): void
  removeItem(key: string): void
}

type Dismissals = Record<string, { dismissed: boolean; expires?: number } | undefined>

type ResultsState = Pick<
  SearchState,
  'isFrom' | 'appliedFilters' | 'listingSrResponse' | 'srPageUrl'
>

/** Whether to remind the user that this search can be saved. */
export function checkSaveSearchCta(storage: Storage, search: ResultsState): boolean {
  try {
    const now = Date.now()
    const stored = read(storage)
    const kept = Object.entries(stored).filter(
      ([, dismissal]) => !dismissal?.expires || dismissal.expires > now,
    )
    if (kept.length < Object.keys(stored).length) write(storage, Object.fromEntries(kept))
    const key = getReminderKey(search)
    const expires = key === undefined ? undefined : stored[key]?.expires
    return !(expires && now < expires)
  } catch {
    storage.removeItem(DISMISSED_REMINDERS_KEY)
    return true
  }
}

/** Leaves the search alone for thirty days. */
export function dismissSaveSearchCta(storage: Storage, search: ResultsState): void {
  try {
    const key = getReminderKey(search)
    const dismissal = { dismissed: true, expires: Date.now() + thirtyDays }
    write(storage, { ...read(storage), ...(key !== undefined && { [key]: dismissal }) })
  } catch {
    write(storage, {})
  }
}

const read = (storage: Storage): Dismissals =>
  JSON.parse(storage.getItem(DISMISSED_REMINDERS_KEY) ?? '{}')

const write = (storage: Storage, dismissals: Dismissals) =>
  storage.setItem(DISMISSED_REMINDERS_KEY, JSON.stringify(dismissals))

/** The page of the search's places, whatever their order and whatever the other filters. */
export function getReminderKey(search: ResultsState): string | undefined {
  const url =
    search.isFrom === EModuleType.SCHOOL
      ? UrlService.SchoolCatchmentSr.getUrlFromSchoolCatchmentSrData(describeSchoolSearch(search))
      : UrlService.ListingSr.getUrlFromListingSrData(describeSearch(search))
  // The corners of a map area are never the same twice.
  return search.srPageUrl.includes('topLeft') ? url?.split('?')[0] : url
}

const describeSchoolSearch = ({ appliedFilters }: ResultsState): ListingSrData => ({
  saleMethod: appliedFilters.saleMethod,
  ...(appliedFilters.locations?.length && { locations: appliedFilters.locations }),
  ...getSetCorners(appliedFilters),
})

function describeSearch({ appliedFilters, listingSrResponse }: ResultsState): ListingSrData {
  const { streetName, streetNameSlug } = appliedFilters.locations?.[0] ?? {}
  const { locationESRecords } = listingSrResponse
  // The answer for a street may hold no record of its suburb.
  const records = locationESRecords?.length ? locationESRecords : (appliedFilters.locations ?? [])
  const places = [...records]
    .sort((one, other) => (one.locationId ?? 0) - (other.locationId ?? 0))
    .map(
      ({ state = '', locationId, suburbName, postcode, city, lgaName }): SearchLocation => ({
        state: state.toLowerCase(),
        locationId,
        ...(suburbName && { suburbName }),
        ...(postcode && { postcode }),
        ...(city && { city }),
        ...(lgaName && { lgaName }),
        ...(streetName && { streetName }),
        ...(streetNameSlug && { streetNameSlug }),
      }),
    )
  return {
    saleMethod: appliedFilters.saleMethod,
    ...(places.length && { locations: places }),
    ...getSetCorners(appliedFilters),
  }
}
