import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { loginInitialState } from '#/shell/session/login-state'
import { getProfileData } from './my-account-slice'
import { detechtUserState, logout, mobileLogin } from './session-actions'

export { loginInitialState } from '#/shell/session/login-state'
export { sessionEnded as handle401Error } from '#/shell/session/session-end'

const loginSlice = createSlice({
  name: 'login',
  initialState: loginInitialState,
  reducers: {
    updateAppVersionIsNotUpdated(state, { payload }: PayloadAction<boolean>) {
      state.isAppVersionIsNotUpdated = payload
    },
    saveSSOsrfToken(state, { payload }: PayloadAction<{ ssoCsrfToken: string }>) {
      state.profile.ssoCsrfToken = payload.ssoCsrfToken
    },
    setSocialType(state, { payload }: PayloadAction<string>) {
      state.socialType = payload
    },
    setSocialLoginInProgress(state, { payload }: PayloadAction<boolean>) {
      state.isSocialLoginInProgress = payload
    },
    /** The questions for new users are asked once, however often the home screen is set up anew. */
    finishSignUp(state) {
      state.profile.isNewUser = false
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(logout.pending, (state) => {
        state.loading = true
      })
      .addCase(mobileLogin.pending, (state) => {
        state.loading = true
      })
      .addCase(mobileLogin.fulfilled, (state, { payload }) => {
        const { ssoCsrfToken } = state.profile
        state.loading = false
        state.profile = { ...payload, ssoCsrfToken, isLoggedIn: true }
      })
      .addCase(mobileLogin.rejected, (state) => {
        state.loading = false
      })
      .addCase(detechtUserState.pending, (state) => {
        state.loading = true
      })
      .addCase(detechtUserState.fulfilled, (state, { payload }) => {
        state.loading = false
        Object.assign(state.profile, payload)
      })
      .addCase(getProfileData.fulfilled, (state, { payload }) => {
        if (!payload) return
        const { email, firstName, lastName } = payload.profile
        Object.assign(state.profile, { email, firstName, lastName })
      })
  },
})

export const {
  updateAppVersionIsNotUpdated,
  saveSSOsrfToken,
  setSocialType,
  setSocialLoginInProgress,
  finishSignUp,
} = loginSlice.actions
export const loginReducer = loginSlice.reducer
