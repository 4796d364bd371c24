import { AppStrings } from '#/theme/strings'
import {
  agentDisplayLocalExpertTrackEvent,
  inSearchResultTrackEvent,
  listingsInSearchResult,
  localExpertListingTrackEvent,
} from '../results-analytics'
import type { DayList } from './day-list'

/** Tells the tracker all that the list of a day shows. */
export function reportDay({
  listings,
  locationESRecords,
  suburbProfile,
  localExpert,
}: DayList): void {
  for (const listing of listings.data) listingsInSearchResult(listing)
  if (suburbProfile) inSearchResultTrackEvent(locationESRecords[0])
  if (!localExpert) return
  agentDisplayLocalExpertTrackEvent(localExpert)
  for (const listing of localExpert.listings ?? []) {
    localExpertListingTrackEvent(listing, localExpert, AppStrings.displayLocalExpertListing)
  }
}
