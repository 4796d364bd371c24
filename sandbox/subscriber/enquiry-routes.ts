import { type Context, Hono } from 'hono'
import { tokenOf } from '../account/routes'
import { today } from '../country/calendar'
import { homeByGnafId, homeBySlug } from '../country/homes'
import { listingById } from '../country/listings'
import { numberOf, textOf } from '../search/request'
import { aboutHome, aboutItem, aboutListing, type Enquiries } from './enquiries'
import { readBody, type SignedIn, type Subscribers } from './subscribers'

export const enquiryListRoute = (context: Context<SignedIn>) => {
  const { enquiry, makeAnOffer, iLoveThisProperties, appraisalProperties } =
    context.get('subscriber').enquiries
  return context.json({
    success: true,
    data: {
      enquiry: enquiry.map(aboutItem),
      makeAnOffer: makeAnOffer.map(aboutListing),
      iLoveThisProperties: iLoveThisProperties.map(aboutHome),
      appraisalProperties: appraisalProperties.map(aboutHome),
    },
  })
}

/** Anybody may ask an agent; only signed-in people find their enquiries again. */
export function enquiryRoutes(subscribers: Subscribers) {
  const routes = new Hono()

  routes.post('/enquiry/listing-contact-agent', async (context) => {
    const { listingId, email, firstName } = await readBody(context)
    const listing = listingById(numberOf(listingId))
    if (!listing || !textOf(email) || !textOf(firstName)) {
      return context.json({ success: false, message: 'The enquiry is not complete.' })
    }
    subscribers
      .bySession(tokenOf(context))
      ?.enquiries.enquiry.unshift({ about: listing, day: today() })
    return context.json({ success: true, message: 'Enquiry sent successfully!' })
  })

  const aboutHomes: [
    string,
    keyof Pick<Enquiries, 'appraisalProperties' | 'iLoveThisProperties'>,
  ][] = [
    ['/orbel/appraisal-inquiry', 'appraisalProperties'],
    ['/orbel/love-this-property-inquiry', 'iLoveThisProperties'],
  ]
  for (const [path, list] of aboutHomes) {
    routes.post(path, async (context) => {
      const { GnafId, Slug } = await readBody(context)
      const home = homeByGnafId(textOf(GnafId)) ?? homeBySlug(textOf(Slug))
      if (!home) return context.json({ success: false, message: 'We do not know this address.' })
      subscribers
        .bySession(tokenOf(context))
        ?.enquiries[list].unshift({ about: home, day: today() })
      return context.json({ success: true, message: 'Enquiry sent successfully!' })
    })
  }
  return routes
}
