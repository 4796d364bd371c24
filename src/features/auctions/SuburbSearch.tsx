import { useRef, useState } from 'react'
import { PropertySearch } from '#/features/home/SearchModal'
import { findVictorianSuburbs } from '#/features/saved/victorian-suburbs'
import type { ChosenLocation } from '#/features/search/search-input'
import { AppStrings } from '#/theme/strings'
import { trackAuctionSearchTrackEvent } from './auction-analytics'
import { suburbsKey } from './auction-slice'

type Props = {
  isOpen: boolean
  onToggle: (isOpen: boolean) => void
  chosen: readonly ChosenLocation[]
  onChoose: (suburbs: readonly ChosenLocation[]) => void
  onSearch: (searchedText: string) => void
}

/** The window in which people choose the suburbs whose auction results they want to see. */
export function SuburbSearch({ isOpen, onToggle, chosen, onChoose, onSearch }: Props) {
  const { suggestions, suggest, clear, searchedText } = useSuggestions(chosen)

  const search = () => {
    trackAuctionSearchTrackEvent(chosen, searchedText)
    onSearch(searchedText)
  }

  return (
    <PropertySearch
      isModalVisible={isOpen}
      selectedLocation={chosen}
      searchResults={suggestions}
      searchPlaceHolder={AppStrings.searchBySuburb}
      displayFilter={false}
      isRecentSearches={false}
      isAddToRecentSearch={false}
      isSuggested={false}
      onToggleModal={onToggle}
      onUpdateListing={clear}
      onChangeLocation={onChoose}
      fetchSearchResults={suggest}
      onSearchClick={search}
    />
  )
}

/** Shorter texts would match half the state. */
const shortestSearch = 3

function useSuggestions(chosen: readonly ChosenLocation[]) {
  const [suggestions, setSuggestions] = useState<ChosenLocation[]>()
  const [searchedText, setSearchedText] = useState('')
  // An answer to what was typed before would bring its suggestions back.
  const awaited = useRef('')

  const clear = () => {
    awaited.current = ''
    setSuggestions(undefined)
  }

  const suggest = async (typed: string) => {
    const text = typed.trim()
    setSearchedText(text)
    if (text.length < shortestSearch) return clear()
    awaited.current = text
    const found = await findVictorianSuburbs(
      text,
      chosen.flatMap(({ state, locationId }) =>
        locationId ? { state, locationId, locationType: 'suburb' as const } : [],
      ),
    )
    if (awaited.current !== text) return
    // A suburb that a link named has no id by which the back end could leave it out.
    const known = chosen.map((suburb) => suburbsKey([suburb]))
    setSuggestions(found?.filter((suburb) => !known.includes(suburbsKey([suburb]))))
  }

  return { suggestions, suggest, clear, searchedText }
}
