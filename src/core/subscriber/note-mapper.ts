import { EListingEntityType } from '#/urls'
import type { UserFlags } from '../records'
import type { ItemId, SaveNoteBody } from './records'

type Home = UserFlags & { id: ItemId }
type Item = UserFlags & { id: ItemId; properties?: Home[] }

/** A note on an item, or on one home of a project when there is a `childId`. */
type NotedItem = { note: string; noteId: number; childId?: ItemId }

/** An item that lost its note is still on the shortlist. */
const createNoteData = (note: string, noteId: number) => ({ isShortListed: true, note, noteId })

const updateProperties = <Child extends Home>(
  homes: Child[],
  note: string,
  noteId: number,
  childId?: ItemId,
): Child[] =>
  homes.map((home) => (home.id === childId ? { ...home, ...createNoteData(note, noteId) } : home))

function updateListing<Listing extends Item>(
  listing: Listing,
  note: string,
  noteId: number,
  propertyId: ItemId,
  childId?: ItemId,
): Listing {
  if (!childId) {
    return listing.id === propertyId ? { ...listing, ...createNoteData(note, noteId) } : listing
  }
  const { properties } = listing
  return properties
    ? { ...listing, properties: updateProperties(properties, note, noteId, childId) }
    : listing
}

/** Writes a saved note into the results; a deleted one is written as "" with the id 0. */
export const NoteMapper = {
  createNoteData,
  updateProperties,
  updateListing,

  toSaveNote: (note: string, entityType: EListingEntityType, childId?: ItemId): SaveNoteBody =>
    childId
      ? { note, entityType: EListingEntityType.project, projectPropertiesId: childId }
      : { note, entityType },

  applyNoteToListings: <Listing extends Item>({
    listings,
    note,
    noteId,
    propertyId,
    childId,
  }: NotedItem & { listings: Listing[]; propertyId: ItemId }): Listing[] =>
    listings.map((listing) => updateListing(listing, note, noteId, propertyId, childId)),

  applyNoteToPins: <Pin extends Item>({
    pins,
    note,
    noteId,
    pinId,
    childId,
  }: NotedItem & { pins: Pin[]; pinId: ItemId }): Pin[] =>
    pins.map((pin) => updateListing(pin, note, noteId, pinId, childId)),
}
