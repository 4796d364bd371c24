import { mapEventDimensions } from '#/analytics/dimensions'
import { sendListingEvent } from '#/features/search/listing-events'
import { AppStrings } from '#/theme/strings'

export function viewNearMapSatelliteTrackEvent(action: string): void {
  sendListingEvent(action)
}

export function trackListingSchoolOutLink(): void {
  sendListingEvent(AppStrings.outlink, mapEventDimensions({ domainName: AppStrings.schoolLink }))
}
