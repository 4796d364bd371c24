import { type ReactNode, useEffect, useRef, useState } from 'react'
import { StatusBar, StyleSheet, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { EListingCategory, type RecentSearchService, useSharedService } from '#/core'
import { logError } from '#/shell/error-log'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { NativeModalView } from '#/ui/overlays/NativeModalView'
import { ELocationType, getMultiSearchEnabled } from '#/ui/search/search-navigation'
import { Loader } from '#/ui/states/Loader'
import { Suggested } from './CurrentLocation'
import { AutoComplete } from './LocationSearch'
import { findPlacePage, hasOwnPage, onRecentSearchPropertyClick } from './place-pages'
import { RecentSearches } from './RecentSearches'
import type { RecentSearchRecord } from './recent-search-texts'
import { FailedSuggestions, SearchResults, type SuggestionEntry } from './SuggestionList'
import { type ChosenLocation, MAX_SUBURB_SEARCH_ALLOWED, toLocationRecord } from './search-input'
import { useLocating } from './use-locating'
import { useRepeatSearch } from './use-repeat-search'
import { useSuggestionRequest } from './use-suggestion-request'

type Props = {
  isModalVisible?: boolean
  selectedLocation: readonly ChosenLocation[]
  /** Groups of suggestions, or suggestions alone. */
  searchResults?: readonly SuggestionEntry[]
  isEmptySearchResults?: boolean
  filterComponent?: ReactNode
  /** True opens the modal on the filters; false closes it where a search would go on to them. */
  displayFilter?: boolean
  searchPlaceHolder?: string
  onToggleModal: (isVisible: boolean) => void
  onUpdateListing: (suggestions: ChosenLocation[]) => void
  onChangeLocation: (locations: ChosenLocation[]) => void
  /** Rejects when the request fails. */
  fetchSearchResults: (text: string, isMultiSuburb: boolean) => Promise<unknown>
  /** Told of a place that opens a page of its own. */
  onSearchPageTrack?: (place: ChosenLocation) => void
  onSearchClick?: () => void
  onToggleFilter?: () => void
  onChangeUserLocation?: (coordinates: { lat: number; lon: number }) => void
  isShowSearchButton?: boolean
  isRecentSearches?: boolean
  /** The search tab whose recent searches are shown and added to. */
  recentSearchType?: EListingCategory
  isAddToRecentSearch?: boolean
  /** A home opens its estimate even when it is listed. */
  isFromOrbel?: boolean
  /** Anything but a suburb is searched as soon as it is chosen. */
  isNonSuburbFilterRedirect?: boolean
  isSuggested?: boolean
}

/**
 * The window in which every location search begins. Its owner keeps the suggestions and the chosen
 * places; each opening starts afresh.
 */
export const PropertySearch = ({ isModalVisible = false, ...search }: Props) =>
  isModalVisible ? <OpenSearch {...search} /> : null

function OpenSearch({
  selectedLocation,
  searchResults,
  isEmptySearchResults,
  filterComponent,
  displayFilter,
  searchPlaceHolder = AppStrings.homeHeaderPlaceholder,
  onToggleModal,
  onUpdateListing,
  onChangeLocation,
  fetchSearchResults,
  onSearchPageTrack,
  onSearchClick,
  onToggleFilter,
  onChangeUserLocation,
  isShowSearchButton = true,
  isRecentSearches = true,
  recentSearchType = EListingCategory.buy,
  isAddToRecentSearch = true,
  isFromOrbel = false,
  isNonSuburbFilterRedirect = false,
  isSuggested = true,
}: Omit<Props, 'isModalVisible'>) {
  const dispatch = useAppDispatch()
  const searchAgain = useRepeatSearch()
  const { recentSearchService } = useSharedService()
  const [recentSearches] = useState(() => readSearches(recentSearchService, recentSearchType))
  const [text, setText] = useState('')
  const [isFilterStep, setIsFilterStep] = useState(displayFilter === true)
  const [isBusy, setIsBusy] = useState(false)
  const { isLocating, locate, stopLocating } = useLocating()
  const isMultiSuburb = getMultiSearchEnabled(selectedLocation)
  const { isAnswered, hasFailed, tryAgain } = useSuggestionRequest(text, {
    ask: (typed) => fetchSearchResults(typed, isMultiSuburb),
    clear: () => onUpdateListing([]),
    eventName: '/PropertySearch/handleDebounce',
    // They leave out the chosen places, and all but suburbs beside one.
    chosenCount: selectedLocation.length,
  })
  const hasFoundNothing = isAnswered && (isEmptySearchResults ?? searchResults?.length === 0)

  // Looking up an address takes a request, which the user may not wait for.
  const isOpen = useRef(false)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])

  const changeText = (typed: string) => {
    if (typed === text) return
    setText(typed)
    if (!isNonSuburbFilterRedirect) setIsFilterStep(false)
  }

  const goBack = () => {
    if (isFilterStep && !displayFilter) return setIsFilterStep(false)
    onToggleModal(false)
    if (displayFilter) onToggleFilter?.()
  }

  const whileBusy = (work: () => Promise<void>) => {
    setIsBusy(true)
    return work().finally(() => setIsBusy(false))
  }

  const remember = (place: ChosenLocation, pageUrl: string) => {
    if (!isAddToRecentSearch) return
    recentSearchService.addLocationToRecentSearches(recentSearchType, {
      displayName: [place.displayText ?? ''],
      pageUrl,
      locations: [toLocationRecord(place)],
    })
  }

  const openPage = async (place: ChosenLocation) => {
    const { screenName, params, url } = await findPlacePage(place, dispatch, isFromOrbel)
    if (!isOpen.current) return
    NavigationService.push(screenName, params)
    onSearchPageTrack?.(place)
    if (screenName !== RouteNames.projectProfileDetails) remember(place, url)
    onToggleModal(false)
    onChangeLocation([])
  }

  const search = (locations: readonly ChosenLocation[]) =>
    guarded('/PropertySearch/onSearchPress', () => {
      const [place] = locations
      if (!place) return warn(AppStrings.addTextToSearch)
      if (hasOwnPage(place)) return whileBusy(() => openPage(place))
      onSearchClick?.()
      if (displayFilter === false) onToggleModal(false)
      else setIsFilterStep(true)
    })

  const isSearchedAtOnce = (place: ChosenLocation) =>
    hasOwnPage(place) || (isNonSuburbFilterRedirect && !getMultiSearchEnabled([place]))

  const choose = (place: ChosenLocation) =>
    guarded('/PropertySearch/handlePropertyPress', () => {
      if (!place.locationType && !place.seoSlug) return warn(AppStrings.addTextToSearch)
      stopLocating()
      const locations = isMultiSuburb ? [...selectedLocation, place] : [place]
      onChangeLocation(locations)
      if (locations.length >= MAX_SUBURB_SEARCH_ALLOWED) warn(AppStrings.multipleSuburbWarning)
      if (!isMultiSuburb && isSearchedAtOnce(place)) search([place])
      onUpdateListing([])
    })

  const remove = (position: number) =>
    guarded('/PropertySearch/handleRemoveSuburb', () =>
      onChangeLocation(selectedLocation.filter((_, index) => index !== position)),
    )

  const searchHere = (choice: ChosenLocation) =>
    guarded('/PropertySearch/onPressSuggestedItemClick', () =>
      locate((box, coordinates) => {
        const place = { ...choice, ...box }
        onChangeUserLocation?.(coordinates)
        onChangeLocation([place])
        if (isNonSuburbFilterRedirect) search([place])
      }),
    )

  const reopenPage = async (recent: RecentSearchRecord, place: ChosenLocation) => {
    const { screenName, params, url } = await onRecentSearchPropertyClick(recent, dispatch)
    if (!isOpen.current) return
    onSearchPageTrack?.(place)
    if (screenName) {
      NavigationService.navigate(screenName, params)
      remember(place, url)
    }
    onToggleModal(false)
  }

  const repeatSearch = (recent: RecentSearchRecord) =>
    guarded('/PropertySearch/handleRecentSearchClick', () => {
      stopLocating()
      const [place] = recent.locations ?? []
      if (place?.locationType === ELocationType.property) {
        return whileBusy(() => reopenPage(recent, place))
      }
      searchAgain(recent)
      onToggleModal(false)
    })

  const renderOptions = () => {
    if (isBusy) return <Loader />
    if (isFilterStep && filterComponent) return <FilterStep>{filterComponent}</FilterStep>
    if (hasFailed) return <FailedSuggestions onTryAgain={tryAgain} />
    if (text && searchResults) {
      return (
        <SearchResults
          data={searchResults}
          onItemPress={choose}
          isEmptyComponent={hasFoundNothing}
        />
      )
    }
    if (selectedLocation.length) return null
    return (
      <>
        {isSuggested && <Suggested onPress={searchHere} isBusy={isLocating} />}
        {isRecentSearches && (
          <RecentSearches recentSearches={recentSearches} onRecentSearchClick={repeatSearch} />
        )}
      </>
    )
  }

  return (
    <NativeModalView
      visible
      isSafeArea
      backdropColor={AppColors.white}
      backdropOpacity={1}
      closeOnBackdropPress={false}
      onRequestClose={goBack}
    >
      <StatusBar barStyle="dark-content" />
      <GestureHandlerRootView style={styles.window}>
        <AutoComplete
          value={selectedLocation.map(({ displayText }) => displayText ?? '')}
          placeholder={isMultiSuburb ? AppStrings.multiSuburbPlaceholder : searchPlaceHolder}
          onChangeText={changeText}
          renderOptions={<View style={styles.options}>{renderOptions()}</View>}
          onPressBackArrow={goBack}
          onPressSearch={() => search(selectedLocation)}
          removeSuburbClick={remove}
          clearTextOnfocus={!displayFilter}
          canAddMoreLocation={isMultiSuburb && selectedLocation.length < MAX_SUBURB_SEARCH_ALLOWED}
          isTextInputEditable={!isFilterStep}
          isSearchButton={isShowSearchButton && !isFilterStep}
        />
      </GestureHandlerRootView>
    </NativeModalView>
  )
}

/** Takes the place of the search button: the second half of a double tap would tick a box here. */
function FilterStep({ children }: { children: ReactNode }) {
  const [isTouchable, setIsTouchable] = useState(false)

  useEffect(() => {
    const timer = setTimeout(() => setIsTouchable(true), 400)
    return () => clearTimeout(timer)
  }, [])

  return <View style={[styles.options, !isTouchable && styles.untouchable]}>{children}</View>
}

const warn = (message: string) => handleToast(message, false, false, true)

function readSearches(service: RecentSearchService, tab: EListingCategory): RecentSearchRecord[] {
  try {
    return service.getRecentSearchList(tab)
  } catch (error) {
    logError({ error, eventName: '/PropertySearch/fetchRecentSearchLocations' })
    return []
  }
}

const styles = StyleSheet.create({
  window: { flex: 1, alignSelf: 'stretch' },
  options: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
})
