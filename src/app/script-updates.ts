import { useEffect } from 'react'
import { AppState } from 'react-native'
import { fetchUpdate, isUpdateAvailable, reloadApp } from '#/platform/updates'
import { logError } from '#/shell/error-log'
import { getOTADownloading } from '#/shell/session'
import { AppColors } from '#/theme/colors'
import { ConstImages, splashImageHeightWidth } from '#/theme/device-constants'

let relaunch: Promise<boolean> | undefined

/**
 * Whether an update that the splash screen fetched has caused this launch. Read once: the mark is
 * wiped while others may still ask.
 */
export function isUpdateRelaunch(): Promise<boolean> {
  relaunch ??= getOTADownloading()
  return relaunch
}

/** Fetches the waiting update and starts the app anew with it. */
export async function applyUpdate(): Promise<void> {
  await fetchUpdate()
  await new Promise((resolve) => setTimeout(resolve, 200))
  await reloadApp({
    background: AppColors.white,
    imageUrl: ConstImages.appLauncher,
    imageSize: splashImageHeightWidth,
  })
}

/** Looks for an update each time the app comes back to the front. */
export function useForegroundUpdates() {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') updateSilently()
    })
    return () => subscription.remove()
  }, [])
}

async function updateSilently() {
  try {
    if (await isUpdateAvailable()) await applyUpdate()
  } catch (error) {
    logError({ error, eventName: 'App/checkForUpdatesSilently' })
  }
}
