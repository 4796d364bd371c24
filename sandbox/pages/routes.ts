import { type Context, Hono } from 'hono'
import type { SearchLocation } from '#/core/records/location'
import { tokenOf } from '../account/routes'
import { today } from '../country/calendar'
import { homeByGnafId } from '../country/homes'
import { listingById } from '../country/listings'
import { homePage, projectsHomePage } from '../search/home-page'
import { bodyOf, numberOf, readSearch, textOf } from '../search/request'
import type { BudgetOf } from '../search/routes'
import { placeFrom } from '../search/scope'
import { subjectInProject, subjectOfListing } from '../subscriber/saved-items'
import type { Subscribers } from '../subscriber/subscribers'
import { noteViewed } from '../subscriber/viewed-routes'
import { marketTrendOf } from '../surroundings/market-trend'
import { planningOf } from '../surroundings/planning'
import { calendarFile } from './calendar-files'
import { answerDay, type DayKind } from './day-page'
import { inspectionReport } from './inspection-reports'
import { listingPage } from './listing-page'
import { partnerDisclaimer } from './partner-texts'
import { projectFrom, projectHomePage, projectPage } from './project-page'
import { propertyPictures } from './property-pictures'
import { statementOf } from './statement'
import type { MapView } from './static-map'

const answered = (context: Context, data: unknown) => context.json({ success: true, data })

const siteOf = (context: Context) => new URL(context.req.url).origin

const mapViewOf = (context: Context): MapView => ({
  site: siteOf(context),
  width: numberOf(context.req.query('mapWidth')) || 375,
  height: numberOf(context.req.query('mapHeight')) || 281,
})

const askedPlace = (context: Context): SearchLocation => ({
  state: '',
  ...(context.req.query() as Partial<SearchLocation>),
})

const DAY_KINDS: DayKind[] = ['inspections', 'auctions']

/** The pages of listings, developments and days, and the home page. */
export function pageRoutes(subscribers: Subscribers, budgetOf: BudgetOf) {
  const routes = new Hono()

  routes.get('/listings/home-page', (context) => answered(context, homePage(siteOf(context))))

  for (const kind of DAY_KINDS) {
    routes.post(`/listings/${kind}/search-result-page`, async (context) =>
      answered(context, answerDay(kind, readSearch(await context.req.json()), budgetOf(context))),
    )
  }

  routes.get('/listings/:id{[0-9]+}', (context) => {
    const listing = listingById(Number(context.req.param('id')))
    if (!listing) {
      return context.json({ success: false, message: 'Listing not found!', data: null })
    }
    const reader = subscribers.bySession(tokenOf(context))
    noteViewed(reader, subjectOfListing(listing))
    return answered(context, listingPage(listing, mapViewOf(context), reader))
  })

  routes.get('/project/home', (context) => answered(context, projectsHomePage()))

  routes.get('/project/detail', (context) => {
    const project = projectFrom(askedPlace(context))
    if (!project) return context.notFound()
    noteViewed(subscribers.bySession(tokenOf(context)), { kind: 'project', project })
    return answered(context, projectPage(project, mapViewOf(context)))
  })

  routes.get('/project/detail/child', (context) => {
    const project = projectFrom(askedPlace(context))
    const id = numberOf(context.req.query('id'))
    const home = project && projectHomePage(project, id, mapViewOf(context))
    return home ? answered(context, home) : context.notFound()
  })

  routes.get('/partner-disclaimer', (context) =>
    answered(context, partnerDisclaimer(context.req.query('state') ?? '', siteOf(context))),
  )

  routes.post('/before-you-buy-report', async (context) => {
    const { listingId } = bodyOf(await context.req.json())
    const listing = listingById(numberOf(listingId))
    return listing
      ? answered(context, inspectionReport(listing, siteOf(context)))
      : context.notFound()
  })

  routes.post('/enquiry/listing-property-review', async (context) => {
    const { listingId, email, firstName } = bodyOf(await context.req.json())
    const isComplete = listingById(numberOf(listingId)) && textOf(email) && textOf(firstName)
    return isComplete
      ? context.json({ success: true, message: 'Enquiry sent successfully!' })
      : context.json({ success: false, message: 'The enquiry is not complete.' })
  })

  routes.post('/new-developments/leads', async (context) => {
    const { projectId, childId, email, firstName } = bodyOf(await context.req.json())
    const about = subjectInProject(projectId, childId)
    if (!about || !textOf(email) || !textOf(firstName)) {
      return context.json({ success: false, message: 'The enquiry is not complete.' })
    }
    subscribers.bySession(tokenOf(context))?.enquiries.enquiry.unshift({ about, day: today() })
    return answered(context, { message: 'Enquiry sent successfully!' })
  })

  routes.get('/common/archistar', (context) => {
    const home = homeByGnafId(context.req.query('gnafId') ?? '')
    return context.json({ success: home !== undefined, data: home ? planningOf(home) : null })
  })

  routes.post('/orbel/property-image', async (context) =>
    answered(context, propertyPictures(await context.req.json())),
  )

  routes.get('/common/suburb-trend', (context) => {
    const place = placeFrom(askedPlace(context))
    const { saleMethod, propertyType, bedroom } = context.req.query()
    if (!place) return context.json({ success: true, data: null })
    const trend = marketTrendOf(place, {
      saleMethod: saleMethod === 'Rent' ? 'Rent' : 'Sale',
      propertyType: propertyType === 'House' ? 'House' : 'Apartment & Unit',
      bedroom: numberOf(bedroom),
    })
    return answered(context, trend)
  })

  return routes
}

/** Files that the phone's own programs open. */
export function fileRoutes() {
  const routes = new Hono()

  routes.get('/api/pubui/calendar/:occasion/:id/:date/:times', (context) => {
    const { occasion, id, date, times } = context.req.param()
    const file = calendarFile(occasion, Number(id), date, times)
    if (!file) return context.notFound()
    return context.body(file, 200, { 'Content-Type': 'text/calendar; charset=utf-8' })
  })

  routes.get('/halvostatic/images/listing/statements/:id/:name', (context) => {
    const listing = listingById(Number(context.req.param('id')))
    if (!listing) return context.notFound()
    return context.body(statementOf(listing), 200, { 'Content-Type': 'application/pdf' })
  })

  return routes
}
