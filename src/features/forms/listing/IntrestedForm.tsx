import { Controller } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { z } from 'zod'
import type { ListingDetailRecord, LocationRecord } from '#/core/records'
import { NavigationService } from '#/shell/navigation'
import { useAppDispatch } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { getSaleMethod } from '#/ui/display/listing-display'
import { KorText } from '#/ui/text/KorText'
import { PersonField } from '../fields/EnquiryField'
import { EnquiryForm } from '../fields/EnquiryForm'
import type { Person } from '../fields/person-rules'
import { SuburbField } from '../fields/SuburbField'
import { UnsubscribeModal } from '../fields/UnsubscribeModal'
import { useEnquiry } from '../fields/use-enquiry'
import { intrestedPropertyEnquiry } from './listing-enquiries'

const suburbRule = z
  .custom<LocationRecord | null>()
  .refine((suburb) => Boolean(suburb?.suburbName && suburb.postcode), AppStrings.suburbRequired)

/** Asks for a review of a listed home, which comes by mail. */
export function IntrestedForm({
  propertyDetail: listing,
}: {
  propertyDetail: ListingDetailRecord
}) {
  const dispatch = useAppDispatch()
  const enquiry = useEnquiry<Person & { suburb: LocationRecord | null }>({
    eventName: '/IntrestedForm/onSubmit',
    getRules: (person) => z.object({ ...person, suburb: suburbRule }),
    getStart: (person) => ({ ...person, suburb: null }),
    fieldOrder: ['firstName', 'lastName', 'phone', 'suburb', 'email'],
    send: ({ suburb, ...person }) =>
      dispatch(
        intrestedPropertyEnquiry({
          ...person,
          listingId: listing.id ?? 0,
          saleMethod: getSaleMethod(listing.status, listing.saleMethod) ?? '',
          suburbForAPI: suburb?.suburbName ?? '',
          postCode: suburb?.postcode ?? '',
        }),
      ).unwrap(),
  })

  const leave = () => {
    enquiry.hideThanks()
    NavigationService.goBack()
  }

  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <KorText text={AppStrings.propertyReview} style={styles.title} role="heading" />
        <KorText text={AppStrings.intrestedFormHeading} style={styles.text} />
      </View>
      <EnquiryForm enquiry={enquiry} sendTitle={AppStrings.submit}>
        <PersonField enquiry={enquiry} name="firstName" />
        <PersonField enquiry={enquiry} name="lastName" />
        <PersonField enquiry={enquiry} name="phone" />
        <Controller
          control={enquiry.control}
          name="suburb"
          render={({ field, fieldState }) => (
            <SuburbField
              {...enquiry.getReturnKey('suburb')}
              ref={(handle) => field.ref(handle && { focus: handle.focusTextInput })}
              onChange={field.onChange}
              onFocus={() => enquiry.mark('suburb')}
              isMarked={enquiry.marked === 'suburb'}
              problem={fieldState.error?.message}
            />
          )}
        />
        <PersonField enquiry={enquiry} name="email" />
      </EnquiryForm>
      <UnsubscribeModal
        visible={enquiry.isSent}
        toggleModal={leave}
        title="Thank you for requesting a property review"
        subTitle="Your property review has been sent via email."
        hasConsent={enquiry.consent.showPreferenceCenterLink}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: 24, padding: 16 },
  heading: { gap: 8 },
  title: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 20,
    lineHeight: 28,
    color: AppColors.blackShade1,
  },
  text: { lineHeight: 22 },
})
