/*
 * Checks which date a listing's status line picks and how friends' names are put together. The
 * tables hold the fallback texts for missing or unreadable dates as well.
 */
import type { ListingDetailRecord } from '#/core/records'
import { getSavedByText, getStatusLine } from './listing-texts'

const inspections = [{ startAt: '2025-06-07 09:30:00' }]

// An auction without a date gives way to the inspection, and a listing without a sale method has
// no line even when an inspection is known.
test.each<[ListingDetailRecord, string | undefined]>([
  [{ status: 'Sold', saleMethod: 'Auction', soldAt: '2024-04-05' }, 'Sold 5 Apr, 2024'],
  [{ status: 'Sold', saleMethod: 'Sale' }, 'Sold At'],
  [{ saleMethod: 'Lease', availableAt: '2025-03-01 00:00:00' }, 'Available 1 Mar, 2025'],
  [{ saleMethod: 'Lease', availableAt: '01/03/2025' }, 'Available At'],
  [
    { saleMethod: 'Auction', auction: { date: '2025-06-14 11:00:00' }, inspections },
    'Auction Sat 14 Jun',
  ],
  [{ saleMethod: 'Sale', auction: {}, inspections }, 'Inspection Sat 7 Jun'],
  [{ saleMethod: 'Sale', auction: {}, inspections: [] }, undefined],
  [{ inspections }, undefined],
])('%j has the status %s', (listing, text) => {
  expect(getStatusLine(listing, listing.inspections?.[0]?.startAt)?.text).toBe(text)
})

test.each([
  [[], ''],
  [['Ann'], 'Saved by Ann'],
  [['Ann', 'Ben'], 'Saved by Ann & Ben'],
  [['Ann', 'Ben', 'Ann', 'Cem'], 'Saved by Ann & 2 others'],
])('names the friends %j once each', (names, text) => {
  // Dee saved another listing, so her name must not turn up in any result.
  const friends = names.map((firstName) => ({ firstName, listings: [7] }))
  expect(getSavedByText([...friends, { firstName: 'Dee', listings: [8] }], 7)).toBe(text)
})
