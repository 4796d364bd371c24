export const ERepaymentType = {
  PRINCIPAL_INTEREST: 'Principal & Interest',
  INTEREST_ONLY: 'Interest Only',
} as const
export type ERepaymentType = (typeof ERepaymentType)[keyof typeof ERepaymentType]

/** The kind of page that a calculator stands on. */
export const ECalculatorPageType = { LISTING: 'listing', ORBEL: 'orbel' } as const
export type ECalculatorPageType = (typeof ECalculatorPageType)[keyof typeof ECalculatorPageType]

/** The partners that arrange home loans. */
export const Broker = { DEVAD: 'devad', ZADIZI: 'zadizi' } as const
export type Broker = (typeof Broker)[keyof typeof Broker]

export const PropertyType = { OWNER_OCCUPIER: 'Owner occupier', INVESTMENT: 'Investment' } as const
export type PropertyType = (typeof PropertyType)[keyof typeof PropertyType]
