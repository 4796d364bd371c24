import { Hono } from 'hono'
import { placeById } from '../country/places'
import { suburbRecord } from '../search/location-record'
import { numberOf, textOf } from '../search/request'
import { inboxRecord, notificationDetail } from './notifications'
import { searchFrom } from './saved-searches'
import { readBody, type SignedIn, type Subscriber } from './subscribers'

const MOST_AUCTION_SUBURBS = 10

function suburbsFrom(ids: unknown) {
  if (!Array.isArray(ids)) return undefined
  return ids.flatMap((id) => placeById(numberOf(id)) ?? [])
}

function setAuctionSuburbs(subscriber: Subscriber, suburbs: Subscriber['auctionSuburbs']) {
  const chosen = [...new Set(suburbs)]
  if (chosen.length > MOST_AUCTION_SUBURBS) {
    return { success: false, message: `You can choose up to ${MOST_AUCTION_SUBURBS} suburbs.` }
  }
  subscriber.auctionSuburbs = chosen
  if (chosen.length) subscriber.settings.isAuctionAlertSet = true
  return { success: true }
}

/** Saved searches and the suburbs whose auction results a person follows. */
export function savedSearchRoutes() {
  const routes = new Hono<SignedIn>()

  routes.get('/search-filter', (context) => {
    const { searches, auctionSuburbs } = context.get('subscriber')
    const subAucResults = auctionSuburbs.map(suburbRecord)
    return context.json({ success: true, data: { filters: searches, subAucResults } })
  })

  routes.post('/search-filter', async (context) => {
    const { id: _, ...body } = await readBody(context)
    const search = searchFrom(body)
    if (!search) return context.json({ success: false, message: 'Please choose a location.' })
    context.get('subscriber').searches.unshift(search)
    return context.json({ success: true, message: 'The search has been saved.', data: search })
  })

  routes.put('/search-filter', async (context) => {
    const body = await readBody(context)
    const { searches } = context.get('subscriber')
    const index = searches.findIndex(({ id }) => id === numberOf(body.id))
    const search = searchFrom(body)
    if (index < 0 || !search) {
      return context.json({ success: false, data: 'This search is no longer saved.' })
    }
    searches[index] = search
    return context.json({ success: true })
  })

  routes.delete('/search-filter', async (context) => {
    const id = numberOf((await readBody(context)).id)
    const subscriber = context.get('subscriber')
    const others = subscriber.searches.filter((search) => search.id !== id)
    const success = others.length < subscriber.searches.length
    subscriber.searches = others
    return context.json({ success })
  })

  routes.post('/suburb-auction-results', async (context) => {
    const subscriber = context.get('subscriber')
    const added = suburbsFrom((await readBody(context)).suburbs) ?? []
    return context.json(
      added.length
        ? setAuctionSuburbs(subscriber, [...subscriber.auctionSuburbs, ...added])
        : { success: false, message: 'Please choose a suburb.' },
    )
  })

  routes.put('/suburb-auction-results', async (context) => {
    const suburbs = suburbsFrom((await readBody(context)).suburbs)
    return context.json(
      suburbs ? setAuctionSuburbs(context.get('subscriber'), suburbs) : { success: false },
    )
  })

  return routes
}

/** The inbox, and the devices that pushes would go to. */
export function notificationRoutes() {
  const routes = new Hono<SignedIn>()

  const withoutDevice = ({ devices }: Subscriber, deviceId: string) =>
    devices.filter((device) => device.deviceId !== deviceId)

  routes.post('/register-device', async (context) => {
    const body = await readBody(context)
    const subscriber = context.get('subscriber')
    const device = {
      deviceId: textOf(body.deviceId),
      platform: textOf(body.platform),
      fromWhere: textOf(body.fromWhere),
    }
    subscriber.devices = [...withoutDevice(subscriber, device.deviceId), device]
    return context.json({ success: true })
  })

  routes.post('/logout-device', (context) => {
    const subscriber = context.get('subscriber')
    subscriber.devices = withoutDevice(subscriber, context.req.query('deviceId') ?? '')
    return context.json({ success: true })
  })

  routes.get('/notification-history', (context) =>
    context.json({ success: true, data: context.get('subscriber').notifications.map(inboxRecord) }),
  )

  routes.get('/:about{search-filter|shortlist-listing}/details/:id', (context) => {
    const { about, id } = context.req.param()
    const notification = context
      .get('subscriber')
      .notifications.find(
        (one) => one.id === id && about.startsWith(one.search ? 'search' : 'short'),
      )
    if (!notification) return context.json({ success: false, message: 'Not found', data: null })
    notification.readAt ??= new Date().toISOString()
    return context.json({ success: true, data: notificationDetail(notification) })
  })

  return routes
}
