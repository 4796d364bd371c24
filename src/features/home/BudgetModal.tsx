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
import { useDollarInput } from '#/ui/controls/use-dollar-input'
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
  /** What was typed; until then a field stands for its bound. */
  const [typed, setTyped] = useState<Partial<Record<BudgetField, string>>>({})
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

  const change = (field: BudgetField, digits: string) => {
    if (Number(digits) > highest) return setError(outOfRange)
    setError('')
    setTyped({ ...typed, [field]: digits })
  }

  const { min: minText = String(lowest), max: maxText = String(highest) } = typed
  const inputs = {
    min: useDollarInput(numberWithCommas(minText), (digits) => change('min', digits)),
    max: useDollarInput(numberWithCommas(maxText), (digits) => change('max', digits)),
  }

  const search = () => {
    Keyboard.dismiss()
    const min = Number(minText)
    const max = Number(maxText)
    const problem = validateBudgetRange(min, max)
    setError(problem ?? '')
    if (problem) return
    NavigationService.navigate(RouteNames.affordabilitySearch, { budgetRange: [min, max] })
    onPressBudgetModalTrackEvent({ min, max })
    onCloseModal()
  }

  const renderField = (field: BudgetField, label: string) => {
    const isUntouched = typed[field] === undefined
    return (
      <View style={[styles.field, focused === field && styles.focusedField]}>
        <KorText text="$" style={styles.fieldText} />
        <TextInput
          {...inputs[field]}
          // The bound is not in the way of what is typed, wherever the cursor stands.
          value={focused === field && isUntouched ? '' : inputs[field].value}
          selectTextOnFocus={!isUntouched}
          ref={field === 'min' ? minInput : maxInput}
          aria-label={label}
          placeholder={numberWithCommas(affordabilityPriceMinMax[field])}
          placeholderTextColor={isUntouched ? AppColors.blackShade1 : AppColors.placeholderColor}
          onSubmitEditing={search}
          onFocus={() => setFocused(field)}
          onBlur={() => {
            inputs[field].onBlur()
            setFocused(undefined)
          }}
          returnKeyType="search"
          maxLength={10}
          style={[styles.fieldText, styles.input]}
        />
      </View>
    )
  }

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
