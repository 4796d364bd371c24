import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useRef, useState } from 'react'
import { NavigationService } from '#/shell/navigation'
import { RouteNames, type Routes } from '#/shell/routes'
import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'
import { SubmitButton } from '#/ui/controls/SubmitButton'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { OptInDisclaimer } from '#/ui/text/OptInDisclaimer'
import { useCheckCode } from './check-code'
import { EditEmail } from './EditEmail'
import { OTPInput, type OTPInputHandle } from './OTPInput'
import { emptyCode, transformOTP, validateOTP } from './one-time-code'
import { ResendOTPButton } from './ResendOTPButton'
import { useResend } from './resend-code'
import { SignInPage } from './SignInPage'

/** The longest that the busy sign covers the screen, however long the answer takes. */
const BUSY_TIME = 500

type Props = NativeStackScreenProps<Routes, typeof RouteNames.otp>

/** Takes the code of a user with an account; the fourth digit sends it. */
export function OTPScreen({ route }: Props) {
  const { email } = route.params
  const checkCode = useCheckCode()
  const input = useRef<OTPInputHandle>(null)
  const [code, setCode] = useState(emptyCode)
  const typed = useRef(code)
  const [canContinue, setCanContinue] = useState(false)
  const [isBusy, setIsBusy] = useState(false)
  const { isWaiting, endWait, resend } = useResend(email)
  useStatusBarEffect(false)

  const submit = async (cells: readonly string[]) => {
    if (!validateOTP(cells)) return
    setIsBusy(true)
    setCanContinue(false)
    setTimeout(() => setIsBusy(false), BUSY_TIME)
    const answer = await checkCode({
      transformedOTP: transformOTP(cells),
      email,
      isUserExists: true,
    })
    setIsBusy(false)
    if (answer?.success) return
    handleToast(answer?.message, false)
    if (answer?.needsNewCode) endWait()
    setCanContinue(true)
    // Another code may have been begun meanwhile.
    if (typed.current === cells) input.current?.clearAllInputs()
  }

  const change = (cells: string[]) => {
    typed.current = cells
    setCode(cells)
    setCanContinue(validateOTP(cells))
    submit(cells)
  }

  const sendAgain = () => {
    input.current?.clearAllInputs()
    resend()
  }

  return (
    <SignInPage heading={AppStrings.verificationCode} isBusy={isBusy}>
      <EditEmail email={email} onPressEdit={() => NavigationService.navigate(RouteNames.signIn)} />
      <OTPInput ref={input} length={4} value={code} onChange={change} autoFocus />
      <OptInDisclaimer showDisclaimer />
      <SubmitButton
        title={AppStrings.continue}
        isDisabled={!canContinue}
        onPress={() => submit(code)}
      />
      <ResendOTPButton
        showTimer={isWaiting}
        onTimerComplete={endWait}
        onPressResendOtp={sendAgain}
      />
    </SignInPage>
  )
}
