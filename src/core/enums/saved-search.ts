export const EAlertTypes = {
  ofi: 'OFI',
  list: 'LIST',
  auction: 'AUCTION',
  aiSearch: 'AI_SEARCH',
} as const
export type EAlertTypes = (typeof EAlertTypes)[keyof typeof EAlertTypes]

export const ESaveSearchFrequency = {
  daily: 'Daily',
  weekly: 'Weekly',
} as const
export type ESaveSearchFrequency = (typeof ESaveSearchFrequency)[keyof typeof ESaveSearchFrequency]
