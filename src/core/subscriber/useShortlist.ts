/*
 * Offers shortlist changes in two strengths: `useShortlist` asks the server first,
 * `useListingSrShortlist` just marks the results. The first builds on the second, and both end in
 * `markShortlisted`, which derives new results from those in the store and leaves the old ones
 * untouched.
 */
import { useState } from 'react'
import { useServices } from '../contexts'
import type { ListingSrResponse } from '../records'
import { useReadSearchState, useSetListingSrResponse } from '../state'
import type { ShortlistChange } from './records'
import { ShortlistMapper } from './shortlist-mapper'

/** Changes the shortlist, and marks the results on screen once the server has confirmed it. */
export function useShortlist() {
  const { addShortlistUseCase, removeShortlistUseCase } = useServices()
  const { addShortlistProperty, removeShortlistProperty } = useListingSrShortlist()
  const [loading, setLoading] = useState(false)

  const executeAddShortlist = async (change: ShortlistChange) => {
    setLoading(true)
    // `execute` gives false for a refusal or a failed request and has told the user by then, so
    // the marking is simply left out. It catches such failures itself, which is why `loading` goes
    // off below without a `finally`.
    if (await addShortlistUseCase.execute(change)) addShortlistProperty(change)
    setLoading(false)
  }

  const executeRemoveShortlist = async (change: ShortlistChange) => {
    setLoading(true)
    if (await removeShortlistUseCase.execute(change)) removeShortlistProperty(change)
    setLoading(false)
  }

  return { executeAddShortlist, executeRemoveShortlist, loading }
}

/** Marks the results on screen at once, without a request. */
export function useListingSrShortlist() {
  const readState = useReadSearchState()
  const setListingSrResponse = useSetListingSrResponse()

  // The results are read at the moment of marking and not at render, so changes made during the
  // request are kept.
  const mark = (change: ShortlistChange, isShortListed: boolean) =>
    setListingSrResponse(markShortlisted(readState().listingSrResponse, change, isShortListed))

  return {
    addShortlistProperty: (change: ShortlistChange) => mark(change, true),
    removeShortlistProperty: (change: ShortlistChange) => mark(change, false),
  }
}

/**
 * Removing '101' gives listing 101 `isShortListed: false`, `note: ''` and `noteId: 0`; adding it
 * sets the flag and keeps the note.
 */
function markShortlisted(
  listingSrResponse: ListingSrResponse,
  change: ShortlistChange,
  isShortListed: boolean,
): ListingSrResponse {
  const input = { ...change, listingSrResponse, isShortListed }
  const listings = ShortlistMapper.getUpdatedListing(input)
  // Undefined for results without Orbel properties; the conditional spread below then adds no key.
  const data = ShortlistMapper.getUpdatedOrbelProperties(input)
  return {
    ...listingSrResponse,
    // A note belongs to the shortlist's entry and goes with it.
    listings: isShortListed
      ? listings
      : listings.map((listing) =>
          ShortlistMapper.isListingShortlisted(listing.id, change.shortlistProperty)
            ? { ...listing, note: '', noteId: 0 }
            : listing,
        ),
    pins: ShortlistMapper.getUpdatedPins(input),
    ...(data && { orbelProperties: { ...listingSrResponse.orbelProperties, data } }),
  }
}
