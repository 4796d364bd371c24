import type { Hono, MiddlewareHandler } from 'hono'
import { withGaps } from './gaps'

/** What happens to the next answers whose path holds `path`. */
type Fault = {
  path: string
  kind: 'fail' | 'stall' | 'late' | 'broken' | 'gaps'
  /** The status of a failure, 500 unless told otherwise. */
  status?: number
  message?: string
  /** How late, in milliseconds. */
  delay?: number
  /** The same seed leaves the same gaps in the same answer. */
  seed?: number
  /** How many of the members are gaps, from 0 to 1: a fifth unless told otherwise. */
  share?: number
  /** How many answers are hit. */
  times: number
}

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds))

/** Lets a test or a person make answers fail, stall, come late, break or have gaps, by path. */
export function createFaults() {
  let faults: Fault[] = []

  const take = (path: string) => {
    const fault = faults.find((one) => path.includes(one.path))
    if (fault) {
      fault.times -= 1
      faults = faults.filter((one) => one.times > 0)
    }
    return fault
  }

  const apply: MiddlewareHandler = async (context, next) => {
    const fault = take(context.req.path)
    if (!fault) return next()
    switch (fault.kind) {
      case 'fail':
        return Response.json(
          { success: false, message: fault.message },
          { status: fault.status ?? 500 },
        )
      case 'stall':
        return new Promise(() => {})
      case 'broken':
        return new Response('{"success": tr', { headers: { 'content-type': 'application/json' } })
      case 'late':
        await wait(fault.delay ?? 5000)
        return next()
      case 'gaps': {
        await next()
        if (!context.res.headers.get('content-type')?.includes('json')) return
        const seed = `${fault.seed ?? 1} ${context.req.path}`
        const answer = withGaps(await context.res.json(), seed, fault.share ?? 0.2)
        context.res = new Response(JSON.stringify(answer), context.res)
      }
    }
  }

  const control = (routes: Hono) => {
    routes.post('/faults', async (context) => {
      const fault = await context.req.json<Omit<Fault, 'times'> & { times?: number }>()
      faults.push({ times: 1, ...fault })
      return context.json(faults)
    })
    routes.get('/faults', (context) => context.json(faults))
    routes.delete('/faults', (context) => {
      faults = []
      return context.json(faults)
    })
  }

  return { apply, control }
}
