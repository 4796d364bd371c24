import { logError } from '#/shell/error-log'

/** Runs a handler. What fails in it is logged and never reaches the screen. */
export async function guarded(eventName: string, handler: () => unknown): Promise<void> {
  try {
    await handler()
  } catch (error) {
    logError({ error, eventName })
  }
}
