import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { Pressable, StyleSheet, TextInput, View } from 'react-native'
import { SearchList } from '#/features/forms/fields/SearchList'
import { locationProfileNavigation } from '#/features/property-sections/profile-navigation'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { HEIGHT, MAX_LENGTH_FOR_SEARCH } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { useTrailingCall } from '#/ui/controls/use-trailing-call'
import { Icon } from '#/ui/pictures/Icon'
import { MainHeader } from '#/ui/screen/MainHeader'
import { withFontFace } from '#/ui/text/font-face'
import { getSearchResult, updateSearchSuburb } from './place-search-slice'

type Props = { heading?: string | null; subHeading?: string | null }

/** Between the search and the keyboard, where the suggestions show. */
export const spaceForSuggestions = 180

/** The top of a page about a place, from which people find any other place. */
export function LocationHeader(texts: Props) {
  const dispatch = useAppDispatch()
  const { searchSuburbData, noDataFound, hasFailed } = useAppSelector(
    ({ location }) => location.search,
  )
  const callLater = useTrailingCall(AppStrings.debounceTimer)
  const [text, setText] = useState('')
  const isOpen =
    text.length > AppStrings.searchtextLength &&
    (searchSuburbData.length > 0 || noDataFound || hasFailed)

  const close = useCallback(() => {
    dispatch(updateSearchSuburb([]))
  }, [dispatch])

  // The suggestions are the same for all pages that lie on top of each other.
  useFocusEffect(useCallback(() => close, [close]))

  const search = (typed: string) => {
    setText(typed)
    if (!typed) close()
    callLater(() => {
      if (typed.length < AppStrings.searchtextLength) close()
      else dispatch(getSearchResult(typed.trimEnd()))
    })
  }

  return (
    <View style={styles.header}>
      {isOpen && (
        <Pressable
          style={styles.outside}
          onPress={close}
          role="button"
          aria-label="Close the suggestions"
        />
      )}
      <MainHeader {...texts}>
        <KorInputTextIcon
          search={text}
          onChangeSearch={search}
          placeholder={AppStrings.mainheaderplaceholder}
        />
      </MainHeader>
      {isOpen && (
        <SearchList
          data={searchSuburbData}
          onItemClick={locationProfileNavigation}
          showIcon
          iconColor={AppColors.lightGreyColor}
          noDataComponentLoading={noDataFound}
          onTryAgain={hasFailed ? () => dispatch(getSearchResult(text.trimEnd())) : undefined}
          containerStyle={styles.suggestions}
        />
      )}
    </View>
  )
}

type BoxProps = {
  search: string
  onChangeSearch: (text: string) => void
  placeholder: string
}

const KorInputTextIcon = ({ search, onChangeSearch, placeholder }: BoxProps) => (
  <View style={styles.box}>
    <Icon iconName={iconConstants.search} size={20} color={AppColors.iconColor} />
    <TextInput
      value={search}
      onChangeText={(text) => onChangeSearch(text.trimStart())}
      placeholder={placeholder}
      placeholderTextColor={AppColors.placeholderColor}
      aria-label={placeholder}
      maxLength={MAX_LENGTH_FOR_SEARCH}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="off"
      returnKeyType="search"
      style={withFontFace([styles.field])}
    />
    {search !== '' && (
      <Icon
        iconName={iconConstants.cross}
        size={14}
        color={AppColors.iconColor}
        isDisabled={false}
        onPress={() => onChangeSearch('')}
        aria-label="Clear the search"
      />
    )}
  </View>
)

const styles = StyleSheet.create({
  /** Above the rest of the page, which the suggestions cover. */
  header: { zIndex: 1 },
  outside: { position: 'absolute', top: 0, left: 0, right: 0, height: HEIGHT, outlineWidth: 0 },
  suggestions: { top: '100%', left: '5%', width: '90%', marginTop: -36 },
  box: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    paddingHorizontal: 14,
    borderRadius: 10,
    backgroundColor: AppColors.white,
  },
  field: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 12,
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    color: AppColors.blackShade1,
    // The whole box looks like the field.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
})
