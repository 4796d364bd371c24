import type { LocationRecord } from '#/core/records'
import { checkSaveSearchCta, dismissSaveSearchCta, getReminderKey } from './save-search-reminder'

type Search = Parameters<typeof getReminderKey>[0]

const kew: LocationRecord = { locationId: 2, state: 'VIC', suburbName: 'Kew', postcode: '3101' }
const carlton = { ...kew, locationId: 1, suburbName: 'Carlton', postcode: '3053' }

const search = (places: LocationRecord[], more?: Partial<Search>): Search => ({
  isFrom: 'HOME',
  srPageUrl: '/for-sale/',
  appliedFilters: { saleMethod: ['Sale'] },
  listingSrResponse: {
    listings: [],
    pins: [],
    pinsTotal: 0,
    filterTotal: 0,
    size: 0,
    orbelProperties: { total: 0, data: [] },
    seoDescription: '',
    locationESRecords: places,
  },
  ...more,
})

const area = (topLeftLatitude: number) =>
  search([], {
    srPageUrl: '/for-sale/?topLeftLatitude=-37',
    appliedFilters: {
      saleMethod: ['Sale'],
      topLeftLatitude,
      topLeftLongitude: 144,
      bottomRightLatitude: -38,
      bottomRightLongitude: 145,
    },
  })

it('knows a search by its places, in whatever order, and all map areas as one', () => {
  const key = getReminderKey(search([kew, carlton]))
  expect(key).toMatch(/carlton.*kew/)
  expect(getReminderKey(search([carlton, kew]))).toBe(key)
  expect(getReminderKey(search([kew]))).not.toBe(key)
  expect(getReminderKey(area(-37))).toBe(getReminderKey(area(-36)))
})

it('is quiet about a dismissed search for thirty days', () => {
  jest.useFakeTimers({ now: new Date('2026-03-01T00:00:00Z') })
  const stored = new Map<string, string>()
  const storage = {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
    removeItem: (key: string) => stored.delete(key),
  }
  const isReminded = (places: LocationRecord[]) => checkSaveSearchCta(storage, search(places))

  expect(isReminded([kew])).toBe(true)
  dismissSaveSearchCta(storage, search([kew]))
  expect([isReminded([kew]), isReminded([carlton])]).toEqual([false, true])

  jest.setSystemTime(new Date('2026-03-31T00:00:00Z'))
  expect(isReminded([kew])).toBe(true)
  expect(stored.get('saveSearchCtaDismissedUrls')).toBe('{}')

  stored.set('saveSearchCtaDismissedUrls', 'broken')
  expect([isReminded([kew]), stored.size]).toEqual([true, 0])
})
