import { useRef, useState } from 'react'
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import type { EventDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import {
  ECalculatorPageType,
  EListingPageType,
  useCalculatorInteractions,
  useSharedService,
} from '#/core'
import type { RepaymentInputs } from '#/core/calculators/calculator-interactions-use-case'
import { homeLoanRepaymentCalculatorClick } from '#/features/forms/brokers/broker-analytics'
import type { LoanDetails } from '#/features/forms/brokers/broker-enquiry'
import {
  type HomeLoanInquiryPageSource,
  redirectToBrokerPage,
} from '#/features/forms/brokers/home-loan-brokers'
import { FORM_NAMES } from '#/features/forms/form-names'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { Problem } from '#/ui/controls/FormField'
import { Touchable } from '#/ui/controls/Touchable'
import { formatAUDPrice } from '#/ui/display/formats'
import { Icon } from '#/ui/pictures/Icon'
import { DividerView } from '#/ui/sections/DividerView'
import { KorText } from '#/ui/text/KorText'
import { CalculationDisclaimerInfo } from './CalculationDisclaimerInfo'
import { CalculatorEditForm } from './CalculatorEditForm'
import { CalculatorHeading } from './CalculatorHeading'
import { ExpertAdvice } from './ExpertAdvice'
import { LabelWithHint } from './LabelWithHint'
import { MoneyField } from './MoneyField'
import {
  clampPrice,
  EPropertyType,
  getPriceAt,
  getPricePercent,
  getPriceProblem,
  getPropertyTypeText,
  getTermsText,
  getYears,
  getYearsText,
  type LoanTerms,
  type PriceBounds,
  splitPrice,
} from './repayment-amounts'
import { ValueSlider } from './ValueSlider'

type Props = {
  /** What the calculator starts from. */
  calculationDetails: Omit<RepaymentInputs, 'savings' | 'loanAmount'> & PriceBounds
  /** Without one the events count for the home-loan pages. */
  pageType?: ECalculatorPageType
  pageSource?: HomeLoanInquiryPageSource
  matomoDetails?: EventDimensions
  url?: string
  /** The most that the user can borrow, once they have had it reckoned. */
  borrowingAmount?: number | null
  listingTypes?: readonly string[]
  isMatomoCommonCategory?: boolean
  onHandleLayout?: (event: LayoutChangeEvent) => void
  onNavigateToBorrowingPower?: () => void
}

/** What a home costs each month, for the price, deposit and terms that the user tries. */
export function RepaymentCalculator({
  calculationDetails,
  pageType,
  pageSource,
  matomoDetails,
  url,
  borrowingAmount,
  listingTypes,
  isMatomoCommonCategory = false,
  onHandleLayout,
  onNavigateToBorrowingPower,
}: Props) {
  const {
    repaymentCalculatorService,
    listingCalculatorAnalyticsService,
    orbelCalculatorAnalyticsService,
  } = useSharedService()
  const settings = repaymentCalculatorService.getDefaultCalculatorValues()
  /** The loan that the user wants, of which a lower price needs less. */
  const [wantedLoan, setWantedLoan] = useState(borrowingAmount || undefined)
  const firstPrice = clampPrice(calculationDetails.propertyPrice, calculationDetails)
  const calculator = useCalculatorInteractions({
    initialValues: { ...calculationDetails, ...splitPrice(firstPrice, wantedLoan) },
    pageType,
    matomoDetails,
    url,
  })
  const { propertyPrice, savings, loanAmount, interestRate, repaymentType } = calculator

  const [propertyType, setPropertyType] = useState<EPropertyType>(EPropertyType.OWNER)
  const years = getYears(calculator.loanTerm)
  const terms = { propertyType, repaymentType, interestRate: interestRate.replace('%', ''), years }
  const [draft, setDraft] = useState<LoanTerms>(terms)
  const [isEditing, setIsEditing] = useState(false)

  const price = clampPrice(propertyPrice, calculationDetails)
  const savingsPercent = (savings / price) * 100
  const loanPercent = (loanAmount / price) * 100

  const isUseReported = useRef(false)
  const reportFirstUse = () => {
    if (!isMatomoCommonCategory) return calculator.setHasInteracted(false)
    if (isUseReported.current) return
    isUseReported.current = true
    homeLoanRepaymentCalculatorClick(AppStrings.common, AppStrings.repaymentCalculatorInteraction)
  }

  const changePrice = (value: number) => {
    const split = splitPrice(clampPrice(value, calculationDetails), wantedLoan)
    calculator.setPropertyPrice(value)
    calculator.setSavings(split.savings)
    calculator.setLoanAmount(split.loanAmount)
    reportFirstUse()
  }

  const changeLoan = (loan: number) => {
    calculator.setSavings(price - loan)
    calculator.setLoanAmount(loan)
    if (borrowingAmount) setWantedLoan(loan)
    reportFirstUse()
  }

  const edit = () => {
    setDraft(terms)
    setIsEditing(true)
  }

  const updateTerms = () => {
    setPropertyType(draft.propertyType)
    calculator.setRepaymentType(draft.repaymentType)
    calculator.setInterestRate(draft.interestRate)
    calculator.setLoanTerm(getYearsText(draft.years))
    setIsEditing(false)
  }

  const reportAdvice = () => {
    if (pageType === ECalculatorPageType.LISTING) {
      listingCalculatorAnalyticsService.trackOnRepaymentExpertAdvice(
        matomoDetails,
        customUrl.repaymentListings,
      )
    } else if (pageType === ECalculatorPageType.ORBEL) {
      orbelCalculatorAnalyticsService.trackOnRepaymentExpertAdvice(
        matomoDetails,
        customUrl.repaymentOrbel,
      )
    } else {
      homeLoanRepaymentCalculatorClick(
        AppStrings.common,
        AppStrings.clickRepaymentCalculatorExpertAdvice,
      )
    }
  }

  const askBroker = () => {
    reportAdvice()
    const loanDetails: LoanDetails = {
      deposit: savings,
      loanAmount,
      propertyType: getPropertyTypeText(propertyType),
      repaymentType,
      interestRate: terms.interestRate,
      loanTerms: String(years),
      propertyPrice,
    }
    NavigationService.navigate(RouteNames.formRenderer, {
      formId: FORM_NAMES.BROKER_ENQUIRY_FORM,
      formProps: {
        pageSource,
        pageType,
        matomoDetails,
        isMatomoCommonCategory,
        brokerPage: redirectToBrokerPage(),
        loanDetails,
      },
    })
  }

  const isSold = listingTypes?.includes(EListingPageType.sold)

  return (
    <View style={styles.card} onLayout={onHandleLayout}>
      {isSold ? (
        <CalculatorHeading
          title={AppStrings.whatWouldItCostToOwn}
          text={AppStrings.whatWouldItCostToOwnDescription}
        />
      ) : (
        <CalculatorHeading
          title={AppStrings.canIAffordThisProperty}
          text={AppStrings.canIAffordThisPropertyDescription}
        />
      )}

      <View style={styles.block}>
        <LabelWithHint
          text={AppStrings.estimatedRepayments}
          hint={AppStrings.estimatedRepaymentTooltipText}
        />
        <View style={styles.result}>
          <KorText
            text={`${formatAUDPrice(calculator.monthlyRepayment || 0)}/month`}
            style={styles.repayment}
            aria-live="polite"
          />
          <View style={styles.terms}>
            <KorText
              text={getTermsText(terms, loanAmount)}
              containerStyle={styles.termsSpace}
              style={styles.termsText}
            />
            <Button
              buttonTitle={AppStrings.editButton}
              buttonTitleStyle={styles.editTitle}
              containerStyle={styles.edit}
              leftIconName={iconConstants.pencil}
              leftIconViewBox="0 0 22 22"
              leftIconSize={16}
              onPress={edit}
              aria-label={AppStrings.editLoanDetails}
            />
          </View>
        </View>
      </View>

      <View style={styles.block}>
        <LabelWithHint
          text={AppStrings.estimatedPropertyValue}
          hint={AppStrings.propertyValueDescription}
        />
        <MoneyField
          label={AppStrings.estimatedPropertyValue}
          amount={propertyPrice}
          onChange={changePrice}
          maxLength={priceLength}
        />
        <ValueSlider
          label={AppStrings.estimatedPropertyValue}
          valueText={formatAUDPrice(price)}
          value={getPricePercent(price, calculationDetails)}
          step={0.1}
          onChange={(percent) => changePrice(getPriceAt(percent, calculationDetails))}
        />
        <Problem text={getPriceProblem(propertyPrice, calculationDetails)} />
      </View>

      <ShareSlider
        label={AppStrings.deposit}
        hint={AppStrings.depositTooltipText}
        valueText={`${formatAUDPrice(savings)}   ${Math.round(savingsPercent)}%`}
        percent={savingsPercent}
        onChange={(percent) => changeLoan(price - (percent / 100) * price)}
      />
      <ShareSlider
        label={AppStrings.loanAmount}
        hint={AppStrings.loanAmountTooltipText}
        valueText={formatAUDPrice(loanAmount)}
        percent={loanPercent}
        onChange={(percent) => changeLoan((percent / 100) * price)}
      />

      <BorrowingPowerRow borrowingAmount={borrowingAmount} onPress={onNavigateToBorrowingPower} />
      <DividerView containerStyle={styles.divider} />
      <ExpertAdvice
        title={AppStrings.expertAdvice}
        text={AppStrings.expertAdviceDescription}
        onPress={askBroker}
      />
      <CalculationDisclaimerInfo />

      <CalculatorEditForm
        isOpen={isEditing}
        terms={draft}
        onChange={setDraft}
        settings={settings}
        onUpdate={updateTerms}
        onClose={() => setIsEditing(false)}
      />
    </View>
  )
}

/** That of "$99,999,999": more than the highest price, which a message tells then. */
const priceLength = 11

type ShareProps = {
  label: string
  hint: string
  valueText: string
  /** Of the price. */
  percent: number
  onChange: (percent: number) => void
}

const ShareSlider = ({ label, hint, valueText, percent, onChange }: ShareProps) => (
  <View>
    <View style={styles.share}>
      <LabelWithHint text={label} hint={hint} />
      <KorText text={valueText} style={styles.amount} />
    </View>
    <ValueSlider label={label} valueText={valueText} value={percent} step={1} onChange={onChange} />
  </View>
)

type BorrowingProps = { borrowingAmount?: number | null; onPress?: () => void }

const BorrowingPowerRow = ({ borrowingAmount, onPress }: BorrowingProps) => (
  <View style={styles.borrowing}>
    <KorText
      text={
        borrowingAmount
          ? `${AppStrings.maxBorrowingAmount} ${formatAUDPrice(borrowingAmount)}`
          : AppStrings.findBorrowingAmount
      }
      style={styles.borrowingTitle}
    />
    <Touchable style={styles.link} onPress={onPress}>
      <KorText
        text={borrowingAmount ? AppStrings.reviewYourEstimate : AppStrings.calculateBorrowingPower}
        style={styles.linkText}
      />
      <Icon iconName={iconConstants.chevronright} size={18} color={AppColors.readMoreColor} />
    </Touchable>
  </View>
)

const styles = StyleSheet.create({
  card: {
    gap: 20,
    marginVertical: 8,
    paddingHorizontal: 16,
    paddingVertical: 24,
    backgroundColor: AppColors.white,
  },
  block: { gap: 10 },
  result: { gap: 4, padding: 16, borderRadius: 12, backgroundColor: AppColors.bubbles },
  repayment: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 28,
    lineHeight: 34,
    color: AppColors.blackColor,
  },
  terms: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  termsSpace: { flex: 1 },
  termsText: { fontSize: 13, lineHeight: 18 },
  edit: {
    gap: 6,
    paddingVertical: 8,
    borderColor: AppColors.quaternary,
    backgroundColor: AppColors.white,
  },
  editTitle: { color: AppColors.quaternary },
  share: {
    // The slider's touch area begins right below and would take half of the hint's.
    zIndex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  amount: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 15,
    lineHeight: 20,
    color: AppColors.blackColor,
  },
  borrowing: { gap: 4 },
  borrowingTitle: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 15,
    lineHeight: 20,
    color: AppColors.blackColor,
  },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 2 },
  linkText: { fontSize: 15, lineHeight: 22, color: AppColors.readMoreColor },
  divider: { marginVertical: 0 },
})
