import { useState } from 'react'
import type { ApiResult } from '#/core/profile/records'
import { logError } from '#/shell/error-log'
import { handleToast } from '#/shell/toasts'

type Change = {
  request: () => Promise<ApiResult>
  done: string
  /** Told where the server gives no reason of its own. */
  failed: string
  /** Names the request in the error log. */
  eventName: string
}

/** Sends changes of the profile, says how it went and has the profile read again. */
export function useChange(refresh: () => Promise<void>) {
  const [isBusy, setIsBusy] = useState(false)

  /** Whether the server took the change. */
  const send = async ({ request, done, failed, eventName }: Change): Promise<boolean> => {
    setIsBusy(true)
    const { success, message } = await request().catch((error): ApiResult => {
      logError({ error, eventName })
      return { success: false }
    })
    const isDone = success === true
    handleToast(isDone ? done : message || failed, isDone)
    if (isDone) await refresh()
    setIsBusy(false)
    return isDone
  }

  return { isBusy, send }
}
