import { type ComponentType, useEffect, useState } from 'react'

let loaded: ComponentType | undefined

/** By far the most of the app: in the browser it comes as a file of its own. */
async function load() {
  loaded = (await import('./navigators/AppStack')).AppStack
  return loaded
}

/** Gets the screens of a signed-in user before they are needed. Who needs them hears of a failure. */
export function loadAppStackAhead(): void {
  load().catch(() => undefined)
}

/**
 * Nothing while they load. Not `Suspense`: every step of the loader would start the first drawing of
 * the screens anew, and on a slow phone it would never end.
 */
export function useAppStack(): ComponentType | undefined {
  const [{ stack, failure }, setOutcome] = useState<Outcome>({ stack: loaded })

  useEffect(() => {
    if (stack) return
    load().then(
      (stack) => setOutcome({ stack }),
      (failure) => setOutcome({ failure }),
    )
  }, [stack])

  if (failure) throw failure
  return stack
}

type Outcome = { stack?: ComponentType; failure?: unknown }
