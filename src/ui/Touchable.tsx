import { useState } from 'react'
import {
  type Insets,
  type LayoutChangeEvent,
  TouchableOpacity,
  type TouchableOpacityProps,
} from 'react-native'
import { TouchArea } from './TouchArea'

/** The least width and height a finger hits reliably. */
const fingerSize = 44

type Props = Omit<TouchableOpacityProps, 'hitSlop' | 'onLayout' | 'role'> & { hitSlop?: Insets }

/**
 * Something to press. It fades while pressed and reacts around its edges too where it is smaller
 * than a finger.
 */
export function Touchable({ hitSlop, children, ...rest }: Props) {
  const [missing, setMissing] = useState({ across: 0, down: 0 })

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const across = halfMissing(nativeEvent.layout.width)
    const down = halfMissing(nativeEvent.layout.height)
    if (across !== missing.across || down !== missing.down) setMissing({ across, down })
  }

  const area = {
    top: Math.max(hitSlop?.top ?? 0, missing.down),
    bottom: Math.max(hitSlop?.bottom ?? 0, missing.down),
    left: Math.max(hitSlop?.left ?? 0, missing.across),
    right: Math.max(hitSlop?.right ?? 0, missing.across),
  }

  return (
    <TouchableOpacity accessibilityRole="button" {...rest} hitSlop={area} onLayout={measure}>
      {rest.disabled ? null : <TouchArea around={area} />}
      {children}
    </TouchableOpacity>
  )
}

const halfMissing = (size: number) => Math.max(0, Math.ceil((fingerSize - size) / 2))
