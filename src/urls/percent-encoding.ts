// The language's encoders and decoder throw on half a surrogate pair and on a malformed escape;
// links come from anywhere, so neither may stop the app.
const loneSurrogates = /[\uD800-\uDFFF]/gu

const wellFormed = (text: string) => text.replace(loneSurrogates, '\uFFFD')

/** Leaves the characters that have a meaning in a URL as they are. */
export const encodeUrl = (text: string) => encodeURI(wellFormed(text))

export const encodeUrlComponent = (text: string) => encodeURIComponent(wellFormed(text))

export function decodeUrlText(text: string): string | undefined {
  try {
    return decodeURIComponent(text)
  } catch {
    return undefined
  }
}
