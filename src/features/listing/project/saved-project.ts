import type { SavedPropertiesRecord } from '#/features/home/home-records'
import { EListingEntityType } from '#/urls'

/** Listings and developments count their ids apart, so the same id may stand for either. */
export const findSavedProject = (
  { onMarketListings, soldListings }: SavedPropertiesRecord,
  id: number,
) =>
  [...(onMarketListings ?? []), ...(soldListings ?? [])].find(
    (saved) =>
      saved.id === id && (!saved.entityType || saved.entityType === EListingEntityType.project),
  )
