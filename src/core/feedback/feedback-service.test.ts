/*
 * Runs the real `FeedbackService` on an in-memory store, a fake configuration request and a clock
 * that the tests move. The cases cover asking again after a rating or a close, the choice between
 * entries, the matching of patterns and the age of the cached configuration. Whether a page is
 * asked is read from `getConfigForPage`, where `null` means no.
 */
import { FeedbackService } from './feedback-service'
import type { FeedbackConfigEntry } from './records'

const HOUR = 3_600_000
const entry: FeedbackConfigEntry = { id: 7, pagePath: ['/buy/*'], feedbackType: 'stars' }

function setUp(...config: FeedbackConfigEntry[]) {
  // The stored state starts out unreadable, so the tests pass only if that counts as having no
  // state.
  const texts = new Map<string, string>([['feedbackState', 'not JSON']])
  const getFeedbackConfig = jest.fn(async () => config)
  const submit = async () => ({ success: true })
  const service = new FeedbackService(
    { getFeedbackConfig, submitFeedback: submit, submitComment: submit },
    {
      getItem: (key) => texts.get(key) ?? null,
      setItem: (key, value) => texts.set(key, value),
      removeItem: (key) => texts.delete(key),
    },
  )
  const isAsked = async (path: string) => (await service.getConfigForPage(path)) !== null
  return { service, getFeedbackConfig, isAsked }
}

// The fake timers replace `Date` as well, which the service reads for the age of closes and of its
// cache.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// Whether the visitor is asked again on the same page, and on another page of the entry.
it.each([
  ['rated', {}, false, false],
  ['rated', { showFeedbackOnSimilarPages: true }, false, true],
  ['rated', { showFeedbackAgainInSameSession: true }, true, true],
  ['closed', {}, true, true],
  ['closed', { suppressTime: 7200 }, false, true],
  ['closed', { suppressTime: 1800 }, true, true],
  ['closed', { suppressTime: 7200, showFeedbackAgainInSameSession: true }, true, true],
])('an hour after a page was %s with %j', async (what, rules, onSamePage, onOtherPage) => {
  const { service, isAsked } = setUp({ ...entry, ...rules })
  expect(await isAsked('/buy/vic')).toBe(true)

  if (what === 'rated') service.saveFeedbackSubmission(7, '/buy/vic')
  else service.saveFeedbackIgnored(7, '/buy/vic')
  // One hour is 3600 seconds, between the two suppress times of the table: a close with 1800 has
  // run out, one with 7200 still hides the page.
  jest.advanceTimersByTime(HOUR)

  expect([await isAsked('/buy/vic'), await isAsked('/buy/nsw')]).toEqual([onSamePage, onOtherPage])
})

it('leaves the page to its first entry, also when that one is suppressed', async () => {
  // Both entries match `/buy`, and entry 8 has no state that would hide it. The `false` below
  // therefore proves that the search stops at entry 7.
  const { service, isAsked } = setUp(entry, { ...entry, id: 8 })
  service.saveFeedbackSubmission(7, '/buy')
  expect(await isAsked('/buy')).toBe(false)
})

it.each([
  ['/buy', '/buy/vic', false],
  ['/buy/*', '/buy', true],
  ['/buy/*', '/buyer', false],
  ['/property/orbel-home', '/property/', true],
  ['/property/listing-detail', '/property/vic/richmond-3121/12-smith-street-456/', true],
  ['/property/orbel-detail', '/property/vic/richmond-3121/12-smith-street/', true],
  ['/property/*', '/property/vic/richmond-3121/12-smith-street-456/', false],
])('%s on the page %s: %s', async (pattern, path, isMatch) => {
  expect(await setUp({ ...entry, pagePath: [pattern] }).isAsked(path)).toBe(isMatch)
})

it('asks the server every ten minutes, and keeps the old answer when it fails', async () => {
  const { getFeedbackConfig, isAsked } = setUp(entry)
  await isAsked('/buy')
  // A twelfth of an hour is five minutes, within the ten for which the cached answer holds.
  jest.advanceTimersByTime(HOUR / 12)
  await isAsked('/buy')
  expect(getFeedbackConfig).toHaveBeenCalledTimes(1)

  getFeedbackConfig.mockRejectedValue({ status: 500 })
  // The copy is now 65 minutes old, so the server is asked a second time. That request rejects and
  // the old entry still decides.
  jest.advanceTimersByTime(HOUR)
  expect(await isAsked('/buy')).toBe(true)
  expect(getFeedbackConfig).toHaveBeenCalledTimes(2)
})
