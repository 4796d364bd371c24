import { PortalProvider } from '@gorhom/portal'
import { type ReactElement, type ReactNode, useState } from 'react'
import { StyleSheet, Text, TextInput, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ERepaymentType, type RepaymentCalculatorService } from '#/core'
import { CancelButton } from '#/features/forms/fields/CancelButton'
import { useIsBehindDialog } from '#/platform/dialog-focus'
import { KeyboardAwareScrollView } from '#/platform/keyboard'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Problem } from '#/ui/controls/FormField'
import { SubmitButton } from '#/ui/controls/SubmitButton'
import { Touchable } from '#/ui/controls/Touchable'
import { NativeModalView } from '#/ui/overlays/NativeModalView'
import { NavigationHeader } from '#/ui/screen/NavigationHeader'
import { withFontFace } from '#/ui/text/font-face'
import { KorText } from '#/ui/text/KorText'
import { LabelWithHint } from './LabelWithHint'
import {
  EPropertyType,
  getPropertyTypeText,
  getRateProblem,
  getUsualRate,
  getYearsText,
  type LoanTerms,
  readRate,
} from './repayment-amounts'
import { ValueSlider } from './ValueSlider'

type Props = {
  isOpen: boolean
  /** A copy, which counts for nothing until it is applied. */
  terms: LoanTerms
  onChange: (terms: LoanTerms) => void
  settings: ReturnType<RepaymentCalculatorService['getDefaultCalculatorValues']>
  onUpdate: () => void
  onClose: () => void
}

/** Edits the terms of a loan on a screen of their own. */
export const CalculatorEditForm = ({ isOpen, onClose, ...editor }: Props) => (
  <NativeModalView
    visible={isOpen}
    onRequestClose={onClose}
    presentationStyle="fullScreen"
    animationType="slide"
    backdropColor={AppColors.white}
    backdropOpacity={1}
    closeOnBackdropPress={false}
  >
    {/* What the hints open would lie beneath the window otherwise. */}
    <PortalProvider>
      <Editor {...editor} onClose={onClose} />
    </PortalProvider>
  </NativeModalView>
)

function Editor({ terms, onChange, settings, onUpdate, onClose }: Omit<Props, 'isOpen'>) {
  const { bottom } = useSafeAreaInsets()
  const isBehindHint = useIsBehindDialog()
  const { propertyType, repaymentType, interestRate, years } = terms
  const isInvestment = propertyType === EPropertyType.INVESTMENT
  const rateProblem = getRateProblem(interestRate, settings)

  /** Another kind of loan has another usual rate. */
  const choose = (kind: Partial<Pick<LoanTerms, 'propertyType' | 'repaymentType'>>) => {
    const changed = { ...terms, ...kind }
    onChange({ ...changed, interestRate: getUsualRate(settings, changed) })
  }

  const usualRate = (type: ERepaymentType) =>
    `• ${type}: ${getUsualRate(settings, { propertyType, repaymentType: type })}%`

  return (
    <View style={styles.screen} aria-hidden={isBehindHint || undefined}>
      <NavigationHeader
        title={AppStrings.NavigateToBackText}
        shouldNavigate={false}
        onBackPress={onClose}
      />
      <KeyboardAwareScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        bottomOffset={40}
        contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      >
        <KorText text={AppStrings.editLoanDetails} style={styles.title} role="heading" />

        <Section title={AppStrings.propertyTypeLabel} hint={AppStrings.propertyTypeTooltipText}>
          <Choice
            title={AppStrings.propertyTypeLabel}
            options={[EPropertyType.OWNER, EPropertyType.INVESTMENT]}
            getText={getPropertyTypeText}
            chosen={propertyType}
            onChoose={(type) => choose({ propertyType: type })}
          />
        </Section>

        <Section title={AppStrings.repaymentTypeLabel} hint={<RepaymentTypes />}>
          <Choice
            title={AppStrings.repaymentTypeLabel}
            options={[ERepaymentType.PRINCIPAL_INTEREST, ERepaymentType.INTEREST_ONLY]}
            chosen={repaymentType}
            onChoose={(type) => choose({ repaymentType: type })}
          />
        </Section>

        <Section
          title={AppStrings.interestRateLabel}
          hint={[
            isInvestment
              ? AppStrings.interestRateTooltipTitleInvestment
              : AppStrings.interestRateTooltipTitle,
            usualRate(ERepaymentType.PRINCIPAL_INTEREST),
            usualRate(ERepaymentType.INTEREST_ONLY),
          ].join('\n')}
        >
          <RateField
            rate={interestRate}
            onChange={(rate) => onChange({ ...terms, interestRate: rate })}
            isWrong={rateProblem !== undefined}
          />
          <Problem text={rateProblem} />
        </Section>

        <Section title={AppStrings.loanTermsLabel} hint={AppStrings.loanTermsTooltipText}>
          <KorText
            text={getYearsText(years)}
            containerStyle={styles.field}
            style={styles.fieldText}
          />
          <ValueSlider
            label={AppStrings.loanTermsLabel}
            valueText={getYearsText(years)}
            value={years}
            min={1}
            max={30}
            step={1}
            onChange={(value) => onChange({ ...terms, years: value })}
          />
        </Section>

        <View style={styles.buttons}>
          <SubmitButton
            title={AppStrings.updateTerms}
            isDisabled={rateProblem !== undefined}
            onPress={onUpdate}
          />
          <CancelButton onPressCancel={onClose} containerStyle={styles.cancel} />
        </View>
      </KeyboardAwareScrollView>
    </View>
  )
}

type SectionProps = { title: string; hint: string | ReactElement; children: ReactNode }

const Section = ({ title, hint, children }: SectionProps) => (
  <View style={styles.section}>
    <LabelWithHint text={title} hint={hint} />
    {children}
  </View>
)

const RepaymentTypes = () => (
  <Text>
    <Text style={styles.bold}>{AppStrings.principalAndInterestLabel}: </Text>
    {AppStrings.principalAndInterestTooltipDescription}
    {'\n\n'}
    <Text style={styles.bold}>{AppStrings.interestOnlyLabel}: </Text>
    {AppStrings.interestOnlyTooltipDescription}
  </Text>
)

type ChoiceProps<Value extends string> = {
  title: string
  options: readonly Value[]
  getText?: (value: Value) => string
  chosen: Value
  onChoose: (value: Value) => void
}

const Choice = <Value extends string>({
  title,
  options,
  getText = String,
  chosen,
  onChoose,
}: ChoiceProps<Value>) => (
  <View style={styles.choice} role="radiogroup" aria-label={title}>
    {options.map((option) => (
      <Touchable
        key={option}
        style={[styles.option, option === chosen && styles.chosen]}
        accessibilityRole="radio"
        aria-checked={option === chosen}
        aria-label={getText(option)}
        onPress={() => onChoose(option)}
      >
        <KorText
          text={getText(option)}
          style={[styles.optionText, option === chosen && styles.chosenText]}
        />
      </Touchable>
    ))}
  </View>
)

type RateProps = { rate: string; onChange: (rate: string) => void; isWrong: boolean }

/** Says what the number is, except while it is typed. */
function RateField({ rate, onChange, isWrong }: RateProps) {
  const [isFocused, setIsFocused] = useState(false)
  return (
    <TextInput
      value={isFocused || !rate ? rate : `${rate}% p.a.`}
      onChangeText={(text) => onChange(readRate(text))}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      inputMode="decimal"
      returnKeyType="done"
      aria-label={AppStrings.interestRateLabel}
      style={withFontFace([styles.field, styles.fieldText, isWrong && styles.wrong])}
    />
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignSelf: 'stretch', backgroundColor: AppColors.white },
  content: { flexGrow: 1, gap: 24, padding: 16 },
  title: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 22,
    lineHeight: 28,
    color: AppColors.blackShade1,
  },
  section: { gap: 10 },
  bold: { fontFamily: FONT_FAMILY.SANS_BOLD },
  choice: { flexDirection: 'row', gap: 12 },
  option: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
    backgroundColor: AppColors.white,
  },
  chosen: { borderColor: AppColors.primary, backgroundColor: AppColors.primary },
  optionText: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 14,
    lineHeight: 18,
    textAlign: 'center',
    color: AppColors.blackColor,
  },
  chosenText: { color: AppColors.white },
  field: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
    outlineColor: AppColors.primary,
  },
  fieldText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, color: AppColors.blackColor },
  wrong: { borderColor: AppColors.heartcolor },
  buttons: { flexGrow: 1, justifyContent: 'flex-end', gap: 8 },
  cancel: { alignSelf: 'stretch', minHeight: 48 },
})
