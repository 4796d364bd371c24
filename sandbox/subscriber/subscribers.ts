import type { Context } from 'hono'
import type { People, Person } from '../account/people'
import type { Place } from '../country/places'
import { bodyOf } from '../search/request'
import { type Enquiries, noEnquiries } from './enquiries'
import type { Finances } from './finances'
import type { Notification } from './notifications'
import { newProfile, type Profile } from './profile'
import type { SavedItem, Subject } from './saved-items'
import type { SavedSearch } from './saved-searches'
import { newSettings, type Settings } from './settings'
import type { TrackedHome } from './tracked-homes'

export type Device = { deviceId: string; platform: string; fromWhere: string }

/** Everything that is kept for one person. Lists begin with the latest. */
export type Subscriber = {
  person: Person
  profile: Profile
  settings: Settings
  shortlist: SavedItem[]
  viewed: Subject[]
  searches: SavedSearch[]
  auctionSuburbs: Place[]
  notifications: Notification[]
  /** Where pushes would go. */
  devices: Device[]
  enquiries: Enquiries
  compareGroups: (Record<string, unknown> & { id: number })[]
  tracked: TrackedHome[]
  finances: Finances
}

const newSubscriber = (person: Person): Subscriber => ({
  person,
  profile: newProfile(),
  settings: newSettings(),
  shortlist: [],
  viewed: [],
  searches: [],
  auctionSuburbs: [],
  notifications: [],
  devices: [],
  enquiries: noEnquiries(),
  compareGroups: [],
  tracked: [],
  finances: {},
})

export function createSubscribers(people: People) {
  const kept = new Map<Person, Subscriber>()
  let invitations: { from: Person; email: string }[] = []

  const of = (person: Person) => {
    const subscriber = kept.get(person) ?? newSubscriber(person)
    kept.set(person, subscriber)
    return subscriber
  }

  const isBetween =
    (one: Person, other: Person) => (invitation: { from: Person; email: string }) => {
      const invited = people.byEmail(invitation.email)
      return (
        (invitation.from === one && invited === other) ||
        (invitation.from === other && invited === one)
      )
    }

  return {
    of,

    bySession: (token: string | undefined) => {
      const person = people.personOf(token)
      return person && of(person)
    },

    /** An invited person counts as a friend from the first sign-in on. */
    invite(from: Person, email: string) {
      invitations.push({ from, email })
    },

    friendsOf({ person }: Subscriber): Subscriber[] {
      const friends = invitations.flatMap(({ from, email }) => {
        const invited = people.byEmail(email)
        if (!invited || invited === from) return []
        return from === person ? [invited] : invited === person ? [from] : []
      })
      return [...new Set(friends)].map(of)
    },

    unfriend(one: Person, other: Person) {
      const joins = isBetween(one, other)
      invitations = invitations.filter((invitation) => !joins(invitation))
    },

    forget(person: Person) {
      kept.delete(person)
      invitations = invitations.filter(({ from }) => from !== person)
    },
  }
}

export type Subscribers = ReturnType<typeof createSubscribers>

/** What routes for signed-in people find in their context. */
export type SignedIn = { Variables: { subscriber: Subscriber } }

/** An empty or unreadable body asks for nothing. */
export const readBody = async (context: Context) =>
  bodyOf(await context.req.json<unknown>().catch(() => undefined))
