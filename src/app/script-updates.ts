import { useEffect } from 'react'
import { AppState } from 'react-native'
import { fetchUpdate, isUpdateAvailable, reloadApp } from '#/platform/updates'
import { askedSeldom } from '#/shell/asked-seldom'
import { logError } from '#/shell/error-log'
import { getOTADownloading } from '#/shell/session'
import { EactiveStack } from '#/shell/store/splash-slice'
import { AppColors } from '#/theme/colors'
import { ConstImages, splashImageHeightWidth } from '#/theme/device-constants'
import { openPendingDeepLink, openPendingUrl } from './links/pending-links'
import { store } from './store'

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

const askForUpdate = askedSeldom(async (): Promise<boolean> => {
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

/** A full phone, for one, cannot take the update that is there: links would wait for it for ever. */
let isOutOfReach = false

/** Whether newer scripts are there. An update service that fails holds nothing up. */
export const hasScriptUpdate = async (): Promise<boolean> => (await askForUpdate()) && !isOutOfReach

/** Fetches the waiting update and starts the app anew with it. */
export async function applyUpdate(): Promise<void> {
  // Links wait for every try: the new start of the app would close their pages.
  isOutOfReach = false
  try {
    await fetchUpdate()
    await new Promise((resolve) => setTimeout(resolve, 200))
    await reloadApp({
      background: AppColors.white,
      imageUrl: ConstImages.appLauncher,
      imageSize: splashImageHeightWidth,
    })
  } catch (error) {
    isOutOfReach = true
    throw error
  }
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
    // A link may have brought the app to the front, and waited for the update.
    if (store.getState().splash.activeStack !== EactiveStack.app) return
    openPendingUrl()
    openPendingDeepLink()
  }
}
