import { useEffect, useState } from 'react'
import { AppState } from 'react-native'
import { App } from './App'

/** A push message may start the app with nobody looking; nothing is drawn until somebody does. */
export function HeadlessCheck({ isHeadless = false }: { isHeadless?: boolean }) {
  const [isReady, setIsReady] = useState(!isHeadless)

  useEffect(() => {
    if (!isHeadless) return
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') setIsReady(true)
    })
    return () => subscription.remove()
  }, [isHeadless])

  return isReady ? <App /> : null
}
