import { Controller } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { z } from 'zod'
import type { OrbelDetailRecord } from '#/core/records'
import { propertyForm } from '#/features/forms/estimates/estimate-enquiries'
import { PersonField } from '#/features/forms/fields/EnquiryField'
import { EnquiryForm } from '#/features/forms/fields/EnquiryForm'
import { UnsubscribeModal } from '#/features/forms/fields/UnsubscribeModal'
import { useEnquiry } from '#/features/forms/fields/use-enquiry'
import { PRICE_MAX, PRICE_MIN } from '#/features/search/listing-filter'
import { useAppDispatch } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY, FONT_WEIGHT } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { AccessibleSelect } from '#/ui/controls/AccessibleSelect'
import { Problem } from '#/ui/controls/FormField'
import { resisterDetailsSteps } from '#/ui/display/estimate-display'
import { TextView } from '#/ui/text/TextView'

const periods = ['3-6 Months', '6-12 Months', 'After 12 Months'].map((period) => ({
  label: period,
  value: period,
}))

/** Registers interest in a home that is not for sale. */
export function PropertyForm({
  estimationDetails: { gnafId, seoSlug },
}: {
  estimationDetails: OrbelDetailRecord
}) {
  const dispatch = useAppDispatch()
  const enquiry = useEnquiry({
    eventName: '/PropertyForm/onSubmit',
    getRules: (person) =>
      z.object({
        ...person,
        phone: person.phone.min(1, AppStrings.requiredPhone),
        planningToBuy: z.string().min(1, '* Select Planning'),
      }),
    getStart: (person) => ({ ...person, planningToBuy: '' }),
    fieldOrder: ['firstName', 'lastName', 'email', 'phone'],
    send: ({ phone, planningToBuy, ...person }) =>
      dispatch(
        propertyForm({
          ...person,
          mobile: phone,
          gnafId: gnafId ?? '',
          slug: seoSlug ?? '',
          PlanningToBuy: planningToBuy,
          minBudget: PRICE_MIN,
          maxBudget: PRICE_MAX,
        }),
      ).unwrap(),
  })

  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <TextView
          title={AppStrings.interestedPropertyHeading}
          style={styles.title}
          role="heading"
        />
        <TextView title={AppStrings.interestedPropertySubTitle} style={styles.text} />
      </View>
      <View>
        {resisterDetailsSteps.map((step) => (
          <PropertyFormRegisterDetails key={step.title} {...step} />
        ))}
      </View>
      <EnquiryForm
        enquiry={enquiry}
        sendTitle={AppStrings.sendEnquiry}
        sendIcon={iconConstants.enquiry}
      >
        <PersonField enquiry={enquiry} name="firstName" />
        <PersonField enquiry={enquiry} name="lastName" />
        <PersonField enquiry={enquiry} name="email" />
        <PersonField enquiry={enquiry} name="phone" astrick />
        <Controller
          control={enquiry.control}
          name="planningToBuy"
          render={({ field, fieldState }) => (
            <View style={styles.select}>
              <AccessibleSelect
                title={AppStrings.dropDowniLoveThisProperty}
                titleAstrick
                titleStyle={styles.label}
                dropDownList={periods}
                selectedValue={field.value}
                onValueChange={field.onChange}
                placeholder={AppStrings.selectOne}
                fontSize={14}
                fontWeight={FONT_WEIGHT.FW_500}
                minHeight={50}
              />
              <Problem text={fieldState.error?.message} />
            </View>
          )}
        />
      </EnquiryForm>
      <UnsubscribeModal
        visible={enquiry.isSent}
        toggleModal={enquiry.hideThanks}
        title={AppStrings.thankYouForYourEnquiry}
        subTitle="A member of our team will be in touch shortly."
        hasConsent={enquiry.consent.showPreferenceCenterLink}
        buttonText={AppStrings.viewEnquiries}
      />
    </View>
  )
}

type Step = { title: string; description: string }

/** What happens once interest has been registered. */
export const PropertyFormRegisterDetails = ({ title, description }: Step) => (
  <View style={styles.step}>
    <View style={styles.dot} />
    <View style={styles.stepTexts}>
      <TextView title={title} style={styles.stepTitle} />
      <TextView title={description} style={styles.text} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  block: {
    gap: 24,
    marginVertical: 8,
    paddingHorizontal: 16,
    paddingVertical: 24,
    backgroundColor: AppColors.white,
  },
  heading: { gap: 8 },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 20, lineHeight: 26 },
  text: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: AppColors.primary },
  stepTexts: {
    flex: 1,
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
  },
  stepTitle: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
  select: { gap: 6 },
  label: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 14, lineHeight: 20 },
})
