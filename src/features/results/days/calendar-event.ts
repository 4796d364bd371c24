import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'
import { addHomeToCalendar, type HomeEvent } from '#/ui/homes/home-calendar'
import type { DayItem } from './day-list'

/** In the lists of a day, an event that cannot even be offered is told as a failure too. */
export async function addDayItemToCalendar(
  item: DayItem,
  event: Omit<HomeEvent, 'filePath'>,
): Promise<void> {
  const filePath = item.addToCalendarFileUrl
  const wasOffered = await addHomeToCalendar(item, { ...event, filePath }).catch(() => false)
  if (!wasOffered) handleToast(AppStrings.rejectCalendar, false)
}
