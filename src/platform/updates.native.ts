import * as Updates from 'expo-updates'
import { spendInitialLink } from './links.native'
import type { ReloadScreen } from './updates'

const hasService = Updates.isEnabled && !__DEV__

export const isUpdateAvailable = async (): Promise<boolean> =>
  hasService && (await Updates.checkForUpdateAsync()).isAvailable

export async function fetchUpdate(): Promise<void> {
  if (hasService) await Updates.fetchUpdateAsync()
}

export async function reloadApp(screen: ReloadScreen): Promise<void> {
  const { background, imageUrl, imageSize } = screen
  spendInitialLink(true)
  try {
    await Updates.reloadAsync({
      reloadScreenOptions: {
        backgroundColor: background,
        image: { url: imageUrl, width: imageSize, height: imageSize },
        spinner: { enabled: false },
      },
    })
  } catch (error) {
    spendInitialLink(false)
    throw error
  }
}
