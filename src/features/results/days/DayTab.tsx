import { type ReactNode, useRef, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { useTrailingCall } from '#/ui/controls/use-trailing-call'
import { useFurtherPages } from '#/ui/scrolling/use-further-pages'
import { type EListingSrTabs, LAST_PAGE } from '#/ui/search/search-navigation'
import { NoPropertiesMatching } from '../list/NoPropertiesMatching'
import { AuctionAndSuburb, InspectionCard } from '../list/SideCards'
import { SurroundingSuburb } from '../list/SurroundingSuburb'
import { InspectionsItem } from './DayListing'
import type { DayItem, DayList, DayPage } from './day-list'
import { HorizontalCardSkeleton } from './HorizontalCardSkeleton'
import { useFirstPage } from './use-first-page'

type Props = {
  tab: EListingSrTabs
  isInspection: boolean
  list: DayList
  /** The days to choose from. */
  calendar: ReactNode
  /** Gives nothing for an answer that came too late, and a page without level after a failure. */
  loadPage: (page: number) => Promise<DayPage<unknown> | undefined>
  onPressHome: (item: DayItem) => void
  onAddToCalendar: (item: DayItem) => void
  /** Tells the tracker what is on show. */
  report: (page: number) => void
  /** Says that there is nothing on the day. */
  emptyText: string
}

/** The homes of one day, below the days to choose from. */
export function DayTab(props: Props) {
  const { tab, isInspection, list, calendar, loadPage, report, emptyText } = props
  const { selectedDate, listings, surroundingLocListingStartIndex } = list
  const [page, setPage] = useState(1)
  const [hasFailed, setHasFailed] = useState(false)
  const reportLater = useTrailingCall(1000)
  /** Whether a further page is on its way: the next one may not arrive before it. */
  const isAwaiting = useRef(false)

  const { isLoading, reload } = useFirstPage({
    tab,
    selectedDate,
    loadPage,
    onLoaded(answer) {
      isAwaiting.current = false
      setPage(1)
      setHasFailed(isFailure(answer))
      // Takes the place of a report that is still due for the day before, too.
      reportLater(() => isFailure(answer) || report(1))
    },
  })

  const loadFurther = (next: number) => {
    isAwaiting.current = true
    setPage(next)
    setHasFailed(false)
    loadPage(next).then((answer) => {
      // One that came too late says nothing about the homes on show.
      if (!answer) return
      isAwaiting.current = false
      setHasFailed(isFailure(answer))
    })
    reportLater(() => report(next))
  }

  const hasFurther = page < LAST_PAGE && (list.loading || !list.isWhole)
  const furtherPages = useFurtherPages(`${selectedDate} ${listings.data.length}`, () => {
    if (!hasFurther || isAwaiting.current) return false
    loadFurther(page + 1)
    return true
  })

  const sideCards = (
    <>
      {list.suburbProfile && <AuctionAndSuburb item={list} />}
      {list.localExpert && <InspectionCard localexpert={list.localExpert} />}
    </>
  )

  return (
    <View style={styles.container}>
      {calendar}
      {hasFailed && !isLoading && (
        <Retry onPress={() => (page === 1 ? reload() : loadFurther(page))} />
      )}
      {isLoading ? (
        <ViewListinngSkeleton />
      ) : (
        <FlatList
          {...furtherPages}
          // After a failure the homes of the day before are still there.
          data={hasFailed && page === 1 ? [] : listings.data}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item, index }) => (
            <>
              <SurroundingSuburb
                index={index}
                surroundingLocListingStartIndex={surroundingLocListingStartIndex}
              />
              <InspectionsItem
                item={item}
                isInspection={isInspection}
                onPress={() => props.onPressHome(item)}
                handleAddEvent={() => props.onAddToCalendar(item)}
              />
              {index === 0 && sideCards}
            </>
          )}
          ListFooterComponent={hasFurther ? <HorizontalCardSkeleton isSingleCard /> : null}
          ListEmptyComponent={
            hasFailed ? null : (
              <View>
                <NoPropertiesMatching
                  title={emptyText}
                  subTitle={AppStrings.noPropertyFoundSubHeading}
                />
                {sideCards}
              </View>
            )
          }
          initialNumToRender={6}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      )}
    </View>
  )
}

export const ViewListinngSkeleton = () => (
  <View style={styles.skeletons}>
    <HorizontalCardSkeleton />
    <HorizontalCardSkeleton />
  </View>
)

const isFailure = (answer: DayPage<unknown> | undefined) =>
  answer !== undefined && answer.pageLevel === undefined

/** Takes the place of the days, which a failed request leaves unknown. */
const Retry = ({ onPress }: { onPress: () => void }) => (
  <NoPropertiesMatching title={AppStrings.somethingWrong} subTitle="The homes could not be loaded.">
    <Button buttonTitle="Try again" onPress={onPress} />
  </NoPropertiesMatching>
)

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: AppColors.whiteShade1 },
  skeletons: { flex: 1, gap: 16, paddingTop: 16, overflow: 'hidden' },
  list: { gap: 16, paddingVertical: 16 },
})
