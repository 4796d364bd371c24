import { useRef, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { PropertySearch } from '#/features/home/SearchModal'
import { findVictorianSuburbs } from '#/features/saved/victorian-suburbs'
import type { ChosenLocation } from '#/features/search/search-input'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Icon } from '#/ui/Icon'
import { MainHeader } from '#/ui/MainHeader'
import { MultiLocationBadge } from '#/ui/MultiLocationBadge'
import { TextView } from '#/ui/TextView'
import { trackAuctionSearchTrackEvent } from './auction-analytics'
import { suburbsKey } from './auction-slice'

type Props = {
  heading: string
  subHeading?: string
  /** The suburbs on show. */
  locations?: readonly ChosenLocation[]
  onSearch: (locations: readonly ChosenLocation[], searchedText: string) => void
}

const none: readonly ChosenLocation[] = []

/** The top of the auction screens, from which people find the results of other suburbs. */
export function AuctionMainHeader({ heading, subHeading, locations = none, onSearch }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  const [chosen, setChosen] = useState(locations)
  const { suggestions, suggest, clear, searchedText } = useSuggestions(chosen)
  const name = chosen[0]?.displayText
  const open = () => setIsOpen(true)

  const search = () => {
    trackAuctionSearchTrackEvent(chosen, searchedText)
    onSearch(chosen, searchedText)
    // The results open on a screen of their own; this one still shows what it did.
    setChosen(locations)
  }

  return (
    <MainHeader
      heading={heading}
      subHeading={subHeading}
      headingStyle={styles.heading}
      subHeadingStyle={styles.subHeading}
      containerStyle={styles.panel}
    >
      <Pressable
        style={styles.field}
        onPress={open}
        accessible={!name}
        role={name ? undefined : 'button'}
        aria-label={AppStrings.searchBySuburb}
      >
        <Icon iconName={iconConstants.searchIcon} size={24} color={AppColors.blackShade1} />
        {name ? (
          <MultiLocationBadge
            primaryText={name}
            additionalCount={chosen.length - 1}
            onPress={open}
            containerStyle={styles.badge}
          />
        ) : (
          <TextView
            title={AppStrings.searchBySuburb}
            containerStyle={styles.badge}
            style={styles.placeholder}
          />
        )}
      </Pressable>
      <PropertySearch
        isModalVisible={isOpen}
        selectedLocation={chosen}
        searchResults={suggestions}
        searchPlaceHolder={AppStrings.searchBySuburb}
        displayFilter={false}
        isRecentSearches={false}
        isAddToRecentSearch={false}
        isSuggested={false}
        onToggleModal={setIsOpen}
        onUpdateListing={clear}
        onChangeLocation={setChosen}
        fetchSearchResults={suggest}
        onSearchClick={search}
      />
    </MainHeader>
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
    setSuggestions(found.filter((suburb) => !known.includes(suburbsKey([suburb]))))
  }

  return { suggestions, suggest, clear, searchedText }
}

const styles = StyleSheet.create({
  panel: { marginHorizontal: 0, marginTop: 0 },
  heading: { fontSize: 36 },
  subHeading: { lineHeight: 20 },
  field: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 8,
    paddingVertical: 7,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: AppColors.white,
  },
  badge: { flexShrink: 1 },
  placeholder: { fontSize: 14, lineHeight: 24, color: AppColors.placeholderColor },
})
