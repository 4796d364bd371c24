import { useState } from 'react'
import { Controller, useFormState } from 'react-hook-form'
import { StyleSheet, Text, View } from 'react-native'
import { z } from 'zod'
import type { NumberedDimensions } from '#/analytics/dimensions'
import type { EventDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { getAnalyticsRecord } from '#/analytics/visitor-record'
import { ECalculatorPageType, EToastMsg, useSharedService } from '#/core'
import { apiConstants } from '#/shell/configuration'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppSelector } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY, FONT_WEIGHT } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import { AccessibleSelect } from '#/ui/controls/AccessibleSelect'
import { Checkbox } from '#/ui/controls/Checkbox'
import { Problem } from '#/ui/controls/FormField'
import { SubmitButton } from '#/ui/controls/SubmitButton'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { KorText } from '#/ui/text/KorText'
import { PersonField } from '../fields/EnquiryField'
import { EnquiryFields } from '../fields/EnquiryForm'
import type { Person } from '../fields/person-rules'
import { type Enquiry, useEnquiry } from '../fields/use-enquiry'
import { outcomeOf } from '../send-outcome'
import { BrokerHeader } from './BrokerHeader'
import { getBrokerEnquiryDimensions, homeLoanRepaymentCalculatorClick } from './broker-analytics'
import {
  getBrokerPage,
  getEnquiryBody,
  getLoanRecord,
  getLoanRows,
  type LoanFigures,
  RepaymentHomeLoanRepository,
} from './broker-enquiry'
import {
  type Broker,
  getBrokerName,
  HomeLoanInquiryPageSource,
  PropertyPurchasePurpose,
  PurchaseTimeline,
} from './home-loan-brokers'

/** What the page reports with the enquiry: the calculators of homes name their dimensions. */
type Report =
  | { isMatomoCommonCategory: true; matomoDetails?: NumberedDimensions }
  | { isMatomoCommonCategory?: false; matomoDetails?: EventDimensions }

export type InquiryFormProps = LoanFigures &
  Report & {
    brokerPage?: Broker
    pageSource?: HomeLoanInquiryPageSource
    pageType?: ECalculatorPageType
    submitEventActionName?: string
    eventName?: string
    /** Told of every attempt, whatever becomes of it. */
    onSubmitExpertAdvice?: (dimensions: NumberedDimensions) => void
  }

export type BrokerEnquiryValues = Person & {
  goals: string
  timeline: string
  agreeToPrivacy: boolean
}

type Props = InquiryFormProps & {
  /** Told once the broker has the enquiry. */
  onSuccess?: (values: BrokerEnquiryValues) => void
}

const chooseOption = 'Please select an option'

/** Asks a broker for a call about a home loan. */
export function InquiryForm({ onSuccess, ...props }: Props) {
  const { brokerPage, eventName, pageSource } = props
  const subscriberId = useAppSelector(({ login }) => login.profile.subscriberId)
  const report = useReport(props)
  const [hasLoanDetails, setHasLoanDetails] = useState(true)

  const enquiry = useEnquiry({
    eventName: '/InquiryForm/onSubmitEnquiry',
    hasOwnConsent: true,
    getRules: (person) =>
      z.object({
        ...person,
        phone: person.phone.min(1, AppStrings.phoneValidationRequired),
        goals: z.string().min(1, chooseOption),
        timeline: z.string().min(1, chooseOption),
        agreeToPrivacy: z
          .boolean()
          .refine(Boolean, 'You must agree to our privacy policy to continue.'),
      }),
    getStart: (person) => ({ ...person, goals: '', timeline: '', agreeToPrivacy: false }),
    fieldOrder: ['firstName', 'lastName', 'email', 'phone'],
    send: async (values) => {
      const body = getEnquiryBody({
        person: values,
        broker: brokerPage,
        pageSource,
        eventName,
        loanDetails: hasLoanDetails ? getLoanRecord(props) : undefined,
        subscriberId,
        visitor: await getAnalyticsRecord(subscriberId, getBrokerPage(brokerPage)),
      })
      const result = await RepaymentHomeLoanRepository.submitRepaymentHomeLoanEnquiry(body, {})
      report(values, hasLoanDetails)
      if ('err' in result) return { kind: 'failed', text: EToastMsg.somethingWrong }

      const outcome = outcomeOf(result.data, EToastMsg.somethingWrong)
      if (outcome.kind === 'sent') handleToast(EToastMsg.enquirySent)
      return outcome
    },
    onSent: onSuccess,
  })

  return (
    <View>
      <BrokerHeader broker={brokerPage} />
      <View style={styles.form}>
        <EnquiryFields enquiry={enquiry}>
          <PersonField enquiry={enquiry} name="firstName" />
          <PersonField enquiry={enquiry} name="lastName" />
          <PersonField enquiry={enquiry} name="email" />
          <PersonField enquiry={enquiry} name="phone" text={AppStrings.phoneNo} astrick />
          <Question enquiry={enquiry} name="goals" options={goals} />
          <Question enquiry={enquiry} name="timeline" options={timelines} />
          <LoanDetailsBlock
            rows={props.loanDetails ? getLoanRows(props) : []}
            isIncluded={hasLoanDetails}
            onInclude={setHasLoanDetails}
          />
          <Consent enquiry={enquiry} brokerName={getBrokerName(brokerPage)} />
        </EnquiryFields>
        <KorText text={getCommissionNote(brokerPage)} style={styles.note} />
        <MissedQuestion enquiry={enquiry} />
        <SubmitButton
          title={enquiry.isSending ? AppStrings.submittingEnquiry : 'Book your free call'}
          isBusy={enquiry.isSending}
          onPress={enquiry.submit}
        />
      </View>
    </View>
  )
}

/** Each page counts the enquiries that start from it in its own way. */
function useReport({
  pageSource,
  pageType,
  submitEventActionName = AppStrings.submitRepaymentCalculatorBrokerEnquiry,
  onSubmitExpertAdvice,
  ...page
}: InquiryFormProps) {
  const { listingCalculatorAnalyticsService, orbelCalculatorAnalyticsService } = useSharedService()

  return (values: BrokerEnquiryValues, checkBoxes: boolean) => {
    const { phone, email, goals: userAction } = values
    const name = `${values.firstName} ${values.lastName}`.trim()
    const enquiry = { name, phone, email, checkBoxes, userAction }
    const dimensions = getBrokerEnquiryDimensions(enquiry)
    onSubmitExpertAdvice?.(dimensions)

    if (page.isMatomoCommonCategory) {
      const isOwnHome = pageSource === HomeLoanInquiryPageSource.TRACK_PROPERTY_PAGE
      homeLoanRepaymentCalculatorClick(
        isOwnHome ? AppStrings.user : AppStrings.common,
        submitEventActionName,
        { ...page.matomoDetails, ...dimensions },
      )
      return
    }
    const details = { ...page.matomoDetails, ...enquiry }
    if (pageType === ECalculatorPageType.LISTING) {
      listingCalculatorAnalyticsService.trackRepaymentBrokerEnquiry(
        details,
        customUrl.repaymentListings,
      )
    }
    if (pageType === ECalculatorPageType.ORBEL) {
      orbelCalculatorAnalyticsService.trackRepaymentBrokerEnquiry(details, customUrl.repaymentOrbel)
    }
  }
}

const openPage = (url: string) => NavigationService.navigate(RouteNames.commonWebView, { url })

const goals = [
  { label: 'Buy my first home', value: PropertyPurchasePurpose.MY_FIRST_HOME },
  { label: 'Buy my next home', value: PropertyPurchasePurpose.BUY_MY_NEXT_HOME },
  { label: 'Invest in property', value: PropertyPurchasePurpose.INVESTMENT_PROPERTY },
  { label: 'Refinance my current loan', value: PropertyPurchasePurpose.REFINANCE_CURRENT_LOAN },
  { label: 'Just exploring my options', value: PropertyPurchasePurpose.JUST_EXPLORING },
]

const timelines = [
  { label: 'Immediately / As soon as possible', value: PurchaseTimeline.IMMEDIATELY },
  { label: 'Within 3 months', value: PurchaseTimeline.WITHIN_3_MONTHS },
  { label: '3–6 months', value: PurchaseTimeline.THREE_TO_SIX_MONTHS },
  { label: '6+ months', value: PurchaseTimeline.SIX_PLUS_MONTHS },
  { label: 'I’m just researching', value: PurchaseTimeline.JUST_RESEARCHING },
]

type FormEnquiry = Enquiry<BrokerEnquiryValues>

const questions = {
  goals: 'What are you looking to do?',
  timeline: 'What is your timeline?',
} as const

type QuestionProps = {
  enquiry: FormEnquiry
  name: keyof typeof questions
  options: typeof goals | typeof timelines
}

const Question = ({ enquiry, name, options }: QuestionProps) => (
  <Controller
    control={enquiry.control}
    name={name}
    render={({ field, fieldState }) => (
      <View style={styles.question}>
        <AccessibleSelect
          title={questions[name]}
          titleAstrick
          titleStyle={styles.label}
          placeholder={chooseOption}
          dropDownList={options}
          selectedValue={field.value}
          onValueChange={field.onChange}
          fontSize={14}
          fontWeight={FONT_WEIGHT.FW_500}
          minHeight={50}
        />
        <Problem text={fieldState.error?.message} />
      </View>
    )}
  />
)

/** Far above the button and without a cursor to lead there, an open question would be missed. */
function MissedQuestion({ enquiry }: { enquiry: FormEnquiry }) {
  const { errors } = useFormState({ control: enquiry.control })
  const missed = errors.goals ? 'goals' : errors.timeline && 'timeline'
  return <Problem text={missed && `${questions[missed]} ${chooseOption}.`} />
}

type LoanProps = {
  rows: ReturnType<typeof getLoanRows>
  isIncluded: boolean
  onInclude: (isIncluded: boolean) => void
}

function LoanDetailsBlock({ rows, isIncluded, onInclude }: LoanProps) {
  const [isShown, setIsShown] = useState(false)
  if (!rows.length) return null
  return (
    <View style={styles.loan}>
      <Checkbox label="Include my home loan details" isChecked={isIncluded} onChange={onInclude} />
      {isIncluded && isShown && (
        <View>
          <KorText text="Loan details" style={styles.label} role="heading" />
          {rows.map(({ label, value }) => (
            <View key={label} style={styles.row}>
              <KorText text={label} containerStyle={styles.rowLabel} style={styles.text} />
              <KorText text={value} style={styles.rowValue} />
            </View>
          ))}
        </View>
      )}
      {isIncluded && (
        <Touchable
          style={styles.toggle}
          aria-expanded={isShown}
          onPress={() => setIsShown(!isShown)}
        >
          <KorText text={isShown ? 'Hide details' : 'Show details'} style={styles.link} />
          <Icon
            iconName={isShown ? iconConstants.chevronup : iconConstants.chevrondown}
            size={20}
            color={AppColors.primary}
          />
        </Touchable>
      )}
    </View>
  )
}

const Consent = ({ enquiry, brokerName }: { enquiry: FormEnquiry; brokerName: string }) => (
  <Controller
    control={enquiry.control}
    name="agreeToPrivacy"
    render={({ field, fieldState }) => (
      <View style={styles.question}>
        <Checkbox
          label={`I agree to the privacy policy and to sharing my data with ${brokerName}`}
          isChecked={field.value}
          onChange={field.onChange}
        >
          <Text style={styles.consent}>
            By opting in, you agree to our{' '}
            <Text
              role="link"
              suppressHighlighting
              style={styles.link}
              onPress={() => openPage(WebLinks.privacyPolicyLink)}
            >
              {AppStrings.privacyPolicy}
            </Text>{' '}
            and consent to your personal data being collected, stored, and shared with {brokerName}{' '}
            for communication purposes. You may withdraw your consent at any time.
          </Text>
        </Checkbox>
        <Problem text={fieldState.error?.message} />
      </View>
    )}
  />
)

function getCommissionNote(broker: Broker | undefined): string {
  const name = getBrokerName(broker)
  return `${apiConstants.domainText} may receive a commission from ${name} if you choose to enter into a financing agreement with ${name}. This does not affect the cost of your home loan.`
}

const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 20 },
  form: { gap: 16, padding: 16, paddingBottom: 0 },
  question: { gap: 6 },
  label: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 14, lineHeight: 20 },
  loan: { gap: 12 },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: AppColors.secondry,
  },
  rowLabel: { flexShrink: 1 },
  rowValue: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 14, lineHeight: 20 },
  toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  link: { fontSize: 14, lineHeight: 20, color: AppColors.primary },
  consent: {
    flex: 1,
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.blackColor,
  },
  note: { fontSize: 12, lineHeight: 17, color: AppColors.iconColor },
})
