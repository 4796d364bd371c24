import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  TextInput,
  View,
  type ViewStyle,
} from 'react-native'
import { guarded } from '#/shell/guarded'
import { capitalizeFirstLetter } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { MAX_LENGTH_FOR_SEARCH } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { Icon } from '#/ui/pictures/Icon'
import { NavigationHeader } from '#/ui/screen/NavigationHeader'
import { KorText } from '#/ui/text/KorText'

type Props = {
  /** What the chips say, one for each chosen place. */
  value: readonly string[]
  placeholder?: string
  /** Told every change of the typed text, and the empty text at first. */
  onChangeText: (text: string) => void
  /** What lies under the search box. */
  renderOptions?: ReactNode
  onPressBackArrow: () => void
  onPressSearch?: () => void
  /** Asks for the chip at that position to go. */
  removeSuburbClick?: (position: number) => void
  /** Each change puts the cursor into the field again. */
  clearTextOnfocus?: boolean
  canAddMoreLocation?: boolean
  /** Otherwise one line tells what was chosen. */
  isTextInputEditable?: boolean
  isSearchButton?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** The top of every location search. Its host keeps the chosen places; it keeps the typed text. */
export function AutoComplete({
  value,
  placeholder,
  onChangeText,
  renderOptions,
  onPressBackArrow,
  onPressSearch,
  removeSuburbClick,
  clearTextOnfocus = true,
  canAddMoreLocation = false,
  isTextInputEditable = true,
  isSearchButton = true,
  containerStyle,
}: Props) {
  const [text, setText] = useState('')
  const [isLastChipMarked, setIsLastChipMarked] = useState(false)
  const [isFocused, setIsFocused] = useState(false)
  const chipCount = value.length
  const [lastChipCount, setLastChipCount] = useState(chipCount)
  const input = useRef<TextInput>(null)
  const scroller = useRef<ScrollView>(null)

  if (chipCount !== lastChipCount) {
    setLastChipCount(chipCount)
    if (chipCount > lastChipCount) setText('')
  }

  const tellText = useEffectEvent(onChangeText)
  useEffect(() => {
    tellText(text)
  }, [text])

  // biome-ignore lint/correctness/useExhaustiveDependencies(clearTextOnfocus): its change is the sign to focus
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), focusDelay)
    return () => clearTimeout(timer)
  }, [clearTextOnfocus])

  useEffect(() => {
    if (chipCount < 2) return
    const timer = setTimeout(() => scroller.current?.scrollToEnd({ animated: true }), scrollDelay)
    return () => clearTimeout(timer)
  }, [chipCount])

  /** Comes before the text changes: Backspace in an empty field marks the last chip, then removes it. */
  const handleKeyPress = (key: string) =>
    guarded('/AutoComplete/handleKeyPress', () => {
      const isBackspace = key === 'Backspace' && chipCount > 0
      setIsLastChipMarked(isBackspace && !isLastChipMarked && text === '')
      if (isBackspace && isLastChipMarked) removeSuburbClick?.(chipCount - 1)
    })

  return (
    <View style={[styles.container, containerStyle]}>
      <NavigationHeader
        title={AppStrings.NavigateToBackText}
        onBackPress={onPressBackArrow}
        shouldNavigate={false}
        containerStyle={styles.header}
      />
      <View style={styles.searchBox}>
        {isTextInputEditable ? (
          <View style={[styles.field, isFocused && styles.focusedField]}>
            <ScrollView
              ref={scroller}
              style={styles.scroller}
              nestedScrollEnabled
              keyboardShouldPersistTaps="handled"
            >
              <View style={styles.chips}>
                {value.map((item, index) => (
                  <AutoCompleteChip
                    // Two places may have the same name, and a chip holds nothing of its own.
                    // biome-ignore lint/suspicious/noArrayIndexKey: see above
                    key={index}
                    item={item}
                    index={index}
                    arrayCount={chipCount}
                    isSelected={isLastChipMarked}
                    onPressClose={(position) => removeSuburbClick?.(position)}
                  />
                ))}
                {canAddMoreLocation || chipCount === 0 ? (
                  <TextInput
                    ref={input}
                    value={text}
                    onChangeText={setText}
                    onKeyPress={({ nativeEvent }) => handleKeyPress(nativeEvent.key)}
                    onFocus={() => setIsFocused(true)}
                    onBlur={() => setIsFocused(false)}
                    placeholder={placeholder}
                    placeholderTextColor={AppColors.placeholderColor}
                    aria-label={placeholder}
                    maxLength={MAX_LENGTH_FOR_SEARCH}
                    autoCapitalize="none"
                    autoComplete="off"
                    autoCorrect={false}
                    selectTextOnFocus={false}
                    style={styles.input}
                  />
                ) : null}
              </View>
            </ScrollView>
          </View>
        ) : (
          <ChosenPlaces value={value} onPressBackArrow={onPressBackArrow} />
        )}
        {isSearchButton ? (
          <SearchButton isDisabled={chipCount === 0} onPress={onPressSearch} />
        ) : null}
      </View>
      {renderOptions}
    </View>
  )
}

type ChipProps = {
  item: string
  index: number
  arrayCount: number
  /** Marks the last chip: the next Backspace removes it. */
  isSelected: boolean
  onPressClose: (position: number) => void
  containerStyle?: StyleProp<ViewStyle>
  selectedChipBgColor?: string
}

export function AutoCompleteChip({
  item,
  index,
  arrayCount,
  isSelected,
  onPressClose,
  containerStyle,
  selectedChipBgColor = AppColors.iconColor,
}: ChipProps) {
  const isMarked = isSelected && index === arrayCount - 1
  return (
    <View
      style={[styles.chip, containerStyle, isMarked && { backgroundColor: selectedChipBgColor }]}
    >
      <KorText text={item} containerStyle={styles.chipLabel} style={styles.chipText} />
      <Icon
        iconName={iconConstants.crossIcon}
        color={AppColors.white}
        size={20}
        isDisabled={false}
        onPress={() => onPressClose(index)}
        aria-label={`Remove ${item}`}
      />
    </View>
  )
}

function ChosenPlaces({ value, onPressBackArrow }: Pick<Props, 'value' | 'onPressBackArrow'>) {
  const [first = '', ...others] = value
  return (
    <View style={[styles.field, styles.chosenPlaces]}>
      <Icon
        iconName={iconConstants.leftArrow}
        color={AppColors.blackShade1}
        isDisabled={false}
        onPress={onPressBackArrow}
        hitSlop={backSlop}
      />
      <KorText
        text={others.length ? `${first} and ${others.length} more...` : first}
        containerStyle={styles.chosenLine}
        style={styles.chosenText}
        numberOfLines={1}
      />
    </View>
  )
}

function SearchButton({ isDisabled, onPress }: { isDisabled: boolean; onPress?: () => void }) {
  const color = isDisabled ? AppColors.outOf : AppColors.white
  return (
    <Button
      buttonTitle={capitalizeFirstLetter(AppStrings.searchIcon) ?? ''}
      buttonTitleStyle={[styles.searchTitle, { color }]}
      rightIconName={iconConstants.searchIcon}
      rightIconSize={24}
      rightIconColor={color}
      isDisabled={isDisabled}
      onPress={onPress}
      containerStyle={[styles.searchButton, isDisabled && styles.disabledButton]}
    />
  )
}

/** Lets the window finish opening before the keyboard comes up. */
const focusDelay = 500
/** The new chip has to be laid out first. */
const scrollDelay = 100

const backSlop = { top: 16, bottom: 16, left: 16, right: 16 }

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: AppColors.white },
  header: { paddingTop: 0 },
  searchBox: { gap: 12, padding: 16 },
  field: {
    minHeight: 52,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: AppColors.divider,
    backgroundColor: AppColors.white,
  },
  focusedField: { borderColor: AppColors.primary },
  scroller: { flexGrow: 0, maxHeight: 300, width: '100%' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, padding: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    gap: 6,
    minHeight: 34,
    paddingVertical: 6,
    paddingLeft: 12,
    paddingRight: 8,
    borderRadius: 8,
    backgroundColor: AppColors.primary,
  },
  chipLabel: { flexShrink: 1, maxWidth: '93%' },
  chipText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 14, color: AppColors.white },
  input: {
    flexGrow: 1,
    minWidth: '80%',
    minHeight: 34,
    paddingVertical: 0,
    paddingHorizontal: 4,
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    color: AppColors.blackShade1,
    // The box around the field shows the focus. Browsers heed the width of solid outlines only.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  chosenPlaces: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12 },
  chosenLine: { flex: 1 },
  chosenText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, color: AppColors.blackShade1 },
  searchButton: {
    alignSelf: 'stretch',
    minHeight: 48,
    justifyContent: 'center',
    gap: 8,
  },
  disabledButton: { borderColor: AppColors.whiteShade2, backgroundColor: AppColors.whiteShade2 },
  searchTitle: { fontFamily: FONT_FAMILY.GOLOS_MEDIUM, fontSize: 16 },
})
