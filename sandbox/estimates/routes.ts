import { Hono } from 'hono'
import { tokenOf } from '../account/routes'
import { homeBySlug } from '../country/homes'
import { staticMapUrl } from '../pages/static-map'
import { bodyOf, numberOf, textOf } from '../search/request'
import { readBody, type Subscribers } from '../subscriber/subscribers'
import { noteViewed } from '../subscriber/viewed-routes'
import { estimateDetail } from './estimate-detail'
import { estimateQuestions } from './questions'

/** The pages of estimates and what can be done from them. */
export function estimateRoutes(subscribers: Subscribers) {
  const routes = new Hono()

  routes.get('/orbel/detail', (context) => {
    const home = homeBySlug(context.req.query('seo_slug') ?? '')
    const reader = subscribers.bySession(tokenOf(context))
    if (home) noteViewed(reader, { kind: 'estimate', home })
    const { origin } = new URL(context.req.url)
    return context.json({ success: true, data: home ? estimateDetail(home, origin, reader) : {} })
  })

  routes.post('/static-map', async (context) => {
    const { markerCoordinates, mapWidth, mapHeight } = await readBody(context)
    const [marker] = Array.isArray(markerCoordinates) ? markerCoordinates : []
    const [lon, lat] = Array.isArray(marker) ? marker.map(Number) : []
    if (!lon || !lat) return context.json({ success: false })
    const site = new URL(context.req.url).origin
    const size = { width: numberOf(mapWidth) || 375, height: numberOf(mapHeight) || 281 }
    return context.json({ success: true, data: staticMapUrl({ lat, lon }, { site, ...size }) })
  })

  routes.post('/improve-estimate', async (context) => {
    const { estimateJson, seoSlug } = await readBody(context)
    const { firstName, email } = bodyOf(estimateJson)
    const isComplete = homeBySlug(textOf(seoSlug)) && textOf(firstName) && textOf(email)
    return isComplete
      ? context.json({ success: true })
      : context.json({ success: false, message: 'The form is not complete.' }, 400)
  })

  routes.get('/static-container/estimate-faq', (context) =>
    context.json({ success: true, data: estimateQuestions(new URL(context.req.url).origin) }),
  )

  return routes
}
