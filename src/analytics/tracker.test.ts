import type { AnalyticsService } from './analytics-service'

type Hit = Record<string, string>

const minute = 60_000
const atTen = new Date('2026-03-02T10:00:00Z').getTime()

let mockDevice: { trackingId: string | null; appVersion: string }
let hits: Hit[]

jest.mock('#/shell/session', () => ({ getDeviceInformation: async () => mockDevice }))

/** An app that has just been started. */
function startApp() {
  jest.resetModules()
  const { AnalyticsService } =
    require('./analytics-service') as typeof import('./analytics-service')
  const mapper = { transformData: (dimensions = {}) => dimensions }
  const core: AnalyticsService = new AnalyticsService(mapper, { getUser: () => ({ userId: 42 }) })
  return { ...(require('./tracker') as typeof import('./tracker')), core }
}

const at = (minutes: number) => jest.setSystemTime(atTen + minutes * minute)
const told = () => hits.map((hit) => hit.action_name ?? hit.e_a)
const settle = () => jest.advanceTimersByTimeAsync(500)

const page = (title: string, customInformation = {}) => ({
  customUrl: `https://site/${title}`,
  customTitle: title,
  customInformation,
})
const event = (customEventAction: string, others = {}) => ({
  customEventCategory: 'Listings',
  customEventAction,
  ...others,
})

beforeEach(() => {
  jest.useFakeTimers({ now: atTen })
  mockDevice = { trackingId: '0123456789abcdef', appVersion: '4.0.0' }
  hits = []
  global.fetch = jest.fn(async (_url, request) => {
    const { requests } = JSON.parse(request?.body as string) as { requests: string[] }
    hits.push(...requests.map((query) => Object.fromEntries(new URLSearchParams(query))))
    return new Response()
  })
})

afterEach(() => jest.useRealTimers())

test('a page view counts for thirty minutes, then the next event sends it again', async () => {
  const { trackMatomoPageView, trackMatomoEvent } = startApp()
  const expected: string[] = []
  const timetable: [minutes: number, kind: 'view' | 'event', sent: string[]][] = [
    [0, 'view', ['v0']],
    [20, 'view', ['v20']],
    [29, 'view', ['v29']],
    [30, 'event', ['e30']],
    [31, 'event', ['v29', 'e31']],
    [45, 'view', ['v45']],
    [61, 'event', ['e61']],
    [61.001, 'event', ['v45', 'e61.001']],
  ]
  for (const [minutes, kind, sent] of timetable) {
    at(minutes)
    if (kind === 'view') await trackMatomoPageView(page(`v${minutes}`))
    else await trackMatomoEvent(event(`e${minutes}`))
    expected.push(...sent)
  }
  await settle()
  expect(told()).toEqual(expected)
})

test('every hit sets all dimensions, also when two are sent at once', async () => {
  const { trackMatomoPageView, trackMatomoEvent, core } = startApp()
  trackMatomoPageView(
    page('view', {
      dimension1: 7,
      dimension10: 0,
      dimension13: ['House', 'Land'],
      dimension61: 'x',
    }),
  )
  trackMatomoEvent(event('screen', { customInformation: { dimension2: 'BUY' } }))
  core.trackEvent('Listings', 'core', '', '', 'InSearchResult', { state: 'VIC', suburbMul: [] })
  await settle()

  const dimensions = hits.map((hit) =>
    Object.entries(hit).filter(([name]) => name.startsWith('dimension')),
  )
  expect(told()).toEqual(['view', 'screen', 'core'])
  expect(dimensions.map(Object.fromEntries)).toEqual([
    { dimension1: '7', dimension13: 'House,Land', dimension61: '4.0.0' },
    { dimension2: 'BUY', dimension61: '4.0.0' },
    { dimension6: 'VIC', dimension30: '', dimension61: '4.0.0' },
  ])
})

test('a view of the one sender keeps its dimensions when the other sends it again', async () => {
  const { trackMatomoPageView, trackMatomoEvent, core } = startApp()
  await core.trackPageView('results', 'https://site/results', { state: 'VIC' })
  at(31)
  await trackMatomoEvent(event('screen'))
  await trackMatomoPageView(page('listing', { dimension1: 7 }))
  at(62)
  await core.trackEvent('Listings', 'core', '', '', 'InSearchResult')
  await settle()

  expect(told()).toEqual(['results', 'results', 'screen', 'listing', 'listing', 'core'])
  expect(hits[1]).toMatchObject({ dimension6: 'VIC', uid: '42' })
  expect(hits[4]).toMatchObject({ dimension1: '7' })
})

test('an event without an address belongs to the last page view of its sender', async () => {
  const { trackMatomoPageView, trackMatomoEvent, core } = startApp()
  const report = async (url?: string) => {
    await trackMatomoEvent(event('screen', { customUrl: url }))
    await core.trackEvent('Listings', 'core', '', '', 'InSearchResult', {}, url)
  }
  await report()
  await trackMatomoPageView(page('listing'))
  await core.trackPageView('results', 'https://site/results')
  await report('')
  await report('search/listings/map')
  await settle()

  const site = 'http://localhost:8082'
  expect(hits.filter((hit) => hit.e_a).map((hit) => hit.url)).toEqual([
    undefined,
    undefined,
    'https://site/listing',
    'https://site/results',
    'search/listings/map',
    `${site}/search/listings/map`,
  ])
})

test('hits wait for the tracking id, though not for ever', async () => {
  mockDevice.trackingId = null
  const { trackMatomoPageView } = startApp()
  const view = trackMatomoPageView(page('first'))
  await jest.advanceTimersByTimeAsync(1500)
  mockDevice.trackingId = '0123456789abcdef'
  await jest.advanceTimersByTimeAsync(1500)
  await view
  expect(told()).toEqual(['first'])

  mockDevice.trackingId = null
  const lost = startApp().trackMatomoPageView(page('lost'))
  await jest.advanceTimersByTimeAsync(minute)
  await lost
  expect(jest.getTimerCount()).toBe(0)
  expect(told()).toEqual(['first'])
})

test('without a network hits wait and keep their order; a dead tracker disturbs nobody', async () => {
  const { trackMatomoEvent } = startApp()
  const answer = global.fetch
  global.fetch = jest.fn().mockRejectedValue(new TypeError('Network request failed'))
  await trackMatomoEvent(event('first'))
  await settle()
  await trackMatomoEvent(event('second'))
  global.fetch = answer
  await jest.advanceTimersByTimeAsync(minute)
  expect(told()).toEqual(['first', 'second'])
})
