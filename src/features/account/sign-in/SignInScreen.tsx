import { zodResolver } from '@hookform/resolvers/zod'
import { useState } from 'react'
import { Controller, useForm } from 'react-hook-form'
import { Keyboard, StyleSheet } from 'react-native'
import { z } from 'zod'
import { logError } from '#/shell/error-log'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { AppColors } from '#/theme/colors'
import { REGEX } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { FormField } from '#/ui/controls/FormField'
import { SubmitButton } from '#/ui/controls/SubmitButton'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { KorText } from '#/ui/text/KorText'
import { signInClickwithEmail } from '../account-analytics'
import { otpSend } from '../session-actions'
import { SignInPage } from './SignInPage'

const schema = z.object({
  email: z.string().min(1, AppStrings.requiredEmail).regex(REGEX.EMAIL, AppStrings.invalidEmail),
})

/** Takes the e-mail address that a one-time code is to go to. */
export function SignInScreen() {
  const dispatch = useAppDispatch()
  const [isBusy, setIsBusy] = useState(false)
  const [hasBeenFocused, setHasBeenFocused] = useState(false)
  const { control, handleSubmit } = useForm({
    resolver: zodResolver(schema),
    defaultValues: { email: '' },
  })
  useStatusBarEffect(false)

  const submitForm = async ({ email }: { email: string }) => {
    if (Keyboard.isVisible()) Keyboard.dismiss()
    setIsBusy(true)
    const isHere = NavigationService.noteScreen()
    try {
      const request = dispatch(otpSend(email)).unwrap()
      signInClickwithEmail(AppStrings.requestOTP, email)
      const { success, message, isUserExists } = await request
      if (success) {
        handleToast(AppStrings.otpSent)
        const next = isUserExists ? RouteNames.otp : RouteNames.signInDetails
        if (isHere()) NavigationService.navigate(next, { email })
      } else {
        handleToast(message, false)
      }
    } catch (error) {
      logError({ error, eventName: '/SignInScreen/submitForm' })
    }
    setIsBusy(false)
  }
  const submit = handleSubmit(submitForm)

  return (
    <SignInPage heading={AppStrings.signInWithEmailHeading} isBusy={isBusy}>
      <Controller
        control={control}
        name="email"
        render={({ field, fieldState }) => (
          <FormField
            text={AppStrings.emailAddress}
            astrick
            placeholder="Enter your email address"
            value={field.value}
            onChangeText={field.onChange}
            onFocus={() => setHasBeenFocused(true)}
            onSubmitEditing={isBusy ? undefined : submit}
            isMarked={hasBeenFocused}
            problem={fieldState.error?.message}
            inputMode="email"
            autoComplete="email"
          />
        )}
      />
      <SubmitButton title={AppStrings.sendCode} isDisabled={isBusy} onPress={submit} />
      <KorText text={AppStrings.signInDetail} style={styles.detail} />
    </SignInPage>
  )
}

const styles = StyleSheet.create({
  detail: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'justify',
    color: AppColors.subTitleGray,
  },
})
