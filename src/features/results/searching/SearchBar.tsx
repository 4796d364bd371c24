import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useDeferredValue, useEffect, useState } from 'react'
import { Keyboard, Pressable, StyleSheet, View } from 'react-native'
import {
  useHasSearchFailed,
  useIsListingSrLoading,
  useListingSrResponse,
  usePreviewSelection,
  useSelectedLocationName,
} from '#/core/state'
import { toggleFilter } from '#/features/search/filter-slice'
import {
  setIsAffordableSearchHeadingVisible,
  setIsSearchModal,
  updateListingSearch,
} from '#/features/search/listing-search-slice'
import { getFilterCount } from '#/features/search/search-input'
import { guarded } from '#/shell/guarded'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { fontScale } from '#/theme/scaling'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { MultiLocationBadge } from '#/ui/search/MultiLocationBadge'
import { EListingSrTabs, isSaveSearchDisabled } from '#/ui/search/search-navigation'
import { TextView } from '#/ui/text/TextView'
import { AffordableSaveSearchHeading, SearchSavePopup } from '../saving/SaveSearchPrompts'
import { useSaveSearch } from '../saving/use-save-search'

type Props = {
  /** The list lies on top of the map. */
  isListView?: boolean
}

/** What the results are for, with the ways to another search, to the filters and to saving it. */
export function SearchBar({ isListView = false }: Props) {
  const dispatch = useAppDispatch()
  const { selectedProperty, route, isAffordableSearchHeadingVisible } = useAppSelector(
    (state) => state.listingSearch,
  )
  const filter = useAppSelector((state) => state.filter.finishedFilter)
  const isLoading = useIsListingSrLoading()
  const { isSaved, save, isReminderShown, dismissReminder } = useSaveSearch()
  const hasFailed = useHasSearchFailed()
  const { listings, surroundingLocListingStartIndex } = useListingSrResponse()
  const isPinOpen = usePreviewSelection().length > 0 && !isListView
  const primaryText = usePrimaryText()
  const [height, setHeight] = useState(0)
  const isSavingDisabled = hasFailed || isSaveSearchDisabled(filter, route)
  const canRemind = isReminderShown && !isSavingDisabled && !isLoading && !isPinOpen && height > 0
  // The homes are drawn first.
  const isReminderDue = useDeferredValue(canRemind)
  const filterCount = getFilterCount(filter)
  const filters = filterCount ? `${AppStrings.filters}, ${filterCount}` : AppStrings.filters

  const clearSuggestions = useCallback(() => {
    dispatch(updateListingSearch([]))
  }, [dispatch])
  useFocusEffect(clearSuggestions)

  useEffect(() => {
    if (route !== EListingSrTabs.listTab) dispatch(setIsAffordableSearchHeadingVisible(false))
  }, [dispatch, route])

  const openSearch = () => dispatch(setIsSearchModal(true))

  const openFilters = () =>
    guarded('/ListingSearch/onPressFilter', () => {
      dispatch(toggleFilter())
      dispatch(setIsSearchModal(true))
    })

  const closeSuggestions = () => {
    Keyboard.dismiss()
    clearSuggestions()
  }

  return (
    <>
      <View
        style={styles.overResults}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <Pressable style={styles.bar} onPress={closeSuggestions} accessible={false} tabIndex={-1}>
          <Pressable style={styles.places} onPress={openSearch} accessible={false} tabIndex={-1}>
            <MultiLocationBadge
              primaryText={primaryText}
              additionalCount={selectedProperty.length - 1}
              onPress={openSearch}
            />
          </Pressable>
          <View style={styles.buttons}>
            <Touchable style={styles.button} onPress={openFilters} aria-label={filters}>
              <TextView
                title={AppStrings.filters}
                style={styles.buttonTitle}
                maxFontSizeMultiplier={largestScale}
              />
              <Icon iconName={iconConstants.filterIcon} size={24} color={AppColors.primary} />
              <BadgeCount count={filterCount} />
            </Touchable>
            <Touchable
              style={[styles.button, isSavingDisabled && styles.disabledButton]}
              disabled={isSavingDisabled || isLoading}
              onPress={save}
            >
              <TextView
                title={isSaved ? AppStrings.saved : AppStrings.saveSearch}
                style={[styles.buttonTitle, isSavingDisabled && styles.disabledTitle]}
                maxFontSizeMultiplier={largestScale}
              />
              <Icon
                iconName={isSaved ? iconConstants.filledHeartIcon : iconConstants.heartIconSR}
                size={24}
                color={isSavingDisabled ? AppColors.subTitleGray : AppColors.primary}
              />
            </Touchable>
          </View>
        </Pressable>
        <AffordableSaveSearchHeading
          isVisible={isAffordableSearchHeadingVisible && isListView}
          onClose={() => dispatch(setIsAffordableSearchHeadingVisible(false))}
        />
      </View>
      {canRemind && isReminderDue && (
        <SearchSavePopup
          barHeight={height}
          hasNotice={isListView && (!listings.length || surroundingLocListingStartIndex === 0)}
          onPressClose={dismissReminder}
        />
      )}
    </>
  )
}

/** The first place by its own name, else by the name that the results have for where they lie. */
function usePrimaryText(): string {
  const place = useAppSelector((state) => state.listingSearch.selectedProperty[0])
  const [name = ''] = useSelectedLocationName()
  return place?.displayText || name
}

export const BadgeCount = ({ count }: { count: number }) =>
  count > 0 ? (
    <View style={styles.badge}>
      <TextView title={count} style={styles.badgeText} />
    </View>
  ) : null

/** Beyond this "Save search" would run out of its button on narrow phones. */
const largestScale = 1.15

const styles = StyleSheet.create({
  /** Overlaps by a point: browsers draw the map from the whole pixel above its edge. */
  overResults: { zIndex: 1, marginBottom: -1, backgroundColor: AppColors.white },
  bar: { gap: 12, paddingTop: 4, paddingBottom: 12, paddingHorizontal: 15 },
  places: {
    justifyContent: 'center',
    minHeight: 48,
    padding: 7,
    borderRadius: 10,
    backgroundColor: AppColors.whiteShade1,
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    width: '47%',
    minHeight: 44,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: AppColors.labelBgColor,
  },
  disabledButton: { backgroundColor: AppColors.whiteShade1 },
  buttonTitle: {
    fontSize: fontScale(16),
    lineHeight: fontScale(20),
    fontFamily: FONT_FAMILY.GOLOS_MEDIUM,
    color: AppColors.primary,
  },
  disabledTitle: { color: AppColors.subTitleGray },
  badge: {
    position: 'absolute',
    top: -8,
    right: -5,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 22,
    minHeight: 22,
    paddingHorizontal: 4,
    borderRadius: 11,
    backgroundColor: AppColors.primary,
  },
  badgeText: {
    fontSize: fontScale(12),
    fontFamily: FONT_FAMILY.SANS_BOLD,
    color: AppColors.white,
  },
})
