import type { Maybe } from '#/core/records/api-record'
import { addToCalendar } from '#/platform/calendar'
import { apiConstants } from '#/shell/configuration'
import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'
import { zoneOfState } from '#/ui/display/australian-time'
import { calenderEventDate, getInspectionAddress } from '#/ui/display/listing-display'
import type { DayItem } from './day-list'

type Event = {
  title: string
  start: Maybe<string>
  end?: Maybe<string>
  /** Comes before the address. */
  message: string
  savedText: string
}

/** Offers the inspection or auction of a home to the calendar of the device. */
export async function addHomeToCalendar(
  home: DayItem,
  { title, start, end, message, savedText }: Event,
): Promise<void> {
  const zone = zoneOfState(home.state)
  const [startDate, endDate] = [calenderEventDate(start, zone), calenderEventDate(end, zone)]
  if (!startDate) {
    handleToast(AppStrings.rejectCalendar, false)
    return
  }
  const address = getInspectionAddress(home) ?? ''
  const result = await addToCalendar({
    title,
    start: new Date(startDate),
    ...(endDate && { end: new Date(endDate) }),
    location: address,
    notes: `${message} ${address}`,
    fileUrl: `${apiConstants.pindleAPI}${home.addToCalendarFileUrl ?? ''}`,
  }).catch(() => 'forbidden' as const)
  if (result === 'saved') handleToast(savedText)
  else if (result !== 'handed-over') handleToast(AppStrings.rejectCalendar, false)
}
