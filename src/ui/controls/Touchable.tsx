import { type Insets, TouchableOpacity, type TouchableOpacityProps } from 'react-native'
import { TouchArea, useTouchArea } from './TouchArea'

type Props = Omit<TouchableOpacityProps, 'hitSlop' | 'onLayout' | 'role'> & { hitSlop?: Insets }

/**
 * Something to press. It fades while pressed and reacts around its edges too where it is smaller
 * than a finger.
 */
export function Touchable({ hitSlop, children, ...rest }: Props) {
  const touchProps = useTouchArea(hitSlop)
  return (
    <TouchableOpacity accessibilityRole="button" {...rest} {...touchProps}>
      {rest.disabled ? null : <TouchArea around={hitSlop} />}
      {children}
    </TouchableOpacity>
  )
}
