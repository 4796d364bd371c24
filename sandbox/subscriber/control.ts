import type { Hono } from 'hono'
import type { People } from '../account/people'
import { personName } from '../country/people'
import { randomFrom } from '../country/random'
import { giveHistory } from './history'
import { pushData } from './notifications'
import type { Subscriber, Subscribers } from './subscribers'

/** How much there is of everything, and which devices pushes would reach. */
const summary = ({ person, devices, ...subscriber }: Subscriber) => ({
  ...person,
  devices,
  ...Object.fromEntries(
    Object.entries({ ...subscriber, ...subscriber.enquiries }).flatMap(([name, kept]) =>
      Array.isArray(kept) ? [[name, kept.length]] : [],
    ),
  ),
})

/** Lets a test or a person look into an account and fill it. */
export function controlSubscribers(routes: Hono, people: People, subscribers: Subscribers) {
  routes.get('/people/:email', (context) => {
    const person = people.byEmail(context.req.param('email'))
    return context.json(person ? summary(subscribers.of(person)) : null)
  })

  routes.get('/people/:email/pushes', (context) => {
    const person = people.byEmail(context.req.param('email'))
    return context.json(person ? subscribers.of(person).notifications.map(pushData) : [])
  })

  routes.post('/people/:email/history', (context) => {
    const email = context.req.param('email')
    const { firstName, lastName } = personName(randomFrom(email))
    const person = people.meet(email, firstName, lastName)
    return context.json(summary(giveHistory(people, subscribers, person)))
  })
}
