import { type EventDimensions, mapEventDimensions } from '#/analytics/dimensions'
import type { EAnalyticsEventCategory } from '#/analytics/events'
import { trackMatomoEvent } from '#/analytics/tracker'
import { capitalizeEachWord } from '#/core'
import type { Maybe } from '#/core/records/api-record'
import { AppStrings } from '#/theme/strings'
import { ELocationType } from '#/ui/search/search-navigation'
import type { ChosenLocation } from './search-input'

/** A search that opened the page of one place. The keyword is what was typed to find it. */
export function searchPageTrackEvent(
  keyword = '',
  place?: Maybe<ChosenLocation & { sa1Code?: string }>,
  category:
    | EAnalyticsEventCategory
    | typeof AppStrings.listingHomeSearch = AppStrings.listingHomeSearch,
): void {
  if (!place) return
  const isProject = place.locationType === ELocationType.projects
  trackEvent(category, AppStrings.searchEventTrack, {
    listingId_GnafId: isProject ? place.projectSlug : place.gnafId,
    state: place.state,
    city: capitalizeEachWord(place.city),
    lgaName: capitalizeEachWord(place.lgaName),
    suburb: capitalizeEachWord(place.suburbName),
    sa1Code: place.sa1Code,
    postCode: place.postcode,
    searchKeyword: keyword,
    street: capitalizeEachWord(place.streetName || place.streetAddress),
    ...(isProject && anyHome),
  })
}

/** New developments are searched without filters. */
const anyHome: EventDimensions = {
  propertyType: 'Any',
  lowerPrice: 'Any',
  upperPrice: 'Any',
  minLandArea: 'Any',
  maxLandArea: 'Any',
  bedroomRange: 'Any',
  bathroomRange: 'Any',
  carparkRange: 'Any',
  features: 'Any',
}

export const userLocationTrackEvent = (): void =>
  trackEvent(AppStrings.listingHomeSearch, AppStrings.searchCurrentLocation, {})

export const trackEvent = (category: string, action: string, dimensions: EventDimensions) => {
  trackMatomoEvent({
    customEventCategory: category,
    customEventAction: action,
    customInformation: mapEventDimensions(dimensions),
  })
}
