import { type Context, Hono } from 'hono'
import type { SearchLocation } from '#/core/records/location'
import type { ApiAnswer } from '#/core/records/search'
import { homeByGnafId } from '../country/homes'
import { listingById, liveListingOf } from '../country/listings'
import { projectById } from '../country/projects'
import { answerSearch, countText, itemRecord } from './answer'
import { listingDetail } from './detail'
import { homePage } from './home-page'
import type { Item } from './item'
import { listingLink } from './listing-record'
import { projectDetail, projectFrom, projectHomeDetail } from './project-detail'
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

const askedProject = (context: Context) =>
  projectFrom({ state: '', ...(context.req.query() as Partial<SearchLocation>) })

const notFound = (context: Context) =>
  context.json({ success: false, message: 'Listing not found!', data: null })

/** Places, listings and developments, as the app searches and opens them. */
export function searchRoutes() {
  const routes = new Hono()
  routes.onError((error, context) => {
    if (!(error instanceof SyntaxError)) throw error
    return context.json({ success: false, message: 'The request is not readable' }, 400)
  })

  routes.post('/location/unified-search', async (context) =>
    answered(context, suggest(readSuggestionRequest(await context.req.json()))),
  )
  for (const area of ['location', 'bbox']) {
    routes.post(`/listings/search-result-page/listings-by-${area}`, async (context) =>
      answered(context, answerSearch(readSearch(await context.req.json()))),
    )
  }
  routes.post('/listings/search-result-page/listings-by-ids', async (context) =>
    answered(context, itemsByIds(await context.req.json()).map(itemRecord)),
  )
  routes.post('/listings/unified-search-result-page/count', async (context) =>
    answered(context, {
      listingCountDisplayString: countText(readSearch(await context.req.json())),
    }),
  )
  routes.get('/listings/home-page', (context) =>
    answered(context, homePage(new URL(context.req.url).origin)),
  )
  routes.get('/listings/:id{[0-9]+}', (context) => {
    const listing = listingById(Number(context.req.param('id')))
    return listing ? answered(context, listingDetail(listing)) : notFound(context)
  })
  routes.get('/project/detail', (context) => {
    const project = askedProject(context)
    return project ? answered(context, projectDetail(project)) : context.notFound()
  })
  routes.get('/project/detail/child', (context) => {
    const project = askedProject(context)
    const home = project && projectHomeDetail(project, numberOf(context.req.query('id')))
    return home ? answered(context, home) : context.notFound()
  })
  routes.get('/orbel/listing-url-for-orbel-property', (context) => {
    const home = homeByGnafId(context.req.query('gnafId') ?? '')
    const listing = home && liveListingOf(home)
    return answered(context, listing ? listingLink(listing) : null)
  })
  return routes
}
