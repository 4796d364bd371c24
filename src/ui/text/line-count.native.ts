import type { TextProps } from 'react-native'

export const tellLines = (tell: (lines: number) => void): TextProps => ({
  onTextLayout: ({ nativeEvent }) => tell(nativeEvent.lines.length),
})
