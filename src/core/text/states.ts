const fullNames = new Map([
  ['VIC', 'Victoria'],
  ['ACT', 'Australian Capital Territory'],
  ['NSW', 'New South Wales'],
  ['NT', 'Northern Territory'],
  ['QLD', 'Queensland'],
  ['SA', 'South Australia'],
  ['TAS', 'Tasmania'],
  ['WA', 'Western Australia'],
  ['OT', 'Other Territory'],
])

const plain = (name: string) => name.replace(/[-\s]/g, '').toLowerCase()

const codes = new Map([...fullNames].map(([code, name]) => [plain(name), code]))

export const getStateFullName = (code?: string | null) =>
  fullNames.get(code?.toUpperCase() ?? '') ?? 'Australia'

/** Takes a full name in any spelling of case, blanks and hyphens. Other texts are codes already. */
export const getStateShortName = (name?: string | null) =>
  name ? (codes.get(plain(name)) ?? name.toUpperCase()) : ''
