import { Fragment, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { IconName } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { SubmitButton } from '#/ui/controls/SubmitButton'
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
    <Fragment key={enquiry.round}>{children}</Fragment>
    <OptInDisclaimer showDisclaimer={enquiry.consent.showDisclaimer} style={styles.disclaimer} />
    <SubmitButton
      title={enquiry.isSending ? AppStrings.submittingEnquiry : sendTitle}
      iconName={sendIcon}
      isBusy={enquiry.isSending}
      onPress={enquiry.submit}
    />
  </View>
)

const styles = StyleSheet.create({
  form: { gap: 16 },
  disclaimer: { margin: 0, marginVertical: 8 },
})
