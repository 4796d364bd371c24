import type { SavedPropertiesRecord } from '#/core/records'
import type { EListingEntityType } from '#/urls'

/** Listings and developments count their ids apart, so the same id may stand for either. */
export const findSavedProperty = (
  { onMarketListings, soldListings }: SavedPropertiesRecord,
  id: number | null | undefined,
  entityType: EListingEntityType,
) =>
  [...(onMarketListings ?? []), ...(soldListings ?? [])].find(
    (saved) => saved.id === id && (!saved.entityType || saved.entityType === entityType),
  )
