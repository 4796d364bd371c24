import type { TrackedListing } from '#/core/analytics/tracked-listing'
import type { InspectionRecord, ListingDetailRecord } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import { inpsectionAuctionTrackEvent } from '#/features/search/listing-events'
import { logError } from '#/shell/error-log'
import { guarded } from '#/shell/guarded'
import { AppStrings } from '#/theme/strings'
import type { ListingAddress } from '#/ui/display/common-helpers'
import { dateToUnixTimestamp } from '#/ui/display/property-times'
import { addHomeToCalendar } from '#/ui/homes/home-calendar'

/** Adds one of the listing's inspections to the user's calendar. */
export const addInspection = (inspection: InspectionRecord, listing: ListingDetailRecord) =>
  guarded('/InspectionTimes/handleAddEvent', async () => {
    const { startAt, endAt, calenderUrl } = inspection
    if (!startAt) return
    const seconds = dateToUnixTimestamp(startAt)
    inpsectionAuctionTrackEvent(listing, seconds, AppStrings.saveInspectionTime)
    await addHomeToCalendar(listing, {
      title: AppStrings.propertyInspection,
      start: startAt,
      end: endAt,
      message: AppStrings.inpsectionEventMsg,
      savedText: AppStrings.successCalendarInspction,
      filePath: calenderUrl,
    })
  })

/** Adds the listing's auction to the user's calendar. */
export async function handleAddEvent(
  auction: Maybe<Loose<{ date: string; calenderUrl: string }>>,
  listing: TrackedListing & ListingAddress,
): Promise<void> {
  if (!auction) return
  try {
    const seconds = dateToUnixTimestamp(auction.date ?? '')
    inpsectionAuctionTrackEvent(listing, seconds, AppStrings.saveAuctionTime)
    await addHomeToCalendar(listing, {
      title: AppStrings.propertyAuction,
      start: auction.date,
      message: AppStrings.auctionEventMsg,
      savedText: AppStrings.successCalendar,
      filePath: auction.calenderUrl,
    })
  } catch (error) {
    logError({ error, eventName: 'ListingsDetails/AuctionList/handleAddEvent' })
  }
}
