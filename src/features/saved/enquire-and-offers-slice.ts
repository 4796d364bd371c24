import { createAsyncThunk, createSlice } from '@reduxjs/toolkit'
import { MobileApiEndpoints } from '#/shell/endpoints'
import { logError } from '#/shell/error-log'
import { get } from '#/shell/requests'
import { sessionHeader } from '#/shell/session/token'
import { fetch3rdPartyPropertyImage, type PropertyImageMap } from '#/ui/property-image-request'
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
  EnquireAndOffer: ShownEnquiries
}

declare module '#/shell/store' {
  interface RootState {
    enquireAndOffers: EnquireAndOfferState
  }
}

const initialState: EnquireAndOfferState = {
  loading: false,
  refreshing: false,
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
    const { data, status } = await get<{ data: SentEnquiries }>(
      MobileApiEndpoints.enquiriesAndOffers,
      undefined,
      sessionHeader(),
    )
    if (status !== 200) return
    const sent = data.data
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
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(fetchEnquiriesAndOffers.pending, (state, { meta }) => {
        const isPulled = meta.arg === EnquiresAndOffersStatus.pullRefresh
        state[isPulled ? 'refreshing' : 'loading'] = true
      })
      .addCase(fetchEnquiriesAndOffers.fulfilled, ({ EnquireAndOffer }, { payload }) => ({
        ...initialState,
        // Lists that could not be read again stay as they were.
        EnquireAndOffer: payload ? toShown(payload) : EnquireAndOffer,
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

export const enquireAndOffersReducer = enquireAndOfferSlice.reducer
