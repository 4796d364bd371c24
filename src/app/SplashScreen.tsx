import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { updateAppVersionIsNotUpdated } from '#/features/account/login-slice'
import { RegisterDeviceFromWhere } from '#/features/notifications/notification-enums'
import { createChannelAndGetToken } from '#/features/notifications/push-service'
import { logError } from '#/shell/error-log'
import { setOTADownloading } from '#/shell/session'
import { checkAppUpdateAvailable } from '#/shell/store-version'
import { AppColors } from '#/theme/colors'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { OtaLoader } from '#/ui/states/OtaLoader'
import { showFirstStack } from './first-stack'
import { LauncherPicture } from './LauncherPicture'
import { migrateRecentSearches } from './recent-search-migration'
import { applyUpdate, hasScriptUpdate } from './script-updates'
import { store } from './store'

/** Stands while the app finds out whether it is up to date and who uses it. */
export function SplashScreen() {
  const [isUpdating, setIsUpdating] = useState(false)
  useStatusBarEffect(false)

  useEffect(() => {
    initializeApp(setIsUpdating)
  }, [])

  return (
    <View style={styles.window}>
      <LauncherPicture />
      {isUpdating && <OtaLoader />}
    </View>
  )
}

async function initializeApp(showUpdating: (isUpdating: boolean) => void) {
  try {
    const isTooOld = (await checkAppUpdateAvailable()) ?? false
    store.dispatch(updateAppVersionIsNotUpdated(isTooOld))
    if (!isTooOld) {
      await updateScripts(showUpdating)
      migrateRecentSearches()
    }
    const token = await showFirstStack()
    createChannelAndGetToken(token, RegisterDeviceFromWhere.whenInitialize)
  } catch (error) {
    logError({ error, eventName: '/SplashScreen/initializeApp' })
  }
}

async function updateScripts(showUpdating: (isUpdating: boolean) => void) {
  try {
    if (!(await hasScriptUpdate())) return
    showUpdating(true)
    setOTADownloading(true)
    await applyUpdate()
  } catch (error) {
    // Else the next launch would skip this screen, and hold back what waits for the update.
    setOTADownloading(false)
    logError({ error, eventName: 'SplashScreen/checkForUpdate' })
  } finally {
    showUpdating(false)
  }
}

const styles = StyleSheet.create({
  window: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.white,
  },
})
