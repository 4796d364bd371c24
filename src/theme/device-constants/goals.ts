/** What people want from the app: the server's key, the text shown and the code of the question. */
const situations = [
  { apiKey: 'buyMyFirstHome', displayLabel: 'Buy my first home', code: 'BUY_FIRST_HOME' },
  { apiKey: 'buyMyNextProperty', displayLabel: 'Buy my next property', code: 'BUY_NEXT_PROPERTY' },
  { apiKey: 'investor', displayLabel: 'Buy an investment', code: 'BUY_INVESTMENT' },
  { apiKey: 'renting', displayLabel: 'Renting', code: 'RENT' },
  { apiKey: 'selling', displayLabel: 'Selling', code: 'SELL' },
  { apiKey: 'trackPropertyValue', displayLabel: "Track a property's value", code: 'TRACK_VALUE' },
  { apiKey: 'justExploring', displayLabel: 'Just exploring', code: 'JUST_EXPLORING' },
] as const

type Situation = (typeof situations)[number]

const mapping = (from: keyof Situation, to: keyof Situation): Readonly<Record<string, string>> =>
  Object.fromEntries(situations.map((situation) => [situation[from], situation[to]]))

export const GOAL_SELECTION_ITEMS = situations.map(({ code, displayLabel }) => ({
  code,
  label: displayLabel,
}))
export const SITUATION_MAPPING = mapping('apiKey', 'displayLabel')
export const REVERSE_SITUATION_MAPPING = mapping('displayLabel', 'apiKey')
export const SITUATION_CODE_TO_API_KEY_MAPPING = mapping('code', 'apiKey')
