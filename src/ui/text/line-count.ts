import type { TextProps } from 'react-native'
import type { TellLines } from './use-clipped-text'

/** What a text needs to tell its lines after each layout. */
export const tellLines = (tell: TellLines): TextProps => ({
  onLayout: ({ nativeEvent }) => {
    // Browsers hand over the element itself here.
    const { target: element } = nativeEvent as unknown as { target: Element }
    const text = document.createRange()
    text.selectNodeContents(element)
    const widths = new Map<number, number>()
    for (const { bottom, width } of text.getClientRects()) {
      const line = Math.round(bottom)
      widths.set(line, (widths.get(line) ?? 0) + width)
    }
    tell(
      widths.size,
      [...widths.values()].map((width) => width === 0),
    )
  },
})
