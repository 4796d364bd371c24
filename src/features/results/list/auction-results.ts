import type { LocationRecord } from '#/core/records'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { placeName } from '#/shell/text-case'
import { getSuburbLine } from '#/ui/display/common-helpers'

/** Opens the auction results of a suburb. */
export function openAuctionResults(suburb: LocationRecord): void {
  const { state, suburbNameSlug, suburbName, postcode, locationType, locationId } = suburb
  const displayText = getSuburbLine({ suburbName: placeName(suburbName), state, postcode })
  NavigationService.push(RouteNames.auctionSearch, {
    locations: [
      {
        state,
        suburbNameSlug,
        postcode,
        suburbName,
        displayText,
        ...(locationType && { locationType }),
        ...(locationId && { locationId }),
      },
    ],
  })
}
