/** Premiums as a share of the loan, for loans above `min_lvr` of the price and up to `max_lvr`. */
export type LmiTier = { min_lvr: number; max_lvr: number; rate: number }

/** Holds for loans from `min_loan` up to, but without, `max_loan`. */
export type LmiLoanBand = { min_loan: number; max_loan: number; tiers: readonly LmiTier[] }

/** Premiums of lenders mortgage insurance, which a small deposit costs. */
export type LmiRuleSet = {
  effective_from: string
  effective_to: string | null
  /** Nobody insures a loan that is a larger share of the price. */
  caps: { max_lvr: number }
  tables: Record<'home' | 'first_home' | 'investor', readonly LmiLoanBand[]>
}

/** Up to these prices first home buyers pay no premium. */
export type LmiWaiverCaps = {
  effective_from: string
  effective_to: string | null
  description: string
  state_caps: Readonly<
    Record<string, { price_cap: number; region: 'all' | 'metro' | 'regional' } | undefined>
  >
}

const loanBounds = [0, 300_000, 600_000, 1_000_000, 100_000_000] as const
const lowestPercent = 80

/** A row for each per cent of the price from 80 on, a column for each band of loans. */
const table = (...rates: readonly [number, number, number, number][]): LmiLoanBand[] =>
  ([0, 1, 2, 3] as const).map((band) => ({
    min_loan: loanBounds[band],
    max_loan: loanBounds[band + 1] ?? Number.POSITIVE_INFINITY,
    tiers: rates.map((row, index) => ({
      min_lvr: (lowestPercent + index) / 100,
      max_lvr: (lowestPercent + index + 1) / 100,
      rate: row[band],
    })),
  }))

export const lmiRules: LmiRuleSet = {
  effective_from: '2025-07-01',
  effective_to: null,
  caps: { max_lvr: 0.95 },
  tables: {
    home: table(
      [0.0053, 0.0056, 0.0077, 0.0089],
      [0.0053, 0.0056, 0.0077, 0.0089],
      [0.0065, 0.0084, 0.0108, 0.0108],
      [0.0065, 0.0084, 0.0108, 0.011],
      [0.0086, 0.0106, 0.0134, 0.0134],
      [0.0089, 0.0107, 0.0134, 0.0139],
      [0.0103, 0.0127, 0.0155, 0.0155],
      [0.0103, 0.0127, 0.016, 0.0179],
      [0.013, 0.0171, 0.0215, 0.0227],
      [0.0156, 0.0187, 0.0231, 0.0265],
      [0.0202, 0.0265, 0.0353, 0.0353],
      [0.0202, 0.0265, 0.0353, 0.0353],
      [0.0228, 0.0298, 0.0381, 0.0407],
      [0.0253, 0.0298, 0.0419, 0.0438],
      [0.0264, 0.033, 0.0443, 0.0457],
    ),
    first_home: table(
      [0.0049, 0.0052, 0.0071, 0.0082],
      [0.0049, 0.0052, 0.0071, 0.0082],
      [0.0061, 0.0077, 0.0099, 0.0099],
      [0.0061, 0.0077, 0.0099, 0.0102],
      [0.0079, 0.0098, 0.0123, 0.0123],
      [0.0081, 0.0099, 0.0123, 0.0128],
      [0.0094, 0.0116, 0.0142, 0.0142],
      [0.0094, 0.0116, 0.0147, 0.0165],
      [0.012, 0.0157, 0.0198, 0.021],
      [0.0144, 0.0172, 0.0212, 0.0243],
      [0.0186, 0.0243, 0.0325, 0.0325],
      [0.0186, 0.0243, 0.0325, 0.0325],
      [0.021, 0.0275, 0.035, 0.0375],
      [0.0233, 0.0275, 0.0386, 0.0403],
      [0.0242, 0.0304, 0.0407, 0.042],
    ),
    investor: table(
      [0.0061, 0.0062, 0.0087, 0.01],
      [0.0061, 0.0062, 0.0087, 0.01],
      [0.0073, 0.0094, 0.012, 0.012],
      [0.0073, 0.0094, 0.012, 0.0124],
      [0.0096, 0.0118, 0.015, 0.015],
      [0.0099, 0.0119, 0.015, 0.0156],
      [0.0116, 0.0142, 0.0173, 0.0173],
      [0.0116, 0.0142, 0.018, 0.02],
      [0.0146, 0.0192, 0.024, 0.0254],
      [0.0174, 0.0211, 0.0259, 0.0296],
      [0.0227, 0.0296, 0.0396, 0.0396],
      [0.0227, 0.0296, 0.0396, 0.0396],
      [0.0255, 0.0335, 0.0427, 0.0457],
      [0.0284, 0.0335, 0.047, 0.0491],
      [0.0295, 0.037, 0.0496, 0.0513],
    ),
  },
}

export const lmiWaiverCaps: LmiWaiverCaps = {
  effective_from: '2025-01-01',
  effective_to: null,
  description: 'First home buyers pay no premium up to the price cap of their state.',
  state_caps: {
    NSW: { price_cap: 1_500_000, region: 'all' },
    VIC: { price_cap: 950_000, region: 'all' },
    QLD: { price_cap: 1_000_000, region: 'all' },
    WA_METRO: { price_cap: 850_000, region: 'metro' },
    WA_REGIONAL: { price_cap: 850_000, region: 'regional' },
    SA: { price_cap: 900_000, region: 'all' },
    TAS: { price_cap: 700_000, region: 'all' },
    ACT: { price_cap: 1_000_000, region: 'all' },
    NT: { price_cap: 600_000, region: 'all' },
  },
}
