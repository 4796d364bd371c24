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
}
