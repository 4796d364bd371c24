import { useState } from 'react'
import type { ApiResult } from '#/core/profile/records'
import { outcomeOf, type SendOutcome } from '#/features/forms/send-outcome'
import { logError } from '#/shell/error-log'
import { refusalText } from '#/shell/refusal'
import { handleToast } from '#/shell/toasts'

type Change = {
  request: () => Promise<ApiResult>
  done: string
  failed: string
  /** Words a refusal. Without it the server's reason is told, or `failed` where it gives none. */
  refused?: (answer: ApiResult) => string
  /** Names the request in the error log. */
  eventName: string
}

/** Sends changes of the profile, says how it went and has the profile read again. */
export function useChange(refresh: () => Promise<void>) {
  const [isBusy, setIsBusy] = useState(false)

  const send = async (change: Change): Promise<SendOutcome['kind']> => {
    setIsBusy(true)
    const outcome = await attempt(change)
    if (outcome.kind === 'sent') {
      handleToast(change.done, true)
      await refresh()
    } else {
      handleToast(outcome.text ?? change.failed, false)
    }
    setIsBusy(false)
    return outcome.kind
  }

  return { isBusy, send }
}

async function attempt({ request, failed, refused, eventName }: Change): Promise<SendOutcome> {
  try {
    const answer = await request()
    return outcomeOf(answer, refused?.(answer) ?? refusalText(answer, failed))
  } catch (error) {
    logError({ error, eventName })
    return { kind: 'failed' }
  }
}
