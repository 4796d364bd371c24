import { type ReactNode, useState } from 'react'
import { Controller } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { z } from 'zod'
import { customUrl } from '#/analytics/page-urls'
import { type AnalyticsRecord, getAnalyticsRecord } from '#/analytics/visitor-record'
import type { AppraisalAnswer } from '#/core/agents/records'
import { useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Problem } from '#/ui/controls/FormField'
import { KorText } from '#/ui/text/KorText'
import { TextView } from '#/ui/text/TextView'
import { PersonField } from '../fields/EnquiryField'
import { EnquiryForm } from '../fields/EnquiryForm'
import { OwnerQuestion } from '../fields/OwnerQuestion'
import { PropertySearchCard } from '../fields/PropertySearchCard'
import { UnsubscribeModal } from '../fields/UnsubscribeModal'
import { useEnquiry } from '../fields/use-enquiry'
import { outcomeOf } from '../send-outcome'
import type { AppraisalAddress, AppraisalValues } from './appraisal-request'

type Props = {
  /** Names the sending in the error log. */
  eventName: string
  description: string
  /** The home to appraise; without it the user is asked for one. */
  address?: AppraisalAddress
  isOwner?: boolean
  /** The picked address stays once the request is sent. */
  keepsAddress?: boolean
  send: (
    values: AppraisalValues,
    visitor: AnalyticsRecord | undefined,
  ) => Promise<AppraisalAnswer | undefined>
  /** Who has the request now. */
  sentText: string
  /** Stands above the fields. */
  children?: ReactNode
}

/** The tab of the user's enquiries that lists the appraisals. */
const appraisalTab = 3

const addressRule = z
  .custom<AppraisalAddress | null>()
  .refine((address) => address !== null, AppStrings.requiredAddress)

/** Asks for an appraisal of a home, and says who will make it. */
export function AppraisalRequest({
  eventName,
  description,
  address,
  isOwner = false,
  keepsAddress = false,
  send,
  sentText,
  children,
}: Props) {
  const subscriberId = useAppSelector(({ login }) => login.profile.subscriberId)
  const [startAddress, setStartAddress] = useState(address ?? null)

  const enquiry = useEnquiry<AppraisalValues>({
    eventName,
    getRules: (person) =>
      z.object({ ...person, address: addressRule, isPropertyOwner: z.enum(['true', 'false']) }),
    getStart: (person) => ({
      ...person,
      address: startAddress,
      isPropertyOwner: isOwner ? 'true' : 'false',
    }),
    fieldOrder: ['address', 'firstName', 'lastName', 'email', 'phone'],
    send: async (values) => {
      const visitor = await getAnalyticsRecord(subscriberId, customUrl.orbel)
      const outcome = outcomeOf(await send(values, visitor))
      if (outcome.kind === 'sent' && keepsAddress) setStartAddress(values.address)
      return outcome
    },
  })

  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <KorText text={AppStrings.appraisalRequest} style={styles.title} role="heading" />
        <TextView title={description} style={styles.text} />
      </View>
      {children}
      <EnquiryForm enquiry={enquiry} sendTitle={AppStrings.submit}>
        {!address && (
          <Controller
            control={enquiry.control}
            name="address"
            render={({ field, fieldState }) => (
              <View style={styles.addressField}>
                <KorText text={AppStrings.enterYourAddress} astrick style={styles.label} />
                <PropertySearchCard
                  {...enquiry.getReturnKey('address')}
                  ref={(handle) => field.ref(handle && { focus: handle.focusTextInput })}
                  placeholder={AppStrings.searchByYourAddress}
                  selectedSearchData={field.value}
                  onItemClick={field.onChange}
                />
                <Problem text={fieldState.error?.message} />
              </View>
            )}
          />
        )}
        <Controller
          control={enquiry.control}
          name="isPropertyOwner"
          render={({ field }) => <OwnerQuestion answer={field.value} onAnswer={field.onChange} />}
        />
        <PersonField enquiry={enquiry} name="firstName" />
        <PersonField enquiry={enquiry} name="lastName" />
        <PersonField enquiry={enquiry} name="email" />
        <PersonField enquiry={enquiry} name="phone" text={AppStrings.phoneNo} />
      </EnquiryForm>
      <UnsubscribeModal
        visible={enquiry.isSent}
        toggleModal={enquiry.hideThanks}
        title="Thank you for submitting an appraisal request"
        subTitle={sentText}
        hasConsent={enquiry.consent.showPreferenceCenterLink}
        buttonText={AppStrings.viewAppraisalRequests}
        selectedTab={appraisalTab}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: 24, padding: 16, paddingBottom: 0 },
  heading: { gap: 8 },
  title: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 20,
    lineHeight: 28,
    color: AppColors.blackShade1,
  },
  text: { lineHeight: 22, color: AppColors.darkColor },
  /** Its suggestions float over the fields below. */
  addressField: { zIndex: 1, gap: 8 },
  label: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 14, lineHeight: 20 },
})
