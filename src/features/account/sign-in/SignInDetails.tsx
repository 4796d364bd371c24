import { zodResolver } from '@hookform/resolvers/zod'
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { Controller, useForm } from 'react-hook-form'
import { Keyboard, StyleSheet, View } from 'react-native'
import { z } from 'zod'
import { NavigationService } from '#/shell/navigation'
import { RouteNames, type Routes } from '#/shell/routes'
import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'
import { FormField, Problem } from '#/ui/controls/FormField'
import { SubmitButton } from '#/ui/controls/SubmitButton'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { OptInDisclaimer } from '#/ui/text/OptInDisclaimer'
import { useCheckCode } from './check-code'
import { EditEmail } from './EditEmail'
import { OTPInput } from './OTPInput'
import { emptyCode, transformOTP } from './one-time-code'
import { ResendOTPButton } from './ResendOTPButton'
import { useResend } from './resend-code'
import { SignInPage } from './SignInPage'

const name = (label: string, whenEmpty: string) =>
  z
    .string()
    .min(1, whenEmpty)
    .min(3, `${label} should have a minimum of 3 characters`)
    .max(40, `${label} should have a maximum of 40 characters`)

const schema = z.object({
  firstName: name('First name', AppStrings.requiredFirstName),
  lastName: name('Last name', AppStrings.requiredLastName),
  otp: z
    .array(z.string())
    .refine(
      (cells) => cells.length === emptyCode.length && cells.every((cell) => /^\d$/.test(cell)),
      AppStrings.otpInvalid,
    ),
})
type Details = z.infer<typeof schema>

const names = [
  { field: 'firstName', placeholder: 'Enter your first name*', autoComplete: 'given-name' },
  { field: 'lastName', placeholder: 'Enter your last name*', autoComplete: 'family-name' },
] as const

type Props = NativeStackScreenProps<Routes, typeof RouteNames.signInDetails>

/** Takes the name and the code of somebody without an account, who gets one with them. */
export function SignInDetails({ route }: Props) {
  const { email } = route.params
  const checkCode = useCheckCode()
  const [isBusy, setIsBusy] = useState(false)
  const [marked, setMarked] = useState<keyof Details>()
  const { isWaiting, endWait, resend } = useResend(email)
  const { control, handleSubmit, setValue, formState } = useForm({
    resolver: zodResolver(schema),
    defaultValues: { firstName: '', lastName: '', otp: [...emptyCode] },
    shouldFocusError: false,
  })
  useStatusBarEffect(false)

  const saveChanges = async ({ otp, firstName, lastName }: Details) => {
    if (Keyboard.isVisible()) Keyboard.dismiss()
    setIsBusy(true)
    const answer = await checkCode({
      transformedOTP: transformOTP(otp),
      email,
      firstName,
      lastName,
    })
    if (!answer?.success) handleToast(answer?.message, false)
    if (answer?.needsNewCode) {
      setValue('otp', [...emptyCode])
      endWait()
    }
    setIsBusy(false)
  }

  const sendAgain = () => {
    setMarked(undefined)
    setValue('otp', [...emptyCode], { shouldValidate: formState.isSubmitted })
    resend()
  }

  return (
    <SignInPage heading={AppStrings.signindetails} isBusy={isBusy}>
      {names.map(({ field: key, placeholder, autoComplete }) => (
        <Controller
          key={key}
          control={control}
          name={key}
          render={({ field, fieldState }) => (
            <FormField
              placeholder={placeholder}
              value={field.value}
              onChangeText={field.onChange}
              onFocus={() => setMarked(key)}
              isMarked={marked === key}
              problem={fieldState.error?.message}
              autoComplete={autoComplete}
              autoFocus={key === 'firstName'}
            />
          )}
        />
      ))}
      <EditEmail email={email} onPressEdit={() => NavigationService.navigate(RouteNames.signIn)} />
      <Controller
        control={control}
        name="otp"
        render={({ field, fieldState }) => (
          <View style={styles.code}>
            <OTPInput
              length={4}
              value={field.value}
              onChange={field.onChange}
              onFocus={() => setMarked('otp')}
            />
            <Problem text={fieldState.error?.message} />
          </View>
        )}
      />
      <OptInDisclaimer showDisclaimer />
      <SubmitButton title={AppStrings.continue} onPress={handleSubmit(saveChanges)} />
      <ResendOTPButton
        showTimer={isWaiting}
        onTimerComplete={endWait}
        onPressResendOtp={sendAgain}
      />
    </SignInPage>
  )
}

const styles = StyleSheet.create({ code: { gap: 6 } })
