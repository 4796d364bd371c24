/*
 * Carries the server's shortlist over to the results in the store. When `useSubscriberInfo` has a
 * record, `markResults` copies the listings, pins and Orbel properties, has `ListingService` mark
 * the copies, and puts them back in a single write.
 */
import { useEffect, useEffectEvent } from 'react'
import { useSharedService } from '../contexts'
import { useReadSearchState, useSetListingSrResponse } from '../state'
import type { SubscriberInfoRecord } from './records'
import { useSubscriberInfo } from './useSubscriberInfo'

/** Marks the results on screen with the shortlist and the notes that the server keeps. */
export function useShortListAndNoteChange(): void {
  const { listingService } = useSharedService()
  const { subscriberInfo } = useSubscriberInfo()
  const readState = useReadSearchState()
  const setListingSrResponse = useSetListingSrResponse()

  // As an effect event it sees current values without being a dependency. Were the results a
  // dependency, the write at its end would set the effect off again.
  const markResults = useEffectEvent(({ shortListings }: SubscriberInfoRecord) => {
    const response = readState().listingSrResponse

    // The service writes on the records it is given, and those of the store are frozen.
    const listings = response.listings.map(copyWithHomes)
    const pins = response.pins.map(copyWithHomes)
    // Results without Orbel properties end up with an empty `data` list.
    const properties = (response.orbelProperties?.data ?? []).map((property) => ({ ...property }))

    // Single listings and projects are marked in turn on the same copied array, and the pins
    // likewise.
    listingService.updateListingsWithShortListings(listings, shortListings?.listings ?? [])
    listingService.updateProjectsWithShortListings(listings, shortListings?.projects ?? [])
    listingService.updatePinsWithShortListedNotes(pins, shortListings?.listings)
    listingService.updateProjectPinsWithShortListedNotes(pins, shortListings?.projects)
    listingService.updatePropertiesWithShortListedSlugs(properties, shortListings?.seoSlugs)

    setListingSrResponse({
      ...response,
      listings,
      pins,
      orbelProperties: { ...response.orbelProperties, data: properties },
    })
  })

  useEffect(() => {
    if (subscriberInfo) markResults(subscriberInfo)
  }, [subscriberInfo])
}

/**
 * A plain spread would still share the homes with the store, so they are copied too. Anything
 * nested deeper stays shared and must not be written on.
 */
const copyWithHomes = <Item extends object>(item: Item): Item =>
  'properties' in item && Array.isArray(item.properties)
    ? { ...item, properties: item.properties.map((home: object) => ({ ...home })) }
    : { ...item }
