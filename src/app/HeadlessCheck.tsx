import { useEffect, useState } from 'react'
import { AppState, type AppStateStatus } from 'react-native'
import { isStartedByPush } from '#/platform/push-messages'
import { App } from './App'

/** A push message may start the app with nobody looking; nothing is drawn until somebody does. */
export function HeadlessCheck({ isHeadless }: { isHeadless?: boolean }) {
  const [isReady, setIsReady] = useState(() => !(isHeadless ?? isStartedByPush()))

  useEffect(() => {
    if (isReady) return
    const showWhenActive = (state: AppStateStatus) => {
      if (state === 'active') setIsReady(true)
    }
    const subscription = AppState.addEventListener('change', showWhenActive)
    // The user may have come between the first drawing and now.
    showWhenActive(AppState.currentState)
    return () => subscription.remove()
  }, [isReady])

  return isReady ? <App /> : null
}
