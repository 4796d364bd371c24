import { serve } from '@hono/node-server'
import { cornersOfSuburb } from './map/boundaries/suburbs'
import { busiestPlaces } from './search/matching'
import { createSandbox } from './server'

const port = Number(process.env.SANDBOX_PORT ?? 8082)

serve({ fetch: createSandbox().fetch, port }, () => {
  console.info(`Sandbox: http://localhost:${port}`)
  // The first outline needs the whole coast: better drawn now than while somebody waits for homes.
  busiestPlaces.slice(0, 1).forEach(cornersOfSuburb)
})
