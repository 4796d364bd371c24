import { useState } from 'react'
import { Controller, useFormState } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { z } from 'zod'
import type { OrbelDetailRecord } from '#/core/records'
import { NavigationService } from '#/shell/navigation'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY, FONT_WEIGHT } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { AccessibleSelect } from '#/ui/controls/AccessibleSelect'
import { Problem } from '#/ui/controls/FormField'
import { ThirdPartyLogo } from '#/ui/pictures/ThirdPartyLogo'
import { KorText } from '#/ui/text/KorText'
import { EnquiryField, PersonField } from '../fields/EnquiryField'
import { EnquiryForm } from '../fields/EnquiryForm'
import type { Person } from '../fields/person-rules'
import { UnsubscribeModal } from '../fields/UnsubscribeModal'
import { useEnquiry } from '../fields/use-enquiry'
import { improveEstimateApi } from './estimate-enquiries'
import { type HomeAnswers, type HomeQuestion, homeQuestions, topics } from './improve-estimate'

type Props = {
  data: OrbelDetailRecord
  /** The analytics category of the page. */
  eventCategory: string
}

type Values = Person & { enquire: string; year: string; area: string }

const pairsOfCounts = [
  ['bed', 'bath'],
  ['car', 'lockUpGarage'],
] as const

/** Takes what the user knows better about a home than the record behind its estimate. */
export function EstimateForm({ data, eventCategory }: Props) {
  const partnerLogo = useAppSelector(({ ClDisclaimers }) => ClDisclaimers.partnerDisclaimersLogo)
  return (
    <View style={styles.block}>
      <ThirdPartyLogo
        imageSource={{ uri: data.clDisclaimers?.partnerDisclaimersLogo || partnerLogo }}
        containerStyle={styles.logo}
      />
      <KorText
        text={AppStrings.improveThisEstimateButtonText}
        style={styles.title}
        role="heading"
      />
      <FormFields
        data={data}
        eventCategory={eventCategory}
        toggleModal={NavigationService.goBack}
      />
    </View>
  )
}

type FieldsProps = Props & {
  /** Leaves the form. */
  toggleModal: () => void
}

function FormFields({ data: estimate, eventCategory, toggleModal }: FieldsProps) {
  const dispatch = useAppDispatch()
  const [answers, setAnswers] = useState<HomeAnswers>({})

  const enquiry = useEnquiry<Values>({
    eventName: '/FormFields/onSubmit',
    getRules: (person) =>
      z.object({
        ...person,
        enquire: z.string().min(1, AppStrings.requiredEnquire),
        year: z
          .string()
          .regex(/^\d*$/, AppStrings.onlyNumbersAllowed)
          .regex(/^$|.{4}/, AppStrings.yearMustBeMinimum4Digits)
          .max(4, AppStrings.yearMustBeMaximum4Digits),
        area: z.string(),
      }),
    getStart: (person) => ({ ...person, enquire: '', year: '', area: '' }),
    fieldOrder: ['firstName', 'lastName', 'email', 'phone', 'year', 'area'],
    send: ({ phone, ...values }) =>
      dispatch(
        improveEstimateApi({
          ...values,
          ...answers,
          swimingPool: answers.swimingPool === 'Yes',
          mobile: phone,
          estimation: estimate,
          eventCategory,
        }),
      ).unwrap(),
  })

  const { errors } = useFormState({ control: enquiry.control })

  const ask = (question: HomeQuestion) => (
    <Select
      {...homeQuestions[question]}
      chosen={answers[question]}
      onChoose={(answer) => setAnswers({ ...answers, [question]: answer })}
    />
  )

  const leave = () => {
    enquiry.hideThanks()
    toggleModal()
  }

  return (
    <>
      <EnquiryForm
        enquiry={enquiry}
        sendTitle={AppStrings.sendEnquiry}
        sendIcon={iconConstants.enquiry}
      >
        <PersonField enquiry={enquiry} name="firstName" />
        <PersonField enquiry={enquiry} name="lastName" />
        <PersonField enquiry={enquiry} name="email" text={AppStrings.emailAddress} />
        <PersonField enquiry={enquiry} name="phone" text={AppStrings.phoneNo} />
        <Controller
          control={enquiry.control}
          name="enquire"
          render={({ field, fieldState }) => (
            <View style={styles.topic}>
              <Select
                title={AppStrings.enquire}
                isRequired
                options={topics}
                chosen={field.value}
                onChoose={field.onChange}
              />
              <Problem text={fieldState.error?.message} />
            </View>
          )}
        />
        {ask('propertyRelation')}
        {ask('property')}
        {pairsOfCounts.map((pair) => (
          <View key={pair.join()} style={styles.pair}>
            {pair.map((question) => (
              <View key={question} style={styles.cell}>
                {ask(question)}
              </View>
            ))}
          </View>
        ))}
        <View style={styles.pair}>
          <View style={styles.cell}>
            <EnquiryField
              enquiry={enquiry}
              name="year"
              text={AppStrings.yearBuild}
              placeholder={AppStrings.year}
              keyboardType="phone-pad"
              maxLength={4}
            />
          </View>
          <View style={styles.cell}>
            <EnquiryField
              enquiry={enquiry}
              name="area"
              text={AppStrings.livingArea}
              placeholder={AppStrings.area}
            />
          </View>
        </View>
        {ask('swimingPool')}
        {ask('roofType')}
        {ask('constructionType')}
        {/* Far up and without a cursor to lead there, the question would be missed. */}
        <Problem text={errors.enquire?.message} />
      </EnquiryForm>
      <UnsubscribeModal
        visible={enquiry.isSent}
        toggleModal={leave}
        title={AppStrings.thankYouForYourEnquiry}
        subTitle="Your submission will be sent to TOLV Dider for review."
        hasConsent={enquiry.consent.showPreferenceCenterLink}
      />
    </>
  )
}

type SelectProps = {
  title: string
  isRequired?: boolean
  options: readonly { label: string; value: string }[]
  chosen: string | undefined
  onChoose: (value: string) => void
}

const Select = ({ title, isRequired, options, chosen, onChoose }: SelectProps) => (
  <AccessibleSelect
    title={title}
    titleAstrick={isRequired}
    titleStyle={styles.label}
    dropDownList={options}
    selectedValue={chosen}
    onValueChange={onChoose}
    fontSize={14}
    fontWeight={FONT_WEIGHT.FW_500}
    minHeight={50}
  />
)

const styles = StyleSheet.create({
  block: { padding: 16, paddingBottom: 0 },
  logo: { marginVertical: 0, marginBottom: 24 },
  title: {
    marginBottom: 24,
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 20,
    lineHeight: 28,
    color: AppColors.blackShade1,
  },
  topic: { gap: 6 },
  pair: { flexDirection: 'row', gap: 12 },
  cell: { flex: 1 },
  label: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 14, lineHeight: 20 },
})
