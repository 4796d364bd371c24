import { NavigationContext } from '@react-navigation/native'
import { use, useSyncExternalStore } from 'react'

/**
 * Whether a window is open and the screen that it belongs to on show. What stands outside of every
 * navigator cannot be covered. Closed ones, of which screens hold many, are not drawn anew.
 */
export function useIsOnTop(isOpen: boolean): boolean {
  const navigation = use(NavigationContext)
  return useSyncExternalStore(
    (onChange) => {
      const stopFocus = navigation?.addListener('focus', onChange)
      const stopBlur = navigation?.addListener('blur', onChange)
      return () => {
        stopFocus?.()
        stopBlur?.()
      }
    },
    () => isOpen && (navigation?.isFocused() ?? true),
  )
}
