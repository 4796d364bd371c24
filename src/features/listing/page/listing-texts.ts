/*
 * Builds the short texts around a listing: its status line, the friends who saved it and the
 * heading over similar homes. The sale method decides which date the status line looks at, and
 * missing dates fall back to a fixed label or to no line.
 */
import dayjs from 'dayjs'
import utc from 'dayjs/plugin/utc'
import type { ListingDetailRecord } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import { AppStrings } from '#/theme/strings'
import { getSaleMethod } from '#/ui/display/listing-kinds'
import { ESaleMethod } from '#/urls'

// Must run before dayjs.utc is called below, as the plugin adds that function.
dayjs.extend(utc)

type StatusLine = { kind: 'sold' | 'available' | 'auction' | 'inspection'; text: string }

const utcTimeStamp = /^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/

/** The one date that matters most: of the sale, the move, the auction or the next inspection. */
export function getStatusLine(
  listing: ListingDetailRecord,
  nextInspection: Maybe<string>,
): StatusLine | undefined {
  const { saleMethod, soldAt, availableAt, auction } = listing
  if (!saleMethod) return undefined
  const method = getSaleMethod(listing)
  if (method === ESaleMethod.sold) {
    const date = soldAt ? dayjs(soldAt) : undefined
    return { kind: 'sold', text: date?.isValid() ? `Sold ${date.format(fullDate)}` : 'Sold At' }
  }
  if (method === ESaleMethod.lease) {
    // Read and written in UTC, so the day stays as given in any time zone: "2025-03-01 00:00:00"
    // gives 1 Mar. Other forms, such as "01/03/2025", fall back to the bare label.
    const date = availableAt && utcTimeStamp.test(availableAt) ? dayjs.utc(availableAt) : undefined
    const text = date?.isValid() ? `Available ${date.format(fullDate)}` : 'Available At'
    return { kind: 'available', text }
  }
  // A dated auction goes before an inspection, even if the inspection is sooner.
  if (auction?.date) return { kind: 'auction', text: `Auction ${shortDay(auction.date)}` }
  if (!nextInspection) return undefined
  return { kind: 'inspection', text: `Inspection ${shortDay(nextInspection)}` }
}

const fullDate = 'D MMM, YYYY'
const shortDay = (text: string) => dayjs(text).format('ddd D MMM')

type Friend = Loose<{ firstName: string; listings: readonly number[] }>

/** "Saved by Ann & 2 others"; nothing when no friend saved the listing. */
export function getSavedByText(friends: Maybe<readonly Friend[]>, id: Maybe<number>): string {
  // Without an id nobody counts as a saver.
  const savers = (friends ?? []).filter(({ listings }) => id && listings?.includes(id))
  // The set drops repeated names and keeps their order, and empty names fall out in flatMap. Ann,
  // Ben, Ann, Cem leave Ann first and two others.
  const [first, ...others] = new Set(savers.flatMap(({ firstName }) => firstName || []))
  if (!first) return ''
  if (others.length === 0) return `Saved by ${first}`
  return `Saved by ${first} & ${others.length === 1 ? others[0] : `${others.length} others`}`
}

/** Goes before the name of the agency. */
export function renderSimilarPropertiesHeading(listing: Maybe<ListingDetailRecord>): string {
  const kinds = {
    [ESaleMethod.sold]: 'sold',
    [ESaleMethod.lease]: AppStrings.forRent,
    [ESaleMethod.sale]: AppStrings.forSale,
  }
  const kind = kinds[getSaleMethod(listing ?? {})]
  return `Other properties currently ${kind} ${listing?.agency?.name ? 'by' : ''} `
}
