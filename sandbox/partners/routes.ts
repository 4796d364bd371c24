import { Hono } from 'hono'
import { html } from 'hono/html'
import { partnerPage } from './address'
import { hostilePage } from './hostile-page'

const OFFER_PATH = '/offer/v1/referrer/resolve'

const titled = (name: string) => name.charAt(0).toUpperCase() + name.slice(1).replaceAll('-', ' ')

/** Hosts of other companies that the app asks. */
export function partnerRoutes() {
  const routes = new Hono()
  routes.get('/ip', (context) => context.text('203.0.113.7'))

  routes.post(OFFER_PATH, async (context) => {
    if (!/^api_key \S+/.test(context.req.header('authorization') ?? '')) {
      return context.json({ error: 'The key is missing' }, 401)
    }
    const { listingId } = await context.req.json<{ listingId?: string }>()
    const { origin } = new URL(context.req.url)
    const query = new URLSearchParams({ listing: listingId ?? '' })
    return context.json({ url: partnerPage(origin, `make-an-offer?${query}`) })
  })

  routes.get('/pages/hostile', (context) => context.html(hostilePage()))

  routes.route('/pages', otherSites())
  return routes
}

/** What opens where the app leaves for somebody else's site. */
export const otherSites = () =>
  new Hono().get('/:name', (context) => {
    const title = titled(context.req.param('name'))
    return context.html(html`<!doctype html>
      <html lang="en">
        <meta name="viewport" content="width=device-width" />
        <title>${title}</title>
        <body style="font: 16px/1.5 system-ui; margin: 3rem auto; max-width: 32rem; padding: 0 1.5rem">
          <h1>${title}</h1>
          <p>Here the app has handed over to the site of a partner.</p>
        </body>
      </html>`)
  })
