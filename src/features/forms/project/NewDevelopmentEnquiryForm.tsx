import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { z } from 'zod'
import { customUrl } from '#/analytics/page-urls'
import { getAnalyticsRecord } from '#/analytics/visitor-record'
import {
  EAppsPageType,
  EToastMsg,
  NewDevEnquiryFormRepoImpl,
  NewDevEnquiryFormService,
  useSharedService,
} from '#/core'
import type { ProjectDetailRecord } from '#/core/records'
import { useAppSelector } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY, FONT_WEIGHT } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { AccessibleSelect } from '#/ui/controls/AccessibleSelect'
import { Checkbox } from '#/ui/controls/Checkbox'
import { RadioGroup } from '#/ui/controls/RadioGroup'
import { getProjectAddress } from '#/ui/display/address-display'
import { getPriceRangeOptions } from '#/ui/display/formats'
import { useScrollAnchor } from '#/ui/scrolling/scroll-anchors'
import { SectionHeader } from '#/ui/sections/SectionHeader'
import { KorText } from '#/ui/text/KorText'
import type { ChosenEnquiryType } from '../enquiry-type'
import { EnquiryField, PersonField } from '../fields/EnquiryField'
import { EnquiryForm } from '../fields/EnquiryForm'
import type { Person } from '../fields/person-rules'
import { UnsubscribeModal } from '../fields/UnsubscribeModal'
import { useEnquiry } from '../fields/use-enquiry'
import { outcomeOf } from '../send-outcome'
import {
  BEST_DESCRIPTION,
  PLANNING_TO_PURCHASE_DURATION,
  PREFERRED_CONTACT_METHOD,
} from './project-enquiry-options'
import { type BuyerAnswers, getLead, getPurposesOf, type Purpose, purposes } from './project-lead'

type Props = {
  projectDetail: ProjectDetailRecord
  appsPageType: EAppsPageType
  /** What the button that led here is about. */
  selectedDevelopmentEnquiryType?: ChosenEnquiryType
  containerStyle?: StyleProp<ViewStyle>
}

const financeOptions = [
  { label: AppStrings.yes, value: 'Yes' },
  { label: AppStrings.no, value: 'No' },
] as const

/** An enquiry about a new development, or about one home in it. */
export function NewDevelopmentEnquiryForm({
  projectDetail: project,
  appsPageType,
  selectedDevelopmentEnquiryType: preset,
  containerStyle,
}: Props) {
  const { httpService, configService } = useSharedService()
  const subscriberId = useAppSelector(({ login }) => login.profile.subscriberId)
  const onLayout = useScrollAnchor('calculateLayoutForAgent')
  const isChild = appsPageType !== EAppsPageType.NewDevParentDetail

  const [answers, setAnswers] = useState<BuyerAnswers>({})
  const [chosen, setChosen] = useState(() => getPurposesOf(preset?.value))
  const [appliedPreset, setAppliedPreset] = useState(preset)
  if (preset !== appliedPreset) {
    setAppliedPreset(preset)
    if (preset) setChosen(getPurposesOf(preset.value))
  }

  const enquiry = useEnquiry<Person & { postcode: string; message: string }>({
    eventName: '/NewDevelopmentEnquiryForm/sendEnquiryFormData',
    logsRefusal: true,
    getRules: (person) =>
      z.object({
        ...person,
        phone: person.phone.min(1, AppStrings.requiredPhone),
        postcode: z
          .string()
          .min(1, 'Postcode is required.')
          .regex(/^\d{4}$/, AppStrings.requiredPostcode),
        message: z.string(),
      }),
    getStart: (person) => ({ ...person, postcode: '', message: '' }),
    fieldOrder: ['firstName', 'lastName', 'phone', 'email', 'postcode'],
    send: async (person) => {
      const visitor = await getAnalyticsRecord(subscriberId, customUrl.projectProfileParent)
      const lead = getLead({ project, isChild, person, answers, chosen, visitor })
      const service = new NewDevEnquiryFormService(
        new NewDevEnquiryFormRepoImpl(httpService, configService),
      )
      const answer = await service.postEnquiryFormData(lead)
      const message = answer?.data?.message
      const outcome = outcomeOf(answer, message || undefined)
      if (outcome.kind === 'sent') handleToast(message || EToastMsg.enquirySent)
      return outcome
    },
    onSent: () => setAnswers({}),
  })

  const toggle = (purpose: Purpose, isChosen: boolean) =>
    setChosen(isChosen ? [...chosen, purpose] : chosen.filter((one) => one !== purpose))

  return (
    <View style={[styles.block, containerStyle]} onLayout={onLayout}>
      <SectionHeader leftIconName={iconConstants.enquiry} titleText={AppStrings.sendAnEnquiry} />
      <EnquiryForm
        enquiry={enquiry}
        sendTitle={AppStrings.sendEnquiry}
        sendIcon={iconConstants.enquiry}
      >
        <PersonField enquiry={enquiry} name="firstName" />
        <PersonField enquiry={enquiry} name="lastName" />
        <PersonField enquiry={enquiry} name="phone" astrick />
        <PersonField enquiry={enquiry} name="email" text={AppStrings.emailAddress} />
        <EnquiryField
          enquiry={enquiry}
          name="postcode"
          text={AppStrings.titlePostCode}
          astrick
          keyboardType="number-pad"
          maxLength={4}
          autoComplete="postal-code"
        />
        {getQuestions(project, isChild).map(({ name, title, options }) => (
          <AccessibleSelect
            key={name}
            title={title}
            titleStyle={styles.label}
            dropDownList={options}
            selectedValue={answers[name]}
            onValueChange={(value) => setAnswers({ ...answers, [name]: value })}
            placeholder={AppStrings.selectOne}
            fontSize={14}
            fontWeight={FONT_WEIGHT.FW_500}
            minHeight={50}
          />
        ))}
        <View style={styles.question}>
          <KorText text={AppStrings.preApprovedFinance} style={styles.label} />
          <RadioGroup
            title={AppStrings.preApprovedFinance}
            options={financeOptions}
            chosen={answers.isFinancePreApproved}
            onChoose={(isFinancePreApproved) => setAnswers({ ...answers, isFinancePreApproved })}
            style={styles.answers}
          />
        </View>
        <KorText text={AppStrings.yourEnquiryAbout} style={styles.label} />
        {purposes.map(({ key, label }) => (
          <Checkbox
            key={key}
            label={label}
            isChecked={chosen.includes(key)}
            onChange={(isChosen) => toggle(key, isChosen)}
          />
        ))}
        <EnquiryField
          enquiry={enquiry}
          name="message"
          text={AppStrings.message}
          multiline
          placeHolderStyle={styles.message}
        />
      </EnquiryForm>
      <UnsubscribeModal
        visible={enquiry.isSent}
        toggleModal={enquiry.hideThanks}
        subTitle={`Your enquiry for ${getProjectAddress(project)} has been sent.`}
        hasConsent={enquiry.consent.showPreferenceCenterLink}
        isEnquireAndOffers
      />
    </View>
  )
}

function getQuestions(project: ProjectDetailRecord, isChild: boolean) {
  const prices = project.properties?.flatMap(({ priceFrom }) => priceFrom || []) ?? []
  const priceText = isChild ? project.parentPriceText : project.priceText
  const lowestPrice = prices.length ? Math.min(...prices) : undefined
  return [
    {
      name: 'contactMethod',
      title: AppStrings.preferredContactMethod,
      options: PREFERRED_CONTACT_METHOD,
    },
    { name: 'audience', title: AppStrings.whichDescribesYouBest, options: BEST_DESCRIPTION },
    {
      name: 'priceRange',
      title: AppStrings.whatIsYourPriceRange,
      options: getPriceRangeOptions(priceText, lowestPrice),
    },
    {
      name: 'buyingDuration',
      title: AppStrings.whenAreYouLookingToBuy,
      options: PLANNING_TO_PURCHASE_DURATION,
    },
  ] as const
}

const styles = StyleSheet.create({
  block: {
    gap: 24,
    marginVertical: 8,
    paddingHorizontal: 16,
    paddingTop: 24,
    paddingBottom: 32,
    backgroundColor: AppColors.white,
  },
  question: { gap: 8 },
  label: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 14, lineHeight: 20 },
  answers: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 32 },
  message: { height: 80, paddingRight: 10 },
})
