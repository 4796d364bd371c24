import { fetchPathFromURL, getScreenNameWithParams } from './page-targets'

test.each([
  ['https://site.example', '/'],
  ['https://site.example/property/vic/?a=1#b', '/property/vic/?a=1#b'],
])('takes the path out of %s', (url, path) => {
  expect(fetchPathFromURL(url)).toBe(path)
})

test.each([
  ['/property/vic/kew-3101/5-high-street-765/', 'Listing Details', { listingId: 765 }],
  ['/for-sale/vic/in-kew-3101/', 'Listing Search', { tabType: 'listTab' }],
  ['/vic/kew-3101/', 'Suburb Profile', { postalCode: '3101' }],
  [
    '/sales-and-auction-results/in-vic-kew-3101/?utm_campaign=spring-2024',
    'Auction Search',
    { locations: [expect.objectContaining({ postcode: '3101' })] },
  ],
  ['/new-developments/vic/kew-3101/the-tower/?id=9', 'Project Profile Details', { isChild: true }],
  ['/agent-profile/jane-citizen-7/', 'Agent Detail', { agentId: 7 }],
  ['/for-rent/', 'appStackTab', { tabType: 'Rent' }],
  ['/for-rent/?loc=vic-kew-3101,vic-balwyn-3103', 'Listing Search', { saleMethod: ['Lease'] }],
  ['/sold-properties/?loc=', 'appStackTab', { tabType: 'Sold' }],
  ['/#budget', 'appStackTab', { topTab: 'budget' }],
  ['/property/vic/kew-3101/5-high-street-765', 'Listing Details', { listingId: 765 }],
  ['/for-sale/vic/in-kew-3101#map', 'Listing Search', { tabType: 'listTab' }],
  ['/vic/kew-3101/#schools', 'Suburb Profile', { postalCode: '3101' }],
  ['/new-developments/vic/kew-3101/the-tower?id=9#a/b?c', 'Project Profile Details', { id: 9 }],
  ['/no/such/page/', 'appStackTab', {}],
])('shows %s on %s', (path, screenName, data) => {
  expect(getScreenNameWithParams(path)).toMatchObject({ screenName, ...data })
})
