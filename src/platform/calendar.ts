export type CalendarEvent = {
  title: string
  start: Date
  end?: Date
  location: string
  notes: string
  /** Address of the same event as a calendar file, for systems that take events that way. */
  fileUrl: string
}

/**
 * `handed-over`: the system has the event and does not tell what becomes of it.
 * `forbidden`: the user does not let the app near the calendar; nothing was shown.
 */
export type CalendarResult = 'saved' | 'not-saved' | 'handed-over' | 'forbidden'

/** Whether the system knows what to do with the address of a calendar file. */
export const takesCalendarFiles: boolean = true

/** Offers the event to the user's calendar. */
export async function addToCalendar({ fileUrl }: CalendarEvent): Promise<CalendarResult> {
  window.open(fileUrl, '_blank', 'noopener')
  return 'handed-over'
}
