import type { LocationRecord } from '#/core/records'
import { firstLetterCapital } from '#/features/search/address-display'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { getSuburbLine } from '#/ui/common-helpers'

/** Opens the auction results of a suburb. */
export function openAuctionResults(suburb: LocationRecord): void {
  const { state, suburbNameSlug, suburbName, postcode, locationType, locationId } = suburb
  const displayText = getSuburbLine({ suburbName: firstLetterCapital(suburbName), state, postcode })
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
