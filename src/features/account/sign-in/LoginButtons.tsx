import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { signInClickwithEmail } from '../account-analytics'
import { setSocialType } from '../login-slice'
import { onLoginWithSocial, socialSignInTypes } from './social-sign-in'

type Props = { isDisabled?: boolean }

export function GoogleLogin({ isDisabled }: Props) {
  const dispatch = useAppDispatch()
  return (
    <LoginButton
      buttonTitle={AppStrings.googleText}
      leftIconName={iconConstants.google}
      leftIconViewBox="0 -2 24 24"
      isDisabled={isDisabled}
      onPress={() => dispatch(onLoginWithSocial({ socialType: socialSignInTypes.google }))}
    />
  )
}

export function AppleLogin({ isDisabled }: Props) {
  const dispatch = useAppDispatch()
  return (
    <LoginButton
      buttonTitle={AppStrings.appleText}
      leftIconName={iconConstants.loginApple}
      leftIconViewBox="0 0 24 24"
      isDisabled={isDisabled}
      onPress={() => dispatch(onLoginWithSocial({ socialType: socialSignInTypes.apple }))}
    />
  )
}

export function EmailLogin({ isDisabled }: Props) {
  const dispatch = useAppDispatch()
  return (
    <LoginButton
      buttonTitle={AppStrings.emailText}
      buttonTitleStyle={styles.emailTitle}
      containerStyle={styles.email}
      leftIconName={iconConstants.agentEmail}
      leftIconColor={AppColors.white}
      leftIconViewBox="0 -2 24 24"
      isDisabled={isDisabled}
      onPress={() => {
        // Else a social sign-in tried before would stand in the records of this one.
        dispatch(setSocialType(''))
        NavigationService.navigate(RouteNames.signIn)
        signInClickwithEmail(AppStrings.signInClick)
      }}
    />
  )
}

const LoginButton = ({
  buttonTitleStyle,
  containerStyle,
  ...button
}: ComponentProps<typeof Button>) => (
  <Button
    {...button}
    leftIconSize={24}
    leftIconStyle={styles.icon}
    buttonTitleStyle={[styles.title, buttonTitleStyle]}
    containerStyle={[styles.button, containerStyle, button.isDisabled && styles.disabled]}
  />
)

const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    minHeight: 48,
    borderColor: AppColors.blackShade1,
    backgroundColor: AppColors.white,
  },
  /** All icons stand in one column, and the titles in the middle. */
  icon: { position: 'absolute', left: 16 },
  title: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16, color: AppColors.matteBlack },
  email: { borderColor: AppColors.primary, backgroundColor: AppColors.primary },
  emailTitle: { color: AppColors.white },
  disabled: { opacity: 0.5 },
})
