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

/** Runs the handler of a press, guarded, so that the press shows before the work that it starts. */
export const onNextFrame = (eventName: string, handler: () => unknown) =>
  requestAnimationFrame(() => guarded(eventName, handler))
