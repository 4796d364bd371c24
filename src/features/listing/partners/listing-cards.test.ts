import type { ListingDetailRecord } from '#/core/records'
import { getLoanDetails } from '../finance/affordability-tags'
import { getFurtherCharge, getReportMessage, hasReport } from './before-you-buy'
import { formatToOneDecimal, getScoreText } from './home-energy'
import { getOfferRequest, isShowMakeAnOfferButton } from './make-an-offer'

const onMarket: ListingDetailRecord = { saleMethod: 'Sale', status: 'On Market', agency: {} }

test.each<[string, ListingDetailRecord, offer: boolean, report: boolean]>([
  ['for sale', {}, true, true],
  ['an auction', { saleMethod: 'Auction' }, false, true],
  ['a rental', { saleMethod: 'Lease' }, false, false],
  ['under contract', { status: 'Under Contract' }, false, false],
  ['without an agency', { agency: undefined }, false, true],
  [
    'of an agency that wants neither',
    { agency: { hideMakeAnOffer: true }, isHideBybAgency: true },
    false,
    false,
  ],
])('offers and reports for a home %s', (_kind, fields, offer, report) => {
  const listing = { ...onMarket, beforeYouBuyReport: {}, ...fields }
  expect([isShowMakeAnOfferButton(listing), hasReport(listing)]).toEqual([offer, report])
})

test('the partner is told an offer in texts alone, without an agent as with one', () => {
  const sent = getOfferRequest({ ...onMarket, id: 7, suburbName: 'POINT COOK', state: 'vic' })
  expect(sent).toMatchObject({
    listingId: '7',
    address: { city: 'Point Cook', state: 'vic', postcode: '' },
    agents: [{ phone: '', email: '', firstName: '', lastName: '' }],
  })
  expect(sent.url).toMatch(/[^/]\/7$/)
})

test.each`
  is_second_charge_optional | second_charge | expected
  ${true}                   | ${50}         | ${''}
  ${false}                  | ${50}         | ${'+ $50*'}
  ${false}                  | ${0}          | ${'*'}
`('a further charge of $second_charge reads "$expected"', ({ expected, ...report }) => {
  expect(getFurtherCharge(report)).toBe(expected)
})

test.each`
  is_instigated | is_report_live | expected
  ${true}       | ${false}       | ${'Request an inspection report for'}
  ${false}      | ${true}        | ${'Inspection report coming soon for'}
  ${true}       | ${true}        | ${''}
  ${undefined}  | ${false}       | ${''}
`('a report: $is_instigated, $is_report_live', ({ expected, ...report }) => {
  expect(getReportMessage(report)).toBe(expected)
})

test.each([
  [7.46, '7.4', '7.4'],
  [9.99, '9.9', '9.9'],
  [7, '7.0', '7.0'],
  [10, '10', '10.0'],
  [0, '0', '0'],
  [null, '', ''],
])('the energy score %d', (score, own, average) => {
  expect([getScoreText(score), formatToOneDecimal(score)]).toEqual([own, average])
})

test('a broker is not told figures of 0', () => {
  const loan = { state: 'VIC', borrowingPower: 500_000, savings: 0 }
  expect(getLoanDetails({ maxPurchasingPower: 1, purchasePowerLoanDetails: loan })).toEqual({
    deposit: undefined,
    loanAmount: 500_000,
    location: 'VIC',
  })
})
