import { type Ref, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { usePropertySearchSuggestion } from '#/core'
import type { LocationRecord } from '#/core/records'
import { AppColors } from '#/theme/colors'
import { MAX_LENGTH_FOR_SEARCH } from '#/theme/device-constants'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { InputText, type InputTextHandle } from '#/ui/controls/InputText'
import { Icon } from '#/ui/pictures/Icon'
import { convertUnifiedSearchResponse, type SuggestionRow } from '#/ui/search/search-navigation'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { TextView } from '#/ui/text/TextView'
import { SearchList } from './SearchList'
import type { ReturnKeyProps } from './use-enquiry'

type Props = ReturnKeyProps & {
  ref?: Ref<InputTextHandle>
  placeholder: string
  defaultValue?: string
  /** The address that was picked, which stands in place of the field. */
  selectedSearchData: Pick<LocationRecord, 'address'> | null
  /** Told the address that is picked, and null when it is taken back. */
  onItemClick: (address: LocationRecord | null) => void
}

/** Shorter texts may still become anything. */
const longEnoughToMiss = 3

/** Takes one address, which has to be picked from the suggestions for the typed text. */
export function PropertySearchCard({
  ref,
  placeholder,
  defaultValue = '',
  selectedSearchData,
  onItemClick,
  ...returnKey
}: Props) {
  const [text, setText] = useState(defaultValue)
  const { searchKeyWord, setSearchKeyWord, searchSuggestions, isAnswered, hasFailed, tryAgain } =
    usePropertySearchSuggestion()
  const addresses = searchSuggestions.filter(({ address }) => address)
  const hasSuggestions = addresses.length > 0
  const isMissed = isAnswered && !hasSuggestions && searchKeyWord.length > longEnoughToMiss

  const type = (typed: string) => {
    setText(typed)
    setSearchKeyWord(typed)
  }

  const pick = (address: LocationRecord) => {
    if (Keyboard.isVisible()) Keyboard.dismiss()
    type('')
    onItemClick(address)
  }

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.box}>
          {selectedSearchData ? (
            <View style={styles.chip}>
              <TextView
                title={selectedSearchData.address}
                containerStyle={styles.shrinking}
                style={styles.address}
                numberOfLines={1}
              />
              <Icon
                iconName={iconConstants.crossIcon}
                size={18}
                color={AppColors.white}
                isDisabled={false}
                onPress={() => onItemClick(null)}
                aria-label="Choose another address"
              />
            </View>
          ) : (
            <InputText
              {...returnKey}
              ref={ref}
              placeholder={placeholder}
              placeHolderTextColor={AppColors.iconColor}
              placeHolderStyle={styles.input}
              maxLength={MAX_LENGTH_FOR_SEARCH}
              value={defaultValue}
              onChangeText={type}
            />
          )}
        </View>
        <View style={styles.lens}>
          <Icon iconName={iconConstants.searchIcon} size={24} color={AppColors.white} />
        </View>
      </View>
      {text !== '' && (hasSuggestions || hasFailed) && (
        <SearchList<SuggestionRow>
          data={hasFailed ? [] : convertUnifiedSearchResponse(addresses)}
          onTryAgain={hasFailed ? tryAgain : undefined}
          onItemClick={({ value }) => pick(value)}
          containerStyle={styles.suggestions}
        />
      )}
      {isMissed && (
        <EmptyScreen
          isTextOnly
          primaryText={AppStrings.noDataFound}
          containerStyle={styles.missed}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  /** The suggestions float over the fields below. */
  card: { zIndex: 1 },
  row: { flexDirection: 'row', gap: 8 },
  box: {
    flex: 1,
    minHeight: 52,
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: AppColors.whiteShade1,
  },
  input: { height: 52, paddingLeft: 16, borderRadius: 8, fontSize: 16 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    maxWidth: '95%',
    minHeight: 40,
    marginHorizontal: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: AppColors.primary,
  },
  shrinking: { flexShrink: 1 },
  address: { fontSize: 14, lineHeight: 20, color: AppColors.white },
  lens: {
    width: 52,
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: AppColors.primary,
  },
  suggestions: { top: '100%', left: 0, right: 0 },
  missed: { marginVertical: 10, backgroundColor: AppColors.white },
})
