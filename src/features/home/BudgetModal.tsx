import { useEffect, useRef, useState } from 'react'
import { Keyboard, StyleSheet, TextInput, View } from 'react-native'
import { affordabilityPriceMinMax, validateBudgetRange } from '#/features/affordability/budget'
import { KeyboardAwareScrollView } from '#/platform/keyboard'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { numberWithCommas } from '#/ui/display/formats'
import { NativeModalView } from '#/ui/overlays/NativeModalView'
import { NavigationHeader } from '#/ui/screen/NavigationHeader'
import { KorText } from '#/ui/text/KorText'
import { onPressBudgetModalTrackEvent } from './home-analytics'

export type BudgetField = 'min' | 'max'

type Props = {
  isVisible: boolean
  onCloseModal: () => void
  /** The field that the keyboard opens for. */
  focusField?: BudgetField
}

/** Asks for a price range and starts the search for suburbs within it. */
export const BudgetModal = ({ isVisible, focusField, ...props }: Props) =>
  isVisible ? <OpenBudget key={focusField} focusField={focusField} {...props} /> : null

const { min: lowest, max: highest } = affordabilityPriceMinMax

function OpenBudget({ onCloseModal, focusField }: Omit<Props, 'isVisible'>) {
  const [range, setRange] = useState({ min: String(lowest), max: String(highest) })
  const [error, setError] = useState('')
  const [focused, setFocused] = useState<BudgetField>()
  const minInput = useRef<TextInput>(null)
  const maxInput = useRef<TextInput>(null)

  useEffect(() => {
    if (!focusField) return
    const input = focusField === 'min' ? minInput : maxInput
    // A keyboard asked for while the modal fades in stays away.
    const timer = setTimeout(() => input.current?.focus(), 500)
    return () => clearTimeout(timer)
  }, [focusField])

  const change = (field: BudgetField, text: string) => {
    const digits = text.replace(/\D/g, '')
    if (Number(digits) > highest) return setError(outOfRange)
    setError('')
    setRange({ ...range, [field]: digits })
  }

  const search = () => {
    Keyboard.dismiss()
    const min = Number(range.min)
    const max = Number(range.max)
    const problem = validateBudgetRange(min, max)
    setError(problem ?? '')
    if (problem) return
    NavigationService.navigate(RouteNames.affordabilitySearch, { budgetRange: [min, max] })
    onPressBudgetModalTrackEvent({ min, max })
    onCloseModal()
  }

  const renderField = (field: BudgetField, label: string) => (
    <View style={[styles.field, focused === field && styles.focusedField]}>
      <KorText text="$" style={styles.fieldText} />
      <TextInput
        ref={field === 'min' ? minInput : maxInput}
        aria-label={label}
        value={numberWithCommas(range[field])}
        placeholder={numberWithCommas(affordabilityPriceMinMax[field])}
        placeholderTextColor={AppColors.placeholderColor}
        onChangeText={(text) => change(field, text)}
        onSubmitEditing={search}
        onFocus={() => setFocused(field)}
        onBlur={() => setFocused(undefined)}
        inputMode="numeric"
        returnKeyType="search"
        maxLength={10}
        style={[styles.fieldText, styles.input]}
      />
    </View>
  )

  return (
    <NativeModalView
      visible
      backdropColor={AppColors.white}
      backdropOpacity={1}
      closeOnBackdropPress={false}
      onRequestClose={onCloseModal}
    >
      <View style={styles.page}>
        <NavigationHeader
          title={AppStrings.NavigateToBackText}
          shouldNavigate={false}
          onBackPress={onCloseModal}
        />
        <KeyboardAwareScrollView
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          bottomOffset={40}
        >
          <KorText text={AppStrings.homeBudgetPlaceholder} style={styles.prompt} />
          <View style={styles.fields}>
            {renderField('min', AppStrings.minLabel)}
            {renderField('max', AppStrings.maxLabel)}
          </View>
          {error ? <KorText text={error} style={styles.error} role="alert" /> : null}
          <Button
            buttonTitle={AppStrings.showbutton}
            rightIconName={iconConstants.searchIcon}
            rightIconColor={AppColors.white}
            rightIconSize={24}
            containerStyle={styles.search}
            onPress={search}
          />
        </KeyboardAwareScrollView>
      </View>
    </NativeModalView>
  )
}

const outOfRange = `Please enter amount between $${numberWithCommas(lowest)} - $${numberWithCommas(highest)}`

const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: 'stretch' },
  content: { padding: 16, gap: 16 },
  prompt: { fontSize: 16, lineHeight: 22, color: AppColors.blackShade1 },
  fields: { flexDirection: 'row', gap: 12 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.border,
  },
  focusedField: { borderColor: AppColors.primary },
  fieldText: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    color: AppColors.blackShade1,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    paddingLeft: 4,
    // The box around the field shows the focus. Browsers heed the width of solid outlines only.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  error: { fontSize: 14, lineHeight: 20, color: AppColors.redColor },
  search: { alignSelf: 'stretch', height: 48, justifyContent: 'center', gap: 8 },
})
