import { configureStore } from '@reduxjs/toolkit'
import { provideStore, store } from '#/shell/store'
import { accountSettingReducer, moveSwitch } from '../account-setting-slice'
import { ENotificationSetting } from './notification-settings'
import { createSettingChanges } from './setting-changes'

jest.mock('#/features/forms/consent-record', () => ({ setConsentEmail: () => {} }))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

/** What the back end has, and how long its next answers take; a negative time is that of a failure. */
let mockStored = false
let mockTimes: number[] = []
const mockPass = async () => {
  const time = mockTimes.shift() ?? 0
  await new Promise((resolve) => setTimeout(resolve, Math.abs(time)))
  if (time < 0) throw { status: 500 }
}
jest.mock('#/shell/requests', () => ({
  get: async () => {
    const data = { saveSearchPush: mockStored }
    await mockPass()
    return { status: 200, data: { data } }
  },
  put: async (_: string, { emailValue }: { emailValue: boolean }) => {
    await mockPass()
    mockStored = emailValue
    return { status: 200, data: {} }
  },
}))

const { SAVE_SEARCH_PUSH } = ENotificationSetting
const isOn = () =>
  store.getState().accountSetting.notificationSetting[0]?.data[0]?.isSendPushNotification

test.each([
  ['twice', [0, 30, 1], [true, false], false],
  ['three times, and the first is lost', [0, -5, 1, 1], [true, false, true], true],
  ['twice, and both are lost', [0, -5, -1], [true, false], false],
  ['while the settings are read', [30, 1], [true], true],
])('a switch that is pressed %s', async (_, times, presses, end) => {
  provideStore(configureStore({ reducer: { accountSetting: accountSettingReducer } as never }))
  mockStored = false
  mockTimes = times
  const { read, save } = createSettingChanges()
  read()
  await Promise.all(
    presses.map((value) => {
      store.dispatch(moveSwitch(SAVE_SEARCH_PUSH, value))
      return save(SAVE_SEARCH_PUSH, value)
    }),
  )
  expect([isOn(), mockStored]).toEqual([end, end])
})
