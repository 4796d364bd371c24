import { format } from 'node:util'

/** What has gone wrong since the last look. */
export const faults = new Set<string>()

// React tells here of whatever an error boundary catches, too.
console.error = (...told) => faults.add(`console.error: ${format(...told)}`)

const { warn } = console
// The store's checks complain of every busy machine, and the map of a handler kept on purpose.
const known = /Middleware took \d+ms|onRegionDidChange is deprecated/
console.warn = (...told) => known.test(String(told[0])) || warn(...told)

export function throwFaults() {
  const found = [...faults]
  faults.clear()
  if (found.length > 0) throw new Error(found.join('\n\n'))
}
