import type { ConfigPort, StoragePort } from '../ports'
import type { ListingPinRecord, OrbelPropertyRecord } from '../records'
import { startValues } from '../state/values'
import { RecentSearchService } from './recent-search-service'
import { RecentlyViewService } from './recently-view-service'

const SEARCHES = '__halvo_recentSearches'
const VIEWED = '__halvo_recently_viewed_new'

function deviceWith(key: string, text: string | null) {
  const texts = new Map([[key, text]])
  const storage: Pick<StoragePort, 'getItem' | 'setItem'> = {
    getItem: (name) => texts.get(name) ?? null,
    setItem: (name, value) => {
      texts.set(name, value)
    },
  }
  return { storage, stored: (): unknown => JSON.parse(texts.get(key) ?? 'null') }
}

const unreadable = [null, '{"Buy":[', 'null', '7', '"text"']

beforeEach(() => {
  jest.useFakeTimers({ now: 1000 })
})
afterEach(() => {
  jest.useRealTimers()
})

describe('recent searches', () => {
  const search = (pageUrl: string) => ({ displayName: [pageUrl], pageUrl })

  it.each([
    ...unreadable,
    '{"Buy":{}}',
    '{"Buy":[null,{},{"displayName":"Kew","filters":{"propertyTypes":"House"}}]}',
  ])('start afresh over %j', (text) => {
    const { storage, stored } = deviceWith(SEARCHES, text)
    const searches = new RecentSearchService(storage)
    expect(searches.getLatestThreeSearches()).toEqual([])
    searches.addLocationToRecentSearches('Buy', search('/a/'))
    expect(stored()).toEqual({ Buy: [{ ...search('/a/'), timeStamp: '1000' }] })
  })

  it('keep three of each tab, the newest first', () => {
    const searches = new RecentSearchService(deviceWith(SEARCHES, null).storage)
    const pagesOf = (tab: string) => searches.getRecentSearchList(tab).map(({ pageUrl }) => pageUrl)
    searches.addLocationToRecentSearches('Rent', search('/rent/'))
    for (const page of ['/a/', '/b/', '/c/', '/d/']) {
      searches.addLocationToRecentSearches('Buy', search(page))
    }
    expect(pagesOf('Buy')).toEqual(['/d/', '/c/', '/b/'])

    jest.setSystemTime(2000)
    searches.addRecentSearchFromUrl('/b/', 'Buy')
    searches.addRecentSearchFromUrl('/unknown/', 'Buy')
    expect(pagesOf('Buy')).toEqual(['/b/', '/d/', '/c/'])
    expect(pagesOf('Rent')).toEqual(['/rent/'])
    expect(searches.getLatestThreeSearches().map(({ pageUrl }) => pageUrl)).toEqual([
      '/b/',
      '/d/',
      '/c/',
    ])
  })

  it('keep one search once, whatever its order', () => {
    const former = { displayName: 'Kew' }
    const { storage, stored } = deviceWith(SEARCHES, JSON.stringify({ Buy: [former] }))
    const searches = new RecentSearchService(storage)
    for (const view of ['', '?sort=price-asc', '?sort=price-asc&cars=2', '?cars=2&sort=size']) {
      searches.addLocationToRecentSearches('Buy', search(`/a/${view}`))
    }
    expect(stored()).toMatchObject({
      Buy: [search('/a/?cars=2&sort=size'), search('/a/?sort=price-asc'), former],
    })
  })
})

describe('homes that were opened', () => {
  const pin = (id: number): ListingPinRecord => ({ id, isListing: true, entityType: 'project' })
  const estimate: OrbelPropertyRecord = {
    seoSlug: '1-high-st-kew-vic-3101',
    gnafId: 'G1',
    streetAddress: '1 High St',
    suburbName: 'Kew',
    state: 'VIC',
    postcode: '3101',
    image: { photo: 'a/b/front.jpg' },
    avmLow: 900_000,
  }
  const results = {
    ...startValues.listingSrResponse,
    pins: [pin(1), pin(2)],
    orbelProperties: { total: 1, data: [estimate] },
  }

  function openedBy(isLoggedIn: boolean, text: string | null, answer: () => unknown = () => ({})) {
    const { storage, stored } = deviceWith(VIEWED, text)
    const addPropertyToRecentlyViewed = jest.fn(async () => answer() as { success?: boolean })
    const service = new RecentlyViewService(
      { isLoggedIn: () => isLoggedIn, addPropertyToRecentlyViewed },
      storage,
      { getAppConfig: () => ({ imagePath: 'pictures' }) } as ConfigPort,
    )
    return { service, stored, addPropertyToRecentlyViewed }
  }

  it.each(unreadable)('start afresh over %j', async (text) => {
    const { service, stored } = openedBy(false, text)
    const answer = { success: true, data: results }
    expect(service.handleRecentlyViewedUpdates(answer)).toEqual(answer)

    const marked = await service.handleMarkerRecentViewUpdate(results, [pin(2), estimate])
    expect(marked.pins).toEqual([pin(1), { ...pin(2), isRecentlyViewed: true }])
    expect(marked.orbelProperties).toEqual({
      total: 1,
      data: [{ ...estimate, isRecentlyViewed: true }],
    })
    expect(stored()).toMatchObject([
      {
        seoSlug: estimate.seoSlug,
        propertyId: 'G1',
        contractPriceText: '$900K',
        fullAddress: '1 High St, Kew, VIC 3101',
        image: { photo: 'pictures/listing/1-high-st-kew-vic-3101/200-min/front.jpg' },
        orbelDetailLink: '/property/vic/kew-3101/1-high-st/',
        timeStamp: 1000,
      },
      { id: 2, timeStamp: 1000 },
    ])
  })

  it('come to the front when they are opened again', async () => {
    const { service, stored } = openedBy(false, '[{"id":1,"timeStamp":1},{"id":2,"timeStamp":1}]')
    await service.handleMarkerRecentViewUpdate(results, [pin(2)])
    expect(stored()).toEqual([
      { id: 2, timeStamp: 1000 },
      { id: 1, timeStamp: 1 },
    ])
  })

  it.each([true, false])('may have empty slots among them (signed in: %s)', async (isIn) => {
    const { service, addPropertyToRecentlyViewed } = openedBy(isIn, null, () => ({ success: true }))
    const clicked = [undefined, pin(2), null]
    const marked = await service.handleMarkerRecentViewUpdate(results, clicked)
    expect(marked.pins).toEqual([pin(1), { ...pin(2), isRecentlyViewed: true }])

    expect(await service.addRecentlyViewedProperty(clicked)).toBe(true)
    expect(addPropertyToRecentlyViewed).toHaveBeenLastCalledWith([
      { timestamp: 1000, projectId: 2 },
    ])
  })

  it('are kept by the server for a signed-in user, who sees them once it confirms', async () => {
    const confirming = openedBy(true, '[{"id":1}]', () => ({ success: true }))
    const marked = await confirming.service.handleMarkerRecentViewUpdate(results, [
      pin(2),
      estimate,
    ])
    expect(confirming.addPropertyToRecentlyViewed).toHaveBeenCalledWith([
      { timestamp: 1000, projectId: 2 },
      { timestamp: 1000, seoSlug: estimate.seoSlug },
    ])
    expect(marked.pins).toEqual([pin(1), { ...pin(2), isRecentlyViewed: true }])
    expect(confirming.stored()).toEqual([{ id: 1 }])

    const refusing = openedBy(true, null, () => ({ success: false }))
    expect(await refusing.service.handleMarkerRecentViewUpdate(results, [pin(2)])).toBe(results)
  })
})
