import type { ConfigPort } from '../ports'
import { PriceEstimatorService } from './price-estimator-service'

function createService(listingUrl?: string) {
  const getDetailUrl = jest.fn(async () => listingUrl)
  const setItem = jest.fn()
  const service = new PriceEstimatorService(
    { getDetailUrl },
    { getAppConfig: () => ({ googleApiImagePath: 'maps' }) } as ConfigPort,
    { trackFilterSearchInteraction: () => undefined },
    { setItem },
  )
  return { service, getDetailUrl, setItem }
}
const { service } = createService()

it.each([
  [service.getPropertyHeading(1_250_000, 980_000), '$980K - $1.3M'],
  [service.getPropertyHeading(undefined, 980_000), '$980K'],
  [service.getPropertyHeading(), 'Estimate unavailable'],
  [service.generatePropertyConfidenceText(2, 1, 'HIGH'), 'High Confidence'],
  [service.generatePropertyConfidenceText(2, 1, 'MEDIUM_HIGH'), 'Medium to High Confidence'],
  [service.generatePropertyConfidenceText(2, 0, 'HIGH'), undefined],
])('%#: gives %s', (given, expected) => {
  expect(given).toBe(expected)
})

it('puts the pictures that were found into the estimates', () => {
  const estimates = ['a', 'b', 'c', 'd'].map((seoSlug) => ({ seoSlug }))
  const pictures = [
    { seoSlug: 'c', image: {} },
    { seoSlug: 'b', image: { satellite: 's.jpg' } },
    { seoSlug: 'a', image: { google: 'g.jpg', satellite: 's.jpg' } },
  ]
  expect(service.mergePropertiesWithImages(pictures, estimates)).toEqual([
    { seoSlug: 'a', image: { google: 'maps/200-w/g.jpg' }, imageSource: 'GOOGLE' },
    { seoSlug: 'b', image: { google: 'maps/200-w/s.jpg' }, imageSource: 'GOOGLESATELLITE' },
    { seoSlug: 'c', image: { google: '' }, imageSource: 'NONE' },
    { seoSlug: 'd' },
  ])
})

it.each([
  ['G1', '/property/vic/kew-3101/1-high-st-7/', '/property/vic/kew-3101/1-high-st-7/'],
  ['G1', undefined, '/property/vic/kew-3101/1-high-st/'],
  [undefined, '/not-asked/', '/property/vic/kew-3101/1-high-st/'],
])('opens the listing at an address, else its estimate %#', async (gnafId, listingUrl, page) => {
  const { service, setItem } = createService(listingUrl)
  const home = {
    streetAddress: '1 High St',
    suburbName: 'Kew',
    state: 'VIC',
    postcode: '3101',
    gnafId,
  }
  const filters = { saleMethod: ['Sale'] }
  await expect(service.handlePropertyChange(home, 'high', filters)).resolves.toBe(page)
  expect(setItem).toHaveBeenCalledWith('__halvo_lastSelectedSearch', JSON.stringify(home))
})
