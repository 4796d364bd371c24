/** Whole-dollar prices from `min` to `max`, both included, and what a buyer pays for them. */
export type DutyScheduleRow = {
  /**
   * Both bounds are inclusive and the next row starts a dollar higher, so only a whole price is
   * sure to find a row: 200,000 ends one row and 200,001 begins the next.
   */
  min: number
  /** Null for the highest prices. */
  max: number | null
  /**
   * The duty already due at the threshold; left out, it counts as 0.
   */
  base?: number
  /**
   * A fraction, not a percentage: 0.035 is 3.5 cents on the dollar.
   */
  rate?: number
  /** The rate is charged on what the price has above this. */
  threshold?: number
  /** In place of the three above. */
  formula?: 'nt_poly'
}

export type DutySchedule = readonly DutyScheduleRow[]

/** What a first home buyer is spared. */
export type FhbDutyConcession = {
  /**
   * A price equal to this still pays nothing. With null the bounds grant no relief, and only a
   * rate of 0 can.
   */
  exempt_upto: number | null
  /** Between the two bounds the duty rises evenly. */
  concession_upto: number | null
  calculation?: 'linear' | 'linear_taper' | 'step_10k_rebate'
  /** No duty at any price. */
  rate?: 0
  rebate_step?: number
  rebate_interval?: number
  land_exempt?: boolean
  notes?: string
}

/**
 * A concession cuts the duty found with the ordinary rates, while a schedule replaces those rates
 * as far as its rows reach. DutyService tells them apart by whether the value is an array.
 */
type FhbRule = FhbDutyConcession | DutySchedule

export type DutyRuleSet = {
  /**
   * Not the lookup key: the set under wa_regional carries WA_NONMETRO, and loadDutyRules goes by
   * the key in dutyRules.
   */
  state: string
  effective_from: string
  effective_to: string | null
  /**
   * The general rates have to run up to a null maximum, since they are the last resort and a price
   * without a row costs 0.
   */
  rates: { general: DutySchedule; ppr?: DutySchedule; land?: DutySchedule }
  /**
   * Left out, as for ACT and NT, a first home buyer pays what others pay.
   */
  fhb_existingHome?: FhbRule
  fhb_newHome?: FhbRule
  fhb_land?: FhbRule
}

type Row = readonly [max: number | null, base: number, rate: number, threshold: number]

/** Each row begins a dollar above the one before it. */
const schedule = (...rows: readonly Row[]): DutySchedule =>
  rows.map(([max, base, rate, threshold], index) => {
    // Undefined for the first row, which then begins at 0. A null maximum belongs in the last row
    // only, as a row after it would begin at 0 too.
    const below = rows[index - 1]?.[0]
    return { min: below ? below + 1 : 0, max, base, rate, threshold }
  })

/**
 * Spread into every rule set below, so an edit here moves the dates of all of them at once.
 */
const year = { effective_from: '2025-07-01', effective_to: '2026-06-30' }

/**
 * The rate of 0 is tested before the bounds. Without it the null bounds would mean full duty, not
 * none.
 */
const noDuty: FhbDutyConcession = { exempt_upto: null, concession_upto: null, rate: 0 }

/**
 * At 900,000 the general duty is 11,152 + 0.045 * 528,000 = 34,912, and halfway between the bounds
 * half of it is due, 17,456.
 */
const nswHome: FhbDutyConcession = {
  exempt_upto: 800_000,
  concession_upto: 1_000_000,
  calculation: 'linear',
}

/**
 * Without an upper bound the relief ends abruptly: 750,000 costs nothing, while 750,001 costs the
 * full 28,935.
 */
const tasFirstHome: FhbDutyConcession = {
  exempt_upto: 750_000,
  concession_upto: null,
  notes: 'No duty up to $750,000 for homes settled by 30 June 2026.',
}

/**
 * At 675,000, halfway between the bounds, half of the general duty of 35,570 is due, 17,785.
 */
const vicFirstHome: FhbDutyConcession = {
  exempt_upto: 600_000,
  concession_upto: 750_000,
  calculation: 'linear_taper',
}

/**
 * Shared by both WA sets. Each base is the duty at the top of the row before, rounded to a dollar:
 * 11,115 + 0.0475 * 365,000 = 28,452.50 gives 28,453. A changed rate or bound therefore changes
 * the bases of the rows after it.
 */
const waGeneral = schedule(
  [120_000, 0, 0.019, 0],
  [150_000, 2280, 0.0285, 120_000],
  [360_000, 3135, 0.038, 150_000],
  [725_000, 11_115, 0.0475, 360_000],
  [null, 28_453, 0.0515, 725_000],
)
/**
 * Ends at 700,000 on purpose of the lookup: a higher price finds no row here and pays the ordinary
 * rates. The steep rate catches up with them by then, 0.1363 * 200,000 = 27,260 against 27,265 in
 * waGeneral.
 */
const waMetroFirstHome = schedule([500_000, 0, 0, 0], [700_000, 0, 0.1363, 500_000])
const waRegionalFirstHome = schedule([500_000, 0, 0, 0], [750_000, 0, 0.1189, 500_000])
/**
 * At 450,000 this comes to 0.1539 * 100,000 = 15,390, the same as waGeneral, so duty does not jump
 * where the schedule ends.
 */
const waFirstLand = schedule([350_000, 0, 0, 0], [450_000, 0, 0.1539, 350_000])

/** Duty on the transfer of a home or of land, by the lower-case key of a state. */
export const dutyRules: Readonly<Record<string, DutyRuleSet>> = {
  act: {
    state: 'ACT',
    ...year,
    rates: {
      general: schedule(
        [200_000, 0, 0.012, 0],
        [300_000, 2400, 0.022, 200_000],
        [500_000, 4600, 0.034, 300_000],
        [750_000, 11_400, 0.0432, 500_000],
        [1_000_000, 22_200, 0.059, 750_000],
        [1_455_000, 36_950, 0.064, 1_000_000],
        [null, 0, 0.0454, 0],
      ),
      ppr: schedule(
        [260_000, 0, 0.0028, 0],
        [300_000, 728, 0.022, 260_000],
        [500_000, 1608, 0.034, 300_000],
        [750_000, 8408, 0.0432, 500_000],
        [1_000_000, 19_208, 0.059, 750_000],
        [1_455_000, 33_958, 0.064, 1_000_000],
        [null, 0, 0.0454, 0],
      ),
    },
  },
  nsw: {
    state: 'NSW',
    ...year,
    rates: {
      general: schedule(
        [17_000, 0, 0.0125, 0],
        [37_000, 212, 0.015, 17_000],
        [99_000, 512, 0.0175, 37_000],
        [372_000, 1597, 0.035, 99_000],
        [1_240_000, 11_152, 0.045, 372_000],
        [3_721_000, 50_212, 0.055, 1_240_000],
        [null, 186_667, 0.07, 3_721_000],
      ),
    },
    fhb_existingHome: nswHome,
    fhb_newHome: nswHome,
    fhb_land: { exempt_upto: 350_000, concession_upto: 450_000, calculation: 'linear' },
  },
  nt: {
    state: 'NT',
    ...year,
    rates: {
      general: [
        { min: 0, max: 525_000, formula: 'nt_poly' },
        { min: 525_001, max: 3_000_000, base: 25_987.5, rate: 0.0495, threshold: 525_000 },
        { min: 3_000_001, max: 5_000_000, base: 172_500, rate: 0.0575, threshold: 3_000_000 },
        { min: 5_000_001, max: null, base: 297_500, rate: 0.0595, threshold: 5_000_000 },
      ],
    },
  },
  qld: {
    state: 'QLD',
    ...year,
    rates: {
      general: schedule(
        [5000, 0, 0, 0],
        [75_000, 0, 0.015, 5000],
        [540_000, 1050, 0.035, 75_000],
        [1_000_000, 17_325, 0.045, 540_000],
        [null, 38_025, 0.0575, 1_000_000],
      ),
      ppr: schedule(
        [350_000, 0, 0.01, 0],
        [540_000, 3500, 0.035, 350_000],
        [1_000_000, 10_150, 0.045, 540_000],
        [null, 30_850, 0.0575, 1_000_000],
      ),
    },
    fhb_existingHome: {
      exempt_upto: 700_000,
      concession_upto: 800_000,
      calculation: 'step_10k_rebate',
      rebate_step: 1735,
      rebate_interval: 10_000,
      land_exempt: true,
    },
    fhb_newHome: noDuty,
    fhb_land: noDuty,
  },
  sa: {
    state: 'SA',
    ...year,
    rates: {
      general: schedule(
        [12_000, 0, 0.01, 0],
        [30_000, 120, 0.02, 12_000],
        [50_000, 480, 0.03, 30_000],
        [100_000, 1080, 0.035, 50_000],
        [200_000, 2830, 0.04, 100_000],
        [250_000, 6830, 0.0425, 200_000],
        [300_000, 8955, 0.0475, 250_000],
        [500_000, 11_330, 0.05, 300_000],
        [null, 21_330, 0.055, 500_000],
      ),
    },
    fhb_existingHome: noDuty,
    fhb_newHome: noDuty,
    fhb_land: noDuty,
  },
  tas: {
    state: 'TAS',
    ...year,
    rates: {
      general: schedule(
        [3000, 50, 0, 0],
        [25_000, 50, 0.0175, 3000],
        [75_000, 435, 0.0225, 25_000],
        [200_000, 1560, 0.035, 75_000],
        [375_000, 5935, 0.04, 200_000],
        [725_000, 12_935, 0.0425, 375_000],
        [null, 27_810, 0.045, 725_000],
      ),
    },
    fhb_existingHome: tasFirstHome,
    fhb_newHome: tasFirstHome,
    fhb_land: tasFirstHome,
  },
  vic: {
    state: 'VIC',
    ...year,
    rates: {
      general: schedule(
        [25_000, 0, 0.014, 0],
        [130_000, 350, 0.024, 25_000],
        [960_000, 2870, 0.06, 130_000],
        [2_000_000, 0, 0.055, 0],
        [null, 110_000, 0.065, 2_000_000],
      ),
      // Above this the general rates apply.
      ppr: schedule(
        [25_000, 0, 0.014, 0],
        [130_000, 350, 0.024, 25_000],
        [440_000, 2870, 0.05, 130_000],
        [550_000, 18_370, 0.06, 440_000],
      ),
    },
    fhb_existingHome: vicFirstHome,
    fhb_newHome: vicFirstHome,
    fhb_land: vicFirstHome,
  },
  wa_metro: {
    state: 'WA_METRO',
    ...year,
    rates: { general: waGeneral },
    fhb_existingHome: waMetroFirstHome,
    fhb_newHome: waMetroFirstHome,
    fhb_land: waFirstLand,
  },
  wa_regional: {
    state: 'WA_NONMETRO',
    ...year,
    rates: { general: waGeneral },
    fhb_existingHome: waRegionalFirstHome,
    fhb_newHome: waRegionalFirstHome,
    fhb_land: waFirstLand,
  },
}
