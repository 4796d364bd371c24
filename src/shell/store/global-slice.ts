import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

type GlobalState = {
  /** The shortlist entry whose note was saved last. */
  addNote: { subscriberShortlistListingId: number }
  showListingCarousel: boolean
  searchedText: string
  borrowingPowerSaved: boolean
  /** How often the user's means have changed: what was found before tells of the old ones. */
  budgetChanges: number
  /** Names and variants of the experiments that this device takes part in. */
  experiments: Record<string, string>
}

declare module './index' {
  interface RootState {
    global: GlobalState
  }
}

const initialState: GlobalState = {
  addNote: { subscriberShortlistListingId: 0 },
  showListingCarousel: true,
  searchedText: '',
  borrowingPowerSaved: false,
  budgetChanges: 0,
  experiments: {},
}

const globalSlice = createSlice({
  name: 'global',
  initialState,
  reducers: {
    noteSaved(state, { payload }: PayloadAction<number>) {
      state.addNote.subscriberShortlistListingId = payload
    },
    showListingCarousel(state, { payload }: PayloadAction<boolean>) {
      state.showListingCarousel = payload
    },
    updateSearchedText(state, { payload }: PayloadAction<string>) {
      state.searchedText = payload
    },
    setBorrowingPowerSaved(state, { payload }: PayloadAction<boolean>) {
      state.borrowingPowerSaved = payload
      if (payload) state.budgetChanges += 1
    },
    /** For changes that no calculator has made. */
    budgetChanged(state) {
      state.budgetChanges += 1
    },
    setExperiments(state, { payload }: PayloadAction<Record<string, string>>) {
      state.experiments = payload
    },
  },
})

export const {
  noteSaved,
  showListingCarousel,
  updateSearchedText,
  setBorrowingPowerSaved,
  budgetChanged,
  setExperiments,
} = globalSlice.actions
export const globalReducer = globalSlice.reducer
