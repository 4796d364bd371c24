import { useEffect, useRef, useState } from 'react'
import { ActivityIndicator, Keyboard, ScrollView, StyleSheet, TextInput, View } from 'react-native'
import type { AuctionAlertSuburb, LocationRecord } from '#/core/records'
import { AsyncfetchSavedSearch } from '#/features/home/home-slice'
import { AutoCompleteChip } from '#/features/search/LocationSearch'
import { SearchResults } from '#/features/search/SuggestionList'
import type { ChosenLocation } from '#/features/search/search-input'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { AppColors } from '#/theme/colors'
import { MAX_LENGTH_FOR_SEARCH } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { useTrailingCall } from '#/ui/controls/use-trailing-call'
import { Icon } from '#/ui/pictures/Icon'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { FailedPage } from '#/ui/states/FailedPage'
import { createSuburbChanges } from './auction-suburb-changes'
import {
  clickOnCrossIconMatomo,
  clickOnTextSearchMatomo,
  searchesAndAlertsPageView,
} from './searches-and-alerts-analytics'
import { findVictorianSuburbs, isAlreadyAdded } from './victorian-suburbs'

const MOST_SUBURBS = 10
/** Shorter texts would match half the state. */
const SHORTEST_SEARCH = 3

/** The suburbs whose weekly auction results the user is told of. */
export function Victorian() {
  const dispatch = useAppDispatch()
  const chosen = useAppSelector(({ Home }) => Home.SavedSearch.subAucResults)
  const { savedSearchLoading, savedSearchFailed } = useAppSelector(({ Home }) => Home)
  const [changes] = useState(createSuburbChanges)
  const { text, setText, suggestions } = useSuggestions(chosen)

  useEffect(() => {
    searchesAndAlertsPageView({
      title: AppStrings.victorianSearchMatomo,
      name: 'Victorian Auction Results',
      path: 'victorian-auction-result',
    })
  }, [])

  const pick = (suburb: ChosenLocation) => {
    const { locationId, displayText, state } = suburb
    if (Keyboard.isVisible()) Keyboard.dismiss()
    setText('')
    const expected = changes.expected()
    if (expected.length >= MOST_SUBURBS || !locationId) {
      handleToast(AppStrings.notSelectLocationMessage, false)
    } else if (!isAlreadyAdded(expected, locationId)) {
      changes.add({ locationId, displayText, state })
      clickOnTextSearchMatomo([suburb])
    }
  }

  const removeAt = (index: number) => {
    const id = chosen[index]?.locationId
    if (!id || !changes.expected().some(({ locationId }) => locationId === id)) return
    clickOnCrossIconMatomo(chosen)
    changes.remove(id)
  }

  if (!chosen.length && savedSearchFailed) {
    return savedSearchLoading ? (
      <Waiting />
    ) : (
      <FailedPage
        onTryAgain={() => dispatch(AsyncfetchSavedSearch())}
        containerStyle={styles.nothing}
      />
    )
  }

  return (
    <View style={styles.page}>
      <View style={styles.entry}>
        <Icon iconName={iconConstants.searchIcon} size={18} color={AppColors.iconColor} />
        <TextInput
          value={text}
          onChangeText={setText}
          placeholder={AppStrings.upToTenLocations}
          placeholderTextColor={AppColors.placeholderColor}
          aria-label={AppStrings.upToTenLocations}
          maxLength={MAX_LENGTH_FOR_SEARCH}
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          style={styles.input}
        />
      </View>
      {suggestions === 'failed' ? (
        <FailedPage onTryAgain={() => setText(text)} />
      ) : suggestions ? (
        <SearchResults data={suggestions} onItemPress={pick} isEmptyComponent />
      ) : savedSearchLoading && !chosen.length ? (
        <Waiting />
      ) : (
        <ChosenSuburbs suburbs={chosen} onRemove={removeAt} />
      )}
    </View>
  )
}

const Waiting = () => (
  <ActivityIndicator aria-label="Loading" color={AppColors.primary} style={styles.nothing} />
)

type ChosenProps = { suburbs: readonly AuctionAlertSuburb[]; onRemove: (index: number) => void }

const ChosenSuburbs = ({ suburbs, onRemove }: ChosenProps) =>
  suburbs.length ? (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.chips}>
      {suburbs.map(({ locationId, displayText = '' }, index) => (
        <AutoCompleteChip
          key={locationId}
          item={displayText}
          index={index}
          arrayCount={suburbs.length}
          isSelected={false}
          onPressClose={onRemove}
        />
      ))}
    </ScrollView>
  ) : (
    <EmptyScreen
      iconName={iconConstants.home03}
      size={30}
      viewBox="0 0 24 24"
      primaryText={AppStrings.noSuburbsFound}
      containerStyle={styles.nothing}
    />
  )

/** What may be meant by the typed text, once the user pauses; nothing while that is too short. */
function useSuggestions(chosen: readonly AuctionAlertSuburb[]) {
  const callLater = useTrailingCall(AppStrings.debounceTimer)
  const [text, setShownText] = useState('')
  const [suggestions, setSuggestions] = useState<LocationRecord[] | 'failed'>()
  const latest = useRef('')

  const setText = (typed: string) => {
    const searched = typed.trim()
    latest.current = searched
    setShownText(typed)
    if (searched.length < SHORTEST_SEARCH) setSuggestions(undefined)
    callLater(async () => {
      if (searched.length < SHORTEST_SEARCH) return
      const found = await findVictorianSuburbs(searched, chosen)
      if (latest.current === searched) setSuggestions(found ?? 'failed')
    })
  }

  return { text, setText, suggestions }
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 12, paddingTop: 12, backgroundColor: AppColors.white },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 50,
    marginHorizontal: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: AppColors.divider,
  },
  input: {
    flex: 1,
    alignSelf: 'stretch',
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    color: AppColors.blackColor,
    // Browsers heed the width of solid outlines only.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingHorizontal: 12,
    paddingBottom: 24,
  },
  nothing: { flex: 1 },
})
