import { type Context, Hono } from 'hono'
import type { People } from './people'

export const tokenOf = (context: Context) =>
  context.req.header('x-kor-brix-token') || context.req.header('brix-token') || undefined

export function accountRoutes(people: People) {
  const routes = new Hono()

  routes.post('/login/otp/send', async (context) => {
    const { email } = await context.req.json<{ email: string }>()
    const code = people.sendCode(email)
    console.info(`One-time code for ${email}: ${code}`)
    return context.json({ success: true, message: '', isUserExists: people.isKnown(email) })
  })

  routes.post('/login/otp/verify', async (context) => {
    const { email, otp, fName, lName } = await context.req.json<{
      email: string
      otp: number
      fName?: string
      lName?: string
    }>()
    const guid = people.verify(email, Number(otp), fName, lName)
    return guid
      ? context.json({ success: true, message: '', data: { guid } })
      : context.json({ success: false, message: 'The code is not right. Please try again.' })
  })

  routes.post('/login', async (context) => {
    const { guid, event } = await context.req.json<{ guid: string; event?: string }>()
    const session = people.signIn(guid)
    if (!session) return context.json({ success: false, message: 'Please sign in again.' })
    const { token, person, isNew } = session
    return context.json({
      data: {
        success: true,
        token,
        subscriberId: person.subscriberId,
        email: person.email,
        firstName: person.firstName,
        lastName: person.lastName,
        isNewUser: isNew,
        provider: event ?? 'Email',
        state: '',
        detectedUserCountry: 'AU',
        detectedUserState: 'VIC',
      },
    })
  })

  routes.get('/login/logout', (context) => {
    people.signOut(tokenOf(context))
    return context.json({ success: true })
  })

  return routes
}

/** The social sign-in page: it signs a made-up person in and returns at once. */
export function authorisationRoutes(people: People) {
  const routes = new Hono()
  routes.get('/oauth2/authorize', (context) => {
    const provider = context.req.query('identity_provider') ?? 'Google'
    const state = context.req.query('state') ?? ''
    const guid = people.ticketFor(`${provider.toLowerCase()}@example.com`, 'Sam', 'Taylor')
    const link = `tarnwick://auth?${new URLSearchParams({ state, guid })}`
    // A phone follows the link into the app; in a browser the window that opened the page is the app.
    return context.html(`<!doctype html><title>Signing in</title><script>
      const link = ${JSON.stringify(link)}
      if (window.opener) window.opener.postMessage(link, '*')
      else window.location.replace(link)
    </script>`)
  })
  return routes
}
