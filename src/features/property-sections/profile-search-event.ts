import { mapEventDimensions } from '#/analytics/events'
import { trackMatomoEvent } from '#/analytics/tracker'
import type { LocationRecord } from '#/core/records'
import type { Loose } from '#/core/records/api-record'
import { capitalizeEachWord } from '#/shell/text-case'
import { AppStrings } from '#/theme/strings'

/** A place was picked from the suggestions. */
export const trackLocationProfileCouncilSearch = (
  place: Loose<
    Pick<LocationRecord, 'state' | 'city' | 'lgaName' | 'suburbName' | 'postcode'> & {
      street: string
    }
  >,
) =>
  trackMatomoEvent({
    customEventCategory: AppStrings.LocationProfile,
    customEventAction: AppStrings.searchHome,
    customInformation: mapEventDimensions({
      state: place.state?.toLowerCase(),
      city: place.city,
      lgaName: place.lgaName,
      suburb: capitalizeEachWord(place.suburbName ?? ''),
      postCode: place.postcode,
      street: place.street,
    }),
  })
