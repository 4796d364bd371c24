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

/** The columns of a chart, which are paired by position: a null entry holds its place. */
const pairedLists = new Set(['Labels', 'SortLabels', 'Values'])

/**
 * The back end tells "nothing" by null as often as by leaving out. This takes null members and null
 * list entries out of an answer, so that the app has one kind of gap to deal with.
 */
export function withoutNulls(answer: unknown): unknown {
  if (typeof answer !== 'object' || answer === null) return answer
  if (Array.isArray(answer)) return answer.filter((entry) => entry !== null).map(withoutNulls)
  const record: Record<string, unknown> = { ...answer }
  for (const [name, value] of Object.entries(record)) {
    if (value === null && !meaningfulNulls.has(name)) delete record[name]
    else if (typeof value === 'object' && !pairedLists.has(name)) record[name] = withoutNulls(value)
  }
  return record
}
