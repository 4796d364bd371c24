import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit'

type School = { full_name: string }

/** Lists of schools by their category. */
export type Schools = Record<string, School[]>

type GlobalState = {
  /** The shortlist entry whose note was saved last. */
  addNote: { subscriberShortlistListingId: number }
  showListingCarousel: boolean
  /** Of the suburb or council profile opened last. */
  nearbySchoolData: { loading: boolean; schools: Schools }
  searchedText: string
  borrowingPowerSaved: boolean
  /** Names and variants of the experiments that this device takes part in. */
  experiments: Record<string, string>
}

declare module './index' {
  interface RootState {
    global: GlobalState
  }
}

// The location profiles belong to a higher layer; their requests are known here by type alone.
const suburbLoads = createAction('suburb/fetchSuburb/pending')
const suburbLoaded = createAction<{ nearbySchoolsKor?: Schools } | undefined>(
  'suburb/fetchSuburb/fulfilled',
)
const suburbFailed = createAction('suburb/fetchSuburb/rejected')
const councilLoads = createAction('location/fetchLgaLocation/pending')
const councilLoaded = createAction<
  { nearbySchools?: Schools; nearbySchoolsKor?: Schools } | undefined
>('location/fetchLgaLocation/fulfilled')
const councilFailed = createAction('location/fetchLgaLocation/rejected')

const initialState: GlobalState = {
  addNote: { subscriberShortlistListingId: 0 },
  showListingCarousel: true,
  nearbySchoolData: { loading: false, schools: {} },
  searchedText: '',
  borrowingPowerSaved: false,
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
    },
    setExperiments(state, { payload }: PayloadAction<Record<string, string>>) {
      state.experiments = payload
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(suburbLoaded, (state, { payload }) => {
        const schools = sortEducationData(payload?.nearbySchoolsKor)
        state.nearbySchoolData = { loading: false, schools }
      })
      .addCase(councilLoaded, (state, { payload }) => {
        const schools = payload?.nearbySchools ?? payload?.nearbySchoolsKor ?? {}
        state.nearbySchoolData = { loading: false, schools }
      })
      .addMatcher(
        (action) => suburbLoads.match(action) || councilLoads.match(action),
        (state) => {
          state.nearbySchoolData.loading = true
        },
      )
      .addMatcher(
        (action) => suburbFailed.match(action) || councilFailed.match(action),
        (state) => {
          state.nearbySchoolData.loading = false
        },
      )
  },
})

/** By code value: capitals come before small letters. */
export const sortEducationData = <Listed extends School>(
  schools: Readonly<Record<string, readonly Listed[]>> | null | undefined,
): Record<string, Listed[]> =>
  Object.fromEntries(
    Object.entries(schools ?? {}).map(([category, list]) => [category, [...list].sort(byName)]),
  )

const byName = (one: School, other: School) => {
  if (one.full_name === other.full_name) return 0
  return one.full_name < other.full_name ? -1 : 1
}

export const {
  noteSaved,
  showListingCarousel,
  updateSearchedText,
  setBorrowingPowerSaved,
  setExperiments,
} = globalSlice.actions
export const globalReducer = globalSlice.reducer
