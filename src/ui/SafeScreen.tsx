import type { ComponentType } from 'react'
import type { Edge } from 'react-native-safe-area-context'
import { SafeAreaGlobal } from './SafeAreaGlobal'

/**
 * The screen on a `SafeAreaGlobal`. Call it where the module loads: each call makes a new
 * component, so a call while drawing would start the screen anew each time.
 */
export function SafeScreen<Props extends object>(
  Screen: ComponentType<Props>,
  edges?: readonly Edge[],
): ComponentType<Props> {
  return function SafeAreaScreen(props: Props) {
    return (
      <SafeAreaGlobal edges={edges}>
        <Screen {...props} />
      </SafeAreaGlobal>
    )
  }
}
