import { loadAsync, useFonts } from 'expo-font'
import { fontFiles } from '#/theme/fonts'

// The first screen waits for them: they come while the rest of the app loads. Who waits hears of a failure.
loadAsync(fontFiles).catch(() => undefined)

/** Without the fonts too, once they have failed. */
export function useCanDrawText(): boolean {
  const [hasFonts, problem] = useFonts(fontFiles)
  return hasFonts || problem !== null
}
