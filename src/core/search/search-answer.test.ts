import type { ConfigPort, HttpPort } from '../ports'
import { startValues } from '../state/values'
import { ListingSrRepositoryImpl } from './listing-sr-repository'

function search(answer: unknown) {
  const http = { post: async () => answer } as unknown as HttpPort
  const config = { getApiPaths: () => ({}) } as ConfigPort
  return new ListingSrRepositoryImpl(http, config).getSearchResultsByLocation({
    saleMethod: 'Sale',
  })
}

test('what an answer leaves out takes the empty values of the state', async () => {
  expect(await search({ success: true, data: {} })).toEqual({
    success: true,
    data: startValues.listingSrResponse,
  })
})

test.each([{ success: true }, { success: false, data: {} }, undefined])(
  '%j has not searched, which differs from finding nothing',
  async (answer) => expect((await search(answer)).success).toBe(false),
)

test('the homes that a development shows can be opened from the list and from the map', async () => {
  const home = { id: 3, state: 'VIC', suburbName: 'Kew', postcode: '3101' }
  const tower = { id: 2, projectSlug: 'the-tower', properties: [home, { id: 4, isHidden: true }] }
  const { data } = await search({ success: true, data: { listings: [tower], pins: [tower] } })
  const opened = { ...home, listingDetailLink: '/new-developments/vic/kew-3101/the-tower/?id=3' }
  expect([...data.listings, ...data.pins]).toMatchObject([
    { properties: [opened] },
    { properties: [opened] },
  ])
})

test('what cannot be drawn is left out, and what can be told from the rest is filled in', async () => {
  const location = { lat: -37.8, lon: 145 }
  const { data } = await search({
    success: true,
    data: {
      listings: [{ id: 1 }, { priceText: '$1' }, { id: 2, properties: [{ id: 3 }, {}] }],
      pins: [
        { id: 1, location },
        { location },
        { id: 2, projectSlug: 'a', location: { lat: -37 } },
      ],
      orbelProperties: { data: [{ seoSlug: 'b' }, { gnafId: 'c' }] },
      locationESRecords: [{ suburbName: 'Kew', coordinates: [[145], [146, -38]] }],
      localExpert: {},
    },
  })

  expect(data).toEqual({
    listings: [
      { id: 1, entityType: 'listing' },
      { id: 2, entityType: 'project', properties: [expect.objectContaining({ id: 3 })] },
    ],
    pins: [
      { id: 1, isListing: true, entityType: 'listing', location },
      { id: 2, isListing: true, entityType: 'project', projectSlug: 'a' },
    ],
    pinsTotal: 2,
    filterTotal: 2,
    size: 3,
    orbelProperties: { total: 1, data: [{ seoSlug: 'b' }] },
    seoDescription: '',
    locationESRecords: [{ suburbName: 'Kew' }],
    localExpert: { listings: [] },
  })
})
