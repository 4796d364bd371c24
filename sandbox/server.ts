import { Hono } from 'hono'
import { cors } from 'hono/cors'

/** The whole stand-in back end as one request handler. */
export function createSandbox() {
  const sandbox = new Hono()
  sandbox.use('*', cors({ origin: (origin) => origin, credentials: true }))
  return sandbox
}
