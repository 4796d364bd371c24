import { Hono } from 'hono'

/** What the app asks of the back end about itself. */
export function serviceRoutes() {
  const routes = new Hono()
  routes.get('/app/version', (context) => context.json({ Version: '1.0.0' }))
  routes.post('/logs/error', async (context) => {
    const { screen, errorMessage } = await context.req.json<Record<string, string>>()
    console.warn(`The app reports a failure at ${screen}: ${errorMessage}`)
    return context.json({ success: true })
  })
  return routes
}
