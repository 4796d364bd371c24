import { createSandbox } from '../server'

const sandbox = createSandbox()

const get = async (path: string) => {
  const answer = await sandbox.request(`/api/pubui/mobile/v2/affordability-search/${path}`)
  return (await answer.json()).data
}

test('a suburb has as many homes for a budget as the results show of it', async () => {
  const wish = 'propertyType=House&priceTo=900000&bedrooms=3'
  const { suburbListingCount, totalSuburbs } = await get(
    `suburbs-with-listing-count?tourismRegionId=vic-geelong&${wish}`,
  )
  const { data, total } = suburbListingCount
  expect(data).toHaveLength(total)
  expect(total).toBeLessThan(totalSuburbs)

  const [{ suburbId, suburbName, postcode, listingCount }] = data
  const detail = await get(`suburb-trends-and-listings?suburbId=${suburbId}&${wish}`)
  expect(detail.listings.total).toBe(listingCount)

  const results = await sandbox.request(
    '/api/pubui/mobile/listings/search-result-page/listings-by-location',
    {
      method: 'POST',
      body: JSON.stringify({
        saleMethod: ['Sale'],
        propertyTypes: ['House'],
        priceTo: 900_000,
        bedrooms: 3,
        includeSurrounding: false,
        locations: [{ state: 'VIC', suburbName, postcode }],
      }),
    },
  )
  expect((await results.json()).data.filterTotal).toBe(listingCount)
})
