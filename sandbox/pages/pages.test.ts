/*
 * Sends requests to the sandbox and checks that its pages, searches, calendar files and sign-in
 * fit together. Requests go straight to the sandbox object through its request method. Links from
 * the list of examples are read with the app's own URL service, so the tests also show that the
 * app can understand them. Searches are checked against what other answers have announced, such as
 * the number of visits on a day.
 */
import { UrlService } from '#/urls'
import { createSandbox } from '../server'

const sandbox = createSandbox()

/**
 * Any body makes the request a POST, even an empty object, while leaving it out makes a GET.
 * Answers that are not JSON, such as calendar files, come back as text.
 */
async function ask(path: string, body?: object, headers: Record<string, string> = {}) {
  const answer = await sandbox.request(path, {
    method: body ? 'POST' : 'GET',
    headers,
    body: body && JSON.stringify(body),
  })
  return answer.headers.get('content-type')?.includes('json') ? answer.json() : answer.text()
}

const api = (path: string, body?: object, headers?: Record<string, string>) =>
  ask(`/api/pubui/mobile/${path}`, body, headers)

type Links = Record<string, string>

const idOf = (link = '') => UrlService.ListingDetail.getDataFromListingDetailUrl(link)?.listingId

test('each example of a listing opens as what it is called', async () => {
  const { listings }: { listings: Links } = await ask('/sandbox/examples')
  // The names must match the keys of the examples exactly. Only the fields given here are
  // compared; others in the answer are ignored.
  const expected: [string, object][] = [
    ['sale', { status: 'On Market', saleMethod: 'Sale', auction: {} }],
    ['auction', { saleMethod: 'Auction', auction: { date: expect.any(String) } }],
    ['lease', { saleMethod: 'Lease', availableAt: expect.any(String) }],
    ['sold, with estimate', { status: 'Sold', orbelUrl: expect.any(String) }],
    ['hidden street', { isStreetHidden: true, streetAddress: '' }],
    ['withdrawn', { withdrawnOrLeasedDetails: { status: 'Withdrawn' } }],
    ['leased', { withdrawnOrLeasedDetails: { status: 'Leased' } }],
    ['coming soon', { status: 'Coming Soon' }],
    ['energy score', { homeEnergyScore: { score: expect.any(Number) } }],
    ['Basic rank', { rank: 'Basic' }],
    ['tagged "Over budget"', { affordabilityTag: 'Over budget' }],
  ]
  for (const [name, fields] of expected) {
    expect((await api(`listings/${idOf(listings[name])}`)).data).toMatchObject(fields)
  }
  // A listing that does not exist is answered with null as its data, and the answer is still JSON.
  expect((await api(`listings/${idOf(listings['dead link'])}`)).data).toBeNull()
})

test('examples of other pages can be read by the app and find something', async () => {
  const { projects, searches }: { projects: Links; searches: Links } =
    await ask('/sandbox/examples')
  const home = UrlService.ProjectDetail.getDataFromProjectChildDetailUrl(
    projects['a home of it'] ?? '',
  )
  // The same fields from the link serve both requests below. Their values are turned into strings,
  // as a query holds nothing else.
  const query = new URLSearchParams(
    Object.entries(home ?? {}).map(([name, value]) => [name, String(value)]),
  )
  const [parent, child] = [
    (await api(`project/detail?${query}`)).data,
    (await api(`project/detail/child?${query}`)).data,
  ]
  // The home must keep its own id although its page is built on top of the page of its
  // development.
  expect(child).toMatchObject({ id: home?.id, projectId: parent.id, parentTitle: parent.title })

  const counts = [
    ['suburb with three homes', 3],
    ['suburb with none', 0],
  ] as const
  for (const [name, count] of counts) {
    const search = UrlService.ListingSr.getDataFromListingSrUrl(searches[name] ?? '')
    // Homes of suburbs around would be counted as well without this, and the expected numbers hold
    // for the suburb alone.
    const body = { ...search, includeSurrounding: false }
    const { data } = await api('listings/search-result-page/listings-by-location', body)
    expect(data.pinsTotal).toBe(count)
  }
})

type Days = { date: string; inspections?: number; auctions?: number }[]

test.each([
  ['inspections', 'inspectionStartAt', 'inspectionStart'],
  ['auctions', 'auctionAt', 'auctionAt'],
] as const)('a day has as many %s as it was announced with', async (kind, asked, shown) => {
  const richmond = { state: 'vic', suburbName: 'richmond', postcode: '3121' }
  const dayPage = async (more: object) =>
    (await api(`listings/${kind}/search-result-page`, { size: 20, locations: [richmond], ...more }))
      .data
  const first = await dayPage({ page: 1 })
  const days: Days = first[`${kind}ByDate`]
  expect(days.length).toBeGreaterThan(6)
  // Takes the day with the highest count, the earlier in the list if two are equal. A day without
  // a count is taken as 0.
  const busy = days.reduce((a, b) => ((b[kind] ?? 0) > (a[kind] ?? 0) ? b : a))
  const day = busy.date.slice(0, 10)
  const second = await dayPage({ page: 2, [asked]: day })
  // Compares the total and not the length of the data, because a page holds at most the 20 items
  // asked for.
  expect(second.listings.total).toBe(busy[kind])
  const moments = second.listings.data.map((item: Record<string, string>) => item[shown])
  expect(moments.every((moment: string) => moment.startsWith(day))).toBe(true)
  // Sorts a copy, since sort works in place and would otherwise compare the list with itself.
  expect(moments).toEqual([...moments].sort())
})

test('a calendar file holds the time on the clocks of the state', async () => {
  const { data } = await api('listings/search-result-page/listings-by-location', {
    locations: [{ state: 'wa', city: 'Perth' }],
  })
  // 600 and 630 are minutes after midnight, so the visit starts at 10:00 in Perth. That is eight
  // hours ahead of UTC, hence 02:00 in the file.
  const path = `/api/pubui/calendar/inspection/${data.pins[0].id}/2025-01-11/600-630.ics`
  expect(await ask(path)).toContain('DTSTART:20250111T020000Z')
})

test('a person with savings sees what each home means for them', async () => {
  jest.spyOn(console, 'info').mockImplementation()
  const email = 'ada@example.com'
  // The steps up to the token depend on their order: a code exists only once it was sent,
  // verifying it gives the guid, and the guid is exchanged for the token.
  await ask(`/sandbox/people/${email}/history`, {})
  await api('login/otp/send', { email })
  const { code } = await ask(`/sandbox/codes/${email}`)
  const { guid } = (await api('login/otp/verify', { email, otp: code })).data
  const { token } = (await api('login', { guid })).data
  const search = { locations: [{ state: 'vic', suburbName: 'richmond' }], sort: 'price-desc' }
  const path = 'listings/search-result-page/listings-by-location'
  // Relies on the search being sorted by falling price, so the first match is the dearest. Entries
  // of other kinds, or not on the market, are passed over.
  const tagOfDearest = async (headers = {}) =>
    (await api(path, search, headers)).data.listings.find(
      ({ status, entityType }: Links) => status === 'On Market' && entityType === 'listing',
    ).affordabilityTag
  // Both searches are the same but for the token, so the tag can only come from what is known
  // about the person.
  expect(await tagOfDearest()).toBeUndefined()
  expect(await tagOfDearest({ 'brix-token': token })).toBe('Over budget')
})

test('the front page of the new developments names some', async () => {
  const { success, data } = await api('project/home')
  expect(success).toBe(true)
  expect(data.projects[0]).toMatchObject({ projectSlug: expect.any(String) })
})
