import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AppDispatch } from '#/shell/store'
import { isAndroid, isAndroid13OrAbove } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { setLocalHasNotification, setLocalNotificationAllowed } from './notification-flags'
import type { NotificationDetailsRecord, NotificationHistoryItem } from './notification-records'
import { getNotificationDetails } from './notification-requests'

export {
  getNotificationDetails,
  getNotificationHistory,
  logoutDevice,
  registerDevice,
} from './notification-requests'

type NotificationState = {
  /** Of the last request for details. */
  error?: string
  /** A push message has come that the user has not looked at. */
  hasNotification: boolean
  /** The user has been asked for the permission, whatever the answer was. */
  notificationAllowed: boolean
  notificationList: NotificationHistoryItem[]
  notificationDetails: NotificationDetailsRecord | never[] | undefined
  /** The request whose answer counts; those asked before it may still arrive. */
  latestDetailsRequest?: string
}

declare module '#/shell/store' {
  interface RootState {
    notification: NotificationState
  }
}

const initialState: NotificationState = {
  error: undefined,
  hasNotification: false,
  notificationAllowed: false,
  notificationList: [],
  notificationDetails: {},
}

const notificationSlice = createSlice({
  name: 'notification',
  initialState,
  reducers: {
    setHasNotification(state, { payload }: PayloadAction<boolean>) {
      state.hasNotification = payload
    },
    setNotificationAllowed(state, { payload }: PayloadAction<boolean>) {
      state.notificationAllowed = payload
    },
    setNotificationHistory(state, { payload }: PayloadAction<NotificationHistoryItem[]>) {
      state.notificationList = payload
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getNotificationDetails.pending, (state, { meta }) => {
        state.latestDetailsRequest = meta.requestId
        state.error = undefined
      })
      .addCase(getNotificationDetails.fulfilled, (state, { payload, meta }) => {
        if (meta.requestId !== state.latestDetailsRequest) return
        state.notificationDetails = payload
        state.error = undefined
      })
      .addCase(getNotificationDetails.rejected, (state, { meta }) => {
        if (meta.requestId !== state.latestDetailsRequest) return
        state.error = AppStrings.somethingWrong
      })
  },
})

const { actions, reducer } = notificationSlice
export const { setNotificationHistory } = actions
export const notificationReducer = reducer

// Both flags are kept on the device, so that they hold at the next start.

export const setHasNotification = (hasNotification: boolean) => (dispatch: AppDispatch) => {
  dispatch(actions.setHasNotification(hasNotification))
  setLocalHasNotification(hasNotification)
}

/** Before version 13 Android lets every app notify: nobody has to be asked. */
export const setNotificationAllowed = (isAllowed: boolean) => (dispatch: AppDispatch) => {
  const isAllowedHere = isAllowed || (isAndroid && !isAndroid13OrAbove)
  dispatch(actions.setNotificationAllowed(isAllowedHere))
  setLocalNotificationAllowed(isAllowedHere)
}
