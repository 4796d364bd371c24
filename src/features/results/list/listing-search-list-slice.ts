import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { saveSelectedProperty } from '#/features/search/listing-search-slice'

const noListings = {
  page: 0,
  endReached: false,
  total: 0,
  data: [],
  response: [],
  appliedFilters: { filters: [], redirectUrl: '' },
}

/** The state of the list that the results had before the core kept them. */
const initialState = {
  loading: false,
  noResultFound: false,
  listings: noListings,
  orbelProperties: { total: 0, data: [] },
  agentBanner: { fileName: '', webLink: '', agencyId: 0 },
  seoDescription: '',
  seoLinks: { bedrooms: [], propertyTypes: [], states: [], cities: [] },
  breadCrumbs: [],
  suburbIds: [],
  locationESRecords: [],
  streetESRecords: [],
  suburbProfile: { link: '' },
  auctionResult: '',
  localExpert: {
    agencyName: '',
    agencyLogo: '',
    agencyBrandColour: '',
    agencyProfileLink: '',
    expiredAt: '',
    saleMethod: '',
    listing: [],
    agencyId: 0,
  },
  isMapActive: true,
  mapScreenState: {
    activeMarker: undefined,
    isShowOrbelMarkers: false,
    mapDisplayType: '',
    isMapMovedByUser: false,
    currentMapZoomLevel: 12.5,
    listingRecord: [],
    isListingDetailModalOpen: false,
    isOrbelDetailModalOpen: false,
    isMarkedClicked: false,
    selectedMarker: undefined,
    onClickSwitch: false,
  },
  sliderDisplayValue: 0,
  sortByIndex: 0,
}

declare module '#/shell/store' {
  interface RootState {
    listingSearchList: typeof initialState
  }
}

const listingSearchListSlice = createSlice({
  name: 'listingSearchList',
  initialState,
  reducers: {
    sortByIndexValue(state, { payload }: PayloadAction<number>) {
      state.sortByIndex = payload
    },
  },
  extraReducers: (builder) =>
    builder.addCase(saveSelectedProperty, (state) => ({ ...state, listings: noListings })),
})

export const { sortByIndexValue } = listingSearchListSlice.actions
export const listingSearchListReducer = listingSearchListSlice.reducer
