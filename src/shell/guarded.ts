import { logError } from './error-log'

/** Runs a handler. What fails in it is logged and never reaches the screen. */
export async function guarded<Result>(
  eventName: string,
  handler: () => Result,
): Promise<Awaited<Result> | undefined> {
  try {
    return await handler()
  } catch (error) {
    logError({ error, eventName })
  }
}
