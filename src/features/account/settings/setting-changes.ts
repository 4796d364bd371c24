import { store } from '#/shell/store'
import {
  getNotificationsData,
  moveSwitch,
  updateNotificationSettings,
} from '../account-setting-slice'
import type { ENotificationSetting } from './notification-settings'

/**
 * Reads the settings and sends their changes one after the other. However quickly a switch is
 * pressed again, it ends as the back end has it.
 */
export function createSettingChanges() {
  let last: Promise<unknown> = Promise.resolve()
  const waiting: ENotificationSetting[] = []
  /** What the back end has of those. */
  const stored = new Map<ENotificationSetting, boolean>()

  const read = () => {
    last = last.then(() => store.dispatch(getNotificationsData()))
  }

  /** Gives whether the change was saved. A switch has been moved before. */
  const save = (settingName: ENotificationSetting, isOn: boolean): Promise<boolean> => {
    if (!stored.has(settingName)) stored.set(settingName, !isOn)
    waiting.push(settingName)
    const turn = last.then(async () => {
      const change = { settingName, isSendEmail: isOn }
      const result = await store.dispatch(updateNotificationSettings(change))
      const isSaved = updateNotificationSettings.fulfilled.match(result)
      if (isSaved) stored.set(settingName, isOn)
      waiting.shift()
      if (!waiting.includes(settingName)) {
        store.dispatch(moveSwitch(settingName, stored.get(settingName) === true))
        stored.delete(settingName)
      }
      return isSaved
    })
    last = turn
    return turn
  }

  return { read, save }
}
