import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { setConsentEmail } from '#/features/forms/consent-record'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { isRefusal } from '#/shell/refusal'
import { get, put } from '#/shell/requests'
import { sessionHeader } from '#/shell/session/token'
import type { AppDispatch } from '#/shell/store'
import {
  defaultNotificationSettings,
  ENotificationSetting,
  type NotificationSettingGroup,
  type NotificationSettingRow,
  type NotificationSettingsRecord,
} from './settings/notification-settings'

type AccountSettingState = {
  loading: boolean
  /** Until they have been read, the switches stand at defaults that are not the user's. */
  switches: 'unread' | 'unreadable' | 'read'
  /** The user refuses marketing of partners; the back end keeps the opposite under this name. */
  privacyOptIn: boolean
  /** Whether switching everything on or off takes the e-mail on auction results along. */
  isAuctionAlertSet: boolean
  notificationSetting: NotificationSettingGroup[]
}

declare module '#/shell/store' {
  interface RootState {
    accountSetting: AccountSettingState
  }
}

const initialState: AccountSettingState = {
  loading: false,
  switches: 'unread',
  privacyOptIn: false,
  isAuctionAlertSet: false,
  notificationSetting: defaultNotificationSettings,
}

export const getNotificationsData = createAsyncThunk(
  'accountSetting/getNotificationsData',
  async () => {
    try {
      const { data: answer, status } = await get<{
        data?: NotificationSettingsRecord
      }>(MobileApiEndpoints.getNotifications, undefined, {
        ...sessionHeader(),
        'x-kor-apikey': '',
      })
      if (status !== 200 || isRefusal(answer) || !answer.data) return
      setConsentEmail(!answer.data.privacyOptIn)
      return answer.data
    } catch (error) {
      logError({ error, eventName: '/accountSetting/getNotificationsData' })
    }
  },
)

/** `isSendEmail` is the new value of whatever is named: an e-mail, a push message or a refusal. */
type Change = { settingName: ENotificationSetting; isSendEmail: boolean }

/** Saves one change. A switch has been moved before; it goes back when the save fails. */
export const updateNotificationSettings = createAsyncThunk<
  object,
  Change,
  { dispatch: AppDispatch; rejectValue: undefined }
>('accountSetting/updateNotificationSettings', async (change, { dispatch, rejectWithValue }) => {
  const { settingName, isSendEmail } = change
  const isForAll =
    settingName === ENotificationSetting.UNSUBSCRIBE_ALL ||
    settingName === ENotificationSetting.PRIVACY_OPT_IN
  try {
    const address = MobileApiEndpoints.notificationSettings
    const { data, status } = await put<object>(
      address,
      createNotificationBody(change),
      sessionHeader(),
    )
    if (status === 200 && !isRefusal(data)) {
      if (isForAll) dispatch(setSubscriberSettings({ isSendEmail }))
      if (settingName === ENotificationSetting.PRIVACY_OPT_IN) {
        dispatch(updatePrivacyOptIn(isSendEmail))
      }
      return data
    }
  } catch (error) {
    logError({ error, eventName: '/accountSetting/updateNotificationSettings' })
  }
  if (!isForAll) dispatch(moveSwitch(settingName, !isSendEmail))
  return rejectWithValue(undefined)
})

export function createNotificationBody({ settingName, isSendEmail }: Change) {
  switch (settingName) {
    case ENotificationSetting.UNSUBSCRIBE_ALL:
      return { unsubscribeAll: isSendEmail }
    case ENotificationSetting.PRIVACY_OPT_IN:
      return { optIn: !isSendEmail }
    default:
      return { emailValue: isSendEmail, emailType: settingName }
  }
}

type SwitchChange = Partial<
  Pick<
    NotificationSettingRow,
    'settingName' | 'isSendEmail' | 'pushSettingName' | 'isSendPushNotification'
  >
>

const accountSettingSlice = createSlice({
  name: 'accountSetting',
  initialState,
  reducers: {
    /** Moves the e-mail switch named by `settingName`, the push switch by `pushSettingName`. */
    updateNotificationSingleSetting(state, { payload }: PayloadAction<SwitchChange>) {
      const { settingName, isSendEmail = false } = payload
      const { pushSettingName, isSendPushNotification = false } = payload
      if (
        settingName === ENotificationSetting.AUCTION_RESULT_EMAIL ||
        pushSettingName === ENotificationSetting.AUCTION_RESULT_PUSH
      ) {
        state.isAuctionAlertSet = true
      }
      for (const row of rowsOf(state)) {
        if (row.settingName === settingName) row.isSendEmail = isSendEmail
        if (row.pushSettingName && row.pushSettingName === pushSettingName) {
          row.isSendPushNotification = isSendPushNotification
        }
      }
    },
    /** Switches everything, hidden switches too: off for true, which stands for a refusal. */
    setSubscriberSettings(state, { payload }: PayloadAction<{ isSendEmail: boolean }>) {
      const isOn = !payload.isSendEmail
      for (const row of rowsOf(state)) {
        const staysAsItIs =
          row.settingName === ENotificationSetting.AUCTION_RESULT_EMAIL && !state.isAuctionAlertSet
        row.isSendPushNotification = isOn
        if (!staysAsItIs) row.isSendEmail = isOn
      }
    },
    privacyOptInUpdated(state, { payload }: PayloadAction<boolean>) {
      state.privacyOptIn = payload
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getNotificationsData.pending, (state) => {
        state.loading = true
      })
      .addCase(getNotificationsData.fulfilled, (state, { payload }) => {
        state.loading = false
        if (state.switches !== 'read') state.switches = payload ? 'read' : 'unreadable'
        if (!payload) return
        state.privacyOptIn = !payload.privacyOptIn
        state.isAuctionAlertSet = payload.isAuctionAlertSet ?? false
        for (const row of rowsOf(state)) {
          row.isSendEmail = payload[row.settingName] ?? false
          if (row.pushSettingName) {
            row.isSendPushNotification = payload[row.pushSettingName] ?? false
          }
        }
      })
  },
})

const rowsOf = (state: AccountSettingState) => state.notificationSetting.flatMap(({ data }) => data)

const { privacyOptInUpdated } = accountSettingSlice.actions
export const { updateNotificationSingleSetting, setSubscriberSettings } =
  accountSettingSlice.actions
export const accountSettingReducer = accountSettingSlice.reducer

/** Every switch has a name of its own, whether it stands for e-mails or for push messages. */
export const moveSwitch = (name: ENotificationSetting, isOn: boolean) =>
  updateNotificationSingleSetting({
    settingName: name,
    isSendEmail: isOn,
    pushSettingName: name,
    isSendPushNotification: isOn,
  })

/** Takes down whether the user refuses marketing of partners; the enquiry forms read it too. */
export const updatePrivacyOptIn = (isRefused: boolean) => (dispatch: AppDispatch) => {
  setConsentEmail(isRefused)
  dispatch(privacyOptInUpdated(isRefused))
}
