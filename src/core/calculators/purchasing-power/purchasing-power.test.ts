import { DutyService, type Purchase } from './duty-service'
import { FhogService } from './fhog-service'
import { LmiService } from './lmi-service'
import { PurchasingPowerRepositoryImpl } from './purchasing-power-repository'
import {
  type PurchasingPowerProfile,
  type PurchasingPowerResult,
  PurchasingPowerUseCase,
} from './purchasing-power-use-case'

const rules = new PurchasingPowerRepositoryImpl()
const duties = new DutyService(rules)
const insurance = new LmiService(rules)
const grants = new FhogService(rules)
const useCase = new PurchasingPowerUseCase(duties, insurance, grants)

const first = { isFhb: true }
const own = { isPpr: true }

test.each<[state: string, price: number, expected: number, buyer: Omit<Purchase, 'state'>]>([
  ['NSW', 17_000, 213, {}],
  ['nsw', 1_240_000, 50_212, {}],
  ['ACT', 1_455_000, 66_070, {}],
  ['ACT', 1_455_001, 66_057, {}],
  ['NT', 525_000, 25_988, {}],
  ['NT', 525_001, 25_988, {}],
  ['WA_METRO', 700_000, 27_260, first],
  ['WA_METRO', 700_001, 27_265, first],
  ['TAS', 750_000, 0, first],
  ['TAS', 750_001, 28_935, first],
  ['QLD', 750_000, 13_388, first],
  ['QLD', 3_000_000, 0, { ...first, isNew: true }],
  ['SA', 3_000_000, 0, { ...first, isLand: true }],
  ['VIC', 550_000, 24_970, own],
  ['VIC', 550_001, 28_070, own],
])('duty in %s on %d is %d', (state, price, expected, buyer) => {
  expect(duties.calculateDuty(price, { state, ...buyer })).toBe(expected)
})

test('mortgage insurance', () => {
  expect(insurance.calculatePremium(480_000, 0.9, own)).toBe(8976)
  expect(insurance.calculatePremium(480_000, 0.96, own)).toBeNaN()
  expect(
    [299_999, 300_000, 100_000_000].map((loan) => insurance.calculatePremium(loan, 0.81)),
  ).toEqual([1830, 1860, 1_000_000])
  expect(insurance.calculatePremium(300_000, 0.8)).toBe(0)

  const firstHome = { ...first, state: 'NSW' }
  expect(insurance.calculatePremium(900_000, 0.9, { ...firstHome, price: 1_000_000 })).toBe(0)
  expect(insurance.checkFhbConcession(1_000_000, 'nsw', true, 0.9, 900_000)).toEqual({
    eligible: true,
    savedAmount: 19_080,
    priceCap: 1_500_000,
  })
  expect(insurance.calculatePremium(1_710_000, 0.9, { ...firstHome, price: 1_900_000 })).toBe(
    41_553,
  )
  expect(insurance.checkFhbConcession(1_900_000, 'NSW', true, 0.9, 1_710_000)).toMatchObject({
    eligible: false,
    priceCap: 1_500_000,
  })
})

test.each([
  ['QLD', 750_000, 'new', 30_000, 'First Home Owner Grant', undefined],
  ['QLD', 750_001, 'new', 0, 'First Home Owner Grant', /cap of \$750,000$/],
  ['NSW', 700_000, 'land', 10_000, 'First Home Owner (New Homes) Grant', undefined],
  ['NSW', 600_001, 'new', 0, 'First Home Owner (New Homes) Grant', /600,000$/],
  ['NT', 9_000_000, 'new', 50_000, 'HomeGrown Territory Grant', undefined],
  ['ACT', 500_000, 'new', 0, '', /^No FHOG available in this state$/],
  ['VIC', 500_000, 'existing', 0, 'First Home Owner Grant', /existing homes$/],
])('grant in %s for %d, %s: %d', (state, price, kind, grantAmount, grantName, reason) => {
  const grant = grants.checkEligibility(price, state, true, kind === 'new', kind === 'land')
  expect(grant).toEqual({
    eligible: grantAmount > 0,
    grantAmount,
    grantName,
    ...(reason && { reason: expect.stringMatching(reason) }),
  })
})

const nobodyCanBuy = 'No borrowing power or savings available'

test.each<[string, PurchasingPowerProfile, Partial<PurchasingPowerResult>]>([
  [
    'an owner in NSW',
    { state: 'NSW', ...own, borrowingPower: 600_000, savings: 150_000 },
    {
      price: 622_810,
      duty: 22_438,
      baseLoan: 498_248,
      deposit: 124_562,
      cashRequired: 150_000,
      effectiveLvr: 0.8,
      lmiPremium: 0,
    },
  ],
  [
    'a first home in Victoria',
    { state: 'VIC', ...first, targetLvr: 0.95, borrowingPower: 600_000, savings: 50_000 },
    {
      price: 631_578,
      duty: 6940,
      baseLoan: 599_999.1,
      lmiConcession: { eligible: true, savedAmount: 18_240, priceCap: 950_000 },
      fhog: expect.objectContaining({ eligible: false, grantName: 'First Home Owner Grant' }),
    },
  ],
  [
    'an owner in Queensland whose loan pays the insurance',
    { state: 'QLD', ...own, targetLvr: 0.95, borrowingPower: 700_000, savings: 60_000 },
    {
      price: 736_843,
      duty: 19_008,
      lmiCapitalised: 23_867,
      baseLoan: 676_133,
      totalLoan: 700_000,
      deposit: 36_843,
      cashRequired: 58_851,
    },
  ],
  [
    'the same with insurance from the savings',
    {
      state: 'QLD',
      ...own,
      targetLvr: 0.95,
      borrowingPower: 700_000,
      savings: 60_000,
      lmiPaymentMethod: 'cash',
    },
    { price: 563_120, lmiCash: 17_654, baseLoan: 534_964, cashRequired: 60_000 },
  ],
  [
    'a new first home in Perth',
    {
      state: 'WA_METRO',
      ...first,
      isNew: true,
      targetLvr: 0.9,
      borrowingPower: 500_000,
      savings: 80_000,
    },
    {
      price: 555_555,
      duty: 7572,
      baseLoan: 500_000,
      cashRequired: 56_127,
      lmiConcession: { eligible: true, savedAmount: 8600, priceCap: 850_000 },
      fhog: expect.objectContaining({ grantAmount: 10_000 }),
    },
  ],
  [
    'savings that the fees use up',
    { state: 'NSW', borrowingPower: 400_000, savings: 2000 },
    {
      isFeasible: false,
      failReason: 'Insufficient Cash',
      cashRequired: 3000.2,
      price: 0,
      totalLoan: 0,
    },
  ],
  [
    'no insurance wanted',
    {
      state: 'NSW',
      targetLvr: 0.9,
      lmiPolicy: 'no_lmi',
      borrowingPower: 500_000,
      savings: 100_000,
    },
    { price: 418_725, duty: 13_255, cashRequired: 100_000 },
  ],
  [
    'no savings',
    { state: 'NSW', borrowingPower: 500_000, savings: 0 },
    { failReason: nobodyCanBuy, price: 0 },
  ],
  [
    'a loan that is too small a share',
    { state: 'NSW', borrowingPower: 500_000, savings: 90_000, targetLvr: 0.5 },
    { failReason: nobodyCanBuy, price: 0 },
  ],
])('purchase power of %s', (_name, profile, expected) => {
  const result = useCase.execute(profile)
  const { baseLoan, cashRequired } = expected
  expect(result).toMatchObject({
    ...expected,
    ...(baseLoan && { baseLoan: expect.closeTo(baseLoan, 4) }),
    ...(cashRequired && { cashRequired: expect.closeTo(cashRequired, 4) }),
  })
  expect(result.effectiveLvr).toBeLessThanOrEqual(0.95 + 1e-9)
})

test('a loan of 80 per cent needs no insurance, so nothing is waived', () => {
  const profile = { state: 'VIC', ...first, borrowingPower: 600_000, savings: 200_000 }
  const prices = Array.from({ length: 50 }, (_, index) => 500_000 + index)
  const results = prices.map((price) => useCase.checkFeasibility(price, profile))
  expect(results.filter(({ lmiConcession }) => lmiConcession)).toEqual([])
})

test('a state without rules', () => {
  expect(() => rules.loadDutyRules('wa')).toThrow('Duty rules not found for state: wa')
  expect(rules.loadDutyRules('WA_REGIONAL').state).toBe('WA_NONMETRO')
})
