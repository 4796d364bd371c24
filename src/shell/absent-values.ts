// A name with a dot stands for the member in the record of that name alone.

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
  // A listing's page shows no price then.
  'data.status',
])

/**
 * Lists that are read by position, in which a null holds its place: the columns of a chart, a
 * suburb's trends, of houses first and then of units, and the pictures of a place's sections.
 */
const orderedLists = new Set([
  'Labels',
  'SortLabels',
  'Values',
  'Series',
  'suburbMonthlyYearlyTrend',
  'profile.images',
])

const isNamed = (names: ReadonlySet<string>, owner: string, name: string) =>
  names.has(name) || names.has(`${owner}.${name}`)

/**
 * The back end tells "nothing" by null as often as by leaving out. This takes null members and null
 * list entries out of an answer, so that the app has one kind of gap to deal with.
 */
export function withoutNulls(value: unknown, name = '', owner = ''): unknown {
  if (typeof value !== 'object' || value === null) return value
  if (Array.isArray(value)) {
    const entries = isNamed(orderedLists, owner, name)
      ? value
      : value.filter((entry) => entry !== null)
    return entries.map((entry) => withoutNulls(entry))
  }
  const record: Record<string, unknown> = { ...value }
  for (const key of Object.keys(record)) {
    const member = record[key]
    if (member === null && !isNamed(meaningfulNulls, name, key)) delete record[key]
    else if (typeof member === 'object') record[key] = withoutNulls(member, key, name)
  }
  return record
}
