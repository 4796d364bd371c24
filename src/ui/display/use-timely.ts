import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'

const minute = 60_000

/**
 * What depends on the time of day, such as "Today" or "2 hours ago". A component keeps what it drew
 * until it is given something else, so the clock has to tell it; after a sleep the return does.
 */
export const useTimely = <Value extends string | number | boolean>(read: () => Value): Value =>
  useSyncExternalStore(subscribe, read)

function subscribe(tick: () => void) {
  const timer = setInterval(tick, minute)
  const subscription = AppState.addEventListener('change', tick)
  return () => {
    clearInterval(timer)
    subscription.remove()
  }
}
