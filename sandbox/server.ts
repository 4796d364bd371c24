import { Hono } from 'hono'
import { cors } from 'hono/cors'
import { createPeople } from './account/people'
import { accountRoutes, authorisationRoutes, tokenOf } from './account/routes'
import { affordabilityRoutes } from './affordability/routes'
import { agentProfileRoutes } from './agents/profile-routes'
import { agentRoutes } from './agents/routes'
import { auctionRoutes } from './auctions/routes'
import { bookingRoutes, brokerEnquiryRoutes } from './brokers/routes'
import { createFaults } from './control/faults'
import { createHits } from './control/hits'
import { estimateRoutes } from './estimates/routes'
import { mapRoutes } from './map/routes'
import { examples } from './pages/examples'
import { fileRoutes, pageRoutes } from './pages/routes'
import { otherSites, partnerRoutes } from './partners/routes'
import { pictureRoutes } from './pictures/routes'
import { profileRoutes } from './profiles/routes'
import { streetPageRoutes } from './profiles/street-pages'
import { type BudgetOf, searchRoutes } from './search/routes'
import { serviceRoutes } from './service/routes'
import { siteRoutes } from './site/routes'
import { controlSubscribers } from './subscriber/control'
import { budgetOf as budgetFrom } from './subscriber/finances'
import { subscriberRoutes } from './subscriber/routes'
import { createSubscribers } from './subscriber/subscribers'

const API = '/api/pubui/mobile'

/** The whole stand-in back end as one request handler. */
export function createSandbox() {
  const people = createPeople()
  const subscribers = createSubscribers(people)
  const faults = createFaults()
  const hits = createHits()

  const budgetOf: BudgetOf = (context) => {
    const reader = subscribers.bySession(tokenOf(context))
    return reader && budgetFrom(reader.finances)
  }

  const control = new Hono()
  faults.control(control)
  hits.control(control)
  controlSubscribers(control, people, subscribers)
  control.get('/codes/:email', (context) =>
    context.json({ code: people.codeOf(context.req.param('email')) ?? null }),
  )

  control.get('/examples', (context) => context.json(examples()))

  const sandbox = new Hono({ strict: false })
  sandbox.use('*', cors({ origin: (origin) => origin, credentials: true }))
  sandbox.route('/sandbox', control)
  sandbox.use('*', faults.apply)
  sandbox.route(API, serviceRoutes())
  sandbox.route(API, accountRoutes(people))
  sandbox.route(API, subscriberRoutes(people, subscribers))
  sandbox.route(API, searchRoutes(budgetOf))
  sandbox.route(API, pageRoutes(subscribers, budgetOf))
  sandbox.route(API, estimateRoutes(subscribers))
  sandbox.route(API, agentRoutes())
  sandbox.route(API, brokerEnquiryRoutes())
  sandbox.route(API, agentProfileRoutes(subscribers))
  sandbox.route(API, profileRoutes())
  sandbox.route(API, affordabilityRoutes())
  sandbox.route(API, auctionRoutes())
  sandbox.route('/oauth', authorisationRoutes(people))
  sandbox.route('/analytics', hits.tracker)
  sandbox.route('/partners', partnerRoutes())
  sandbox.route('/partners/bookings', bookingRoutes())
  sandbox.route('/agency', otherSites())
  sandbox.route('/map', mapRoutes())
  sandbox.route('/', siteRoutes())
  sandbox.route('/', streetPageRoutes())
  sandbox.route('/', fileRoutes())
  sandbox.route('/', pictureRoutes())
  return sandbox
}
