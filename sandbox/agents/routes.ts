import { type Context, Hono } from 'hono'
import { numberOf } from '../search/request'
import { placeFrom } from '../search/scope'
import { agencyResults, agentResults, type ResultQuestion } from './results'
import { suggestAgents } from './suggestions'

const answered = (context: Context, data: unknown) => context.json({ success: true, data })

function questionOf({ req }: Context): ResultQuestion | undefined {
  const { state = '', suburbNameSlug = '', postcode = '' } = req.query()
  const place = placeFrom({ state, suburbNameSlug, postcode })
  return (
    place && {
      place,
      propertyTypes: req.queries('propertyTypes[]') ?? [],
      sort: req.query('sort') ?? '',
      page: numberOf(req.query('page')) || 1,
      size: numberOf(req.query('size')) || 10,
    }
  )
}

const none = { data: [], total: 0 }

/** Agents and agencies, as the app searches them. */
export function agentRoutes() {
  const routes = new Hono()

  routes.get('/find-agent/search', (context) =>
    answered(context, suggestAgents(context.req.query('searchText') ?? '')),
  )
  routes.get('/v2/find-agent/agent-search-result', (context) => {
    const question = questionOf(context)
    return answered(context, question ? agentResults(question) : { agents: none })
  })
  routes.get('/v2/find-agent/agency-search-result', (context) => {
    const question = questionOf(context)
    return answered(context, question ? agencyResults(question) : { agencies: none })
  })
  return routes
}
