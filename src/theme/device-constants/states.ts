export const StateCode = {
  NSW: 'NSW',
  VIC: 'VIC',
  QLD: 'QLD',
  SA: 'SA',
  WA: 'WA',
  NT: 'NT',
  TAS: 'TAS',
  ACT: 'ACT',
  OUTSIDE_AUS: 'OUTSIDE_AUS',
} as const
export type StateCode = (typeof StateCode)[keyof typeof StateCode]

/** The label; `StateCode.OUTSIDE_AUS` is the code. */
export const OUTSIDE_AUS = 'Outside AUS'

export const LOCATION_SELECTION_ITEMS: readonly { code: StateCode; label: string }[] =
  Object.values(StateCode).map((code) => ({
    code,
    label: code === StateCode.OUTSIDE_AUS ? OUTSIDE_AUS : code,
  }))

export const AUSTRALIAN_STATES_WITH_OUTSIDE = LOCATION_SELECTION_ITEMS.map(({ label }) => label)

/** Tells the known codes from others that a detected place may carry. */
export const STATE_CODE_MAPPING: Readonly<Record<string, StateCode>> = StateCode
