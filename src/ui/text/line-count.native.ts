import type { TextProps } from 'react-native'
import type { TellLines } from './use-clipped-text'

export const tellLines = (tell: TellLines): TextProps => ({
  onTextLayout: ({ nativeEvent: { lines } }) =>
    tell(
      lines.length,
      lines.map(({ text }) => text.trim() === ''),
    ),
})
