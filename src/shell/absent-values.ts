/** Members whose null says something that their absence does not. */
const meaningfulNulls = new Set([
  // The price is not told: "Contact Agent" on a card, "not disclosed" in a home's history.
  'priceText',
  'price',
  // An end of a saved search's price range that was cleared.
  'priceFrom',
  'priceTo',
  // A size without a unit; without the member it is in square metres.
  'landSizeSystem',
])

/**
 * Lists that are read by position, in which a null holds its place: the columns of a chart, and a
 * suburb's trends, of houses first and then of units.
 */
const orderedLists = new Set([
  'Labels',
  'SortLabels',
  'Values',
  'Series',
  'suburbMonthlyYearlyTrend',
])

/**
 * The back end tells "nothing" by null as often as by leaving out. This takes null members and null
 * list entries out of an answer, so that the app has one kind of gap to deal with.
 */
export function withoutNulls(value: unknown, name = ''): unknown {
  if (typeof value !== 'object' || value === null) return value
  if (Array.isArray(value)) {
    const entries = orderedLists.has(name) ? value : value.filter((entry) => entry !== null)
    return entries.map((entry) => withoutNulls(entry))
  }
  const record: Record<string, unknown> = { ...value }
  for (const key of Object.keys(record)) {
    const member = record[key]
    if (member === null && !meaningfulNulls.has(key)) delete record[key]
    else if (typeof member === 'object') record[key] = withoutNulls(member, key)
  }
  return record
}
