/** A listing's advertising tier. */
export const EListingRank = {
  Standard: 'Standard',
  Basic: 'Basic',
  Premium: 'Premium',
  Feature: 'Feature',
} as const
export type EListingRank = (typeof EListingRank)[keyof typeof EListingRank]

export const EBadgeColors = {
  Orange: 'Orange',
  Green: 'Green',
  Primary: 'Primary',
  Red: 'Red',
  Purple: 'Purple',
  Pink: 'Pink',
  Dull: 'Dull',
  White: 'White',
} as const
export type EBadgeColors = (typeof EBadgeColors)[keyof typeof EBadgeColors]

/** A listing's standing against the user's budget; the value is its label. */
export const EAffordabilityTag = {
  withinBudget: 'Within budget',
  closeToBudget: 'Close to budget',
  overBudget: 'Over budget',
  offerReady: 'Offer ready',
} as const
export type EAffordabilityTag = (typeof EAffordabilityTag)[keyof typeof EAffordabilityTag]

/** Where a property picture comes from. */
export const EPropertyImageSource = {
  KOR: 'KOR',
  TOLV: 'TOLV',
  GOOGLE: 'GOOGLE',
  NONE: 'NONE',
  SATELLITE: 'GOOGLESATELLITE',
} as const
export type EPropertyImageSource = (typeof EPropertyImageSource)[keyof typeof EPropertyImageSource]

/** How sure a property estimate is. */
export const EAvmConfidence = {
  Low: 'LOW',
  MediumLow: 'MEDIUM-LOW',
  Medium: 'MEDIUM',
  MediumHigh: 'MEDIUM-HIGH',
  High: 'HIGH',
} as const
export type EAvmConfidence = (typeof EAvmConfidence)[keyof typeof EAvmConfidence]

export const EAvmConfidenceColor = {
  Low: 'rgb(239 68 68)',
  MediumLow: 'rgb(249 115 22)',
  Medium: 'rgb(234 179 8)',
  MediumHigh: 'rgb(132 204 22)',
  High: 'rgb(34 197 94)',
} as const
export type EAvmConfidenceColor = (typeof EAvmConfidenceColor)[keyof typeof EAvmConfidenceColor]
