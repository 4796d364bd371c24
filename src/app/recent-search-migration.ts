import { syncStore } from '#/platform/sync-store'
import { logError } from '#/shell/error-log'

const key = '__halvo_recentSearches'
const formerTypes = ['Apartment', 'Unit']

type StoredSearches = Record<string, { filters?: { propertyTypes?: unknown } }[]>

/** Searches kept by older versions name apartments and units apart; the back end no longer does. */
export function migrateRecentSearches() {
  try {
    const searches: StoredSearches = JSON.parse(syncStore.getText(key) || '{}')
    for (const { filters } of Object.values(searches).flat()) {
      if (filters && Array.isArray(filters.propertyTypes)) {
        filters.propertyTypes = joinApartmentsAndUnits(filters.propertyTypes)
      }
    }
    syncStore.set(key, JSON.stringify(searches))
  } catch (error) {
    logError({ error, eventName: '/SplashScreen/checkRecentSearches' })
  }
}

function joinApartmentsAndUnits(types: unknown[]): unknown[] {
  const others = types.filter((type) => !formerTypes.includes(String(type)))
  return others.length === types.length ? types : [...others, 'Apartment & Unit']
}
