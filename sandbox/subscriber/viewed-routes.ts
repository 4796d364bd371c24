import { Hono, type MiddlewareHandler } from 'hono'
import { tokenOf } from '../account/routes'
import { bodyOf } from '../search/request'
import { keyOf, type Subject, subjectById, subjectInProject, subjectRecord } from './saved-items'
import type { SignedIn, Subscriber, Subscribers } from './subscribers'
import { estimateSummary } from './tracked-homes'

const MOST_VIEWED = 20

function viewedFrom(entry: unknown) {
  const { listingId, projectId, seoSlug } = bodyOf(entry)
  return projectId ? subjectInProject(projectId, undefined) : subjectById(listingId || seoSlug)
}

const viewedRecord = (subject: Subject) =>
  subject.kind === 'estimate' ? estimateSummary(subject.home) : subjectRecord(subject)

/** A page that somebody opens counts as looked at, like the homes that the app reports itself. */
export function noteViewed(subscriber: Subscriber | undefined, subject: Subject) {
  if (!subscriber) return
  const others = subscriber.viewed.filter((other) => keyOf(other) !== keyOf(subject))
  subscriber.viewed = [subject, ...others].slice(0, MOST_VIEWED)
}

export function viewedRoutes() {
  const routes = new Hono<SignedIn>()
  routes.post('/', async (context) => {
    const entries = await context.req.json<unknown>().catch(() => [])
    const subscriber = context.get('subscriber')
    for (const subject of (Array.isArray(entries) ? entries : []).map(viewedFrom)) {
      if (subject) noteViewed(subscriber, subject)
    }
    return context.json({ success: true })
  })
  return routes
}

/** The home page is the same for everybody but for what a signed-in person looked at last. */
export const withViewed =
  (subscribers: Subscribers): MiddlewareHandler =>
  async (context, next) => {
    await next()
    const subscriber = subscribers.bySession(tokenOf(context))
    if (!subscriber?.viewed.length || !context.res.ok) return
    const { data, ...answer } = bodyOf(await context.res.json())
    const recentlyViewedListings = subscriber.viewed.map(viewedRecord)
    context.res = Response.json(
      { ...answer, data: { ...bodyOf(data), recentlyViewedListings } },
      { headers: context.res.headers },
    )
  }
