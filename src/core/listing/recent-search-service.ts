import { RECENT_SEARCHES_KEY } from '#/shell/session-keys'
import { EListingCategory } from '../enums'
import type { StoragePort } from '../ports'
import type { Maybe } from '../records/api-record'
import type { RememberedSearch } from '../search/search-memory'
import { readStoredRecord } from '../stored-json'

const KEPT_PER_TAB = 3

/** `timeStamp` is the time in milliseconds, as text. */
export type RecentSearchEntry = RememberedSearch & { timeStamp: string }

type StoredSearches = Record<string, RecentSearchEntry[]>

/** The user's last searches on this device, by search tab and newest first. */
export class RecentSearchService {
  constructor(private readonly storageService: Pick<StoragePort, 'getItem' | 'setItem'>) {}

  addLocationToRecentSearches(tab: string, search: RememberedSearch): void {
    const searches = this.read()
    const page = withoutView(search.pageUrl)
    const others = this.getRecentSearchList(tab).filter(
      ({ pageUrl }) => withoutView(pageUrl) !== page,
    )
    const newest = { ...search, timeStamp: String(Date.now()) }
    const kept = [newest, ...others].slice(0, KEPT_PER_TAB)
    this.storageService.setItem(RECENT_SEARCHES_KEY, JSON.stringify({ ...searches, [tab]: kept }))
  }

  getRecentSearchList(tab: string): RecentSearchEntry[] {
    return [this.read()[tab]].flat().filter(isWhole)
  }

  getLatestThreeSearches(): RecentSearchEntry[] {
    return Object.values(EListingCategory)
      .flatMap((tab) => this.getRecentSearchList(tab))
      .sort((a, b) => Number(b.timeStamp) - Number(a.timeStamp))
      .slice(0, 3)
  }

  /** Brings a search that is opened again to the front. */
  addRecentSearchFromUrl(pageUrl: string, tab: string): void {
    const search = this.getRecentSearchList(tab).find((entry) => entry.pageUrl === pageUrl)
    if (search) this.addLocationToRecentSearches(tab, search)
  }

  private read(): Partial<StoredSearches> {
    return readStoredRecord<StoredSearches>(this.storageService, RECENT_SEARCHES_KEY) ?? {}
  }
}

/** One that an older version has kept in another form would end the home screen at every start. */
const isWhole = (search: Maybe<RecentSearchEntry>): search is RecentSearchEntry =>
  Boolean(search?.displayName) && Array.isArray(search?.filters?.propertyTypes ?? [])

/** Another order, or estimates beside the homes, do not make it another search. */
const withoutView = (pageUrl: Maybe<string>) =>
  pageUrl?.replace(/\b(sort|includeOrbelProperties)=[^&]*&?/g, '').replace(/[?&]$/, '')

declare module '#/core/registry' {
  interface Services {
    RecentSearchService: RecentSearchService
  }
}
