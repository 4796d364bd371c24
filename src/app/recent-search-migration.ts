import { syncStore } from '#/platform/sync-store'
import { logError } from '#/shell/error-log'
import { RECENT_SEARCHES_KEY } from '#/shell/session-keys'

const formerTypes = ['Apartment', 'Unit']

type StoredSearches = Record<string, { filters?: { propertyTypes?: unknown } }[]>

/** Searches kept by older versions name apartments and units apart; the back end no longer does. */
export function migrateRecentSearches() {
  try {
    const searches: StoredSearches = JSON.parse(syncStore.getText(RECENT_SEARCHES_KEY) || '{}')
    for (const { filters } of Object.values(searches).flat()) {
      if (filters && Array.isArray(filters.propertyTypes)) {
        filters.propertyTypes = joinApartmentsAndUnits(filters.propertyTypes)
      }
    }
    syncStore.set(RECENT_SEARCHES_KEY, JSON.stringify(searches))
  } catch (error) {
    logError({ error, eventName: '/SplashScreen/checkRecentSearches' })
  }
}

function joinApartmentsAndUnits(types: unknown[]): unknown[] {
  const others = types.filter((type) => !formerTypes.includes(String(type)))
  return others.length === types.length ? types : [...others, 'Apartment & Unit']
}
