import type { ReactNode } from 'react'
import {
  type Insets,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { TouchArea, touchStyle, useTouchArea } from './TouchArea'

type Props = Omit<PressableProps, 'hitSlop' | 'onLayout' | 'role' | 'style' | 'children'> & {
  hitSlop?: Insets
  style?: StyleProp<ViewStyle>
  /** While pressed. */
  activeOpacity?: number
  children?: ReactNode
}

/**
 * Something to press. It fades while pressed and reacts around its edges too where it is smaller
 * than a finger.
 */
export function Touchable({ hitSlop, style, activeOpacity = 0.2, children, ...rest }: Props) {
  const touchProps = useTouchArea(hitSlop)
  return (
    <Pressable
      accessibilityRole="button"
      {...rest}
      {...touchProps}
      style={({ pressed }) => [touchStyle, style, pressed && { opacity: activeOpacity }]}
    >
      {rest.disabled ? null : <TouchArea around={hitSlop} />}
      {children}
    </Pressable>
  )
}
