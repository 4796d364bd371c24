import { Hono } from 'hono'
import { textOf } from '../search/request'
import { readBody } from '../subscriber/subscribers'
import { bookingPage } from './booking-page'

const REQUIRED = ['firstName', 'lastName', 'email', 'phone', 'propertyPurchasePurpose']

/** Enquiries about home loans, which the portal hands on to a broker. */
export function brokerEnquiryRoutes() {
  const routes = new Hono()
  routes.post('/home-loan-inquiry', async (context) => {
    const enquiry = await readBody(context)
    const isComplete = REQUIRED.every((field) => textOf(enquiry[field]))
    if (!isComplete || !['devad', 'zadizi'].includes(textOf(enquiry.broker))) {
      return context.json({ success: false, message: 'The enquiry is not complete.' })
    }
    return context.json({ success: true, message: 'Enquiry sent successfully!' })
  })
  return routes
}

const EMBED_SCRIPT = `
  for (const container of document.querySelectorAll('.meetings-iframe-container')) {
    const frame = document.createElement('iframe')
    frame.title = 'Book a call'
    frame.style.display = 'block'
    frame.src = container.dataset.src
    container.append(frame)
  }
`

/** The meeting schedulers of the brokers. */
export function bookingRoutes() {
  const routes = new Hono()
  routes.get('/embed.js', (context) =>
    context.body(EMBED_SCRIPT, 200, { 'content-type': 'text/javascript' }),
  )
  routes.get('/:broker', (context) =>
    context.html(bookingPage(context.req.param('broker'), context.req.query())),
  )
  return routes
}
