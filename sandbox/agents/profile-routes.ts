import { type Context, Hono } from 'hono'
import { tokenOf } from '../account/routes'
import { agencyById, agentById } from '../country/agencies'
import { today } from '../country/calendar'
import { homeByGnafId, homeBySlug } from '../country/homes'
import type { MapView } from '../pages/static-map'
import { numberOf, textOf } from '../search/request'
import { readBody, type Subscribers } from '../subscriber/subscribers'
import { type ListingsQuestion, listingsPage } from './profile-listings'
import { agencyProfile, agentProfile } from './profiles'
import { homesOfAgency, homesOfAgent } from './track-records'

const mapViewOf = ({ req }: Context): MapView => ({
  site: new URL(req.url).origin,
  width: numberOf(req.query('mapWidth')) || 375,
  height: numberOf(req.query('mapHeight')) || 281,
})

const questionOf = ({ req }: Context): ListingsQuestion => ({
  saleMethod: req.query('saleMethod') ?? '',
  propertyType: req.query('propertyType') ?? '',
  bedrooms: numberOf(req.query('bedrooms')),
  page: numberOf(req.query('page')) || 1,
  size: numberOf(req.query('size')) || 10,
})

/** The profiles of agents and agencies, their homes, and what people ask them. */
export function agentProfileRoutes(subscribers: Subscribers) {
  const routes = new Hono()
  const answer = (context: Context, data: unknown = null) => context.json({ success: true, data })
  const refuse = (context: Context, message: string) => context.json({ success: false, message })

  routes.get('/v2/find-agent/agency-profile', (context) => {
    const agency = agencyById(numberOf(context.req.query('id')))
    return answer(context, agency && agencyProfile(agency, mapViewOf(context)))
  })
  routes.get('/v2/find-agent/agent-profile', (context) => {
    const agent = agentById(numberOf(context.req.query('id')))
    return answer(context, agent && agentProfile(agent, mapViewOf(context)))
  })

  routes.get('/v2/find-agent/agency-listings', (context) => {
    const agency = agencyById(numberOf(context.req.query('agencyId')))
    const { data, total } = listingsPage(agency ? homesOfAgency(agency) : [], questionOf(context))
    return answer(context, { listings: data, total })
  })
  routes.get('/v2/find-agent/agent-listings', (context) => {
    const agent = agentById(numberOf(context.req.query('agentId')))
    const { data, total } = listingsPage(agent ? homesOfAgent(agent) : [], questionOf(context))
    return answer(context, { listings: data, total })
  })

  for (const kind of ['agency', 'agent'] as const) {
    routes.post(`/find-agent/enquiry/${kind}`, async (context) => {
      const { agencyId, agentId, firstName, email, enquiryType } = await readBody(context)
      const addressee =
        kind === 'agent' ? agentById(numberOf(agentId)) : agencyById(numberOf(agencyId))
      const isComplete = [firstName, email, enquiryType].every(textOf)
      return addressee && isComplete
        ? context.json({ success: true, message: 'Enquiry sent successfully!' })
        : refuse(context, 'The enquiry is not complete.')
    })
  }

  routes.post('/v2/enquiries/agent-property-appraisal-enquiry', async (context) => {
    const { AgencyId, GnafId, Slug } = await readBody(context)
    const home = homeByGnafId(textOf(GnafId)) ?? homeBySlug(textOf(Slug))
    if (!home) return refuse(context, 'We do not know this address.')
    if (!agencyById(numberOf(AgencyId))) return refuse(context, 'We do not know this agency.')
    subscribers
      .bySession(tokenOf(context))
      ?.enquiries.appraisalProperties.unshift({ about: home, day: today() })
    return context.json({ success: true, message: 'Enquiry sent successfully!' })
  })
  return routes
}
