import { Controller } from 'react-hook-form'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { z } from 'zod'
import type { EventDimensions } from '#/analytics/events'
import { getAnalyticsRecord, transformAnalyticsRecord } from '#/analytics/visitor-record'
import { EFindAgentEnquiryType } from '#/core'
import { officeDimensions } from '#/core/agents/agent-dimensions'
import type { AgentAgency } from '#/core/agents/records'
import { NavigationService } from '#/shell/navigation'
import { useAppSelector } from '#/shell/store'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Checkbox } from '#/ui/controls/Checkbox'
import { Problem } from '#/ui/controls/FormField'
import { SectionHeader } from '#/ui/sections/SectionHeader'
import { KorText } from '#/ui/text/KorText'
import { EnquiryField, PersonField } from '../fields/EnquiryField'
import { EnquiryForm } from '../fields/EnquiryForm'
import type { Person } from '../fields/person-rules'
import { UnsubscribeModal } from '../fields/UnsubscribeModal'
import { useEnquiry } from '../fields/use-enquiry'
import type { SendOutcome } from '../send-outcome'

type Values = Person & { enquiryType: string; message: string }

/** What an agent and an agency are told alike. */
export type EnquiryContent = Omit<Values, 'phone' | 'message'> & {
  phone?: string
  message?: string
  analytics?: object
}

type Props = {
  /** Names the sending in the error log. */
  eventName: string
  /** The page that the enquiry belongs to. */
  pageUrl: string
  /** Told to the tracker. */
  agency?: Partial<AgentAgency>
  send: (content: EnquiryContent, dimensions: EventDimensions) => Promise<SendOutcome>
  /** Who has the enquiry now. */
  addressee: string
  longestName?: number
  shouldNavigateBack?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

const enquiryTypes = [
  { label: 'Selling', value: EFindAgentEnquiryType.selling },
  { label: 'Buying', value: EFindAgentEnquiryType.buying },
  { label: 'Property management', value: EFindAgentEnquiryType.propertyManagement },
  { label: 'General enquiry', value: EFindAgentEnquiryType.generalEnquiry },
]

/** A question to an agent or an agency that is about no listing. */
export function GeneralEnquiry({
  eventName,
  pageUrl,
  agency,
  send,
  addressee,
  longestName,
  shouldNavigateBack = false,
  containerStyle,
}: Props) {
  const subscriberId = useAppSelector(({ login }) => login.profile.subscriberId)

  const enquiry = useEnquiry<Values>({
    eventName,
    logsRefusal: true,
    getRules: (person) =>
      z.object({
        ...person,
        enquiryType: z.string().min(1, AppStrings.requiredEnquiryType),
        message: z.string(),
      }),
    getStart: (person) => ({ ...person, enquiryType: '', message: '' }),
    fieldOrder: ['firstName', 'lastName', 'email', 'phone', 'message'],
    send: async (values) => {
      const visitor = await getAnalyticsRecord(subscriberId, pageUrl)
      const content = {
        firstName: values.firstName,
        lastName: values.lastName,
        phone: values.phone || undefined,
        email: values.email,
        enquiryType: values.enquiryType,
        message: values.message || undefined,
        analytics: transformAnalyticsRecord(visitor) ?? undefined,
      }
      return send(content, {
        ...officeDimensions(agency),
        name: `${values.firstName} ${values.lastName}`,
        phone: values.phone,
        email: values.email,
        message: values.message,
        checkBoxes: values.enquiryType,
        listingSource: agency?.listingSource,
        agencySource: agency?.agencySource,
      })
    },
  })

  const close = () => {
    enquiry.hideThanks()
    if (shouldNavigateBack) NavigationService.goBack()
  }

  return (
    <View style={[styles.block, containerStyle]}>
      <SectionHeader leftIconName={iconConstants.enquiry} titleText={AppStrings.sendAnEnquiry} />
      <EnquiryForm
        enquiry={enquiry}
        sendTitle={AppStrings.sendEnquiry}
        sendIcon={iconConstants.enquiry}
      >
        <PersonField enquiry={enquiry} name="firstName" maxLength={longestName} />
        <PersonField enquiry={enquiry} name="lastName" maxLength={longestName} />
        <PersonField enquiry={enquiry} name="email" />
        <PersonField enquiry={enquiry} name="phone" />
        <Controller
          control={enquiry.control}
          name="enquiryType"
          render={({ field, fieldState }) => (
            <View style={styles.types}>
              <KorText text={AppStrings.enquiryType} astrick style={styles.label} />
              {enquiryTypes.map(({ label, value }) => (
                <Checkbox
                  key={value}
                  label={label}
                  isChecked={value === field.value}
                  onChange={() => field.onChange(value)}
                />
              ))}
              <Problem text={fieldState.error?.message} />
            </View>
          )}
        />
        <EnquiryField
          enquiry={enquiry}
          name="message"
          text={AppStrings.message}
          placeholder={AppStrings.addMessagePlaceholder}
          multiline
          numberOfLines={6}
          placeHolderStyle={styles.message}
        />
      </EnquiryForm>
      <UnsubscribeModal
        visible={enquiry.isSent}
        toggleModal={close}
        subTitle={`Your enquiry has been sent to ${addressee || 'a local agency'}.`}
        hasConsent={enquiry.consent.showPreferenceCenterLink}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: 24, padding: 16, paddingTop: 24 },
  types: { gap: 14 },
  label: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 14, lineHeight: 20 },
  message: { height: 130, paddingRight: 10 },
})
