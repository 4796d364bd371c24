import type { InternalAxiosRequestConfig } from 'axios'
import { apiConstants } from './configuration'
import { ConfigService, RestHttpService } from './core-http'
import { baseUrl } from './endpoints'
import { NavigationService } from './navigation'
import { get, post, put, remove } from './requests'
import { RouteNames } from './routes'
import { getUserToken, provideSignOut, setUserToken } from './session'
import { PERSONAL_KEYS } from './session-keys'
import { provideStore } from './store'
import { checkAppUpdateAvailable } from './store-version'
import { openToastHost, type Toast } from './toasts'

type Sent = InternalAxiosRequestConfig
type Reply = { status: number; data?: unknown } | undefined

const mockServer: { reply: Reply; delay?: number; sent: Sent[] } = { reply: undefined, sent: [] }

jest.mock('axios', () => {
  const axios = jest.requireActual('axios')
  axios.defaults.adapter = async (config: Sent) => {
    mockServer.sent.push(config)
    const { reply, delay } = mockServer
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay))
    if (!reply) throw new axios.AxiosError('Network Error')
    const response = { ...reply, config, headers: {}, statusText: '' }
    if (config.validateStatus?.(reply.status)) return response
    throw new axios.AxiosError('Refused', undefined, config, undefined, response)
  }
  return axios
})

const mockSteps: string[] = []
const mockStep = (name: string) => () => {
  mockSteps.push(name)
}

jest.mock('#/platform/cookies', () => ({
  getCookies: async () => ({}),
  clearCookies: async () => mockStep('forget cookies')(),
}))
jest.mock('#/platform/async-store', () => ({
  asyncStore: {
    removeMany: async (keys: string[]) => {
      mockStep(`remove ${keys}`)()
      throw new Error('The device refuses')
    },
  },
}))
jest.mock('#/platform/sync-store', () => ({
  syncStore: { remove: (key: string) => mockStep(`remove ${key}`)() },
}))
jest.mock('./error-log', () => ({ logError: jest.fn() }))

const address = `${baseUrl}listings/7`
const core = new RestHttpService(new ConfigService())
const toasts: Toast[] = []
let loginToken = ''

provideStore({
  getState: () => ({ login: { profile: { token: loginToken } } }),
  dispatch: ({ type, payload }: { type: string; payload: unknown }) => {
    if (type === 'splash/finishLoading') mockStep(`show ${payload}`)()
  },
} as unknown as Parameters<typeof provideStore>[0])

provideSignOut({
  resetLogin: mockStep('reset login'),
  clearTrackerUser: mockStep('clear tracker user'),
  clearQueries: mockStep('clear queries'),
  clearNotifications: mockStep('clear notifications'),
})
openToastHost((toast) => toasts.push(toast), false)

const show = (name: string) =>
  jest
    .spyOn(NavigationService, 'getCurrentRoute')
    .mockReturnValue({ key: name, name } as ReturnType<typeof NavigationService.getCurrentRoute>)

beforeEach(() => {
  jest.useFakeTimers()
  mockServer.sent.length = toasts.length = mockSteps.length = 0
  mockServer.reply = { status: 200, data: {} }
  mockServer.delay = undefined
  show(RouteNames.listingDetails)
  loginToken = 'stored'
  setUserToken('')
  jest.spyOn(NavigationService, 'canGoBack').mockReturnValue(true)
  jest.spyOn(NavigationService, 'goBack').mockImplementation(mockStep('back'))
})

afterEach(() => {
  jest.runAllTimers()
})

test.each([200, 201])('%i gives the answer and says nothing', async (status) => {
  mockServer.reply = { status, data: { Version: '4.0.0' } }
  expect(await get(address)).toEqual({ data: { Version: '4.0.0' }, status })
  expect(toasts).toEqual([])
})

test.each`
  status       | text                                           | isSuccess | steps
  ${204}       | ${'Request successful. No additional content'} | ${true}   | ${[]}
  ${301}       | ${'Something went wrong, please try again!'}   | ${false}  | ${['back']}
  ${400}       | ${'the message'}                               | ${false}  | ${[]}
  ${403}       | ${"You don't have permission"}                 | ${false}  | ${[]}
  ${404}       | ${"The resource you're looking for"}           | ${false}  | ${['back']}
  ${409}       | ${'Something went wrong, please try again!'}   | ${false}  | ${[]}
  ${500}       | ${'Something went wrong, please try again!'}   | ${false}  | ${['back']}
  ${504}       | ${'The server is taking too long to respond.'} | ${false}  | ${[]}
  ${520}       | ${'Something went wrong, please try again!'}   | ${false}  | ${[]}
  ${undefined} | ${'Invalid request, please try again!'}        | ${false}  | ${[]}
`('a request that ends with $status', async ({ status, text, isSuccess, steps }) => {
  mockServer.reply = status && { status, data: { message: 'the message' } }
  for (const request of [() => get(address), () => remove(address, {})]) {
    await expect(request()).rejects.toEqual({ status: status ?? 400 })
  }
  expect(toasts).toEqual([
    { message: expect.stringContaining(text), isSuccess, isToastBlue: false },
  ])
  expect(mockSteps).toEqual(steps)
})

test.each([301, 401, 404, 500])(
  'a partner that answers %i is told of and no more',
  async (status) => {
    mockServer.reply = { status }
    await expect(post('https://partner.test/offer', {})).rejects.toEqual({ status })
    expect([toasts.length, mockSteps]).toEqual([1, []])
  },
)

test.each<[string, () => Promise<unknown>, string[]]>([
  ['the load of the page, by the core', () => core.get({ path: 'listings/7' }), ['back']],
  ['a side request', () => get(`${baseUrl}partner-disclaimer`), []],
  ['a send', () => core.post({ path: 'enquiry/listing-contact-agent' }), []],
  ['the load of another page', () => get(`${baseUrl}profile/suburb-page`), []],
  ['a second load', () => Promise.all([get(address), get(address)]), []],
  [
    'the load of a page left',
    () => Promise.all([get(address), Promise.resolve(RouteNames.myProfile).then(show)]),
    [],
  ],
])(
  'a failure of %s is told of, and steps back only when the page cannot open',
  async (_, send, steps) => {
    mockServer.reply = { status: 500 }
    await expect(send()).rejects.toEqual({ status: 500 })
    expect([toasts.length, mockSteps]).toEqual([1, steps])
  },
)

test('results stay open when they are given another place, and its search fails', async () => {
  const search = () => core.post({ path: 'listings/search-result-page/listings-by-bbox' })
  show(RouteNames.listingSearch)
  mockServer.reply = { status: 200, data: {} }
  await search()
  show(RouteNames.listingSearch)
  mockServer.reply = { status: 500 }
  await expect(search()).rejects.toEqual({ status: 500 })
  expect([toasts.length, mockSteps]).toEqual([1, []])
})

test.each([200, 401, 500])('a late %i for an ended session reaches nobody', async (status) => {
  Object.assign(mockServer, { reply: { status, data: {} }, delay: 1000 })
  const settled = jest.fn()
  get(address).then(settled, settled)
  core.put({ path: 'subscriber/notifications/' }).then(settled, settled)
  loginToken = 'of the next user'
  put(address, {}, { 'x-kor-brix-token': 'stored' }).then(settled, settled)
  await jest.advanceTimersByTimeAsync(1000)
  expect([settled.mock.calls, toasts, mockSteps]).toEqual([[], [], []])
})

test('the version request is given up at its limit, without a word', async () => {
  Object.assign(mockServer, { reply: { status: 500 }, delay: 4001 })
  const answer = checkAppUpdateAvailable()
  await jest.advanceTimersByTimeAsync(4001)
  expect([await answer, mockServer.sent[0]?.signal?.aborted]).toEqual([undefined, true])
  expect([toasts, mockSteps]).toEqual([[], []])
})

test.each(['{"success": tr', '<html>Sign in to this network'])('%s is no answer', async (data) => {
  mockServer.reply = { status: 200, data }
  await expect(get(address)).rejects.toEqual({ status: 502 })
  expect([toasts[0]?.message, mockSteps]).toEqual(['Something went wrong, please try again!', []])
})

test('a missing page leaves the screen of somebody signed out alone', async () => {
  loginToken = ''
  mockServer.reply = { status: 404 }
  await expect(get(address)).rejects.toEqual({ status: 404 })
  expect(mockSteps).toEqual([])
})

test('a refused session ends once the failure before it has been shown for a while', async () => {
  setUserToken('in memory')
  mockServer.reply = { status: 500 }
  await expect(get(address)).rejects.toEqual({ status: 500 })
  mockSteps.length = 0

  mockServer.reply = { status: 401 }
  jest.advanceTimersByTime(1999)
  await expect(get(address)).rejects.toEqual({ status: 401 })
  expect([toasts.length, mockSteps, getUserToken()]).toEqual([1, [], 'in memory'])

  jest.advanceTimersByTime(1)
  await expect(get(address)).rejects.toEqual({ status: 401 })
  await jest.advanceTimersByTimeAsync(0)
  expect(toasts[1]?.message).toBe('You are no longer logged in, please login again!')
  expect(mockSteps).toEqual([
    'reset login',
    'clear tracker user',
    'show auth',
    'remove userEmail,token,subscriberID,isLoggedIn',
    ...PERSONAL_KEYS.map((key) => `remove ${key}`),
    'forget cookies',
    'clear queries',
    'clear notifications',
  ])
  expect(getUserToken()).toBe('')
})

test('reading prefers the token in memory, changes take the stored one or none', async () => {
  setUserToken('in memory')
  get(address)
  post(address, {})
  put(address, {})
  remove(address, { id: 7 })
  await jest.advanceTimersByTimeAsync(0)
  expect(mockServer.sent.map(({ headers }) => headers.get('brix-token') ?? null)).toEqual([
    'in memory',
    'stored',
    null,
    null,
  ])
  expect(mockServer.sent[3]?.data).toBe('{"id":7}')
})

test.each([
  [undefined, ''],
  [{}, '?'],
  ['a=b c', '?a=b c'],
  [{ pageType: 'a&b', page: 2, state: undefined }, '?pageType=a%26b&page=2'],
])('the query %j', async (query, expected) => {
  await get(address, query)
  expect(mockServer.sent[0]?.url).toBe(address + expected)
})

test.each([
  ['the back end', address, true],
  ['a host that only begins alike', `${apiConstants.brixApiUrl}.other.test/api`, false],
  ['the address as a user name', `${apiConstants.brixApiUrl}@other.test/api`, false],
  ['a partner', 'https://partner.test/v1/referrer/resolve', false],
])('token and API key for %s', async (_, target, isOwn) => {
  await post(
    target,
    {},
    { Authorization: 'api_key 1', 'x-kor-brix-token': 'stored', 'x-kor-apikey': '' },
  )
  const headers = mockServer.sent[0]?.headers
  expect(headers?.get('Authorization')).toBe('api_key 1')
  const secrets = ['brix-token', 'x-kor-brix-token', 'X-KOR-APIKEY'].map((name) =>
    headers?.get(name),
  )
  expect(secrets).toEqual(
    isOwn ? ['stored', 'stored', apiConstants.brixApiKey] : [undefined, undefined, undefined],
  )
  expect(Object.keys(headers ?? {}).some((name) => name.startsWith('x-mob-app'))).toBe(isOwn)
})
