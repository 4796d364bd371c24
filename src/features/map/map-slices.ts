import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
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

declare module '#/shell/store' {
  interface RootState {
    listingSrMap: ListingSrMapState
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
