import { useEffect, useEffectEvent, useState } from 'react'
import { logError } from '#/shell/error-log'

type Load = {
  /** Tells one request from another; nothing is loaded without it. */
  request: string | undefined
  /** How long a request must last before it is sent. */
  delay: number
  /** Gives what to do with the answer. */
  load: () => Promise<() => void>
  /** Takes away what an earlier request has brought, when the latest has failed. */
  discard: () => void
}

/** Loads for the latest request only: answers to earlier ones are dropped. */
export function useLatestLoad({ request, delay, load, discard }: Load) {
  const [tries, setTries] = useState(0)
  const [settled, setSettled] = useState<{ request?: string; hasFailed?: boolean }>({})
  const current = request && `${request} ${tries}`

  const getDelay = useEffectEvent(() => delay)
  const send = useEffectEvent(load)
  const fail = useEffectEvent(discard)

  useEffect(() => {
    // The same request can come back later, and is then sent again.
    if (!current) return setSettled({})
    let isOutdated = false
    const timer = setTimeout(async () => {
      let hasFailed = false
      try {
        const show = await send()
        if (!isOutdated) show()
      } catch (error) {
        logError({ error, eventName: 'affordabilitySearch/fetchData' })
        hasFailed = true
        if (!isOutdated) fail()
      }
      if (!isOutdated) setSettled({ request: current, hasFailed })
    }, getDelay())
    return () => {
      isOutdated = true
      clearTimeout(timer)
    }
  }, [current])

  const isSettled = settled.request === current
  return {
    isLoading: !isSettled,
    hasFailed: isSettled && settled.hasFailed === true,
    /** Changes with each answer. */
    answered: settled.request,
    tryAgain: () => setTries(tries + 1),
  }
}
