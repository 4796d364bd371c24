import { serve } from '@hono/node-server'
import { createSandbox } from './server'

const port = Number(process.env.SANDBOX_PORT ?? 8082)

serve({ fetch: createSandbox().fetch, port }, () => {
  console.info(`Sandbox: http://localhost:${port}`)
})
