import { View, type ViewProps } from 'react-native'

/** A view that is out of reach of finger, keyboard and screen reader while something covers it. */
export function Inert({ isInert, ...view }: ViewProps & { isInert: boolean }) {
  const reach = isInert ? outOfReach : undefined
  // Never flattened away: its children would be moved about on a phone with every change.
  return <View collapsable={false} {...view} {...reach} />
}

/** Phones know no `inert`. */
const outOfReach = { inert: true, 'aria-hidden': true, pointerEvents: 'none' } as const
