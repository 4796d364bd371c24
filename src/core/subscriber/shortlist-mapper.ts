/*
 * Works out new search results after a shortlist change, as copies with a new `isShortListed` on
 * whatever the change names. Listings and pins share `update`, which tries an item's own id first
 * and turns to its homes only when that fails; Orbel properties are matched by slug alone. Nothing
 * is written in place, so the results passed in stay as they were.
 */
import type { ListingSrResponse, OrbelPropertyRecord, UserFlags } from '../records'
import type { ItemId, ShortlistChange } from './records'

type Home = UserFlags & { id: ItemId }
type Item = UserFlags & { id: ItemId; properties?: Home[] }

type Input = ShortlistChange & { listingSrResponse: ListingSrResponse; isShortListed: boolean }

/**
 * Compared as text, so id 101 matches '101'. An undefined `shortlistProperty` matches nothing.
 */
const isListingShortlisted = (id: ItemId, shortlistProperty?: string) =>
  String(id) === shortlistProperty

/** A home of a project leaves the project itself alone. */
const isProjectShortlisted = (id: ItemId, projectId?: ItemId, projectPropertiesId?: ItemId) =>
  id === projectId && !projectPropertiesId

function updateChildListings<Listing extends Item>(
  item: Listing,
  isShortListed: boolean,
  projectPropertiesId?: ItemId,
): Listing['properties'] {
  // The matching home gets a blank note whichever way `isShortListed` goes; the other homes stay
  // the same objects.
  return item.properties?.map((home) =>
    home.id === projectPropertiesId ? { ...home, isShortListed, note: '', noteId: 0 } : home,
  )
}

function update<Listing extends Item>(items: Listing[], change: Input): Listing[] {
  const { isShortListed, shortlistProperty, projectId, projectPropertiesId } = change
  return items.map((item) => {
    const isMeant =
      isListingShortlisted(item.id, shortlistProperty) ||
      isProjectShortlisted(item.id, projectId, projectPropertiesId)
    if (isMeant) return { ...item, isShortListed }
    // Without a home id, or without homes, the item itself is given back and not a copy.
    if (!projectPropertiesId || !item.properties) return item
    return { ...item, properties: updateChildListings(item, isShortListed, projectPropertiesId) }
  })
}

/** Writes a change of the shortlist into the results. */
export const ShortlistMapper = {
  isListingShortlisted,
  isProjectShortlisted,
  updateChildListings,

  getUpdatedListing: (input: Input) => update(input.listingSrResponse.listings, input),

  getUpdatedPins: (input: Input) => update(input.listingSrResponse.pins, input),

  getUpdatedOrbelProperties({
    listingSrResponse,
    shortlistProperty,
    isShortListed,
  }: Input): OrbelPropertyRecord[] | undefined {
    const { orbelProperties }: Partial<ListingSrResponse> = listingSrResponse
    // Undefined when there are no Orbel properties, which lets the caller leave that key out.
    return orbelProperties?.data.map((property) =>
      property.seoSlug === shortlistProperty ? { ...property, isShortListed } : property,
    )
  },
}
