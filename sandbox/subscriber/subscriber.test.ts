import { createSandbox } from '../server'

const sandbox = createSandbox()

const send = async (path: string, method: string, body?: object, token = '') => {
  const answer = await sandbox.request(path, {
    method,
    headers: { 'content-type': 'application/json', 'x-kor-brix-token': token },
    body: body && JSON.stringify(body),
  })
  return { status: answer.status, body: await answer.json() }
}

type Item = { id: number; note?: string; subscriberShortlistListingId?: number }

/** Signs an address in and gives the way to ask as this person. */
async function signIn(email: string) {
  const api = (path: string, method = 'GET', body?: object, token?: string) =>
    send(`/api/pubui/mobile/${path}`, method, body, token)
  await api('login/otp/send', 'POST', { email })
  const { code } = (await send(`/sandbox/codes/${email}`, 'GET')).body
  const verified = await api('login/otp/verify', 'POST', { email, otp: code, fName: 'Kim' })
  const { token } = (await api('login', 'POST', { guid: verified.body.data.guid })).body.data
  return async (path: string, method?: string, body?: object) =>
    (await api(path, method, body, token)).body
}

const LISTING = 47191001
const PROJECT = 47190101
const PROJECT_HOME = 47190240

beforeAll(() => {
  jest.spyOn(console, 'info').mockImplementation()
})

test('people keep a shortlist of their own, with notes', async () => {
  const kim = await signIn('kim@example.com')
  const lee = await signIn('lee@example.com')
  const home = { projectId: PROJECT, projectPropertiesId: String(PROJECT_HOME) }
  await kim('subscriber/shortlist-listings', 'POST', { shortlistProperty: String(LISTING) })
  await kim('subscriber/shortlist-listings/', 'POST', { projectId: String(PROJECT) })
  await kim('subscriber/shortlist-listings', 'POST', home)
  const note = {
    note: 'Ask about the roof',
    entityType: 'project',
    projectPropertiesId: PROJECT_HOME,
  }
  const { response } = await kim(`subscriber/shortlist-listings/note/${PROJECT}`, 'PUT', note)

  // The first home comes twice.
  const shortlist = async (person = kim): Promise<Item[]> =>
    (await person('subscriber/shortlist-listings?')).data.onMarketListings.slice(1)
  expect(await shortlist()).toMatchObject([
    { id: PROJECT_HOME, parentId: PROJECT, note: note.note, ...response },
    { id: PROJECT, entityType: 'project' },
    { id: LISTING, entityType: 'listing' },
  ])
  expect(await shortlist(lee)).toEqual([])

  const noteId = response.subscriberShortlistListingId
  await kim(`subscriber/shortlist-listings/note/${noteId}`, 'DELETE', {})
  await kim('subscriber/shortlist-listings', 'DELETE', { projectId: PROJECT })
  const left = await shortlist()
  expect(left.map(({ id, note }) => [id, note])).toEqual([
    [PROJECT_HOME, undefined],
    [LISTING, undefined],
  ])
})

test('a saved search comes back with the names of its places and types, and can fall silent', async () => {
  const kim = await signIn('kim@example.com')
  const search = {
    saleMethod: 'Sale',
    locations: [{ locationId: 4719, locationType: 'suburb', state: 'vic' }],
    propertyTypes: [1],
  }
  const { data } = await kim('subscriber/search-filter/', 'POST', search)
  const silent = { ...search, id: data.id, sendAlert: false, sendFrequency: 'Daily' }
  await kim('subscriber/search-filter/', 'PUT', silent)
  const { filters } = (await kim('subscriber/search-filter/')).data
  expect(filters).toMatchObject([
    {
      id: data.id,
      locations: [{ displayText: 'Richmond, VIC 3121' }],
      propertyTypes: [{ id: 1, name: 'House' }],
      saveSearchUrl: '/for-sale/vic/in-richmond-3121/houses/',
      sendAlert: false,
    },
  ])
})

test('an invited person is a friend from the first sign-in on, for both', async () => {
  const kim = await signIn('kim@example.com')
  await kim('subscriber/invite-friends/send-invitations', 'POST', { emails: ['Mo@example.com'] })
  expect((await kim('subscriber/invite-friends/friends?')).data).toEqual([])
  const mo = await signIn('mo@example.com')
  await mo('subscriber/shortlist-listings', 'POST', { shortlistProperty: String(LISTING) })

  const [friend] = (await kim('subscriber/invite-friends/friends')).data
  const filter = `filterBy%5B%5D=${friend.sfid}`
  const { listings } = (await kim(`subscriber/invite-friends/friends-properties?${filter}`)).data
  expect(listings[0]).toMatchObject({ id: LISTING, friendsInListing: [{ sfid: friend.sfid }] })

  const [other] = (await mo('subscriber/invite-friends/friends')).data
  await mo('subscriber/invite-friends/delete-invitations', 'POST', { friendId: [other.sfid] })
  expect((await kim('subscriber/invite-friends/friends')).data).toEqual([])
})

test('homes whose pages somebody opens are those that they looked at last', async () => {
  const viewed = async (person: Awaited<ReturnType<typeof signIn>>) =>
    (await person('listings/home-page')).data.recentlyViewedListings.map(
      ({ id }: { id: number }) => id,
    )
  const lin = await signIn('lin@example.com')
  for (const id of [LISTING, LISTING + 1, LISTING]) await lin(`listings/${id}`)
  expect(await viewed(lin)).toEqual([LISTING, LISTING + 1])
  expect(await viewed(await signIn('max@example.com'))).toEqual([])
})

test('an account can be given a past that fills every list, and is gone when deleted', async () => {
  const past = (await send('/sandbox/people/ada@example.com/history', 'POST')).body
  const { devices: _, compareGroups: __, ...lists } = past
  expect(Object.values(lists)).not.toContain(0)

  const ada = await signIn('ada@example.com')
  const inbox = (await ada('push-notification/notification-history/?')).data
  expect(new Set(inbox.map((one: { notificationType: string }) => one.notificationType)).size).toBe(
    4,
  )
  for (const { id, notificationType } of inbox) {
    const about = notificationType.includes('search') ? 'search-filter' : 'shortlist-listing'
    const { data } = await ada(`push-notification/${about}/details/${id}`)
    expect(data.listings.length > 1).toBe(notificationType.startsWith('multiple'))
  }
  expect((await ada('listings/home-page')).data.recentlyViewedListings).toHaveLength(past.viewed)

  await ada('subscriber/delete-subscriber/')
  expect(await ada('subscriber/profile/')).toMatchObject({ success: false })
  const again = await signIn('ada@example.com')
  expect((await again('push-notification/notification-history/')).data).toEqual([])
})

test('opting out of all e-mails keeps those about auctions for people without such alerts', async () => {
  const kim = await signIn('kim@example.com')
  const change = async (body: object) => (await kim('subscriber/notifications/', 'PUT', body)).data
  expect(await change({ unsubscribeAll: false })).toMatchObject({
    nglEmail: true,
    auctionResultEmail: false,
  })
  await change({ emailType: 'auctionResultPush', emailValue: true })
  expect(await change({ unsubscribeAll: false })).toMatchObject({ auctionResultEmail: true })
})
