import { asyncStore } from '#/platform/async-store'
import { logError } from '#/shell/error-log'
import { IS_DOWNLOADING } from '#/shell/session-keys'
import { store } from '#/shell/store'
import { EactiveStack, finishLoading } from '#/shell/store/splash-slice'

export const navigateToAuthStack = () => {
  store.dispatch(finishLoading(EactiveStack.auth))
}

export const navigateToAppStack = () => {
  store.dispatch(finishLoading(EactiveStack.app))
}

/** Marks the relaunch that an update of the scripts causes. */
export async function setOTADownloading(isDownloading: boolean) {
  try {
    await asyncStore.set(IS_DOWNLOADING, JSON.stringify(isDownloading))
  } catch (error) {
    logError({ error, eventName: '/commonService/setOTADownloading' })
  }
}

export async function getOTADownloading(): Promise<boolean> {
  try {
    return (await asyncStore.get(IS_DOWNLOADING)) === 'true'
  } catch (error) {
    logError({ error, eventName: '/commonService/getOTADownloading' })
    return false
  }
}
