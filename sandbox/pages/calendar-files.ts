import { dateText, momentAt } from '../country/calendar'
import { streetAddressOf } from '../country/homes'
import { listingById } from '../country/listings'
import { type Place, slugOf } from '../country/places'
import { projectById, streetNameOf } from '../country/projects'
import type { Visit } from '../country/visits'

const TITLES = {
  inspection: 'Property Inspection',
  auction: 'Property Auction',
  opening: 'Display Suite Opening',
}

export type Occasion = keyof typeof TITLES

const isOccasion = (text: string): text is Occasion => text in TITLES

/** Where the file lies, below the address that the app puts in front. */
export const calendarPath = (occasion: Occasion, id: number, { day, from, to }: Visit) =>
  `calendar/${occasion}/${id}/${dateText(day)}/${from}-${to}.ics`

const AUCTION_MINUTES = 30

export const auctionCalendarPath = (id: number, { day, at }: { day: number; at: number }) =>
  calendarPath('auction', id, { day, from: at, to: at + AUCTION_MINUTES })

function whereIs(id: number): { place: Place; street: string } | undefined {
  const project = projectById(id)
  if (project) {
    const street = `${project.streetNumber} ${streetNameOf(project)}`
    return { place: project.place, street }
  }
  const listing = listingById(id)
  if (!listing) return undefined
  const street = listing.isStreetHidden ? '' : streetAddressOf(listing.home)
  return { place: listing.place, street }
}

const DAY_MS = 86_400_000

const stamp = (moment: string) => `${moment.slice(0, 19).replace(/[-:]/g, '')}Z`

/** The calendar file behind such a path; nothing when it names no home or no time. */
export function calendarFile(occasion: string, id: number, date: string, times: string) {
  const where = whereIs(id)
  const [, from, to] = /^(\d+)-(\d+)\.ics$/.exec(times) ?? []
  const day = Date.parse(date) / DAY_MS
  if (!where || !from || !to || !Number.isInteger(day) || !isOccasion(occasion)) return undefined
  const { place, street } = where
  const address = `${street && `${street}, `}${place.name}, ${place.state} ${place.postcode}`
  const at = (minutes: string) => stamp(momentAt(day, Number(minutes), place.state))
  return [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Halvo//Sandbox//EN',
    'BEGIN:VEVENT',
    `UID:${occasion}-${id}-${date}-${from}@${slugOf(place.name)}.example`,
    `DTSTAMP:${stamp(new Date().toISOString())}`,
    `DTSTART:${at(from)}`,
    `DTEND:${at(to)}`,
    `SUMMARY:${TITLES[occasion]}`,
    `LOCATION:${address.replace(/,/g, '\\,')}`,
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ].join('\r\n')
}
