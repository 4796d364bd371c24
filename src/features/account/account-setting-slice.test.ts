import { configureStore } from '@reduxjs/toolkit'
import { provideStore, store } from '#/shell/store'
import {
  accountSettingReducer,
  getNotificationsData,
  moveSwitch,
  updateNotificationSettings,
} from './account-setting-slice'
import { ENotificationSetting } from './settings/notification-settings'

const mockConsent: { isRefused?: boolean } = {}
jest.mock('#/features/forms/consent-record', () => ({
  setConsentEmail: (isRefused: boolean) => {
    mockConsent.isRefused = isRefused
  },
}))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

let mockAnswer: { status: number; data?: object }
const mockBodies: object[] = []
jest.mock('#/shell/requests', () => ({
  get: async () => mockAnswer,
  put: async (_: string, body: object) => {
    mockBodies.push(body)
    return mockAnswer.status > 201 ? Promise.reject({ status: mockAnswer.status }) : mockAnswer
  },
}))

const { AUCTION_RESULT_EMAIL, PRIVACY_OPT_IN, SAVE_SEARCH_PUSH, UNSUBSCRIBE_ALL } =
  ENotificationSetting

const state = () => store.getState().accountSetting
/** The names of all switches that are on, hidden ones included. */
const switchedOn = () =>
  state()
    .notificationSetting.flatMap(({ data }) => data)
    .flatMap((row) => [
      row.isSendEmail && row.settingName,
      row.isSendPushNotification && (row.pushSettingName || `${row.settingName} push`),
    ])
    .filter(Boolean)

const load = async (data: object) => {
  mockAnswer = { status: 200, data: { success: true, data } }
  await store.dispatch(getNotificationsData())
}

beforeEach(() => {
  mockBodies.length = 0
  provideStore(
    configureStore({
      reducer: { accountSetting: accountSettingReducer },
    }) as unknown as Parameters<typeof provideStore>[0],
  )
})

test('the answer tells what the user accepts, the screen what they refuse', async () => {
  expect(switchedOn()).toEqual(['propertyJourneyEmail'])
  await load({ privacyOptIn: true })
  expect([state().privacyOptIn, mockConsent.isRefused, switchedOn()]).toEqual([false, false, []])
  await load({ saveSearchPush: true })
  expect([state().privacyOptIn, mockConsent.isRefused]).toEqual([true, true])
  expect(switchedOn()).toEqual(['saveSearchPush'])
})

test.each([
  [UNSUBSCRIBE_ALL, true, { unsubscribeAll: true }, { on: 1, isRefused: true }],
  [UNSUBSCRIBE_ALL, false, { unsubscribeAll: false }, { on: 20, isRefused: true }],
  [PRIVACY_OPT_IN, true, { optIn: false }, { on: 1, isRefused: true }],
  [PRIVACY_OPT_IN, false, { optIn: true }, { on: 20, isRefused: false }],
])('%s as %s', async (settingName, isSendEmail, body, { on, isRefused }) => {
  // The e-mail on auction results stays as it is, since the user has never chosen it.
  await load({ auctionResultEmail: true })
  mockAnswer = { status: 200 }
  await store.dispatch(updateNotificationSettings({ settingName, isSendEmail }))
  expect(mockBodies).toEqual([body])
  expect(switchedOn()).toHaveLength(on)
  expect(switchedOn()).toContain(AUCTION_RESULT_EMAIL)
  expect([state().privacyOptIn, mockConsent.isRefused]).toEqual([isRefused, isRefused])
})

test.each([
  [200, {}, 'fulfilled', [SAVE_SEARCH_PUSH]],
  [200, { success: false }, 'rejected', []],
  [201, {}, 'rejected', []],
  [500, {}, 'rejected', []],
])('a switch moved at once, and a save that ends with %i %j', async (status, data, outcome, on) => {
  await load({})
  store.dispatch(moveSwitch(SAVE_SEARCH_PUSH, true))
  expect(switchedOn()).toEqual([SAVE_SEARCH_PUSH])
  mockAnswer = { status, data }
  const change = { settingName: SAVE_SEARCH_PUSH, isSendEmail: true }
  const result = await store.dispatch(updateNotificationSettings(change))
  expect(mockBodies).toEqual([{ emailType: 'saveSearchPush', emailValue: true }])
  expect(result.meta.requestStatus).toBe(outcome)
  expect(switchedOn()).toEqual(on)
})

test('switches count as unreadable only while none have been read', async () => {
  const fail = async () => {
    mockAnswer = { status: 200, data: { success: false } }
    await store.dispatch(getNotificationsData())
    return state().switches
  }
  expect(await fail()).toBe('unreadable')
  await load({})
  expect(await fail()).toBe('read')
})
