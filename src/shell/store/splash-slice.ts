import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** Which part of the app fills the screen. */
export const EactiveStack = { splash: 'splash', auth: 'auth', app: 'app' } as const

export type ActiveStack = (typeof EactiveStack)[keyof typeof EactiveStack]

declare module './index' {
  interface RootState {
    splash: { activeStack: ActiveStack }
  }
}

const splashSlice = createSlice({
  name: 'splash',
  initialState: { activeStack: EactiveStack.splash as ActiveStack },
  reducers: {
    finishLoading(state, { payload }: PayloadAction<ActiveStack>) {
      state.activeStack = payload
    },
  },
})

export const { finishLoading } = splashSlice.actions
export const splashReducer = splashSlice.reducer
