/**
 * Pairs each constant object with a type of the same name built from its values; without "as
 * const" those types would widen to string and accept any text.
 */
export const EState = {
  VIC: 'VIC',
  NSW: 'NSW',
  QLD: 'QLD',
  SA: 'SA',
  ACT: 'ACT',
  TAS: 'TAS',
  NT: 'NT',
  WA_METRO: 'WA_METRO',
  WA_REGIONAL: 'WA_REGIONAL',
} as const
export type EState = (typeof EState)[keyof typeof EState]

export const EBuyerType = {
  /** Buys a first home. */
  FHB: 'fhb',
  /** Buys to live there. */
  PPR: 'ppr',
  INVESTOR: 'investor',
} as const
export type EBuyerType = (typeof EBuyerType)[keyof typeof EBuyerType]

export const EPropertyType = { EXISTING: 'existing', NEW_BUILD: 'new_build', LAND: 'land' } as const
export type EPropertyType = (typeof EPropertyType)[keyof typeof EPropertyType]
