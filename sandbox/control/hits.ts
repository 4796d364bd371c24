import { Hono } from 'hono'

type Hit = { at: string; fields: Record<string, string> }

const KEPT_HITS = 5000

/** Records what the analytics tracker sends, for a test or a person to read back. */
export function createHits() {
  let hits: Hit[] = []

  const record = (search: URLSearchParams) => {
    hits.push({ at: new Date().toISOString(), fields: Object.fromEntries(search) })
    if (hits.length > KEPT_HITS) hits = hits.slice(-KEPT_HITS)
  }

  const tracker = new Hono()
  tracker.all('/matomo.php', async (context) => {
    const { searchParams } = new URL(context.req.url)
    const text = context.req.method === 'POST' ? await context.req.text() : ''
    if (text.startsWith('{')) {
      const { requests } = JSON.parse(text) as { requests: string[] }
      for (const request of requests) record(new URLSearchParams(request.replace(/^\?/, '')))
    } else {
      record(new URLSearchParams([...searchParams, ...new URLSearchParams(text)]))
    }
    return context.body(null, 204)
  })

  const control = (routes: Hono) => {
    routes.get('/hits', (context) => context.json(hits))
    routes.delete('/hits', (context) => {
      hits = []
      return context.json(hits)
    })
  }

  return { tracker, control }
}
