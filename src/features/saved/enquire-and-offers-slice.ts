import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { getSavePropertyImageArray } from '#/features/notifications/property-picture-requests'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { fetch3rdPartyPropertyImage, type PropertyImageMap } from '#/shell/property-image-request'
import { isRefusal } from '#/shell/refusal'
import { get } from '#/shell/requests'
import { sessionHeader } from '#/shell/session/token'
import type { AppDispatch, RootState } from '#/shell/store'
import {
  getPictureRequests,
  processPropertyDetails,
  transformLoveThisPropertyList,
  transformOfferCardList,
} from './enquiry-pictures'
import type { SentEnquiries, ShownEnquiries } from './enquiry-records'

/** Why the lists are read: a screen that shows, or one that is pulled down. */
export const EnquiresAndOffersStatus = { pageLoad: 'pageLoad', pullRefresh: 'pullRefresh' } as const
export type EnquiresAndOffersStatus =
  (typeof EnquiresAndOffersStatus)[keyof typeof EnquiresAndOffersStatus]

type EnquireAndOfferState = {
  loading: boolean
  refreshing: boolean
  hasFailed: boolean
  EnquireAndOffer: ShownEnquiries
  /** The pictures found last. The cards keep those chosen when the lists were read. */
  thirdPartyPropertyImages: PropertyImageMap
}

declare module '#/shell/store' {
  interface RootState {
    enquireAndOffers: EnquireAndOfferState
  }
}

const initialState: EnquireAndOfferState = {
  loading: false,
  refreshing: false,
  hasFailed: false,
  thirdPartyPropertyImages: {},
  EnquireAndOffer: {
    enquiry: [],
    iLoveThisProperties: [],
    makeAnOffer: [],
    appraisalProperties: [],
  },
}

type Loaded = { sent: SentEnquiries; imageData: PropertyImageMap }

/** Reads what the user has sent about homes, with map pictures of homes that have none. */
export const fetchEnquiriesAndOffers = createAsyncThunk<
  Loaded | undefined,
  EnquiresAndOffersStatus | undefined
>('enquireAndOffer/fetchEnquiriesAndOffers', async () => {
  try {
    const { data, status } = await get<{ data?: Partial<SentEnquiries> }>(
      MobileApiEndpoints.enquiriesAndOffers,
      undefined,
      sessionHeader(),
    )
    if (status !== 200 || isRefusal(data) || !data.data) return
    const sent: SentEnquiries = { ...initialState.EnquireAndOffer, ...data.data }
    const items = [
      ...sent.enquiry,
      ...sent.iLoveThisProperties,
      ...sent.makeAnOffer,
      ...sent.appraisalProperties,
    ]
    const imageData = items.length
      ? await fetch3rdPartyPropertyImage(getPictureRequests(items))
      : undefined
    return { sent, imageData: imageData ?? {} }
  } catch (error) {
    logError({ error, eventName: '/enquireAndOffer/fetchEnquiriesAndOffers' })
  }
})

const enquireAndOfferSlice = createSlice({
  name: 'enquireAndOffer',
  initialState,
  reducers: {
    setThirdPartyPropertyImages(state, { payload }: PayloadAction<PropertyImageMap>) {
      state.thirdPartyPropertyImages = payload
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(fetchEnquiriesAndOffers.pending, (state, { meta }) => {
        const isPulled = meta.arg === EnquiresAndOffersStatus.pullRefresh
        state[isPulled ? 'refreshing' : 'loading'] = true
      })
      .addCase(fetchEnquiriesAndOffers.fulfilled, (state, { payload }) => ({
        ...state,
        loading: false,
        refreshing: false,
        hasFailed: !payload,
        // Lists that could not be read again stay as they were.
        ...(payload && {
          EnquireAndOffer: toShown(payload),
          thirdPartyPropertyImages: payload.imageData,
        }),
      }))
  },
})

function toShown({ sent, imageData }: Loaded): ShownEnquiries {
  const { enquiry, appraisalProperties } = processPropertyDetails(sent, imageData)
  return {
    enquiry,
    iLoveThisProperties: transformLoveThisPropertyList(sent.iLoveThisProperties, imageData),
    makeAnOffer: transformOfferCardList(sent.makeAnOffer),
    appraisalProperties,
  }
}

export const { setThirdPartyPropertyImages } = enquireAndOfferSlice.actions
export const enquireAndOffersReducer = enquireAndOfferSlice.reducer

/** Asks for pictures of the loved homes that have no photo. */
export const fetchLovedPictures =
  () => async (dispatch: AppDispatch, getState: () => RootState) => {
    const wanted = getSavePropertyImageArray(
      getState().enquireAndOffers.EnquireAndOffer.iLoveThisProperties,
    )
    const found = wanted?.length ? await fetch3rdPartyPropertyImage(wanted) : undefined
    if (found) dispatch(setThirdPartyPropertyImages(found))
  }
