import { type ReactNode, useState } from 'react'
import { FlatList, StatusBar, StyleSheet, View } from 'react-native'
import type { FindAgentSuggestion } from '#/core/agents/records'
import { AutoComplete } from '#/features/search/LocationSearch'
import { FailedSuggestions } from '#/features/search/SuggestionList'
import { useSuggestionRequest } from '#/features/search/use-suggestion-request'
import { guarded } from '#/shell/guarded'
import { handleToast } from '#/shell/toasts'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { NativeModalView } from '#/ui/overlays/NativeModalView'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { TextView } from '#/ui/text/TextView'
import type { AgentSuggestionSection, SearchedPlace } from '../find-agent-slice'

type Choice = SearchedPlace | FindAgentSuggestion

type Props = {
  isModalVisible: boolean
  searchResults: AgentSuggestionSection[]
  searchPlaceHolder: string
  selectedSearch: SearchedPlace[]
  onToggleModal: (isOpen: boolean) => void
  /** Rejects when the request fails. */
  fetchSearchResults: (text: string) => Promise<unknown>
  onUpdateListing: (sections: AgentSuggestionSection[]) => void
  onChangeLocation: (choice: Choice[]) => void
  onSearchClick: () => void
  filterComponent: ReactNode
  /** Shows the filter in place of the search. */
  isDirectFilter: boolean
  onBackPress: () => void
}

/** The window in which suburbs, agencies and agents are looked up. Its owner keeps the choice. */
export function AgentAgencySearch({
  isModalVisible,
  searchResults,
  searchPlaceHolder,
  selectedSearch,
  onToggleModal,
  fetchSearchResults,
  onUpdateListing,
  onChangeLocation,
  onSearchClick,
  filterComponent,
  isDirectFilter,
  onBackPress,
}: Props) {
  const [text, setText] = useState('')
  const isTooShort = text.trimStart().length < AppStrings.searchtextLength
  const { isAnswered, hasFailed, tryAgain } = useSuggestionRequest(text, {
    ask: fetchSearchResults,
    clear: () => onUpdateListing([]),
    eventName: '/AgentAgencySearch/handleDebounce',
  })

  const goBack = () => {
    onToggleModal(false)
    onBackPress()
  }

  const search = () => {
    if (selectedSearch.length) onSearchClick()
    else handleToast(AppStrings.addTextToSearch, false, false, true)
  }

  const removeChip = (position: number) =>
    guarded('/AgentAgencySearch/handleRemoveSuburb', () =>
      onChangeLocation(selectedSearch.filter((_, index) => index !== position)),
    )

  return (
    <NativeModalView
      visible={isModalVisible}
      isSafeArea
      backdropColor={AppColors.white}
      backdropOpacity={1}
      closeOnBackdropPress={false}
      onRequestClose={goBack}
    >
      <StatusBar barStyle="dark-content" />
      <View style={styles.window}>
        <AutoComplete
          value={
            isDirectFilter ? ['Filter'] : selectedSearch.map(({ displayText }) => displayText ?? '')
          }
          placeholder={searchPlaceHolder}
          onChangeText={setText}
          renderOptions={
            isDirectFilter ? (
              filterComponent
            ) : hasFailed ? (
              <FailedSuggestions onTryAgain={tryAgain} />
            ) : (
              <Suggestions
                sections={text ? searchResults : []}
                hasFoundNothing={text !== '' && (isTooShort || isAnswered)}
                onPick={(suggestion) => onChangeLocation([suggestion])}
              />
            )
          }
          onPressBackArrow={goBack}
          onPressSearch={search}
          removeSuburbClick={removeChip}
          isTextInputEditable={!isDirectFilter}
          isSearchButton={!isDirectFilter}
        />
      </View>
    </NativeModalView>
  )
}

type SuggestionsProps = {
  sections: AgentSuggestionSection[]
  hasFoundNothing: boolean
  onPick: (suggestion: FindAgentSuggestion) => void
}

const Suggestions = ({ sections, hasFoundNothing, onPick }: SuggestionsProps) => (
  <FlatList
    data={sections}
    keyExtractor={({ title }) => title}
    renderItem={({ item: { title, data } }) => (
      <View style={styles.group}>
        <TextView title={title} style={styles.heading} role="heading" />
        {data.map((suggestion) => (
          <Touchable
            key={suggestion.type === 'SUBURB' ? suggestion.locationId : suggestion.id}
            style={styles.row}
            onPress={() => onPick(suggestion)}
          >
            <TextView title={suggestion.displayText} numberOfLines={1} style={styles.name} />
          </Touchable>
        ))}
      </View>
    )}
    ListEmptyComponent={
      hasFoundNothing ? (
        <EmptyScreen primaryText={AppStrings.NoResultsFound} containerStyle={styles.empty} />
      ) : null
    }
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode="on-drag"
    style={styles.list}
    contentContainerStyle={styles.content}
  />
)

const styles = StyleSheet.create({
  window: { flex: 1, alignSelf: 'stretch' },
  list: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 24 },
  group: { paddingBottom: 12 },
  heading: {
    paddingTop: 8,
    paddingBottom: 4,
    fontFamily: FONT_FAMILY.GOLOS_SWMI_BOLD,
    fontSize: 14,
    lineHeight: 20,
  },
  row: {
    minHeight: 48,
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.dividerColor,
  },
  name: { fontSize: 16, lineHeight: 22 },
  empty: { marginTop: 80 },
})
