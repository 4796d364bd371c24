import { type Context, Hono } from 'hono'
import { today } from '../country/calendar'
import { bodyOf, textOf } from '../search/request'
import { placeFrom } from '../search/scope'
import { resultsOfLetter, resultsOfSuburb, weekOfVictoria } from './results'

function placesOf(locations: unknown) {
  if (!Array.isArray(locations)) return []
  return locations.map(bodyOf).flatMap(({ state, suburbNameSlug, postcode }) => {
    const place = placeFrom({
      state: textOf(state),
      suburbNameSlug: textOf(suburbNameSlug),
      postcode: textOf(postcode),
    })
    return place?.state === 'VIC' ? place : []
  })
}

/** How the weekly auctions of Victoria ended. */
export function auctionRoutes() {
  const routes = new Hono().basePath('/auction-results')
  const answer = (context: Context, data: object) => context.json({ success: true, data })

  routes.get('/landing-page', (context) =>
    answer(context, { mostRecentWeek: weekOfVictoria(today()) }),
  )
  routes.get('/search/alphabet', (context) => {
    const letter = (context.req.query('character') ?? '').charAt(0).toUpperCase()
    return answer(context, { auctionResults: { WeeklyResultsList: resultsOfLetter(letter) } })
  })
  routes.post('/search/suburb', async (context) => {
    const { locations } = bodyOf(await context.req.json())
    const WeeklyResultsList = placesOf(locations).map(resultsOfSuburb)
    return answer(context, { auctionResults: { WeeklyResultsList } })
  })
  return routes
}
