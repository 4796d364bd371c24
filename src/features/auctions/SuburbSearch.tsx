import { useState } from 'react'
import { PropertySearch } from '#/features/search/SearchModal'
import type { ChosenLocation } from '#/features/search/search-input'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { updateSearchedText } from '#/shell/store/global-slice'
import { AppStrings } from '#/theme/strings'
import { trackAuctionSearchTrackEvent } from './auction-analytics'
import { getAuctionSearchResult, updateAuctionSearch } from './auction-slice'

type Props = {
  isOpen: boolean
  onToggle: (isOpen: boolean) => void
  chosen: readonly ChosenLocation[]
  onChoose: (suburbs: readonly ChosenLocation[]) => void
  onSearch: (searchedText: string) => void
}

/** The window in which people choose the suburbs whose auction results they want to see. */
export function SuburbSearch({ isOpen, onToggle, chosen, onChoose, onSearch }: Props) {
  const dispatch = useAppDispatch()
  const suggestions = useAppSelector(({ auction }) => auction.auctionSearchResult)
  const noDataFound = useAppSelector(({ auction }) => auction.noDataFound)
  const [searchedText, setSearchedText] = useState('')

  const clear = () => dispatch(updateAuctionSearch([]))

  const suggest = async (typed: string) => {
    const searchText = typed.trim()
    setSearchedText(searchText)
    if (!searchText) return clear()
    return dispatch(getAuctionSearchResult({ searchText, excludeLocations: chosen })).unwrap()
  }

  const toggle = (willBeOpen: boolean) => {
    clear()
    onToggle(willBeOpen)
  }

  const search = () => {
    trackAuctionSearchTrackEvent(chosen, searchedText)
    dispatch(updateSearchedText(''))
    clear()
    onSearch(searchedText)
  }

  return (
    <PropertySearch
      isModalVisible={isOpen}
      selectedLocation={chosen}
      searchResults={suggestions}
      isEmptySearchResults={noDataFound}
      searchPlaceHolder={AppStrings.searchBySuburb}
      displayFilter={false}
      isRecentSearches={false}
      isAddToRecentSearch={false}
      isSuggested={false}
      onToggleModal={toggle}
      onUpdateListing={clear}
      onChangeLocation={onChoose}
      fetchSearchResults={suggest}
      onSearchClick={search}
    />
  )
}
