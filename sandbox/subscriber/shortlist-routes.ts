import { Hono } from 'hono'
import { joined } from '../country/joined'
import { bodyOf, numberOf, textOf, textsOf } from '../search/request'
import { nextNumber } from './numbering'
import {
  keyOf,
  type SavedItem,
  type Subject,
  savedRecord,
  subjectById,
  subjectInProject,
  subjectRecord,
} from './saved-items'
import { readBody, type SignedIn, type Subscriber, type Subscribers } from './subscribers'

const subjectFrom = ({
  shortlistProperty,
  projectId,
  projectPropertiesId,
}: Record<string, unknown>) =>
  projectId ? subjectInProject(projectId, projectPropertiesId) : subjectById(shortlistProperty)

const NOT_FOUND = { success: false, message: 'This property is no longer available.' }

function save(subscriber: Subscriber, subject: Subject): SavedItem {
  const saved = subscriber.shortlist.find((item) => keyOf(item.subject) === keyOf(subject))
  if (saved) return saved
  const item = { id: nextNumber(), subject, savedAt: new Date().toISOString(), note: '' }
  subscriber.shortlist.unshift(item)
  return item
}

const isSold = ({ subject }: SavedItem) =>
  subject.kind === 'listing' && subject.listing.market === 'sold'

const isEstimate = ({ subject }: SavedItem) => subject.kind === 'estimate'

const idsInProject = ({ subject }: SavedItem) => {
  if (subject.kind === 'project') return [{ projectId: subject.project.id }]
  if (subject.kind !== 'projectHome') return []
  return [{ projectId: subject.project.id, projectPropertiesId: subject.home.id }]
}

const listingIdsOf = ({ subject }: SavedItem) =>
  subject.kind === 'listing' ? [subject.listing.id] : []

const noteOf = ({ note, id }: SavedItem) => ({ note, subscriberShortlistListingId: id })

/** What is marked in search results: the own shortlist, and whose friends have what. */
const marksOf = ({ shortlist }: Subscriber, friends: Subscriber[]) => ({
  listings: shortlist.flatMap((item) => listingIdsOf(item).map((id) => ({ id, ...noteOf(item) }))),
  projects: shortlist.flatMap((item) =>
    idsInProject(item).map((ids) => ({ ...ids, ...noteOf(item) })),
  ),
  seoSlugs: shortlist.filter(isEstimate).map(({ subject }) => keyOf(subject)),
  friendsDetails: friends.map((friend) => ({
    ...friendRecord(friend),
    listings: friend.shortlist.flatMap(listingIdsOf),
    projects: friend.shortlist.flatMap(idsInProject),
  })),
})

const friendRecord = ({ person }: Subscriber) => ({
  sfid: person.subscriberId,
  firstName: person.firstName,
  lastName: person.lastName,
})

/** What several friends saved stands there once, with all their names. */
function itemsOfFriends(friends: Subscriber[]) {
  const found = new Map<number | string, { item: SavedItem; friends: Subscriber[] }>()
  for (const friend of friends) {
    for (const item of friend.shortlist) {
      const same = found.get(keyOf(item.subject))
      if (same) same.friends.push(friend)
      else found.set(keyOf(item.subject), { item, friends: [friend] })
    }
  }
  return [...found.values()].map(({ item, friends }) => ({
    ...subjectRecord(item.subject),
    createdAt: item.savedAt,
    friendsInListing: friends.map(friendRecord),
  }))
}

export function shortlistRoutes(subscribers: Subscribers) {
  const routes = new Hono<SignedIn>()

  routes.get('/shortlist-listings', (context) => {
    const subscriber = context.get('subscriber')
    const { shortlist } = subscriber
    const onMarket = shortlist.filter((item) => !isSold(item) && !isEstimate(item))
    return context.json({
      success: true,
      data: {
        onMarketListings: joined(onMarket).map(savedRecord),
        soldListings: shortlist.filter(isSold).map(savedRecord),
        orbelProperties: shortlist.filter(isEstimate).map(savedRecord),
        friendsCount: subscribers.friendsOf(subscriber).length,
      },
    })
  })

  routes.post('/shortlist-listings', async (context) => {
    const subject = subjectFrom(await readBody(context))
    if (!subject) return context.json(NOT_FOUND)
    save(context.get('subscriber'), subject)
    return context.json({
      success: true,
      message: 'The listing has been added to your shortlist.',
    })
  })

  routes.delete('/shortlist-listings', async (context) => {
    const subject = subjectFrom(await readBody(context))
    if (!subject) return context.json(NOT_FOUND)
    const subscriber = context.get('subscriber')
    subscriber.shortlist = subscriber.shortlist.filter(
      (item) => keyOf(item.subject) !== keyOf(subject),
    )
    return context.json({
      success: true,
      message: 'The listing has been removed from your shortlist.',
    })
  })

  routes.get('/shortlist-listings/subscriber-friends-with-listings', (context) => {
    const subscriber = context.get('subscriber')
    const shortListings = marksOf(subscriber, subscribers.friendsOf(subscriber))
    return context.json({ success: true, data: { shortListings } })
  })

  // A note is put to a property, which is thereby shortlisted, and deleted by its own number.
  routes.put('/shortlist-listings/note/:propertyId', async (context) => {
    const { note, entityType, projectPropertiesId } = await readBody(context)
    const id = context.req.param('propertyId')
    const subject =
      entityType === 'project' ? subjectInProject(id, projectPropertiesId) : subjectById(id)
    if (!subject) return context.json(NOT_FOUND)
    if (!textOf(note)) return context.json({ success: false, message: 'The note is empty.' })
    const item = save(context.get('subscriber'), subject)
    item.note = textOf(note)
    return context.json({ success: true, response: { subscriberShortlistListingId: item.id } })
  })

  routes.delete('/shortlist-listings/note/:noteId', (context) => {
    const id = numberOf(context.req.param('noteId'))
    const item = context.get('subscriber').shortlist.find((candidate) => candidate.id === id)
    if (!item?.note) return context.json({ success: false, message: 'There is no such note.' })
    item.note = ''
    return context.json({ success: true })
  })

  return routes
}

export function friendRoutes(subscribers: Subscribers) {
  const routes = new Hono<SignedIn>()

  routes.get('/friends', (context) => {
    const friends = subscribers.friendsOf(context.get('subscriber'))
    return context.json({ success: true, data: friends.map(friendRecord) })
  })

  routes.get('/friends-properties', (context) => {
    const wanted = (context.req.queries('filterBy[]') ?? []).map(Number)
    const friends = subscribers
      .friendsOf(context.get('subscriber'))
      .filter(({ person }) => !wanted.length || wanted.includes(person.subscriberId))
    return context.json({
      success: true,
      data: { listings: joined(itemsOfFriends(friends)), orbelProperty: [] },
    })
  })

  routes.post('/send-invitations', async (context) => {
    const emails = textsOf((await readBody(context)).emails)
    const { person } = context.get('subscriber')
    for (const email of emails) subscribers.invite(person, email)
    return context.json({ success: emails.length > 0, data: { emails } })
  })

  routes.post('/delete-invitations', async (context) => {
    const { friendId } = bodyOf(await readBody(context))
    const ids = (Array.isArray(friendId) ? friendId : [friendId]).map(numberOf)
    const subscriber = context.get('subscriber')
    const friends = subscribers
      .friendsOf(subscriber)
      .filter(({ person }) => ids.includes(person.subscriberId))
    for (const { person } of friends) subscribers.unfriend(subscriber.person, person)
    return context.json({ success: friends.length > 0 })
  })

  return routes
}
