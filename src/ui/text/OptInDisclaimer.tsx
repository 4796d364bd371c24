import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { WebLinks } from '#/theme/web-links'

type Props = {
  /** The full consent sentence instead of the short privacy line. */
  showDisclaimer?: boolean
  style?: StyleProp<ViewStyle>
  /** Called once a link has opened its page. */
  onPress?: () => void
}

export function OptInDisclaimer({ showDisclaimer = false, style, onPress }: Props) {
  const open = (url: string) => {
    NavigationService.navigate(RouteNames.commonWebView, { url })
    onPress?.()
  }
  const openTerms = () => open(WebLinks.termsOfUseLink)
  const openPrivacyPolicy = () => open(WebLinks.privacyPolicyLink)

  return (
    <View style={[styles.container, style]}>
      {showDisclaimer ? (
        <Text style={styles.bottomText}>
          I accept the <Link title="Terms and Conditions" onPress={openTerms} /> and agree to have
          my personal information collected and used by the Halvo in accordance with its{' '}
          <Link title="Privacy Policy" onPress={openPrivacyPolicy} />, which may include sharing my
          data with Halvo’s partners for marketing purposes.
        </Text>
      ) : (
        <Text style={styles.bottomText}>
          Halvo <Link title="Privacy Policy." onPress={openPrivacyPolicy} />
        </Text>
      )}
    </View>
  )
}

function Link({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Text role="link" onPress={onPress} suppressHighlighting style={styles.bottomPrivacyText}>
      {title}
    </Text>
  )
}

const styles = StyleSheet.create({
  container: { margin: 20 },
  bottomText: {
    fontSize: 14,
    lineHeight: 18,
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    color: AppColors.blackColor,
    textAlign: 'center',
  },
  bottomPrivacyText: {
    fontSize: 14,
    lineHeight: 18,
    fontFamily: FONT_FAMILY.GOLOS_MEDIUM,
    color: AppColors.primary,
    textAlign: 'center',
  },
})
