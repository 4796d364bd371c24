import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { NumberedDimensions } from '#/analytics/dimensions'
import { useEquityCalculator } from '#/core'
import type { OrbelDetailRecord } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import type { LoanDetails, LoanDetailsLabels } from '#/features/forms/brokers/broker-enquiry'
import {
  HomeLoanInquiryPageSource,
  redirectToBrokerPage,
} from '#/features/forms/brokers/home-loan-brokers'
import { FORM_NAMES } from '#/features/forms/form-names'
import { apiConstants } from '#/shell/configuration'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { formatAUDPrice } from '#/ui/display/formats'
import { DividerView } from '#/ui/sections/DividerView'
import { KorText } from '#/ui/text/KorText'
import { CalculatorHeading } from './CalculatorHeading'
import { EquityCalculationDisclaimerInfo } from './EquityCalculationDisclaimerInfo'
import { ExpertAdvice } from './ExpertAdvice'
import { LabelWithHint } from './LabelWithHint'
import { MoneyField } from './MoneyField'
import { getShownBand, ValueConfidence } from './ValueConfidence'
import { ValueSlider } from './ValueSlider'

type Props = {
  /** The figures of a home that the user tracks, for which changes are kept. */
  equityCalculatorData?: Loose<{
    propertyValue: number
    loanBalance: number
    seoSlug: string
    trackId: number
    minPropertyValue: number
    /** The value is the partner's estimate. */
    isTolvPropertyValue: boolean
  }>
  propertyDetails?: Maybe<OrbelDetailRecord>
  /** Goes along with an enquiry to a broker. */
  matomoDetails?: NumberedDimensions
  onClickExpertAdvice: () => void
  /** Told once, when the user changes an amount. */
  onFirstTimeInteraction: () => void
  /** Told when changes are kept. */
  onSaved?: () => void
  isStandalonePage?: boolean
  pageSource?: HomeLoanInquiryPageSource
}

const { minPropertyPrice, maxPropertyPrice } = apiConstants.equityCalculator

/** How much could be borrowed on a home that is partly paid off. */
export function EquityCalculator({
  equityCalculatorData: home,
  propertyDetails,
  matomoDetails = {},
  onClickExpertAdvice,
  onFirstTimeInteraction,
  onSaved,
  isStandalonePage = false,
  pageSource = HomeLoanInquiryPageSource.HOME_LOAN_PAGE,
}: Props) {
  const calculator = useEquityCalculator({
    propertyValue: home ? home.propertyValue : minPropertyPrice,
    loanBalance: home?.loanBalance,
    minPropertyValue: home?.minPropertyValue ?? minPropertyPrice,
    maxPropertyValues: maxPropertyPrice,
    seoSlug: home?.seoSlug,
    trackId: home?.trackId,
    onSaved,
  })
  const propertyValue = calculator.getPropertyValue()
  const loanBalance = calculator.getLoanValue()
  const usableEquity = calculator.getEquityValue()
  const isEstimate = home?.isTolvPropertyValue === true && propertyValue === home.propertyValue
  const band = isEstimate ? getShownBand(propertyDetails) : undefined

  const isReported = useRef(false)
  const onChange = (change: (value: number) => void) => (value: number) => {
    change(value)
    if (isReported.current) return
    isReported.current = true
    onFirstTimeInteraction()
  }

  const askBroker = () => {
    onClickExpertAdvice()
    const loanDetails: LoanDetails = {
      propertyPrice: propertyValue || undefined,
      loanAmount: loanBalance || undefined,
      usableEquity: usableEquity || undefined,
    }
    const loanDetailsLabels: LoanDetailsLabels = {
      propertyPrice: 'Est property value',
      loanAmount: 'Current loan balance',
      usableEquity: 'Est usable equity',
    }
    NavigationService.navigate(RouteNames.formRenderer, {
      formId: FORM_NAMES.BROKER_ENQUIRY_FORM,
      formProps: {
        pageSource,
        matomoDetails,
        brokerPage: redirectToBrokerPage(),
        loanDetails,
        loanDetailsLabels,
        isMatomoCommonCategory: true,
        submitEventActionName: AppStrings.SubmitEquityCalculatorBrokerEnquiry,
      },
    })
  }

  return (
    <View style={styles.card}>
      <CalculatorHeading
        title="Calculate your home equity"
        text="Unlock the cash in your home. Adjust your property value and loan balance to see your available equity."
      />

      <View style={styles.block}>
        <LabelWithHint
          text={AppStrings.estimatedPropertyValue}
          hint={
            isStandalonePage
              ? AppStrings.equityPropertyValueDescriptionCommon
              : AppStrings.equityPropertyValueDescription
          }
        />
        <MoneyField
          label={AppStrings.estimatedPropertyValue}
          amount={propertyValue}
          onChange={onChange(calculator.onChangePropertyInput)}
          maxLength={amountLength}
        />
        {band && <ValueConfidence band={band} home={propertyDetails} />}
        <ValueSlider
          label={AppStrings.estimatedPropertyValue}
          valueText={formatAUDPrice(propertyValue)}
          value={calculator.getSlidePropertyPct()}
          step={0.1}
          onChange={onChange(calculator.onPropertyValueSlider)}
        />
      </View>

      <View style={styles.block}>
        <LabelWithHint
          text={AppStrings.currentLoanBalance}
          hint={AppStrings.currentLoanBalanceDescription}
        />
        <MoneyField
          label={AppStrings.currentLoanBalance}
          amount={loanBalance}
          typedAmount={calculator.getOwnLoan()}
          onChange={onChange(calculator.onChangeLoanInput)}
          maxLength={amountLength}
          editable={propertyValue > 0}
        />
        <ValueSlider
          label={AppStrings.currentLoanBalance}
          valueText={formatAUDPrice(loanBalance)}
          value={calculator.getSlideLoanPct()}
          step={0.1}
          onChange={onChange(calculator.onLoanSlider)}
          isDisabled={propertyValue === 0}
        />
      </View>

      <View style={styles.block}>
        <KorText text={AppStrings.estimatedUsableEquity} style={styles.label} />
        <View style={styles.result}>
          <KorText text={formatAUDPrice(usableEquity)} style={styles.equity} aria-live="polite" />
          <LabelWithHint
            text="Based on an 80% loan to value ratio"
            hint={AppStrings.equityEstimateDescription}
            style={styles.ratio}
          />
        </View>
      </View>

      <DividerView containerStyle={styles.divider} />
      <ExpertAdvice text={AppStrings.equityDisclaimer} onPress={askBroker} />
      <EquityCalculationDisclaimerInfo />
    </View>
  )
}

/** That of "$20,000,000". */
const amountLength = 11

const styles = StyleSheet.create({
  card: {
    gap: 24,
    marginVertical: 8,
    paddingHorizontal: 16,
    paddingVertical: 24,
    backgroundColor: AppColors.white,
  },
  block: { gap: 10 },
  label: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 15,
    lineHeight: 20,
    color: AppColors.blackColor,
  },
  result: { gap: 4, padding: 16, borderRadius: 12, backgroundColor: AppColors.bubbles },
  equity: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 28,
    lineHeight: 34,
    color: AppColors.blackColor,
  },
  ratio: { fontFamily: FONT_FAMILY.SANS_REGULAR, fontSize: 14 },
  divider: { marginVertical: 0 },
})
