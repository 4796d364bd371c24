import { useEffect } from 'react'
import { AppState } from 'react-native'
import { fetchUpdate, isUpdateAvailable, reloadApp } from '#/platform/updates'
import { askedSeldom } from '#/shell/asked-seldom'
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

/** The first screen and every link wait for the check, so a slow one counts as none. */
const timeLimit = 4000

/** Whether newer scripts are there. An update service that fails holds nothing up. */
export const hasScriptUpdate = askedSeldom(async (): Promise<boolean> => {
  let timer: ReturnType<typeof setTimeout> | undefined
  try {
    const tooSlow = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new Error('The update check took too long')), timeLimit)
    })
    return await Promise.race([isUpdateAvailable(), tooSlow])
  } catch (error) {
    logError({ error, eventName: 'SplashScreen/checkForUpdate' })
    return false
  } finally {
    clearTimeout(timer)
  }
})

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

/**
 * Looks for an update each time the app comes back to the front. iPhones call it active again after
 * every question of the system too, which finds the user at work.
 */
export function useForegroundUpdates() {
  useEffect(() => {
    let wasAway = false
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' && wasAway) updateSilently()
      if (state !== 'inactive') wasAway = state === 'background'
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
