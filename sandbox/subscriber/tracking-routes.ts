import { type Context, Hono } from 'hono'
import { type Home, homeByGnafId } from '../country/homes'
import { trackedHomePage } from '../pages/tracked-home-page'
import { homePage } from '../search/home-page'
import { numberOf, textOf } from '../search/request'
import { nextNumber } from './numbering'
import { readBody, type SignedIn } from './subscribers'
import { MOST_TRACKED, trackedRecord } from './tracked-homes'

const ALREADY_TRACKED =
  "Good news! You're already tracking this home. Check it under the 'My Properties' list."
const TOO_MANY_TRACKED =
  'Follow allows you to track your top 15 properties. Would you like to update your preferences?'

export function trackingRoutes() {
  const routes = new Hono<SignedIn>()

  routes.get('/', (context) => {
    const { articles } = homePage(new URL(context.req.url).origin)
    const result = context.get('subscriber').tracked.map(trackedRecord)
    return context.json({ success: true, data: { result, articles: articles.news } })
  })

  routes.get('/detail-page', (context) => {
    const trackId = numberOf(context.req.query('trackId'))
    const tracked = context.get('subscriber').tracked.find((home) => home.trackId === trackId)
    if (!tracked) return context.json({ success: false, err: 'You do not track this property.' })
    const { origin } = new URL(context.req.url)
    return context.json({ success: true, data: trackedHomePage(tracked, origin) })
  })

  routes.post('/', async (context) => {
    const { gnafId, propertyRelationship } = await readBody(context)
    const home = homeByGnafId(textOf(gnafId))
    if (!home) return context.json({ success: false, message: 'We do not know this address.' })
    const { tracked } = context.get('subscriber')
    if (tracked.some((other) => isSameHome(other.home, home))) {
      return context.json({ success: true, data: ALREADY_TRACKED })
    }
    if (tracked.length >= MOST_TRACKED) {
      return context.json({ success: true, data: TOO_MANY_TRACKED })
    }
    const trackId = nextNumber()
    const relationship = textOf(propertyRelationship)
    tracked.unshift({ trackId, home, relationship, loanBalance: 0 })
    return context.json({ success: true, data: { trackId } })
  })

  routes.delete('/', async (context) => {
    const trackId = numberOf((await readBody(context)).trackId)
    const subscriber = context.get('subscriber')
    const others = subscriber.tracked.filter((home) => home.trackId !== trackId)
    const success = others.length < subscriber.tracked.length
    subscriber.tracked = others
    return context.json({ success })
  })

  return routes
}

/** What the equity calculator was left at, which it starts from the next time. */
export const equityRoute = async (context: Context<SignedIn>) => {
  const { trackId, loanBalance, propertyValue } = await readBody(context)
  const tracked = context
    .get('subscriber')
    .tracked.find((home) => home.trackId === numberOf(trackId))
  if (tracked) {
    tracked.loanBalance = numberOf(loanBalance)
    tracked.propertyValue = numberOf(propertyValue)
  }
  return context.json({ success: tracked !== undefined })
}

const isSameHome = (one: Home, other: Home) =>
  one.place === other.place && one.number === other.number
