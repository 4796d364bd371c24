import { loadAsync } from 'expo-font'
import { fontFiles } from '#/theme/fonts'

// The first screen waits for them: they come while the rest of the app loads. Who waits hears of a failure.
loadAsync(fontFiles).catch(() => undefined)
