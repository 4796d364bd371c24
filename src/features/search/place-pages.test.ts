import { configureStore } from '@reduxjs/toolkit'
import { findPlacePage, onRecentSearchPropertyClick } from './place-pages'
import type { ChosenLocation } from './search-input'

let mockLink: string | null
jest.mock('#/shell/requests', () => ({
  get: async () => ({ status: 200, data: { data: mockLink } }),
}))

const { dispatch } = configureStore({ reducer: () => ({}) })

const address = { state: 'VIC', suburbName: 'Kew', postcode: '3101' }
const home = { ...address, streetAddress: '5 High Street', gnafId: 'g1', locationType: 'Property' }
const estimated = { ...home, seoSlug: '5-high-street-kew-vic-3101' }
const project = { ...address, locationType: 'Projects', projectSlug: 'the-tower' }

const link = '/property/vic/kew-3101/5-high-street-765/'
const listing = ['Listing Details', { listingId: 765 }, link]
const estimateUrl = '/property/vic/kew-3101/5-high-street/'
const estimate = ['Price Estimation Details', estimated, estimateUrl]
const projectUrl = '/new-developments/vic/kew-3101/the-tower/'

type Page = unknown[]

test.each<[string, ChosenLocation, string | null, boolean, picked: Page, repeated: Page]>([
  ['a listed home', home, link, false, listing, listing],
  ['a listed home with an estimate', estimated, link, false, listing, estimate],
  ['the same in the estimate search', estimated, link, true, estimate, estimate],
  ['a home with an estimate only', estimated, null, false, estimate, estimate],
  ['a link that names no listing', estimated, '/about/', false, estimate, estimate],
  ['a home that names no estimate', home, '', false, estimate, estimate],
])(
  '%s opens its page, picked or among the recent searches',
  async (_, place, answer, prefersEstimate, picked, repeated) => {
    mockLink = answer
    const page = await findPlacePage(place, dispatch, prefersEstimate)
    expect([page.screenName, page.params, page.url]).toEqual(picked)
    const again = await onRecentSearchPropertyClick({ locations: [place] }, dispatch)
    expect([again.screenName, again.params, again.url]).toEqual(repeated)
  },
)

test('a new development opens its profile', async () => {
  const projectData = { ...address, state: 'vic', suburbNameSlug: 'kew', projectSlug: 'the-tower' }
  expect(await findPlacePage(project, dispatch)).toEqual({
    screenName: 'Project Profile Details',
    params: { isChild: false, projectData },
    url: projectUrl,
  })
})
