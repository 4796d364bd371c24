/** What a state gives to those who buy their first home. */
export type GrantRule = {
  grant_name: string
  /**
   * Paid in full or not at all; the use case takes it off the cash that the buyer needs, not off
   * the loan.
   */
  grant_amount: number
  /**
   * These three flags are checked before any cap, so a low price does not help a kind of property
   * that is switched off.
   */
  fhb_existingHome: boolean
  fhb_newHome: boolean
  fhb_land: boolean
  /** The highest price that still gets the grant; null without a bound. */
  price_cap?: number | null
  /** In place of one cap for all. */
  price_caps?: { fhb_newHome: number; fhb_land: number }
  future_changes?: { date: string; new_amount: number }
  effective_end?: string
}

export type GrantRuleSet = {
  effective_from: string
  effective_to: string | null
  /**
   * Keys are upper case, because checkEligibility converts the state before it looks here.
   */
  grants: Readonly<Record<string, GrantRule | null | undefined>>
}

/**
 * NSW and NT spread this directly, as their grants have names of their own; the others take it
 * through usualGrant.
 */
const newHomesAndLand = { fhb_existingHome: false, fhb_newHome: true, fhb_land: true }
const usualGrant = { ...newHomesAndLand, grant_name: 'First Home Owner Grant' }

/**
 * In VIC a new home at 750,000 still brings 10,000, and one at 750,001 brings nothing.
 */
export const grantRules: GrantRuleSet = {
  effective_from: '2025-01-01',
  effective_to: null,
  grants: {
    VIC: { ...usualGrant, grant_amount: 10_000, price_cap: 750_000 },
    NSW: {
      ...newHomesAndLand,
      grant_name: 'First Home Owner (New Homes) Grant',
      grant_amount: 10_000,
      price_caps: { fhb_newHome: 600_000, fhb_land: 750_000 },
    },
    ACT: null,
    QLD: {
      ...usualGrant,
      grant_amount: 30_000,
      price_cap: 750_000,
      future_changes: { date: '2026-07-01', new_amount: 15_000 },
    },
    SA: { ...usualGrant, grant_amount: 15_000, price_cap: null },
    TAS: { ...usualGrant, grant_amount: 10_000, price_cap: null },
    WA_METRO: { ...usualGrant, grant_amount: 10_000, price_cap: 750_000 },
    WA_REGIONAL: { ...usualGrant, grant_amount: 10_000, price_cap: 750_000 },
    NT: {
      ...newHomesAndLand,
      grant_name: 'HomeGrown Territory Grant',
      grant_amount: 50_000,
      price_cap: null,
      effective_end: '2026-09-30',
    },
  },
}
