import { getCalendars, listEvents, requestCalendarPermissions } from 'expo-calendar'
import { createEventInCalendarAsync } from 'expo-calendar/legacy'
import { Linking, Platform } from 'react-native'
import type { CalendarEvent, CalendarResult } from './calendar'

const hour = 3_600_000

export const takesCalendarFiles = Platform.OS === 'ios'

export async function addToCalendar(event: CalendarEvent): Promise<CalendarResult> {
  if (takesCalendarFiles) {
    await Linking.openURL(event.fileUrl)
    return 'handed-over'
  }
  const { granted } = await requestCalendarPermissions()
  if (!granted) return 'forbidden'

  // Android's dialog doesn't tell how it ended, but the calendar does.
  const before = await countEvents(event)
  const { title, location, notes, start, end } = event
  await createEventInCalendarAsync(
    { title, location, notes, startDate: start, endDate: end ?? new Date(+start + hour) },
    { startNewActivityTask: false },
  )
  return (await countEvents(event)) > before ? 'saved' : 'not-saved'
}

/** Events around the time: the user may have changed anything else in the dialog. */
async function countEvents({ start }: CalendarEvent): Promise<number> {
  const calendars = await getCalendars()
  const events = await listEvents(
    calendars,
    new Date(+start - 24 * hour),
    new Date(+start + 24 * hour),
  )
  return events.length
}
