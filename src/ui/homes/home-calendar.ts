import type { Maybe } from '#/core/records/api-record'
import { addToCalendar } from '#/platform/calendar'
import { apiConstants } from '#/shell/configuration'
import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'
import { zoneOfState } from '../display/australian-time'
import type { ListingAddress } from '../display/common-helpers'
import { calenderEventDate, getInspectionAddress } from '../display/listing-display'

export type HomeEvent = {
  title: string
  start: Maybe<string>
  end?: Maybe<string>
  /** Comes before the address. */
  message: string
  savedText: string
  /** Of the same event as a calendar file. */
  filePath: Maybe<string>
}

/**
 * Offers the inspection or auction of a home to the calendar of the device, and tells the user how
 * that ended. False, with nothing told, for an event without a readable start.
 */
export async function addHomeToCalendar(
  home: ListingAddress,
  { title, start, end, message, savedText, filePath }: HomeEvent,
): Promise<boolean> {
  const zone = zoneOfState(home.state)
  const [startDate, endDate] = [calenderEventDate(start, zone), calenderEventDate(end, zone)]
  if (!startDate) return false
  const address = getInspectionAddress(home) ?? ''
  const result = await addToCalendar({
    title,
    start: new Date(startDate),
    ...(endDate && { end: new Date(endDate) }),
    location: address,
    notes: `${message} ${address}`,
    fileUrl: `${apiConstants.pindleAPI}${filePath ?? ''}`,
  })
  if (result === 'saved') handleToast(savedText)
  else if (result !== 'handed-over') handleToast(AppStrings.rejectCalendar, false)
  return true
}
