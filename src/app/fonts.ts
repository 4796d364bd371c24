import { fontFiles } from '#/theme/fonts'

// They come while the rest of the app loads. Expo's loader would restyle the page for each of them.
for (const [family, address] of Object.entries(fontFiles)) {
  const face = new FontFace(family, `url("${address}")`)
  document.fonts.add(face)
  face.load().catch(() => undefined)
}

/** Browsers draw a text again when its font has come. */
export const useCanDrawText = (): boolean => true
