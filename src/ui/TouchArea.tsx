import type { Insets } from 'react-native'
import { View } from 'react-native'

/** Browsers know no touch area beyond an element's edges: an unseen child reaches over them. */
export function TouchArea({ around }: { around: Required<Insets> }) {
  const { top, bottom, left, right } = around
  if (!(top || bottom || left || right)) return null
  return (
    <View
      style={{ position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right }}
    />
  )
}
