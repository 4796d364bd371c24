import { NavigationContext } from '@react-navigation/native'
import { use, useSyncExternalStore } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { PropertySearch } from '#/features/search/SearchModal'
import type { ChosenLocation } from '#/features/search/search-input'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { updateSearchedText } from '#/shell/store/global-slice'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'
import { AffordabilitySearchLink } from './AffordabilitySearchLink'
import { orbelHomeSearchTrackEvent } from './estimate-analytics'
import {
  getSelectedSearchInfo,
  searchPropertyEstimation,
  setIsEstimationSearchModal,
  transformSearch,
  updateSearchEstimation,
} from './estimation-slice'

type Props = {
  placeHolder: string
  /** Stands in the search window; the bar's own text without it. */
  searchPlaceHolder?: string
  isLinkToAffordabilitySearch?: boolean
  listViewSearchContainer?: StyleProp<ViewStyle>
  searchText?: StyleProp<TextStyle>
  searchIcon?: StyleProp<ViewStyle>
}

/** A bar that opens the search for addresses, each of which leads to its estimate. */
export function EstimationSearch({
  placeHolder,
  searchPlaceHolder = placeHolder,
  isLinkToAffordabilitySearch = false,
  listViewSearchContainer,
  searchText,
  searchIcon,
}: Props) {
  const dispatch = useAppDispatch()
  // Screens below this one have the same bar, and would open the window too.
  const isFocused = useIsOnTop()
  const isOpen = useAppSelector(({ estimation }) => estimation.isSearchModal)
  const chosen = useAppSelector(({ estimation }) => estimation.selectedSearchData)
  const found = useAppSelector(({ estimation }) => estimation.searchEstimationData)
  const hasFoundNothing = useAppSelector(({ estimation }) => estimation.noDataFound)
  const typedText = useAppSelector(({ global }) => global.searchedText)

  const search = (text: string) => {
    dispatch(updateSearchedText(text))
    return dispatch(searchPropertyEstimation(text)).unwrap()
  }

  const choose = ([address]: ChosenLocation[]) => {
    dispatch(getSelectedSearchInfo(address))
    orbelHomeSearchTrackEvent(address, typedText)
  }

  return (
    <>
      <Touchable
        style={[styles.bar, listViewSearchContainer]}
        accessibilityRole="search"
        aria-label={placeHolder}
        onPress={() => dispatch(setIsEstimationSearchModal(true))}
      >
        <Icon iconName={iconConstants.searchIcon} size={24} containerStyle={searchIcon} />
        <View style={styles.text}>
          <TextView title={placeHolder} style={[styles.placeHolder, searchText]} />
        </View>
      </Touchable>
      {isLinkToAffordabilitySearch && <AffordabilitySearchLink />}
      <PropertySearch
        isModalVisible={isOpen && isFocused}
        selectedLocation={chosen.id ? [chosen] : []}
        searchResults={found}
        isEmptySearchResults={hasFoundNothing}
        searchPlaceHolder={searchPlaceHolder}
        onToggleModal={(flag) => dispatch(setIsEstimationSearchModal(flag))}
        onUpdateListing={(list) => dispatch(updateSearchEstimation(transformSearch(list)))}
        onChangeLocation={choose}
        fetchSearchResults={search}
        isFromOrbel
        isShowSearchButton={false}
        isSuggested={false}
        isRecentSearches={false}
        isAddToRecentSearch={false}
      />
    </>
  )
}

/** A bar outside of every navigator has no screen that could be covered. */
function useIsOnTop(): boolean {
  const navigation = use(NavigationContext)
  return useSyncExternalStore(
    (onChange) => {
      const stopFocus = navigation?.addListener('focus', onChange)
      const stopBlur = navigation?.addListener('blur', onChange)
      return () => {
        stopFocus?.()
        stopBlur?.()
      }
    },
    () => navigation?.isFocused() ?? true,
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.grayShade1,
    backgroundColor: AppColors.white,
  },
  text: { flexShrink: 1 },
  placeHolder: { fontSize: 16, lineHeight: 22, color: AppColors.iconColor },
})
