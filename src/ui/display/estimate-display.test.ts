import { AppColors } from '#/theme/colors'
import {
  type EstimateRecord,
  getBoolean,
  getCompactPropertyCardDataBadgeText,
  getConfidenceText,
  getLevelColor,
  getUrl,
  isShowEstimationInfo,
  isShowLoveThisProperty,
  renderEstimateBadgeCondition,
  renderPriceText,
  showFormattedPrice,
  showGetApprailsalSection,
  similarPropertiesSection,
} from './estimate-display'

const avmEstimate = { avmLow: 850_000, avmHigh: 1_250_000 }
const listed = (saleMethod: string): EstimateRecord => ({
  avmEstimate,
  onMarketListing: { id: 1, agencyId: 2, saleMethod },
})

test.each([
  [{ avmEstimate }, '$850K - $1.3M'],
  [{ avmEstimate: { avmLow: 950, avmHigh: 999_950 } }, '$950 - $1M'],
  [{ avmEstimate: { avmLow: 0, avmHigh: 900_000 } }, 'No Estimate Available'],
  [
    {
      avmEstimate: { avmLow: 0, avmHigh: 900_000 },
      AvmEstimatedPrice: { Minimum: 1e6, Maximum: 2e6 },
    },
    '$1M - $2M',
  ],
  [{ avmEstimate: {} }, 'No Estimate Available'],
])('the price text of %p is %s', (property, text) => {
  expect(showFormattedPrice(property)).toBe(text)
})

test.each([
  ['Sale', false, false, false, 'For Sale'],
  ['Auction', false, true, false, 'For Sale'],
  ['Lease', true, true, false, 'For Rent'],
  ['Sold', false, true, true, 'For Sale'],
])('a property listed for %s', (saleMethod, hasEstimate, hasAppraisal, isLoved, badge) => {
  const property = listed(saleMethod)
  expect(isShowEstimationInfo(property)).toBe(hasEstimate)
  expect(renderEstimateBadgeCondition(property)).toBe(hasEstimate)
  expect(showGetApprailsalSection(property)).toBe(hasAppraisal)
  expect(isShowLoveThisProperty(property)).toBe(isLoved)
  expect(getCompactPropertyCardDataBadgeText(property)).toBe(badge)
})

test('sections, texts and addresses', () => {
  expect(showGetApprailsalSection({})).toBeNull()
  const similarProperties = { listings: [{}] }
  expect(similarPropertiesSection({ isAlternatePage: false, similarProperties })).toBe(true)
  expect(similarPropertiesSection({ similarProperties })).toBe(false)
  expect(renderPriceText(true, { avmEstimate })).toBe('Current Advertised Price')
  expect(renderPriceText(false, { avmEstimate })).toBe('$850K - $1.3M')
  expect(renderPriceText(undefined, { avmEstimate })).toBeNull()
  expect(getCompactPropertyCardDataBadgeText({ avmEstimate })).toBe('Unlisted')
  expect(['LOW_MEDIUM', 'high', ''].map(getConfidenceText)).toEqual(['Low to Medium', 'High', ''])
  expect(getLevelColor('Medium-High').color).toBe(AppColors.orange)
  expect(getLevelColor('very-high').bgColor).toBe(AppColors.bgDefaultConfidence)
  expect(['Yes', 'No', 'Maybe', ''].map(getBoolean)).toEqual([true, false, 'Maybe', null])
  expect(
    getUrl({ state: 'VIC', suburbName: 'Box Hill', postcode: 3128, streetAddress: '1 Main St' }),
  ).toMatch(/\/property\/vic\/box-hill-3128\/1-main-st\/$/)
})
