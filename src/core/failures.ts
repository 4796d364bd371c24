import type { AuthorizationPort, ToasterPort } from './ports'

/** Requests reject with `{ status }`, which has no message. */
export const messageOf = (problem: unknown): string | undefined =>
  (problem as { message?: string } | undefined)?.message || undefined

/** For reports of what the user does: a failed one must not stop what is reported. */
export function withoutFailing(report: () => void): void {
  try {
    report()
  } catch {
    // Nobody waits for it.
  }
}

/** Whether a request failed because the session has ended. */
export const isSessionOver = (problem: unknown): boolean =>
  (problem as { statusCode?: number } | undefined)?.statusCode === 401

/** Tells the user of a failed request. What follows the end of a session is the app's to decide. */
export function reportFailure(
  problem: unknown,
  authorizedService: AuthorizationPort,
  toasterService: ToasterPort,
): void {
  const message = messageOf(problem)
  if (isSessionOver(problem)) authorizedService.handle401Error(message)
  else toasterService.customToaster(message, 'error')
}
