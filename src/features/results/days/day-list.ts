import dayjs from 'dayjs'
import { completeResults } from '#/core'
import type { ListingSrResponse, LocationRecord, SearchItem, Sent } from '#/core/records'
import { getFilterBodyParams } from '#/features/search/request-bodies'
import { logError } from '#/shell/error-log'
import { isRefusal } from '#/shell/refusal'
import { post } from '#/shell/requests'
import type { RootState } from '#/shell/store'
import { getInspectionAuctionListingDate } from '#/ui/display/property-times'
import {
  getSurroundingListingStartIndex,
  INSPECTION_AUCTION_DATA_PER_PAGE,
} from '#/ui/search/search-navigation'
import { namePlaces } from '../searching/chosen-places'

/** What the inspections and the auctions of a day have in common. */

export type DayItem = SearchItem & {
  inspectionStart?: string
  inspectionEnd?: string
  appointmentOnly?: boolean
  addToCalendarFileUrl?: string
}

export type DayList = {
  loading: boolean
  /** A day as the server writes it: "2026-12-05 00:00:00". */
  selectedDate: string
  listings: { total: number; data: DayItem[] }
  /** Whether all homes of the day have come; the total also counts some that never do. */
  isWhole: boolean
  seoDescription: string
  seoLinks: { bedrooms: []; propertyTypes: []; cities: []; states: [] }
  locationESRecords: LocationRecord[]
  suburbProfile?: { link?: string; profileImage?: string }
  auctionResult: string
  /** Where the homes outside the searched places begin; -1 for nowhere. */
  surroundingLocListingStartIndex: number
  localExpert?: ListingSrResponse['localExpert']
}

type Answer<Days> = Days &
  Pick<
    DayList,
    'listings' | 'locationESRecords' | 'suburbProfile' | 'auctionResult' | 'localExpert'
  > & { surroundingLocListingStartIndex?: number }

/** A page of a day, or what stands for it after a failure, which is no page at all. */
export type DayPage<Days> = Answer<Days> & { pageLevel?: number }

export const emptyDayList = (): DayList => ({
  loading: false,
  selectedDate: getInspectionAuctionListingDate(),
  listings: { total: 0, data: [] },
  isWhole: true,
  seoDescription: '',
  seoLinks: { bedrooms: [], propertyTypes: [], cities: [], states: [] },
  locationESRecords: [],
  suburbProfile: { link: '', profileImage: '' },
  auctionResult: '',
  surroundingLocListingStartIndex: -1,
})

/** The first page takes the place of the homes held, the others follow them. */
export function withDayPage(list: DayList, page: DayPage<unknown>): DayList {
  const held = list.listings.data
  // What stands among the homes stays after a failure: without it they would jump.
  if (!page.pageLevel) {
    return { ...list, loading: false, listings: { total: 0, data: held }, isWhole: true }
  }
  const { total, data } = page.listings
  return {
    ...list,
    loading: false,
    surroundingLocListingStartIndex: getSurroundingListingStartIndex(
      page.surroundingLocListingStartIndex ?? -1,
      list.surroundingLocListingStartIndex,
      page.pageLevel,
      held.length,
    ),
    listings: { total, data: page.pageLevel === 1 ? data : [...held, ...data] },
    isWhole: !data.length || page.pageLevel * INSPECTION_AUCTION_DATA_PER_PAGE >= total,
    suburbProfile: page.suburbProfile,
    auctionResult: page.auctionResult,
    localExpert: page.localExpert,
    locationESRecords: page.locationESRecords,
  }
}

type Request<Days> = {
  address: string
  page: number
  getState: () => RootState
  getList: (state: RootState) => DayList
  buildBody: (state: RootState, day: string) => object
  completeDays: (sent: Sent<Days>) => Days
  failed: DayPage<Days>
  eventName: string
}

/**
 * Asks for a page of the chosen day. Gives nothing without a place to search in, for an answer that
 * came after another day or search had been chosen, and for a further page of homes that have been
 * loaded anew since.
 */
export async function fetchDayPage<Days>(
  request: Request<Days>,
): Promise<DayPage<Days> | undefined> {
  const { address, page, getState, getList, buildBody, completeDays, failed, eventName } = request
  const state = getState()
  const { mapLatLongs, selectedProperty } = state.listingSearch
  if (!mapLatLongs && !selectedProperty.length) return undefined

  const { selectedDate, listings } = getList(state)
  const search = describeSearch(state, selectedDate)
  const isOutdated = () => {
    const now = getList(getState())
    const isOtherList = page > 1 && now.listings !== listings
    return isOtherList || describeSearch(getState(), now.selectedDate) !== search
  }
  try {
    const body = buildBody(state, dayjs(selectedDate).format('YYYY-MM-DD'))
    const { status, data } = await post<{ data?: Sent<Answer<unknown>> & Sent<Days> }>(
      address,
      body,
    )
    if (isOutdated()) return undefined
    const sent = data.data
    if (status !== 200 || isRefusal(data) || !sent?.listings) return failed
    return { ...completeDay(sent), ...completeDays(sent), pageLevel: page }
  } catch (error) {
    logError({ error, eventName })
    return isOutdated() ? undefined : failed
  }
}

function completeDay(sent: Sent<Answer<unknown>>): Answer<unknown> {
  const {
    listings: data,
    locationESRecords = [],
    localExpert,
  } = completeResults({ ...sent, listings: sent.listings?.data })
  return {
    listings: { data, total: sent.listings?.total ?? data.length },
    locationESRecords,
    localExpert,
    suburbProfile: sent.suburbProfile,
    auctionResult: sent.auctionResult ?? '',
    surroundingLocListingStartIndex: sent.surroundingLocListingStartIndex,
  }
}

export const describeSearch = ({ listingSearch, filter }: RootState, day: string) =>
  JSON.stringify([
    day,
    listingSearch.mapLatLongs,
    namePlaces(listingSearch.selectedProperty),
    filter.finishedFilter.saleMethod,
    getFilterBodyParams(filter.finishedFilter),
  ])
