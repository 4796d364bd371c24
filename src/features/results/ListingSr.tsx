import { useFocusEffect, useRoute } from '@react-navigation/native'
import {
  memo,
  type ReactNode,
  useCallback,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react'
import { StyleSheet, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import { useServices } from '#/core'
import type { LocationRecord } from '#/core/records'
import {
  type SearchState,
  useHasSearchFailed,
  useIsListingSrLoading,
  useIsMapSrLoading,
  useListingSrResponse,
  useReadSearchState,
  useSetIsFrom,
} from '#/core/state'
import { CurrentLocationButton } from '#/features/map/CurrentLocationButton'
import { MapScreenButtons } from '#/features/map/MapButtons'
import { SelectedProperty } from '#/features/map/MarkerPreview'
import { ListingSrMap } from '#/features/map/ResultsMap'
import { MapSchoolCard } from '#/features/map/SchoolCards'
import {
  saveSelectedProperty,
  setIsAffordableSearchHeadingVisible,
} from '#/features/search/listing-search-slice'
import { getLocationTypeFromListingSrResponse } from '#/features/search/search-input'
import { guarded } from '#/shell/guarded'
import { store, useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { fontScale } from '#/theme/scaling'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { Inert } from '#/ui/overlays/Inert'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { EListingSrTabs } from '#/ui/search/search-navigation'
import { FaultBoundary } from '#/ui/states/FaultBoundary'
import { IsOnTop } from './is-on-top'
import { ProgressBar } from './ProgressBar'
import { ListingSrList } from './ResultsTabs'
import type { ListingSearchParams } from './results-params'
import { FailedSearch } from './searching/FailedSearch'
import { ListingAutoComplete } from './searching/ResultsSearchModal'
import { SearchBar } from './searching/SearchBar'
import { useResultsSearch } from './searching/use-results-search'

/**
 * The results of a search, as a list and on a map. Both stay mounted, one over the other: neither
 * loses its place when the user goes from one to the other.
 */
export function ListingSr() {
  const params = useRoute().params as ListingSearchParams
  const [isMapOnTop, setIsMapOnTop] = useState(false)
  const hasMap = useMapAfterHomes(isMapOnTop)
  const hasFailed = useHasSearchFailed()
  useResultsSearch(params)
  const reportView = useViewReport()
  useStatusBarEffect(false)
  useAffordabilityHeading(params.isFromAffordabilitySearch)
  useNamesFromAnswer()
  useKeptModule()

  const swap = () =>
    requestAnimationFrame(() => {
      setIsMapOnTop(!isMapOnTop)
      reportView(!isMapOnTop)
    })

  return (
    <View style={styles.screen}>
      <SearchBar isListView={!isMapOnTop} />
      <View style={styles.results}>
        {hasMap && (
          <Layer isOnTop={isMapOnTop} swapTitle={AppStrings.backToListView} onSwap={swap}>
            <FaultBoundary name="map">
              <ListingSrMapLayer />
            </FaultBoundary>
            {isMapOnTop && hasFailed && <FailedSearch style={styles.failure} />}
          </Layer>
        )}
        <Layer isOnTop={!isMapOnTop} swapTitle={AppStrings.backToMapView} onSwap={swap}>
          <ListingSrList />
        </Layer>
      </View>
      <ListingAutoComplete />
    </View>
  )
}

/** Setting up a map takes long: it begins when the homes stand in the list, or is asked for. */
function useMapAfterHomes(isMapOnTop: boolean): boolean {
  const [hasMap, setHasMap] = useState(false)
  const isSearching = [useIsMapSrLoading(), useIsListingSrLoading()].includes(true)
  if (isMapOnTop && !hasMap) setHasMap(true)

  useEffect(() => {
    if (isSearching) return
    const timer = setTimeout(() => setHasMap(true), 500)
    return () => clearTimeout(timer)
  }, [isSearching])

  return hasMap
}

/** One of the two full-size views, with the button that leads to the other. */
function Layer({ isOnTop, swapTitle, onSwap, children }: LayerProps) {
  const isMapLoading = useIsMapSrLoading()
  const isListLoading = useIsListingSrLoading()
  const isListTab = useAppSelector(
    ({ listingSearch }) => listingSearch.route === EListingSrTabs.listTab,
  )
  return (
    <Inert isInert={!isOnTop} style={[styles.layer, { zIndex: Number(isOnTop) }]}>
      <IsOnTop value={isOnTop}>{children}</IsOnTop>
      <ProgressBar
        isVisible={isListTab && (isMapLoading || isListLoading)}
        containerStyle={styles.progress}
      />
      {isListTab && !isMapLoading && <BackToMap buttonTitle={swapTitle} onPress={onSwap} />}
    </Inert>
  )
}

type LayerProps = {
  isOnTop: boolean
  swapTitle: string
  onSwap: () => void
  children: ReactNode
}

export const ListingSrMapLayer = memo(function ListingSrMapLayer() {
  return (
    <View style={styles.map}>
      <ListingSrMap />
      <SelectedProperty />
      <MapSchoolCard />
      <MapScreenButtons />
      <CurrentLocationButton />
    </View>
  )
})

type BackToMapProps = { buttonTitle: string; onPress: () => void }

export const BackToMap = ({ buttonTitle, onPress }: BackToMapProps) => (
  <Button
    isFloatingButton
    buttonTitle={buttonTitle}
    buttonTitleStyle={styles.swapTitle}
    activeOpacity={0.8}
    onPress={onPress}
  />
)

/** A home that is opened from the results makes their search one for homes; it was one for a school. */
function useKeptModule() {
  const readState = useReadSearchState()
  const setIsFrom = useSetIsFrom()
  const left = useRef<Pick<SearchState, 'isFrom' | 'runningSearches'>>(undefined)

  useFocusEffect(
    useCallback(() => {
      const { written } = readState().runningSearches
      // Another search may have been answered meanwhile.
      if (left.current?.runningSearches.written === written) setIsFrom(left.current.isFrom)
      return () => {
        const { isFrom, runningSearches } = readState()
        left.current = { isFrom, runningSearches }
      }
    }, [readState, setIsFrom]),
  )
}

/** Each view counts as a page of its own. */
function useViewReport() {
  const { srAnalyticsService, srViewService } = useServices()
  const readState = useReadSearchState()

  useEffect(() => srViewService.setSearchResultScreen('list'), [srViewService])

  return (isMap: boolean) =>
    guarded('/ListingSr/onPressBackButtonInteraction', () => {
      const { appliedFilters, listingSrResponse, deviceType, srPageUrl } = readState()
      srViewService.setSearchResultScreen(isMap ? 'map' : 'list')
      srAnalyticsService.trackBackToMapButtonInteraction(
        appliedFilters,
        isMap ? 'MapViewClick' : 'ListViewClick',
        listingSrResponse.locationESRecords,
        listingSrResponse.streetESRecords,
        customUrl.listings,
      )
      srAnalyticsService.trackMapPageView(deviceType, appliedFilters, listingSrResponse, srPageUrl)
    })
}

function useAffordabilityHeading(isVisible = false) {
  const dispatch = useAppDispatch()
  useEffect(() => {
    dispatch(setIsAffordableSearchHeadingVisible(isVisible))
  }, [dispatch, isVisible])
}

/** Completes the chosen places by what the answer to their search says about them. */
function useNamesFromAnswer() {
  const dispatch = useAppDispatch()
  const readState = useReadSearchState()
  const { locationESRecords } = useListingSrResponse()

  const complete = useEffectEvent(() =>
    guarded('/ListingSr/setLocationTypeInSelectedProperties', () => {
      // What was drawn may still be the answer to the search before.
      const { listingSrResponse } = readState()
      const { locationESRecords: records } = listingSrResponse
      if (!records?.length || !records.every(isNamed)) return
      const { selectedProperty } = store.getState().listingSearch
      const completed = getLocationTypeFromListingSrResponse(selectedProperty, listingSrResponse)
      if (completed?.length) dispatch(saveSelectedProperty(completed))
    }),
  )

  // The same results come again with other flags and pictures; their places stay what they are.
  // biome-ignore lint/correctness/useExhaustiveDependencies(locationESRecords): see above
  useEffect(() => {
    complete()
  }, [locationESRecords])
}

/** A record with gaps would spoil the name and the kind that the chosen place has already. */
const isNamed = ({ locationType, state, suburbName, postcode, lgaName, city }: LocationRecord) =>
  locationType &&
  state &&
  (locationType === 'suburb' ? suburbName && postcode : locationType === 'state' || lgaName || city)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  results: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, backgroundColor: AppColors.white },
  map: { flex: 1 },
  progress: { position: 'absolute', top: 0, left: 0, right: 0 },
  swapTitle: {
    fontSize: fontScale(14),
    lineHeight: fontScale(18),
    fontFamily: FONT_FAMILY.GOLOS_MEDIUM,
    letterSpacing: -0.04,
  },
  failure: {
    position: 'absolute',
    top: '30%',
    alignSelf: 'center',
    maxWidth: '92%',
    borderRadius: 8,
    backgroundColor: AppColors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
})
