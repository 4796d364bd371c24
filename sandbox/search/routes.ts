import { type Context, Hono } from 'hono'
import type { ApiAnswer } from '#/core/records/search'
import { homeByGnafId } from '../country/homes'
import { listingById, liveListingOf } from '../country/listings'
import { projectById } from '../country/projects'
import type { Budget } from './affordability'
import { answerSearch, countText, itemRecord } from './answer'
import type { Item } from './item'
import { listingLink } from './listing-record'
import { bodyOf, numberOf, readSearch } from './request'
import { readSuggestionRequest, suggest } from './suggestions'

const MOST_IDS = 200

const answered = <Data>(context: Context, data: Data) =>
  context.json({ success: true, data } satisfies ApiAnswer<Data>)

const itemById = (id: unknown): Item | undefined => {
  const number = numberOf(id)
  return listingById(number) ?? projectById(number)
}

function itemsByIds(body: unknown) {
  const { listingIds } = bodyOf(body)
  const ids = Array.isArray(listingIds) ? listingIds.slice(0, MOST_IDS) : []
  return ids.map(itemById).filter((item) => item !== undefined)
}

export type BudgetOf = (context: Context) => Budget | undefined

/** Places, listings and developments, as the app searches them. */
export function searchRoutes(budgetOf: BudgetOf = () => undefined) {
  const routes = new Hono()
  routes.onError((error, context) => {
    if (!(error instanceof SyntaxError)) throw error
    return context.json({ success: false, message: 'The request is not readable' }, 400)
  })

  routes.post('/location/unified-search', async (context) =>
    answered(context, suggest(readSuggestionRequest(await context.req.json()))),
  )
  for (const area of ['location', 'bbox']) {
    routes.post(`/listings/search-result-page/listings-by-${area}`, async (context) => {
      const search = readSearch(await context.req.json())
      return answered(context, answerSearch(search, budgetOf(context)))
    })
  }
  routes.post('/listings/search-result-page/listings-by-ids', async (context) => {
    const items = itemsByIds(await context.req.json())
    const budget = budgetOf(context)
    return answered(
      context,
      items.map((item) => itemRecord(item, budget)),
    )
  })
  routes.post('/listings/unified-search-result-page/count', async (context) =>
    answered(context, {
      listingCountDisplayString: countText(readSearch(await context.req.json())),
    }),
  )
  routes.get('/orbel/listing-url-for-orbel-property', (context) => {
    const home = homeByGnafId(context.req.query('gnafId') ?? '')
    const listing = home && liveListingOf(home)
    const { origin } = new URL(context.req.url)
    return answered(context, listing ? `${origin}${listingLink(listing)}` : null)
  })
  return routes
}
