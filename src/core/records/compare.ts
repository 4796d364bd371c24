import type { ListingRecord } from './listing'

/** A home in the compare list; `id` is a number, or the slug of an estimate. */
export type CompareEntry = Partial<Omit<ListingRecord, 'id' | 'entityType'>> & {
  id: number | string
  [field: string]: unknown
}
