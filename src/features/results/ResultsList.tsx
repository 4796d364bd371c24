import { memo, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { useIsListingSrLoading, useIsMapSrLoading, useListingSrResponse } from '#/core/state'
import { showBannerAndLocalExpert } from '#/features/search/result-card'
import { AppColors } from '#/theme/colors'
import { LongList } from '#/ui/LongList'
import { SkeletonSR } from '#/ui/SkeletonSR'
import { LAST_PAGE } from '#/ui/search-navigation'
import { AgentBanner } from './AgentBanner'
import { FilterRecordNotFound } from './FilterRecordNotFound'
import { IsOnTop } from './is-on-top'
import { LocalExperts } from './LocalExperts'
import { ResultCard } from './ResultCard'
import { SortByListingSlider } from './SortSheet'
import { SrCTACard } from './SrCTACard'
import { SurroundingSuburb } from './SurroundingSuburb'
import { useShownResults } from './use-shown-results'

/** The rows after which the other cards stand. */
const bannerPosition = 3
const expertPosition = 7

/** The homes and new developments that the search has found. */
export const List = memo(function List() {
  const isMapLoading = useIsMapSrLoading()
  const isListLoading = useIsListingSrLoading()
  const { filterTotal, surroundingLocListingStartIndex = -1 } = useListingSrResponse()
  const { shown, furtherPages } = useShownResults()
  const { rows, page } = shown
  const isSearching = isMapLoading || (isListLoading && !shown.isAwaited)
  const hasFurther = page > 1 && page < LAST_PAGE && filterTotal > rows.length

  return (
    <View style={styles.screen}>
      {/* Stays below the skeleton: a search that ends with the same homes keeps the place in them. */}
      <View style={styles.screen} aria-hidden={isSearching}>
        <LongList
          key={shown.search}
          {...furtherPages}
          isAsleep={!useContext(IsOnTop)}
          data={rows}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item, index }) => (
            <>
              <SurroundingSuburb
                index={index}
                surroundingLocListingStartIndex={surroundingLocListingStartIndex}
              />
              <ResultCard item={item} />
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
          ListFooterComponent={hasFurther ? <SkeletonSR lengthOfSkeleton={1} /> : null}
          ListEmptyComponent={isSearching ? null : <FilterRecordNotFound />}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      </View>
      {isSearching && (
        <View style={styles.skeleton}>
          <SkeletonSR />
        </View>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.whiteShade1 },
  list: { paddingBottom: 80 },
  skeleton: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    backgroundColor: AppColors.whiteShade1,
  },
})
