import { memo } from 'react'
import { useReadSearchState } from '#/core/state'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { store, useAppDispatch, useAppSelector } from '#/shell/store'
import { AppStrings } from '#/theme/strings'
import { openProject } from '#/ui/homes/open-project'
import { EListingSrTabs } from '#/ui/search/search-navigation'
import { EListingEntityType } from '#/urls'
import { saveInspectionTimeTrackEvent, viewInspectionPageViewPost } from '../results-analytics'
import { addDayItemToCalendar } from './calendar-event'
import { Calendar } from './DayStrip'
import { DayTab } from './DayTab'
import { dateIsSame } from './day-dates'
import type { DayItem } from './day-list'
import { reportDay } from './day-report'
import { asyncFetchInspectionList, type InspectionDay, setInspectionDate } from './inspection-slice'
import { useDayOver } from './use-day-over'

/** The homes that can be inspected on a day. */
export const InspectionsList = memo(function InspectionsList() {
  const dispatch = useAppDispatch()
  const list = useAppSelector((state) => state.listingSearchInspection)
  const readSearch = useReadSearchState()

  const report = (page: number) =>
    guarded('/InspectionsList/trackInspectionListings', () => {
      const { listingSearchInspection: now, listingSearch, filter } = store.getState()
      if (now.inspectionsByDate.length) {
        viewInspectionPageViewPost(
          listingSearch.selectedProperty,
          filter.finishedFilter,
          page,
          now.inspectionsByDate.find(({ date }) => date === now.selectedDate)?.inspectionSrPageLink,
          readSearch().isFrom,
        )
      }
      reportDay(now)
    })

  return (
    <DayTab
      tab={EListingSrTabs.inspectionTab}
      isInspection
      list={list}
      calendar={<InspectionCalendar />}
      loadPage={(page) => dispatch(asyncFetchInspectionList(page)).unwrap()}
      onPressHome={(item) => guarded('/InspectionListItem/onHandle', () => openHome(item))}
      onAddToCalendar={(item) =>
        guarded('/InspectionsItem/handleAddEvent', () => addInspection(item))
      }
      report={report}
      emptyText={AppStrings.noPropertyFoundHeading('inspection', 'open for')}
    />
  )
})

export function InspectionCalendar() {
  const dispatch = useAppDispatch()
  const { inspectionsByDate, selectedDate } = useAppSelector(
    (state) => state.listingSearchInspection,
  )
  useDayOver(selectedDate, (day) => dispatch(setInspectionDate(day)))
  const days = transformCalendarInspection(inspectionsByDate)
  const choose = (date: string) => {
    if (!dateIsSame(date, selectedDate)) dispatch(setInspectionDate(date))
  }
  return days.length ? <Calendar data={days} selectedDate={selectedDate} onPress={choose} /> : null
}

export const transformCalendarInspection = (days: readonly InspectionDay[] = []) =>
  days.map(({ date, inspections = 0 }) => ({ date, eventCount: inspections }))

function openHome({ id, entityType, listingDetailLink }: DayItem) {
  if (entityType === EListingEntityType.project) openProject(listingDetailLink)
  else NavigationService.push(RouteNames.listingDetails, { listingId: id })
}

function addInspection(item: DayItem) {
  saveInspectionTimeTrackEvent(item)
  return addDayItemToCalendar(item, {
    title: AppStrings.propertyInspection,
    start: item.inspectionStart,
    end: item.inspectionEnd,
    message: AppStrings.inpsectionEventMsg,
    savedText: AppStrings.successCalendarInspction,
  })
}
