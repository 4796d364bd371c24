import { useServices } from '#/core'
import type { ListingRecord } from '#/core/records'
import { useListingSrResponse } from '#/core/state'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppStrings } from '#/theme/strings'
import { getListingFullAddress } from '#/ui/display/common-helpers'
import { LocalExpertStrip } from './LocalExpertStrip'

const shown = 4

/** The local expert of the searched place, among the results. */
export function LocalExperts() {
  const { srAnalyticsService } = useServices()
  const { localExpert } = useListingSrResponse()
  if (!localExpert?.listings?.length) return null

  const open = (listing: ListingRecord) => {
    const { id, saleMethod } = listing
    NavigationService.navigate(RouteNames.listingScreen, { listingId: id, saleMethod })
    srAnalyticsService.trackLocalExpertListing(AppStrings.clickLocalExpertListing, listing)
  }

  return (
    <LocalExpertStrip
      expert={localExpert}
      listings={localExpert.listings.slice(0, shown)}
      getAddress={getListingFullAddress}
      onPress={open}
    />
  )
}
