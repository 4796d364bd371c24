import type { LayoutChangeEvent } from 'react-native'

/** The browser tells of new sizes only, not of what has moved because something above it grew. */
export const readTop = ({ nativeEvent }: LayoutChangeEvent): (() => number) => {
  const { target } = nativeEvent as unknown as { target: HTMLElement }
  return () => target.offsetTop
}
