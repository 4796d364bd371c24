import { createAsyncThunk, createSlice } from '@reduxjs/toolkit'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { isRefusal } from '#/shell/refusal'
import { get } from '#/shell/requests'
import { sessionHeader } from '#/shell/session/token'
import type { AppDispatch, RootState } from '#/shell/store'

export { myAccountDeleteAccount, myProfileSubmitEvent } from './account-analytics'

export type SubscriberProfile = {
  email: string
  gender: string
  mobile: string
  firstName: string
  lastName: string
  subscriberLocation: {
    state: string
    postcode: string
    locationId: number
    suburbName: string
    locationType: string
    displayText: string
  }
  borrowingPowerCalculator?: object
}

type Goal = { isSelected?: boolean; locations: object[] }

/** What the user is after. Without an answer to a question its member is missing. */
export type Situations = {
  buying: Goal & {
    buyBedrooms?: number
    buyPriceFrom?: number
    buyPriceTo?: number
    buyType?: string
    buyTimeFrame?: string
    buyPropertyTypeIds: number[]
  }
  selling: Goal & { sellTimeFrame?: string; sellPropertyTypeIds: number[] }
  renting: Goal & {
    rentBedrooms?: number
    rentPriceFrom?: number
    rentPriceTo?: number
    rentTimeFrame?: string
    rentPropertyTypeIds: number[]
  }
  investor: Goal & {
    investBedrooms?: number
    investPriceFrom?: number
    investPriceTo?: number
    investTimeFrame?: string
    investPropertyTypeIds: number[]
  }
}

type MyAccountState = {
  loading: boolean
  profileData: SubscriberProfile
  borrowingPowerCalculator?: object
  situations: Situations
}

declare module '#/shell/store' {
  interface RootState {
    myAccount: MyAccountState
  }
}

type ProfileAnswer = {
  borrowingPowerCalculator?: object
  situations?: { [Name in keyof Situations]?: Partial<Situations[Name]> }
} & { profile?: Partial<SubscriberProfile> } & Partial<SubscriberProfile>

type LoadedProfile = {
  profile: SubscriberProfile
  borrowingPowerCalculator: object | undefined
  situations: Situations
}

export const getProfileData = createAsyncThunk('MyAccount/getProfileData', async () => {
  try {
    const { data, status } = await get<{ data: ProfileAnswer }>(
      MobileApiEndpoints.profileInfo,
      undefined,
      sessionHeader(),
    )
    if (status === 200 && !isRefusal(data)) return transformationFunctionForSituation(data.data)
  } catch {
    // The response policy has told the user already.
  }
})

/** Every account has an address: without one the profile has not been read. */
export const getMissingProfile = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const { loading, profileData } = getState().myAccount
  if (!loading && !profileData.email) dispatch(getProfileData())
}

export function transformationFunctionForSituation(data: ProfileAnswer): LoadedProfile {
  const { buying, selling, renting, investor } = data.situations ?? {}
  return {
    profile: { ...initialState.profileData, ...(data.profile ?? data) },
    borrowingPowerCalculator: data.borrowingPowerCalculator,
    situations: {
      buying: { locations: [], buyPropertyTypeIds: [], ...buying },
      selling: { locations: [], sellPropertyTypeIds: [], ...selling },
      renting: { locations: [], rentPropertyTypeIds: [], ...renting },
      investor: { locations: [], investPropertyTypeIds: [], ...investor },
    },
  }
}

const noGoal = { isSelected: false, locations: [] }

const initialState: MyAccountState = {
  loading: false,
  profileData: {
    email: '',
    gender: '',
    mobile: '',
    firstName: '',
    lastName: '',
    subscriberLocation: {
      state: '',
      postcode: '',
      locationId: 0,
      suburbName: '',
      locationType: '',
      displayText: '',
    },
  },
  situations: {
    buying: {
      ...noGoal,
      buyBedrooms: 0,
      buyPriceFrom: 0,
      buyPriceTo: 0,
      buyType: '',
      buyTimeFrame: '',
      buyPropertyTypeIds: [],
    },
    selling: { ...noGoal, sellTimeFrame: '', sellPropertyTypeIds: [] },
    renting: {
      ...noGoal,
      rentBedrooms: 0,
      rentPriceFrom: 0,
      rentPriceTo: 0,
      rentTimeFrame: '',
      rentPropertyTypeIds: [],
    },
    investor: {
      ...noGoal,
      investBedrooms: 0,
      investPriceFrom: 0,
      investPriceTo: 0,
      investTimeFrame: '',
      investPropertyTypeIds: [],
    },
  },
}

const myAccountSlice = createSlice({
  name: 'MyAccount',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(getProfileData.pending, (state) => {
        state.loading = true
      })
      .addCase(getProfileData.fulfilled, (state, { payload }) => {
        state.loading = false
        if (!payload) return
        state.profileData = payload.profile
        state.borrowingPowerCalculator = payload.borrowingPowerCalculator
        state.situations = payload.situations
      })
  },
})

export const myAccountReducer = myAccountSlice.reducer
