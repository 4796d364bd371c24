/*
 * Lets a signed-in person read and change their profile, message settings, finances and saved
 * calculator results. The handlers take the subscriber from the request context, so something has
 * to put it there before these routes run. Changes are written straight to that object. Refusals
 * come with the usual status 200 and success: false, so a caller has to look at the body and not
 * at the status.
 */
import { Hono } from 'hono'
import type { People } from '../account/people'
import { STATE_NAMES } from '../country/areas'
import { numberOf, textOf, textsOf } from '../search/request'
import {
  type Finances,
  financeRecord,
  preApprovalFrom,
  purchasingPowerRecord,
  resultFrom,
} from './finances'
import { profileRecord, shortProfileRecord } from './profile'
import { changeSettings } from './settings'
import { readBody, type SignedIn, type Subscribers } from './subscribers'

/** Profile, message settings and the end of an account. */
export function accountPageRoutes(people: People, subscribers: Subscribers) {
  const routes = new Hono<SignedIn>()

  routes.get('/profile', (context) => {
    const { person, profile, finances } = context.get('subscriber')
    // Without a saved result the key is left out altogether, instead of being sent as null.
    const { borrowingPower } = finances
    return context.json({
      success: true,
      data: {
        ...profileRecord(person, profile),
        ...(borrowingPower ? { borrowingPowerCalculator: borrowingPower } : {}),
      },
    })
  })

  routes.get('/notifications', (context) =>
    context.json({ success: true, data: context.get('subscriber').settings }),
  )

  routes.put('/notifications', async (context) => {
    const subscriber = context.get('subscriber')
    const settings = changeSettings(subscriber.settings, await readBody(context))
    // The refusal comes before the assignment, so an unknown setting leaves the stored settings
    // untouched.
    if (!settings) return context.json({ success: false, message: 'There is no such setting.' })
    subscriber.settings = settings
    return context.json({ success: true, data: settings })
  })

  routes.get('/delete-subscriber', (context) => {
    // The person is read first, because both stores need it: one drops the subscriber's data, the
    // other the account itself.
    const { person } = context.get('subscriber')
    subscribers.forget(person)
    people.remove(person)
    return context.json({ success: true })
  })

  return routes
}

/** The profile of later pages: contact details, where somebody lives and what they want to do. */
export function profileRoutes() {
  const routes = new Hono<SignedIn>()

  routes.get('/', (context) => {
    const { person, profile } = context.get('subscriber')
    return context.json({ success: true, data: shortProfileRecord(person, profile) })
  })

  routes.put('/', async (context) => {
    const { firstName, lastName, mobile } = await readBody(context)
    // A name of nothing but spaces is refused. The check stands before the assignments, so a
    // refused request changes none of the three fields.
    if (!textOf(firstName).trim()) {
      return context.json({ success: false, message: 'Please enter your first name.' })
    }
    const { person, profile } = context.get('subscriber')
    person.firstName = textOf(firstName)
    person.lastName = textOf(lastName)
    profile.mobile = textOf(mobile)
    return context.json({ success: true })
  })

  routes.put('/location', async (context) => {
    const { state, isOutsideAus } = await readBody(context)
    const code = textOf(state).toUpperCase()
    // An empty code passes, which lets somebody clear their state. Case does not matter, since vic
    // is looked up as VIC.
    if (code && !STATE_NAMES[code]) {
      return context.json({ success: false, message: 'There is no such state.' })
    }
    const { profile } = context.get('subscriber')
    // The stored place is cleared along with the change of state, so the two cannot contradict
    // each other. Only a real true counts as living abroad; the text "true" is stored as false.
    Object.assign(profile, { place: undefined, state: code, isOutsideAus: isOutsideAus === true })
    return context.json({ success: true })
  })

  // Replaces the whole list, so the request has to name each situation that should remain.
  routes.put('/situations', async (context) => {
    context.get('subscriber').profile.situations = textsOf((await readBody(context)).situations)
    return context.json({ success: true })
  })

  routes.get('/finances', (context) =>
    context.json({ success: true, data: financeRecord(context.get('subscriber').finances) }),
  )

  routes.put('/finances/income-details', async (context) => {
    const { finances } = context.get('subscriber')
    // What the app leaves out stays as it is.
    finances.income = { ...finances.income, ...(await readBody(context)) }
    return context.json({ success: true })
  })

  routes.put('/finances/pre-approval', async (context) => {
    // There is one pre-approval per person, and a new one takes the place of the old.
    context.get('subscriber').finances.preApproval = preApprovalFrom(await readBody(context))
    return context.json({ success: true })
  })

  routes.delete('/finances/pre-approval', async (context) => {
    const { id } = await readBody(context)
    return context.json(removeResult(context.get('subscriber').finances, 'preApproval', id))
  })

  return routes
}

/**
 * Shared by the pre-approval and both calculators, which differ only in the key. It returns the
 * answer's body, which the callers send on as JSON.
 */
function removeResult(
  finances: Finances,
  key: 'preApproval' | 'borrowingPower' | 'purchasingPower',
  id: unknown,
) {
  // The id has to match the stored result. If 7 is stored and the request names 6, nothing is
  // deleted and the answer says so.
  if (finances[key]?.id !== numberOf(id)) {
    return { success: false, message: 'There is nothing to delete.' }
  }
  delete finances[key]
  return { success: true }
}

/** Results of the calculators that a person kept. */
export function calculatorRoutes() {
  const routes = new Hono<SignedIn>()
  const calculators = [
    ['/borrowing-power-calculator', 'borrowingPower', 'Borrowing power'],
    ['/purchasing-power-calculator', 'purchasingPower', 'Purchasing power'],
  ] as const

  // Sets up the same three routes for each calculator. The key picks the field of finances, and
  // the name appears only in the message after saving.
  for (const [path, key, name] of calculators) {
    routes.get(path, (context) => {
      const { finances } = context.get('subscriber')
      // A purchasing power result is turned into a record from the finances as a whole, while a
      // borrowing power result is sent back as it was stored.
      const saved = key === 'purchasingPower' ? purchasingPowerRecord(finances) : finances[key]
      // This is how "nothing saved" reads.
      return context.json({ success: true, data: saved ?? { success: true } })
    })
    routes.put(path, async (context) => {
      // Saving again overwrites the earlier estimate, as each calculator has room for one.
      context.get('subscriber').finances[key] = resultFrom(await readBody(context))
      return context.json({ success: true, message: `${name} estimate saved successfully!` })
    })
    routes.delete(path, async (context) => {
      const { id } = await readBody(context)
      return context.json(removeResult(context.get('subscriber').finances, key, id))
    })
  }
  return routes
}
