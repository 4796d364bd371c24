import { ESaleMethod } from '#/urls'
import { EAccessDeviceType, EModuleType } from '../enums'
import type { IMapService } from '../ports'
import type {
  CompareEntry,
  ListingFilter,
  ListingSrResponse,
  MarkerSelection,
  SchoolInfoRecord,
} from '../records'

type Selection = Record<string, unknown>

/** Searches are told apart by their turn, counted from 1. */
export type RunningSearches = {
  newest: number
  /** The one that the loading flags stand for; 0 for none. */
  loading: number
  /** The one whose results are held. */
  written: number
  /** The newest one has ended without results: those that are held are not its own. */
  hasFailed: boolean
}

/** What one search and its screens share. */
export type SearchValues = {
  listingSrResponse: ListingSrResponse
  appliedFilters: ListingFilter
  isListingSrLoading: boolean
  isMapSrLoading: boolean
  selectedLocationName: string[]
  srPageUrl: string
  isCollapseBottomSheet: boolean
  compareProperties: CompareEntry[]
  srMapInstance: IMapService | undefined
  /** The map's see-all mode. */
  toggleSeeAll: boolean
  isSortChange: boolean
  deviceType: EAccessDeviceType
  isFrom: EModuleType
  previewSelection: MarkerSelection[]
  listingDetailSelection: Selection | undefined
  propertyDetailSelection: Selection | undefined
  isShowSchoolDisclaimer: boolean
  newDevelopmentDetailSelection: Selection | undefined
  schoolInfo: SchoolInfoRecord[]
  runningSearches: RunningSearches
}

/** The address comes with the store; nothing writes it. */
export type SearchState = SearchValues & { ipAddress?: string }

export const startValues: SearchValues = {
  listingSrResponse: {
    listings: [],
    orbelProperties: { total: 0, data: [] },
    pins: [],
    seoDescription: '',
    pinsTotal: 0,
    filterTotal: 0,
    size: 0,
  },
  appliedFilters: { saleMethod: [ESaleMethod.sale] },
  isListingSrLoading: false,
  isMapSrLoading: false,
  selectedLocationName: [],
  srPageUrl: '',
  isCollapseBottomSheet: false,
  compareProperties: [],
  srMapInstance: undefined,
  toggleSeeAll: false,
  isSortChange: false,
  deviceType: EAccessDeviceType.MobileWeb,
  isFrom: EModuleType.HOME,
  previewSelection: [],
  listingDetailSelection: undefined,
  propertyDetailSelection: undefined,
  isShowSchoolDisclaimer: false,
  newDevelopmentDetailSelection: undefined,
  schoolInfo: [],
  runningSearches: { newest: 0, loading: 0, written: 0, hasFailed: false },
}
