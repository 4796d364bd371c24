import type { ProjectChildRecord, UserFlags } from '../records'
import type { ShortlistedListing, ShortlistedProject } from '../subscriber/records'

type Flaggable = UserFlags & { id: number }
type Entry = { note?: string; subscriberShortlistListingId?: number }

/** All of these mark the given records themselves, which must not belong to the store. */
export function updateListingWithShortListing(item: UserFlags, entry: Entry): void {
  item.isShortListed = true
  if (!entry.note) return
  item.note = entry.note
  item.noteId = entry.subscriberShortlistListingId
}

export const updateListingsWithShortListings = (
  listings: readonly Flaggable[],
  shortlisted: readonly ShortlistedListing[] = [],
): void => flag(listings, shortlisted, ({ id }) => id)

export const updateProjectPinsWithShortListedNotes = (
  pins: readonly Flaggable[],
  shortlisted: readonly ShortlistedProject[] = [],
): void => flag(pins, shortlisted, wholeProject)

export function updateProjectsWithShortListings(
  listings: readonly (Flaggable & { properties?: ProjectChildRecord[] })[],
  shortlisted: readonly ShortlistedProject[] = [],
): void {
  flag(listings, shortlisted, wholeProject)
  const homes = listings.flatMap(({ properties }) => properties ?? [])
  flag(homes, shortlisted, ({ projectPropertiesId }) => projectPropertiesId)
}

export function updatePropertiesWithShortListedSlugs(
  properties: readonly { seoSlug: string; isShortListed?: boolean }[],
  shortlisted: readonly string[] = [],
): void {
  const slugs = new Set(shortlisted)
  for (const property of properties) {
    if (slugs.has(property.seoSlug)) property.isShortListed = true
  }
}

const wholeProject = ({ projectId, projectPropertiesId }: ShortlistedProject) =>
  projectPropertiesId ? undefined : projectId

/** Of several entries for one home, the last one with a note counts. */
function flag<Item extends Entry>(
  homes: readonly Flaggable[],
  shortlisted: readonly Item[],
  idOf: (entry: Item) => number | undefined,
): void {
  const entries = new Map<number | undefined, Item>()
  for (const entry of shortlisted) {
    const id = idOf(entry)
    if (entry.note || !entries.has(id)) entries.set(id, entry)
  }
  for (const home of homes) {
    const entry = entries.get(home.id)
    if (entry) updateListingWithShortListing(home, entry)
  }
}
