import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { NavigationService } from '#/shell/navigation'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { SubmitButton } from '#/ui/controls/SubmitButton'
import { NativeModalView } from '#/ui/overlays/NativeModalView'
import { Icon } from '#/ui/pictures/Icon'
import { KorText } from '#/ui/text/KorText'
import { closeConfirmationModalEvent, continueCalendarEvent } from './broker-analytics'
import { CalendarBooking } from './CalendarBooking'
import { getBrokerName, HomeLoanInquiryPageSource } from './home-loan-brokers'
import { type BrokerEnquiryValues, InquiryForm, type InquiryFormProps } from './InquiryForm'

/** The later steps stand above the form. */
export const EFormStep = { FORM: 'FORM', CONFIRMATION: 'CONFIRMATION', BOOKING: 'BOOKING' } as const
export type EFormStep = (typeof EFormStep)[keyof typeof EFormStep]

/** An enquiry to a broker, and the time for the call that follows it. */
export function BrokerEnquiryFlow(props: InquiryFormProps) {
  const { height } = useWindowDimensions()
  const [step, setStep] = useState<EFormStep>(EFormStep.FORM)
  const [sent, setSent] = useState<BrokerEnquiryValues>()
  const brokerName = getBrokerName(props.brokerPage)
  const event = { eventCategory: getCategory(props.pageSource), brokerName }

  const confirm = (values: BrokerEnquiryValues) => {
    setSent(values)
    setStep(EFormStep.CONFIRMATION)
  }

  const book = () => {
    setStep(EFormStep.BOOKING)
    continueCalendarEvent(event)
  }

  const leave = () => {
    if (step === EFormStep.CONFIRMATION) closeConfirmationModalEvent(event)
    setStep(EFormStep.FORM)
    NavigationService.goBack()
  }

  return (
    <>
      <InquiryForm {...props} onSuccess={confirm} />
      <NativeModalView visible={step !== EFormStep.FORM} onRequestClose={leave} isSafeArea>
        <View
          style={[styles.card, step === EFormStep.BOOKING && { height: bookingShare * height }]}
        >
          <Icon
            iconName={iconConstants.crossIcon}
            size={24}
            isDisabled={false}
            onPress={leave}
            containerStyle={styles.close}
            aria-label={AppStrings.close}
          />
          {step === EFormStep.BOOKING ? (
            <CalendarBooking {...sent} brokerPageName={props.brokerPage} />
          ) : (
            <>
              <KorText text="You’re one step closer" style={styles.title} role="heading" />
              <KorText
                text={`Your information has been shared with ${brokerName}. The next step is to confirm a time that best suits you for your free call with a home loan expert.`}
                style={styles.text}
              />
              <SubmitButton title={AppStrings.continue} onPress={book} />
            </>
          )}
        </View>
      </NativeModalView>
    </>
  )
}

const categories = new Map<unknown, string>([
  [HomeLoanInquiryPageSource.LISTING_PAGE, AppStrings.listingEventCategory],
  [HomeLoanInquiryPageSource.ORBEL_PAGE, AppStrings.orbel],
  [HomeLoanInquiryPageSource.TRACK_PROPERTY_PAGE, AppStrings.user],
])

const getCategory = (pageSource: HomeLoanInquiryPageSource | undefined): string =>
  categories.get(pageSource) ?? AppStrings.common

/** Of the window's height. */
const bookingShare = 0.85

const styles = StyleSheet.create({
  card: {
    width: '90%',
    maxWidth: 560,
    gap: 16,
    padding: 20,
    borderRadius: 12,
    backgroundColor: AppColors.white,
  },
  close: {
    alignSelf: 'flex-end',
    padding: 4,
    borderRadius: 16,
    backgroundColor: AppColors.whiteShade1,
  },
  title: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 20,
    lineHeight: 28,
    color: AppColors.blackShade1,
  },
  text: { fontSize: 16, lineHeight: 22 },
})
