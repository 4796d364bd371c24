import { type Context, Hono } from 'hono'
import type { MapView } from '../pages/static-map'
import { numberOf } from '../search/request'
import { areaFrom, placeFrom } from '../search/scope'
import { councilPage } from './council-page'
import { cityPage, landingPage, statePage } from './place-links'
import { suburbPage } from './suburb-page'

const mapViewOf = ({ req }: Context): MapView => ({
  site: new URL(req.url).origin,
  width: numberOf(req.query('map_width')) || 440,
  height: numberOf(req.query('map_height')) || 180,
})

/** The profiles of states, cities, councils and suburbs. */
export function profileRoutes() {
  const routes = new Hono()
  const answer = (context: Context, data: unknown = null) => context.json({ success: true, data })

  routes.get('/profile/landing-page', (context) => answer(context, landingPage()))

  routes.get('/profile/state-page', (context) =>
    answer(context, statePage(context.req.query('code') ?? '')),
  )
  routes.get('/profile/city-page', (context) =>
    answer(context, cityPage(numberOf(context.req.query('id')))),
  )
  routes.get('/profile/lga-page', (context) => {
    const { state = '', lgaName = '' } = context.req.query()
    const council = lgaName ? areaFrom({ state, lgaName }) : undefined
    return answer(context, council && councilPage(council, mapViewOf(context)))
  })
  routes.get('/profile/suburb-page', (context) => {
    const { state = '', suburb = '', postcode = '' } = context.req.query()
    const place = placeFrom({ state, suburbName: suburb, postcode })
    return answer(context, place && suburbPage(place, mapViewOf(context)))
  })
  return routes
}
