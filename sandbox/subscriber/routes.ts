import { Hono, type MiddlewareHandler } from 'hono'
import type { People } from '../account/people'
import { tokenOf } from '../account/routes'
import { accountPageRoutes, calculatorRoutes, profileRoutes } from './account-routes'
import { notificationRoutes, savedSearchRoutes } from './alert-routes'
import { compareRoutes } from './compare-routes'
import { enquiryListRoute, enquiryRoutes } from './enquiry-routes'
import { feedbackRoutes } from './feedback-routes'
import { friendRoutes, shortlistRoutes } from './shortlist-routes'
import type { SignedIn, Subscribers } from './subscribers'
import { equityRoute, trackingRoutes } from './tracking-routes'
import { viewedRoutes, withViewed } from './viewed-routes'

const signedIn =
  (subscribers: Subscribers): MiddlewareHandler<SignedIn> =>
  async (context, next) => {
    const subscriber = subscribers.bySession(tokenOf(context))
    if (!subscriber) {
      const message = 'You are no longer logged in, please login again!'
      return context.json({ success: false, message }, 401)
    }
    context.set('subscriber', subscriber)
    return next()
  }

const OWN_PATHS = [
  'subscriber',
  'v2/subscriber',
  'push-notification',
  'recently-viewed',
  'compare-groups',
]

/** All that the back end keeps for each person. */
export function subscriberRoutes(people: People, subscribers: Subscribers) {
  const routes = new Hono<SignedIn>()
  for (const path of OWN_PATHS) routes.use(`/${path}/*`, signedIn(subscribers))

  routes.route('/subscriber', accountPageRoutes(people, subscribers))
  routes.route('/subscriber', shortlistRoutes(subscribers))
  routes.route('/subscriber/invite-friends', friendRoutes(subscribers))
  routes.route('/subscriber', savedSearchRoutes())
  routes.get('/subscriber/listing-offers-enquiries', enquiryListRoute)
  routes.route('/push-notification', notificationRoutes())
  routes.route('/recently-viewed', viewedRoutes())
  routes.route('/compare-groups', compareRoutes())
  routes.route('/v2/subscriber/profile', profileRoutes())
  routes.route('/v2/subscriber/track-properties', trackingRoutes())
  routes.route('/v2/subscriber', calculatorRoutes())
  routes.post('/v2/subscriber/equity-calculator', equityRoute)

  routes.route('/', enquiryRoutes(subscribers))
  routes.route('/feedback', feedbackRoutes())
  routes.get('/listings/home-page', withViewed(subscribers))
  return routes
}
