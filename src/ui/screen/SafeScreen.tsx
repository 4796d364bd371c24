import { type ComponentType, createElement } from 'react'
import type { Edge } from 'react-native-safe-area-context'
import { SafeAreaGlobal } from './SafeAreaGlobal'

/**
 * A screen on a `SafeAreaGlobal`. It is given by a function, so that its modules load when it is
 * first opened and not when the app starts. Call this where the module loads: each call makes a new
 * component, so a call while drawing would start the screen anew each time.
 */
export function SafeScreen<Props extends object>(
  getScreen: () => ComponentType<Props>,
  edges?: readonly Edge[],
): ComponentType<Props> {
  return (props) => (
    <SafeAreaGlobal edges={edges}>{createElement(getScreen(), props)}</SafeAreaGlobal>
  )
}
