import type { Insets, TextStyle, TouchableOpacityProps, ViewStyle } from 'react-native'

/** The least width and height a finger hits reliably. */
const fingerSize = 44

type TouchProps = Pick<TouchableOpacityProps, 'hitSlop' | 'onLayout'>

/** The view below is enough: it needs no measuring, which costs each row of a list a layout. */
export const useTouchArea = (_hitSlop?: Insets): TouchProps => ({})

export const aroundIcon = (_size: number): Insets => ({})

/** Browsers would mark the text of a button at a long or double press. */
export const touchStyle: ViewStyle & TextStyle = { userSelect: 'none' }

/** Browsers know no touch area beyond an element's edges: an unseen child reaches over them. */
export function TouchArea({ around = {} }: { around?: Insets }) {
  const { top = 0, bottom = 0, left = 0, right = 0 } = around
  return (
    <div
      style={{
        position: 'absolute',
        top: `calc(50% + ${(bottom - top) / 2}px)`,
        left: `calc(50% + ${(right - left) / 2}px)`,
        width: `calc(100% + ${left + right}px)`,
        height: `calc(100% + ${top + bottom}px)`,
        minWidth: fingerSize,
        minHeight: fingerSize,
        transform: 'translate(-50%, -50%)',
      }}
    />
  )
}
