import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { PartnerDisclaimer } from '#/core/records'
import type { GeoPoint } from '#/core/records/address'
import type { MapMode } from '#/ui/display/common-helpers'
import { fetchOrbelMapCardImage } from './map-card-picture'
import { unreadMapFields } from './unread-slices'

/** What the card of a school on the map says. */
export type SchoolPreview = {
  title: string
  subTitle: string
  /** Level, religion and gender; empty texts for what is not known. */
  type: string[]
  state?: string
  isBoundaryHidden?: boolean
}

type ListingSrMapState = typeof unreadMapFields & {
  /** The style that the user chose; without a choice it follows the zoom. */
  mapDisplayType: MapMode | ''
  isMapMovedByUser: boolean
  currentMapZoomLevel: number
  /** The schools whose cards show. */
  schoolPreviewData: SchoolPreview[]
  /** Where the device stands, while the map shows it. */
  userLocation?: GeoPoint
  /** Whether the current-location button stays while the map searches. */
  isLocationPinVisible: boolean
}

type DisclaimersState = {
  partnerDisclaimersLogo: string
  /** The texts of the page type that was asked for last. */
  partnerDisclaimerInfo: PartnerDisclaimer
  partnerCurrentPage: string
}

declare module '#/shell/store' {
  interface RootState {
    listingSrMap: ListingSrMapState
    ClDisclaimers: DisclaimersState
  }
}

const mapState: ListingSrMapState = {
  ...unreadMapFields,
  mapDisplayType: '',
  isMapMovedByUser: false,
  currentMapZoomLevel: 12.5,
  schoolPreviewData: [],
  userLocation: undefined,
  isLocationPinVisible: false,
}

const listingSrMapSlice = createSlice({
  name: 'listingSrMap',
  initialState: mapState,
  reducers: {
    setMapScreenMapDisplayType(state, { payload }: PayloadAction<MapMode | ''>) {
      state.mapDisplayType = payload
    },
    setMapScreenIsMapMovedByUser(state, { payload }: PayloadAction<boolean>) {
      state.isMapMovedByUser = payload
    },
    setListingDetailInfoModal(state, { payload }: PayloadAction<boolean>) {
      state.isListingDetailModalOpen = payload
    },
    setSchoolPreviewData(state, { payload }: PayloadAction<SchoolPreview[]>) {
      state.schoolPreviewData = payload
    },
    saveUserLocation(state, { payload }: PayloadAction<GeoPoint | undefined>) {
      state.userLocation = payload
    },
    setIsLocationPinVisible(state, { payload }: PayloadAction<boolean>) {
      state.isLocationPinVisible = payload
    },
  },
  extraReducers: (builder) =>
    builder.addCase(fetchOrbelMapCardImage.fulfilled, (state, { payload }) => {
      state.propertyImage = payload
    }),
})

export const {
  setMapScreenMapDisplayType,
  setMapScreenIsMapMovedByUser,
  setListingDetailInfoModal,
  setSchoolPreviewData,
  saveUserLocation,
  setIsLocationPinVisible,
} = listingSrMapSlice.actions

export const listingSrMapReducer = listingSrMapSlice.reducer

const disclaimersState: DisclaimersState = {
  partnerDisclaimersLogo: '',
  partnerDisclaimerInfo: {},
  partnerCurrentPage: '',
}

type DisclaimerAnswer = { success?: boolean; data?: PartnerDisclaimer; currentPage?: string }
type WithLogo = { partnerDisclaimersLogo?: string }

// The pages that load these belong to other features; their requests are known here by type alone.
const disclaimerLoaded = createAction<DisclaimerAnswer | undefined>(
  'forPartner/partnerDisclaimer/fulfilled',
)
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
      .addCase(disclaimerLoaded, (state, { payload }) => {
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
