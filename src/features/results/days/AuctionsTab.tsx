import { memo } from 'react'
import { useReadSearchState } from '#/core/state'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { store, useAppDispatch, useAppSelector } from '#/shell/store'
import { AppStrings } from '#/theme/strings'
import { EListingSrTabs } from '#/ui/search/search-navigation'
import { saveAuctionTimeTrackEvent, viewAuctionPageViewPost } from '../results-analytics'
import { type AuctionDay, asyncFetchAuctionList, setAuctionDate } from './auction-slice'
import { addDayItemToCalendar } from './calendar-event'
import { Calendar } from './DayStrip'
import { DayTab } from './DayTab'
import { dateIsSame } from './day-dates'
import type { DayItem } from './day-list'
import { reportDay } from './day-report'
import { useDayOver } from './use-day-over'

/** The homes that go to auction on a day. */
export const AuctionList = memo(function AuctionList() {
  const dispatch = useAppDispatch()
  const list = useAppSelector((state) => state.listingSearchAuction)
  const readSearch = useReadSearchState()

  const report = (page: number) =>
    guarded('/AuctionList/trackAuctionListings', () => {
      const { listingSearchAuction: now, listingSearch, filter } = store.getState()
      if (now.auctionsByDate.length) {
        viewAuctionPageViewPost(
          listingSearch.selectedProperty,
          filter.finishedFilter,
          page,
          now.auctionsByDate.find(({ date }) => date === now.selectedDate)?.auctionSrPageLink,
          readSearch().isFrom,
        )
      }
      reportDay(now)
    })

  return (
    <DayTab
      tab={EListingSrTabs.auctionTab}
      isInspection={false}
      list={list}
      calendar={<AuctionCalendar />}
      loadPage={(page) => dispatch(asyncFetchAuctionList(page)).unwrap()}
      onPressHome={({ id }) =>
        guarded('/AuctionList/onHandle', () =>
          NavigationService.push(RouteNames.listingDetails, { listingId: id }),
        )
      }
      onAddToCalendar={(item) => guarded('/AuctionList/handleAddEvent', () => addAuction(item))}
      report={report}
      emptyText={AppStrings.noPropertyFoundHeading('auction', 'with an')}
    />
  )
})

export function AuctionCalendar() {
  const dispatch = useAppDispatch()
  const { auctionsByDate, selectedDate } = useAppSelector((state) => state.listingSearchAuction)
  useDayOver(selectedDate, (day) => dispatch(setAuctionDate(day)))
  const days = transformCalendarAuction(auctionsByDate)
  const choose = (date: string) => {
    if (!dateIsSame(date, selectedDate)) dispatch(setAuctionDate(date))
  }
  return days.length ? <Calendar data={days} selectedDate={selectedDate} onPress={choose} /> : null
}

export const transformCalendarAuction = (days: readonly AuctionDay[] = []) =>
  days.map(({ date, auctions = 0 }) => ({ date, eventCount: auctions }))

function addAuction(item: DayItem) {
  saveAuctionTimeTrackEvent(item)
  return addDayItemToCalendar(item, {
    title: AppStrings.propertyAuction,
    start: 'auctionAt' in item ? item.auctionAt : undefined,
    message: AppStrings.auctionEventMsg,
    savedText: AppStrings.successCalendar,
  })
}
