import { Hono } from 'hono'
import { cors } from 'hono/cors'
import { createPeople } from './account/people'
import { accountRoutes, authorisationRoutes } from './account/routes'
import { createFaults } from './control/faults'
import { createHits } from './control/hits'
import { mapRoutes } from './map/routes'
import { pictureRoutes } from './pictures/routes'
import { searchRoutes } from './search/routes'
import { serviceRoutes } from './service/routes'

const API = '/api/pubui/mobile'

/** The whole stand-in back end as one request handler. */
export function createSandbox() {
  const people = createPeople()
  const faults = createFaults()
  const hits = createHits()

  const control = new Hono()
  faults.control(control)
  hits.control(control)
  control.get('/codes/:email', (context) =>
    context.json({ code: people.codeOf(context.req.param('email')) ?? null }),
  )

  const sandbox = new Hono({ strict: false })
  sandbox.use('*', cors({ origin: (origin) => origin, credentials: true }))
  sandbox.route('/sandbox', control)
  sandbox.use('*', faults.apply)
  sandbox.route(API, serviceRoutes())
  sandbox.route(API, accountRoutes(people))
  sandbox.route(API, searchRoutes())
  sandbox.route('/oauth', authorisationRoutes(people))
  sandbox.route('/analytics', hits.tracker)
  sandbox.route('/map', mapRoutes())
  sandbox.route('/', pictureRoutes())
  return sandbox
}
