import { UrlService } from '#/urls'
import { createSandbox } from '../server'

const sandbox = createSandbox()

const ask = async (path: string) => (await sandbox.request(path)).json()

const estimateOf = async (slug = '') =>
  (await ask(`/api/pubui/mobile/orbel/detail/?seo_slug=${slug}`)).data

test('each example of an estimate is what it is called, and its neighbours have pages too', async () => {
  const { estimates } = await ask('/sandbox/examples')
  const open = (name: string) =>
    estimateOf(UrlService.PriceEstimator.getDataFromUrl(estimates[name])?.seoSlug)

  const pictured = await open('with its own pictures')
  expect(pictured.images.photos.length).toBeGreaterThan(1)
  expect(pictured.location).toHaveProperty('lat')
  const neighbour = pictured.nextProperty ?? pictured.previousProperty
  expect(await estimateOf(neighbour.slug)).toMatchObject({ gnafId: neighbour.gnafId })

  expect(await open('on the market')).toHaveProperty('onMarketListing.status', 'On Market')
  expect(await open('without an estimate')).not.toHaveProperty('avmEstimate')
  const barelyKnown = await open('barely known')
  expect(barelyKnown).toMatchObject({ isAlternatePage: true })
  expect(barelyKnown.nearByProperties.length).toBeGreaterThan(0)
  expect(await estimateOf('1-nowhere-street-richmond-vic-3121')).toEqual({})
})
