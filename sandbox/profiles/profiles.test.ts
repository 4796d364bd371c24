import type { ProfileLinkRecord } from '#/features/locations/place-records'
import { UrlService } from '#/urls'
import { createSandbox } from '../server'

const sandbox = createSandbox()

async function ask(page: string, query: Record<string, string> = {}) {
  const address = `/api/pubui/mobile/profile/${page}?${new URLSearchParams(query)}`
  return (await (await sandbox.request(address)).json()).data
}

test('the profiles lead from the states to the streets', async () => {
  const states: ProfileLinkRecord[] = await ask('landing-page')
  const victoria = await ask('state-page', { code: 'vic' })
  expect(states.map(({ name }) => name)).toContain(victoria.name)

  const melbourne = await ask('city-page', { id: victoria.cities[0].id })
  const council = UrlService.LocationProfiles.getDataFromLgaProfileUrl(melbourne.lgas[0].slug)
  const { suburbs } = await ask('lga-page', { state: 'vic', lgaName: council?.lgaName ?? '' })

  const [{ suburbName, postcode }] = suburbs
  const suburb = await ask('suburb-page', { state: 'VIC', suburb: suburbName, postcode })
  expect(suburb.Suburb).toBe(suburbName)
  const street = `/vic/${suburbName.toLowerCase().replaceAll(' ', '-')}-${postcode}/${suburb.streets[0].streetSlug}/`
  expect(await (await sandbox.request(street)).text()).toContain(suburb.streets[0].streetName)

  expect(await ask('suburb-page', { state: 'VIC', suburb: 'Nowhere' })).toBeNull()
})
