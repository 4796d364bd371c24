import * as Updates from 'expo-updates'
import type { ReloadScreen } from './updates'

const hasService = Updates.isEnabled && !__DEV__

export const isUpdateAvailable = async (): Promise<boolean> =>
  hasService && (await Updates.checkForUpdateAsync()).isAvailable

export async function fetchUpdate(): Promise<void> {
  if (hasService) await Updates.fetchUpdateAsync()
}

export const reloadApp = ({ background, imageUrl, imageSize }: ReloadScreen): Promise<void> =>
  Updates.reloadAsync({
    reloadScreenOptions: {
      backgroundColor: background,
      image: { url: imageUrl, width: imageSize, height: imageSize },
      spinner: { enabled: false },
    },
  })
