import { PrivacyOptInUseCase } from './privacy-opt-in'

const KEY = '__halvo_consentInfo'
const email = 'ann@example.com'
const now = new Date('2026-08-20T10:00:00+10:00')

const daysAgo = (days: number) => {
  const time = new Date(now)
  time.setDate(time.getDate() - days)
  return time.toISOString()
}

function setUp(stored: object | string | undefined, isLoggedIn = false) {
  const text = typeof stored === 'object' ? JSON.stringify(stored) : (stored ?? '')
  const texts = new Map([[KEY, text]])
  const updateNotificationSettings = jest.fn(() => Promise.reject({ status: 500 }))
  const useCase = new PrivacyOptInUseCase(
    { getItem: (key) => texts.get(key) || null, setItem: (key, value) => texts.set(key, value) },
    { isLoggedIn: () => isLoggedIn },
    { updateNotificationSettings },
  )
  return { useCase, updateNotificationSettings, read: () => JSON.parse(texts.get(KEY) || '{}') }
}

beforeAll(() => jest.useFakeTimers({ now }))
afterAll(() => jest.useRealTimers())

const held = { email, time: daysAgo(29), hasConsent: true }

// The typed e-mail, what the form shows before and after sending, and whether the period restarts.
it.each([
  ['nothing stored', undefined, email, true, true, true],
  ['text that does not parse', '{"email":', email, true, true, true],
  ['held', held, email, false, false, false],
  ['held without a time', { email, hasConsent: true }, email, false, false, false],
  ['expired', { ...held, time: daysAgo(30) }, email, true, true, true],
  ['withdrawn', { ...held, hasConsent: false }, email, true, true, false],
  ['from the account settings alone', { hasConsent: true }, email, true, true, true],
  ['another case of the e-mail', held, 'Ann@example.com', true, true, true],
  ['no e-mail typed yet', held, '', false, true, true],
])('consent: %s', (_, stored, typed, showDisclaimer, showPreferenceCenterLink, restarts) => {
  const { useCase, read } = setUp(stored)

  expect(useCase.execute({ email: typed, isEnquirySubmitted: false })).toEqual({
    showDisclaimer,
    showPreferenceCenterLink: false,
  })
  expect(useCase.execute({ email: typed, isEnquirySubmitted: true })).toEqual({
    showDisclaimer: false,
    showPreferenceCenterLink,
  })
  const begun = { email: typed, time: now.toISOString() }
  expect(read()).toEqual({ ...(restarts ? begun : (stored as object)), hasConsent: true })
})

it.each([true, false])('opts in on the server once an enquiry is sent (signed in: %s)', (isIn) => {
  const { useCase, updateNotificationSettings } = setUp(undefined, isIn)
  useCase.execute({ email, isEnquirySubmitted: false })
  expect(updateNotificationSettings).not.toHaveBeenCalled()
  useCase.execute({ email, isEnquirySubmitted: true })
  expect(updateNotificationSettings.mock.calls).toEqual(isIn ? [[{ optIn: true }]] : [])
})
