import { StyleSheet, Text, View } from 'react-native'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { SubmitButton } from '#/ui/controls/SubmitButton'
import { NativeModalView } from '#/ui/overlays/NativeModalView'
import { Icon } from '#/ui/pictures/Icon'
import { KorText } from '#/ui/text/KorText'
import { TextView } from '#/ui/text/TextView'

type Props = {
  visible: boolean
  /** Hides the dialog. */
  toggleModal: () => void
  title?: string
  subTitle: string
  /** Whether to lead to the user's marketing preferences. */
  hasConsent: boolean
  /** Whether the button leads to the user's enquiries; one with a text of its own always does. */
  isEnquireAndOffers?: boolean
  buttonText?: string
  /** Of the user's enquiries. */
  selectedTab?: number
  /** Runs after `toggleModal` when the dialog leads to another screen. */
  onSubmit?: () => void
}

/** Thanks the user once a form has been sent, and its page is on show. */
export function UnsubscribeModal({
  visible,
  toggleModal,
  title,
  subTitle,
  hasConsent,
  isEnquireAndOffers = false,
  buttonText,
  selectedTab,
  onSubmit,
}: Props) {
  const leave = () => {
    toggleModal()
    onSubmit?.()
  }

  const openEnquiries = () => {
    leave()
    NavigationService.navigate(RouteNames.enquireAndOffers, {
      selectedTab: selectedTab || (buttonText ? 1 : 0),
    })
  }

  const openPreferences = () => {
    leave()
    NavigationService.navigate(RouteNames.accountSetting)
  }

  return (
    <NativeModalView visible={visible} onRequestClose={toggleModal}>
      <View style={styles.card}>
        <View style={styles.top}>
          <KorText
            text={title || AppStrings.thankYouForYourEnquiry}
            containerStyle={styles.titleSpace}
            style={styles.title}
            role="heading"
          />
          <Icon
            iconName={iconConstants.crossIcon}
            size={24}
            isDisabled={false}
            onPress={toggleModal}
            aria-label={AppStrings.close}
          />
        </View>
        <TextView title={subTitle} style={styles.text} />
        {hasConsent && (
          <Text style={styles.text}>
            <Text role="link" suppressHighlighting style={styles.link} onPress={openPreferences}>
              Click here
            </Text>{' '}
            to manage your marketing preferences.
          </Text>
        )}
        {buttonText || isEnquireAndOffers ? (
          <SubmitButton
            title={buttonText || AppStrings.viewPropertyEnquiries}
            onPress={openEnquiries}
          />
        ) : (
          <SubmitButton title={AppStrings.close} onPress={toggleModal} />
        )}
      </View>
    </NativeModalView>
  )
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    gap: 16,
    margin: 24,
    padding: 20,
    borderRadius: 12,
    backgroundColor: AppColors.white,
  },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  titleSpace: { flex: 1 },
  title: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 18,
    lineHeight: 24,
    color: AppColors.blackShade1,
  },
  text: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    lineHeight: 22,
    color: AppColors.darkColor,
  },
  link: { color: AppColors.primary, textDecorationLine: 'underline' },
})
