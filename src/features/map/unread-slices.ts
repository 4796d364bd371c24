import { createSlice } from '@reduxjs/toolkit'
import type { PictureChoice } from '#/ui/pictures/property-pictures'
import { EListingEntityType, ESaleMethod } from '#/urls'
import { fetchOrbelMapCardImage } from './map-card-picture'

/** Values of the store that no screen reads. */

export const unreadMapFields = {
  activeMarker: null,
  isShowOrbelMarkers: false,
  listingRecord: [],
  isListingDetailModalOpen: false,
  isOrbelDetailModalOpen: false,
  isMarkedClicked: false,
  selectedMarker: null,
  onClickSwitch: false,
  propertyImage: undefined as PictureChoice | undefined,
}

const map = {
  ...unreadMapFields,
  mapDisplayType: '',
  isMapMovedByUser: false,
  currentMapZoomLevel: 12.5,
}

const chart = { SuburbValues: { Values: [] }, Labels: [], SortLabels: [] }
const shares = { Labels: [], Values: [] }

const projectProfile = {
  data: {
    imageUrlSlug: '',
    soldAt: '',
    availableAt: '',
    id: 0,
    agentId: [],
    agencyId: 0,
    suburbProfile: { link: '', profileImage: '' },
    similarListings: [],
    heading: '',
    bathrooms: 0,
    bedrooms: 0,
    featureList: [],
    carparks: 0,
    saleMethod: ESaleMethod.auction,
    heroImageUrl: '',
    status: '',
    state: '',
    suburbName: '',
    city: '',
    postcode: '',
    primaryPropertyType: undefined,
    streetAddress: '',
    description: '',
    inspections: [],
    agencyListings: { data: [], total: 0 },
    virtualTourURL: '',
    makeAnOffer: false,
    rank: 'Basic',
    emagURL: '',
    externalURL: '',
    externalURL2: '',
    videoURL: '',
    location: { lat: 0, lon: 0 },
    staticMapUrl: '',
    suburbTrends: {
      LocalityPid: 0,
      Sa1TruncatedId: '',
      Address: { StreetAddress: '', Suburb: '' },
      PocketInsights: {
        AreaStatistics: { Households: '', Occupancy: '', Occupation: shares, AgeGroup: shares },
        Wages: chart,
        MortgageRepayments: chart,
        Subtitle: '',
      },
      IsBot: false,
    },
    updatedText: '',
    pdfLink: '',
    ldJson: '',
    isStreetHidden: false,
    footerSeoLinks: {},
    nearbySchoolsKor: {},
  },
  entityType: EListingEntityType.project,
  isFromModal: false,
}

declare module '#/shell/store' {
  interface RootState {
    Map: typeof map
    projectProfile: typeof projectProfile
  }
}

export const { reducer: mapReducer } = createSlice({
  name: 'Map',
  initialState: map,
  reducers: {},
  extraReducers: (builder) =>
    builder.addCase(fetchOrbelMapCardImage.fulfilled, (state, { payload }) => {
      state.propertyImage = payload
    }),
})

export const { reducer: projectProfileReducer } = createSlice({
  name: 'projectProfile',
  initialState: projectProfile,
  reducers: {},
})
