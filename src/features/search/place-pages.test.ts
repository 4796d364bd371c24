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

test.each<[string, ChosenLocation, string | null, boolean, Page]>([
  ['a listed home', home, link, false, listing],
  ['a listed home with an estimate', estimated, link, false, listing],
  ['the same in the estimate search', estimated, link, true, estimate],
  ['a home with an estimate only', estimated, null, false, estimate],
  ['a link that names no listing', estimated, '/about/', false, estimate],
  ['a home that names no estimate', home, '', false, estimate],
])(
  '%s opens its page, picked or among the recent searches',
  async (_, place, answer, prefersEstimate, expected) => {
    mockLink = answer
    const page = await findPlacePage(place, dispatch, prefersEstimate)
    expect([page.screenName, page.params, page.url]).toEqual(expected)
    const recent = { locations: [place], pageUrl: page.url }
    expect(await onRecentSearchPropertyClick(recent, dispatch)).toEqual(page)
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
