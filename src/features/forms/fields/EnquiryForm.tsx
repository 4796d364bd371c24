import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { IconName } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { SubmitButton } from '#/ui/controls/SubmitButton'
import { Inert } from '#/ui/overlays/Inert'
import { OptInDisclaimer } from '#/ui/text/OptInDisclaimer'
import type { Person } from './person-rules'
import type { Enquiry } from './use-enquiry'

type Props<Values extends Person> = {
  enquiry: Enquiry<Values>
  sendTitle: string
  sendIcon?: IconName
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Fields, and below them what the user agrees to by sending them. */
export const EnquiryForm = <Values extends Person>({
  enquiry,
  sendTitle,
  sendIcon,
  style,
  children,
}: Props<Values>) => (
  <View style={[styles.form, style]}>
    <EnquiryFields enquiry={enquiry}>
      {children}
      <OptInDisclaimer showDisclaimer={enquiry.consent.showDisclaimer} style={styles.disclaimer} />
    </EnquiryFields>
    <SubmitButton
      title={enquiry.isSending ? AppStrings.submittingEnquiry : sendTitle}
      iconName={sendIcon}
      isBusy={enquiry.isSending}
      onPress={enquiry.submit}
    />
  </View>
)

type FieldsProps<Values extends Person> = Pick<Props<Values>, 'enquiry' | 'children'>

/** Closed while they are sent: what is changed then would be gone with the thanks. */
export const EnquiryFields = <Values extends Person>({
  enquiry,
  children,
}: FieldsProps<Values>) => (
  <Inert key={enquiry.round} isInert={enquiry.isSending} style={styles.form}>
    {children}
  </Inert>
)

const styles = StyleSheet.create({
  form: { gap: 16 },
  disclaimer: { margin: 0, marginVertical: 8 },
})
