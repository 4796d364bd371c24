import { messageOf } from '../failures'
import type { AuthorizationPort, ToasterPort } from '../ports'

/** What the server says to a calculator's result that is to be kept or deleted. */
export type ResultAnswer = { success?: boolean; message?: string }

type Report = {
  toasterService: ToasterPort
  authorizedService: AuthorizationPort
  message: string
}

export function reportFailedResult(
  problem: unknown,
  { toasterService, authorizedService, message }: Report,
): void {
  const isSessionOver = (problem as { status?: number } | undefined)?.status === 401
  if (isSessionOver) authorizedService.handle401Error(messageOf(problem))
  else toasterService.customToaster(message, 'error')
}
