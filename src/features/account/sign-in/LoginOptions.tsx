import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { Keyboard, ScrollView, StyleSheet, Text, View } from 'react-native'
import { removeBadgeCount } from '#/features/notifications/push-service'
import { onLink } from '#/platform/links'
import { navigateToAppStack } from '#/shell/session'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { ConstImages } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { ImageView } from '#/ui/pictures/ImageView'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { KorText } from '#/ui/text/KorText'
import { OptInDisclaimer } from '#/ui/text/OptInDisclaimer'
import { loginPageViewPost } from '../account-analytics'
import { setSocialLoginInProgress } from '../login-slice'
import { ForceUpdatePopUp } from './ForceUpdatePopUp'
import { AppleLogin, EmailLogin, GoogleLogin } from './LoginButtons'
import { handleDeepLinkUrl } from './social-sign-in'

export const EAuthMode = { JOIN: 'join', SIGN_IN: 'sign-in' } as const

/** The same ways in, whether the user has an account or not: the back end knows by the address. */
const modes = {
  [EAuthMode.SIGN_IN]: {
    heading: AppStrings.signInHeading,
    question: 'Don’t have an account? ',
    link: 'Create account',
    other: EAuthMode.JOIN,
  },
  [EAuthMode.JOIN]: {
    heading: AppStrings.createAccountHeading,
    question: 'Already have an account? ',
    link: 'Sign in',
    other: EAuthMode.SIGN_IN,
  },
}

/** The first screen for somebody signed out. It stays beneath the others until they are signed in. */
export function LoginOptions() {
  const [mode, setMode] = useState<keyof typeof modes>(EAuthMode.SIGN_IN)
  const isSocialLoginInProgress = useAppSelector(({ login }) => login.isSocialLoginInProgress)
  const isUpdateRequired = useAppSelector(({ login }) => login.isAppVersionIsNotUpdated)
  const { heading, question, link, other } = modes[mode]
  useStatusBarEffect(false)
  useReturningLinks()
  useEndOfSignIn()

  useEffect(() => {
    loginPageViewPost()
    removeBadgeCount()
  }, [])

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      bounces={false}
      showsVerticalScrollIndicator={false}
    >
      <View style={styles.header}>
        <ImageView
          imageSource={{ uri: ConstImages.zoduVodudLogo }}
          size="custom"
          style={styles.logo}
          resizeMode="contain"
          aria-label="Tarnwick"
        />
        <KorText text={heading} style={styles.heading} role="heading" />
      </View>
      <GoogleLogin isDisabled={isSocialLoginInProgress} />
      <AppleLogin isDisabled={isSocialLoginInProgress} />
      <EmailLogin isDisabled={isSocialLoginInProgress} />
      <Text style={styles.footer}>
        {question}
        <Text role="link" suppressHighlighting style={styles.link} onPress={() => setMode(other)}>
          {link}
        </Text>
      </Text>
      <OptInDisclaimer showDisclaimer />
      {isUpdateRequired && <ForceUpdatePopUp />}
    </ScrollView>
  )
}

/** Web pages of the site are opened by the app itself; every other link may end a social sign-in. */
function useReturningLinks() {
  const dispatch = useAppDispatch()
  useEffect(
    () =>
      onLink((url) => {
        if (!url.startsWith('https')) dispatch(handleDeepLinkUrl(url))
      }),
    [dispatch],
  )
}

/** Shows the app as soon as there is a session, whichever screen above has brought it. */
function useEndOfSignIn() {
  const dispatch = useAppDispatch()
  const queries = useQueryClient()
  const token = useAppSelector(({ login }) => login.profile.token)

  useEffect(() => {
    if (!token) return
    queries.clear()
    dispatch(setSocialLoginInProgress(false))
    if (Keyboard.isVisible()) Keyboard.dismiss()
    navigateToAppStack()
  }, [token, queries, dispatch])
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  content: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 24 },
  header: { alignItems: 'center', gap: 24, marginBottom: 8 },
  logo: { width: 121, height: 40 },
  heading: {
    fontFamily: FONT_FAMILY.SANS_BOLD,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
    color: AppColors.blackShade1,
  },
  footer: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 16,
    textAlign: 'center',
    color: AppColors.subTitleGray,
  },
  link: { color: AppColors.primary },
})
