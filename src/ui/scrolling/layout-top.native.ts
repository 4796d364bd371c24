import type { LayoutChangeEvent } from 'react-native'

/** The phones tell again whenever something has moved. */
export const readTop = ({ nativeEvent }: LayoutChangeEvent): (() => number) => {
  const { y } = nativeEvent.layout
  return () => y
}
