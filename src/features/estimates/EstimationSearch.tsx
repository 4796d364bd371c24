import { useState } from 'react'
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
  // Its own: a page that a link opens has the same bar, and would open the window again.
  const [isOpen, setIsOpen] = useState(false)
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
        onPress={() => setIsOpen(true)}
      >
        <Icon iconName={iconConstants.searchIcon} size={24} containerStyle={searchIcon} />
        <View style={styles.text}>
          <TextView title={placeHolder} style={[styles.placeHolder, searchText]} />
        </View>
      </Touchable>
      {isLinkToAffordabilitySearch && <AffordabilitySearchLink />}
      <PropertySearch
        isModalVisible={isOpen}
        selectedLocation={chosen.id ? [chosen] : []}
        searchResults={found}
        isEmptySearchResults={hasFoundNothing}
        searchPlaceHolder={searchPlaceHolder}
        onToggleModal={setIsOpen}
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
