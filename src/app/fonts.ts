import { fontFiles } from '#/theme/fonts'
import signs from './signs.otf'

// They come while the rest of the app loads. Expo's loader would restyle the page for each of them.
for (const [family, address] of Object.entries(fontFiles)) {
  const face = new FontFace(family, `url("${address}")`)
  document.fonts.add(face)
  face.load().catch(() => undefined)
  // Signs that these fonts lack. A phone's system has them all, a browser's may not.
  document.fonts.add(
    new FontFace(family, `url("${signs}")`, { unicodeRange: 'U+2713, U+33A1, U+1F90D' }),
  )
}

/** Browsers draw a text again when its font has come. */
export const useCanDrawText = (): boolean => true
