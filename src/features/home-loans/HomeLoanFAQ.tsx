import { StyleSheet, View } from 'react-native'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { FaqAccordion, type FaqItem } from '#/ui/sections/FaqAccordion'
import { IconHeading } from './IconHeading'

const { faqtext } = AppStrings
const heading = faqtext.charAt(0).toUpperCase() + faqtext.slice(1).toLowerCase()

export const HomeLoanFAQ = ({ questions }: { questions: readonly FaqItem[] }) => (
  <View style={styles.block}>
    <IconHeading iconName={iconConstants.messagechatsquare} text={heading} />
    <FaqAccordion
      questions={questions}
      expandedIconName={iconConstants.chevronup}
      collapsedIconName={iconConstants.chevrondown}
    />
  </View>
)

const styles = StyleSheet.create({ block: { gap: 8, paddingHorizontal: 16, paddingVertical: 24 } })
