import { useState } from 'react'
import { useAppDispatch } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'
import { otpSend } from '../session-actions'

/** Sends another code and waits a minute again, whatever the answer. A code has just gone out. */
export function useResend(email: string) {
  const dispatch = useAppDispatch()
  const [isWaiting, setIsWaiting] = useState(true)

  const resend = async () => {
    setIsWaiting(true)
    const { success, message } = await dispatch(otpSend(email)).unwrap()
    handleToast(success ? AppStrings.otpSent : message, success)
  }

  return { isWaiting, endWait: () => setIsWaiting(false), resend }
}
