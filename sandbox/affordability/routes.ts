import { type Context, Hono } from 'hono'
import { placeById } from '../country/places'
import { numberOf } from '../search/request'
import { regionById, regionsOf } from './regions'
import { suburbDetail, suburbsIn, type Wish } from './suburbs'

const wishOf = ({ req }: Context): Wish => ({
  propertyType: req.query('propertyType') === 'House' ? 'House' : 'Apartment & Unit',
  priceTo: numberOf(req.query('priceTo')),
  bedrooms: numberOf(req.query('bedrooms')),
  bathrooms: numberOf(req.query('bathrooms')),
})

/** Where somebody can buy with a budget. */
export function affordabilityRoutes() {
  const routes = new Hono().basePath('/v2/affordability-search')

  routes.get('/tourism-regions', (context) => {
    const state = context.req.query('state') ?? ''
    return context.json({ data: { tourismRegions: regionsOf(state.toUpperCase()) } })
  })
  routes.get('/suburbs-with-listing-count', (context) => {
    const region = regionById(context.req.query('tourismRegionId') ?? '')
    return context.json({ data: suburbsIn(region, wishOf(context)) })
  })
  routes.get('/suburb-trends-and-listings', (context) => {
    const place = placeById(numberOf(context.req.query('suburbId')))
    return place
      ? context.json({ data: suburbDetail(place, wishOf(context)) })
      : context.json({ success: false, message: 'There is no such suburb' }, 404)
  })
  return routes
}
