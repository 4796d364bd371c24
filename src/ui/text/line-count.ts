import type { TextProps } from 'react-native'

/** What a text needs to tell the number of its lines after each layout. */
export const tellLines = (tell: (lines: number) => void): TextProps => ({
  onLayout: ({ nativeEvent }) => {
    // Browsers hand over the element itself here.
    const { target: element } = nativeEvent as unknown as { target: Element }
    const text = document.createRange()
    text.selectNodeContents(element)
    tell(new Set([...text.getClientRects()].map(({ bottom }) => Math.round(bottom))).size)
  },
})
