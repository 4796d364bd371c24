import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { type PartnerDisclaimer, partnerDisclaimer } from '../partner-disclaimer'

type DisclaimersState = {
  partnerDisclaimersLogo: string
  /** The texts of the page type that was asked for last. */
  partnerDisclaimerInfo: PartnerDisclaimer
  partnerCurrentPage: string
}

declare module '#/shell/store' {
  interface RootState {
    ClDisclaimers: DisclaimersState
  }
}

const disclaimersState: DisclaimersState = {
  partnerDisclaimersLogo: '',
  partnerDisclaimerInfo: {},
  partnerCurrentPage: '',
}

type WithLogo = { partnerDisclaimersLogo?: string }

// The pages that load these belong to a feature; their requests are known here by type alone.
const suburbLoaded = createAction<WithLogo | undefined>('suburb/fetchSuburb/fulfilled')
const councilLoaded = createAction<WithLogo | undefined>('location/fetchLgaLocation/fulfilled')

const takeLogo = (state: DisclaimersState, { payload }: PayloadAction<WithLogo | undefined>) => {
  if (payload?.partnerDisclaimersLogo) state.partnerDisclaimersLogo = payload.partnerDisclaimersLogo
}

const clDisclaimersSlice = createSlice({
  name: 'clDisclaimers',
  initialState: disclaimersState,
  reducers: { partnerDisclaimerForProjectProfile: takeLogo },
  extraReducers: (builder) =>
    builder
      .addCase(partnerDisclaimer.fulfilled, (state, { payload }) => {
        if (!payload?.success) return
        const { data = {}, currentPage = '' } = payload
        state.partnerDisclaimerInfo = data
        state.partnerCurrentPage = currentPage
        state.partnerDisclaimersLogo = data.partnerDisclaimersLogo ?? ''
      })
      .addCase(suburbLoaded, takeLogo)
      .addCase(councilLoaded, takeLogo),
})

export const { partnerDisclaimerForProjectProfile } = clDisclaimersSlice.actions

export const clDisclaimersReducer = clDisclaimersSlice.reducer
