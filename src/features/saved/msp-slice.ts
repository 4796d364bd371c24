import { createAsyncThunk, createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit'
import { customUrl } from '#/analytics/page-urls'
import { getAnalyticsRecord, transformAnalyticsRecord } from '#/analytics/visitor-record'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { isRefusal } from '#/shell/refusal'
import { get, post } from '#/shell/requests'
import { sessionHeader } from '#/shell/session/token'
import type { RootState } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { getDeviceVersion } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { type Friend, type FriendsItem, generateFilterString, getFriends } from './friends'

type FriendsProperties = { listings: FriendsItem[]; orbelProperty: unknown[] }

/** A friend with the ids of the listings on their shortlist. */
type FriendWithListings = { firstName?: string; listings?: number[] }

type MspState = {
  /** What the friends saved: all of them, or those chosen in the filter. */
  friendsProperties: FriendsProperties
  friendsList: Friend[]
  /** The friends ticked in the filter. */
  filteredFriends: Friend[]
  /** The tab of the shortlist on show: the user's own homes, or those of friends. */
  matomoIndex: number
  addFriendEmailAddresses: string[]
  addFriendModalVisible: boolean
  friendsDetails?: FriendWithListings[]
}

declare module '#/shell/store' {
  interface RootState {
    MSP: MspState
  }
}

const initialState: MspState = {
  friendsProperties: { listings: [], orbelProperty: [] },
  friendsList: [],
  filteredFriends: [],
  matomoIndex: 0,
  addFriendEmailAddresses: [],
  addFriendModalVisible: false,
}

async function read<Data>(address: string, query?: string): Promise<Data | undefined> {
  const { data, status } = await get<{ data?: Data }>(address, query, sessionHeader())
  return status === 200 && !isRefusal(data) ? data.data : undefined
}

async function readProperties(filter?: string): Promise<FriendsProperties | undefined> {
  const answer = await read<Partial<FriendsProperties>>(
    MobileApiEndpoints.friendsProperties,
    filter,
  )
  return answer && { listings: [], orbelProperty: [], ...answer }
}

export const getFriendsSavedProperties = createAsyncThunk(
  'MSP/getFriendsSavedProperties',
  async (): Promise<FriendsProperties | undefined> => {
    try {
      return await readProperties()
    } catch (error) {
      logError({ error, eventName: '/MSP/getFriendsSavedProperties' })
    }
  },
)

export const getFriendsList = createAsyncThunk(
  'MSP/getFriendsList',
  async (): Promise<Friend[] | undefined> => {
    try {
      const friends = await read<Friend[]>(MobileApiEndpoints.inviteFriends)
      if (friends)
        return Array.isArray(friends) ? friends.filter(({ sfid }) => sfid !== undefined) : []
    } catch (error) {
      logError({ error, eventName: '/MSP/getFriendsList' })
    }
  },
)

/** Reads what the friends ticked in the filter have saved. */
export const updateFriendsListing = createAsyncThunk<
  FriendsProperties | undefined,
  void,
  { state: RootState }
>('MSP/updateFriendsListing', async (_, { getState }) => {
  const { filteredFriends, friendsProperties } = getState().MSP
  if (!filteredFriends.length) {
    handleToast(AppStrings.selectAtLeastOne, false)
    return friendsProperties
  }
  try {
    const filter = generateFilterString(filteredFriends.map(({ sfid }) => sfid))
    const answer = await readProperties(filter)
    if (answer) handleToast(AppStrings.savedSuccessfully)
    return answer
  } catch (error) {
    logError({ error, eventName: '/MyProperties/updateFriendsListing' })
  }
})

/** Ends the sharing with a friend; gives whether that worked. */
export const removeFriend = createAsyncThunk(
  'MSP/removeFriend',
  async (friendId: Friend['sfid'], { dispatch }): Promise<boolean> => {
    try {
      const { data, status } = await post(
        MobileApiEndpoints.deleteInvitations,
        { friendId: [friendId] },
        sessionHeader(),
      )
      if (status !== 200) return false
      dispatch(getFriendsList())
      dispatch(getFriendsSavedProperties())
      if (isRefusal(data)) handleToast(AppStrings.genericError, false)
      else handleToast(AppStrings.deleteFriendSuccessfully)
      return !isRefusal(data)
    } catch (error) {
      logError({ error, eventName: '/MSP/removeFriend' })
      return false
    }
  },
)

/** Invites everybody whose address has been entered. The addresses stay when that fails. */
export const sendFriendsInvitation = createAsyncThunk<unknown, void, { state: RootState }>(
  'MSP/sendFriendsInvitation',
  async (_, { getState, dispatch }) => {
    const { MSP, login } = getState()
    const emails = MSP.addFriendEmailAddresses
    const page = MSP.matomoIndex === 0 ? 'my-properties' : 'friends-properties'
    try {
      const visitor = await getAnalyticsRecord(
        login.profile.subscriberId,
        `${customUrl.userEvent}shortlisted-properties/${page}`,
      )
      const { data, status } = await post<{ data?: unknown }>(
        MobileApiEndpoints.sendFriendInvitations,
        {
          emails,
          e_c: AppStrings.user,
          analytics: { ...transformAnalyticsRecord(visitor), AppVersion: getDeviceVersion },
        },
        sessionHeader(),
      )
      if (status !== 200) return
      if (isRefusal(data)) {
        handleToast(AppStrings.genericError, false)
        return
      }
      dispatch(clearFriendsEmailAddress())
      handleToast(
        emails.length > 1 ? AppStrings.inviteSentSuccessfully : AppStrings.invitedSuccessfully,
      )
      return data.data
    } catch (error) {
      if (error instanceof Error) handleToast(error.message, false)
      logError({ error, eventName: '/MSP/sendFriendsInvitation' })
    }
  },
)

/** Reads which friends saved which listings, for the pages of these. */
export const fetchFriendListings = createAsyncThunk<void, void>(
  'MSP/getFriendsListings',
  async (_, { dispatch }) => {
    try {
      const data = await read<FriendsWithListings>(MobileApiEndpoints.subscriberFriendsWithListings)
      if (data) dispatch(setFriendsDetails(data))
    } catch (error) {
      logError({ error, eventName: '/MSP/getFriendsListings' })
    }
  },
)

type FriendsWithListings = { shortListings?: { friendsDetails?: FriendWithListings[] } }

const mspSlice = createSlice({
  name: 'MSP',
  initialState,
  reducers: {
    /** Ticks or unticks a friend. */
    setFilteredFriendsList(state, { payload }: PayloadAction<Friend>) {
      state.filteredFriends = getFriends(state.filteredFriends, payload)
    },
    addFriendsEmailAddress(state, { payload }: PayloadAction<string>) {
      state.addFriendEmailAddresses.push(payload)
    },
    clearFriendsEmailAddress(state) {
      state.addFriendEmailAddresses = []
    },
    removeFriendEmailAddress(state, { payload }: PayloadAction<string>) {
      state.addFriendEmailAddresses = state.addFriendEmailAddresses.filter(
        (address) => address !== payload,
      )
    },
    updatematomoIndex(state, { payload }: PayloadAction<{ matomoIndex: number }>) {
      state.matomoIndex = payload.matomoIndex
    },
    setFriendsDetails(state, { payload }: PayloadAction<FriendsWithListings>) {
      state.friendsDetails = payload.shortListings?.friendsDetails
    },
    setAddFriendModalVisible(state, { payload }: PayloadAction<boolean>) {
      state.addFriendModalVisible = payload
    },
  },
  extraReducers: (builder) => {
    builder
      // A list that could not be read again stays as it was.
      .addCase(getFriendsList.fulfilled, (state, { payload }) =>
        payload ? { ...state, friendsList: payload, filteredFriends: payload } : state,
      )
      .addMatcher(
        isAnyOf(getFriendsSavedProperties.fulfilled, updateFriendsListing.fulfilled),
        (state, { payload }) => (payload ? { ...state, friendsProperties: payload } : state),
      )
  },
})

export const {
  setFilteredFriendsList,
  addFriendsEmailAddress,
  clearFriendsEmailAddress,
  removeFriendEmailAddress,
  updatematomoIndex,
  setFriendsDetails,
  setAddFriendModalVisible,
} = mspSlice.actions

export const mspReducer = mspSlice.reducer
