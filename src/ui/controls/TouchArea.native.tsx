import { useState } from 'react'
import type { Insets, LayoutChangeEvent, TouchableOpacityProps } from 'react-native'
import { isAndroid } from '#/theme/device-constants'

/** The least width and height a finger hits reliably, as each system has it. */
const fingerSize = isAndroid ? 48 : 44

/** Props that widen what is smaller than a finger, once its size is known. */
export function useTouchArea(
  hitSlop: Insets = {},
): Pick<TouchableOpacityProps, 'hitSlop' | 'onLayout'> {
  const [missing, setMissing] = useState({ across: 0, down: 0 })
  const { top = 0, bottom = 0, left = 0, right = 0 } = hitSlop
  return {
    hitSlop: {
      top: Math.max(top, missing.down),
      bottom: Math.max(bottom, missing.down),
      left: Math.max(left, missing.across),
      right: Math.max(right, missing.across),
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      const { width, height } = nativeEvent.layout
      // What the given area covers needs no second drawing.
      const across = beyond(Math.min(left, right), halfMissing(width))
      const down = beyond(Math.min(top, bottom), halfMissing(height))
      if (across !== missing.across || down !== missing.down) setMissing({ across, down })
    },
  }
}

const beyond = (given: number, missing: number) => (missing > given ? missing : 0)

const halfMissing = (size: number) => Math.max(0, Math.ceil((fingerSize - size) / 2))

/**
 * Widens an icon of this size to a finger's. Where a parent is no larger than its icon it has to be
 * given from the start: phones reckon only then how far beyond the parent touches are looked for.
 */
export function aroundIcon(size: number): Insets {
  const missing = halfMissing(size)
  return { top: missing, bottom: missing, left: missing, right: missing }
}

export const touchStyle = undefined

/** Phones need no view for it. */
export const TouchArea = () => null
