import { useEffect, useRef } from 'react'
import { useAppDispatch } from '#/shell/store'
import { otpVerify } from '../session-actions'

/** Checks a code. Who goes back meanwhile, to correct the address, is not signed in with this one. */
export function useCheckCode() {
  const dispatch = useAppDispatch()
  const running = useRef<{ abort: () => void }>(undefined)
  useEffect(() => () => running.current?.abort(), [])

  return async (code: Parameters<typeof otpVerify>[0]) => {
    const check = dispatch(otpVerify(code))
    running.current = check
    const result = await check
    return otpVerify.fulfilled.match(result) ? result.payload : undefined
  }
}
