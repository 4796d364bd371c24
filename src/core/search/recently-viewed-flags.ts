import type { ListingSrResponse, OrbelPropertyRecord } from '../records'

/** A home that was opened before: listings and projects have an `id`, estimates a `seoSlug`. */
export type ViewedHome = { id?: number | string; seoSlug?: string }

type Flagged = { isRecentlyViewed?: boolean }

/** Copies what was viewed and leaves the other records as they are. */
function flag<Item extends Flagged>(records: readonly Item[], wasViewed: (item: Item) => boolean) {
  return records.map((item) => (wasViewed(item) ? { ...item, isRecentlyViewed: true } : item))
}

export function addRecentlyViewedFlagToListings<Item extends Flagged & { id: number | string }>(
  viewed: readonly ViewedHome[],
  records: readonly Item[],
): Item[] {
  const ids = new Set(viewed.map((home) => home.id))
  return flag(records, ({ id }) => ids.has(id))
}

export function addRecentlyViewedFlagToOrbelProperties(
  viewed: readonly ViewedHome[],
  properties: readonly OrbelPropertyRecord[],
): OrbelPropertyRecord[] {
  const slugs = new Set(viewed.map((home) => home.seoSlug))
  return flag(properties, ({ seoSlug }) => slugs.has(seoSlug))
}

export function updatePropertiesWithRecentlyView(
  viewed: readonly ViewedHome[],
  response: ListingSrResponse,
): ListingSrResponse {
  const { pins, orbelProperties } = response
  return {
    ...response,
    pins: addRecentlyViewedFlagToListings(viewed, pins),
    orbelProperties: {
      ...orbelProperties,
      data: addRecentlyViewedFlagToOrbelProperties(viewed, orbelProperties.data),
    },
  }
}
