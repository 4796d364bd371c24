import { memo, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  useHasSearchFailed,
  useIsListingSrLoading,
  useIsMapSrLoading,
  useListingSrResponse,
} from '#/core/state'
import { showBannerAndLocalExpert } from '#/features/search/result-card'
import { AppColors } from '#/theme/colors'
import { LongList } from '#/ui/scrolling/LongList'
import { FailedPage } from '#/ui/states/FailedPage'
import { SkeletonSR } from '#/ui/states/SkeletonSR'
import { IsOnTop } from '../is-on-top'
import { FailedSearch } from '../searching/FailedSearch'
import { AgentBanner } from './AgentBanner'
import { FilterRecordNotFound } from './FilterRecordNotFound'
import { LocalExperts } from './LocalExperts'
import { ResultCard } from './ResultCard'
import { SortByListingSlider } from './SortSheet'
import { SrCTACard } from './SrCTACard'
import { SurroundingSuburb } from './SurroundingSuburb'
import { useHasOldTags } from './use-has-old-tags'
import { useShownResults } from './use-shown-results'

/** The rows after which the other cards stand. */
const bannerPosition = 3
const expertPosition = 7

/** The homes and new developments that the search has found. */
export const List = memo(function List() {
  const isMapLoading = useIsMapSrLoading()
  const isListLoading = useIsListingSrLoading()
  const hasFailed = useHasSearchFailed()
  const hasOldTags = useHasOldTags()
  const isOnTop = useContext(IsOnTop)
  const { filterTotal, surroundingLocListingStartIndex = -1 } = useListingSrResponse()
  const { shown, hasFurther, askForPage, furtherPages } = useShownResults()
  const { rows } = shown
  const isSearching = isMapLoading || (isListLoading && !shown.isAwaited)

  // An answer that counts homes and brings none has not found nothing.
  const lacksHomes = !isSearching && filterTotal > 0 && rows.length === 0
  if (hasFailed || lacksHomes) return <FailedSearch style={styles.screen} />

  const footer = shown.hasPageFailed ? (
    <FailedPage onTryAgain={askForPage} />
  ) : hasFurther ? (
    <SkeletonSR lengthOfSkeleton={1} />
  ) : null

  return (
    <View style={styles.screen}>
      {/* Stays below the skeleton: a search that ends with the same homes keeps the place in them. */}
      <View style={styles.screen} aria-hidden={isSearching}>
        <LongList
          key={shown.search}
          {...furtherPages}
          isAsleep={!isOnTop}
          data={rows}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item, index }) => (
            <>
              <SurroundingSuburb
                index={index}
                surroundingLocListingStartIndex={surroundingLocListingStartIndex}
              />
              <ResultCard item={item} hasOldTag={hasOldTags} />
              {showBannerAndLocalExpert(rows.length, index, bannerPosition) && (
                <>
                  <AgentBanner />
                  <SrCTACard />
                </>
              )}
              {showBannerAndLocalExpert(rows.length, index, expertPosition) && <LocalExperts />}
            </>
          )}
          ListHeaderComponent={rows.length ? <SortByListingSlider /> : null}
          ListFooterComponent={footer}
          ListEmptyComponent={isSearching ? null : <FilterRecordNotFound />}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      </View>
      {isSearching && <RenderSkeleton />}
    </View>
  )
})

export const RenderSkeleton = () => (
  <View style={styles.skeleton}>
    <SkeletonSR />
  </View>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.whiteShade1 },
  list: { paddingBottom: 80 },
  skeleton: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    backgroundColor: AppColors.whiteShade1,
  },
})
