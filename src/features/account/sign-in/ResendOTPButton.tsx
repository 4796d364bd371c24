import { useEffect, useEffectEvent, useState } from 'react'
import { AppState, StyleSheet } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'

const WAIT = 60

type Props = {
  /** A wait runs, and the button with it counts down. */
  showTimer: boolean
  onTimerComplete: () => void
  onPressResendOtp: () => void
}

/** Sends the code once more, a minute after the last one at the earliest. */
export function ResendOTPButton({ showTimer, onTimerComplete, onPressResendOtp }: Props) {
  const [secondsLeft, setSecondsLeft] = useState(WAIT)

  const end = useEffectEvent(() => onTimerComplete())

  useEffect(() => {
    if (!showTimer) return
    let left = WAIT
    let last = Date.now()
    // Timers stand still in the background; the clock does not, but it may be set back.
    const count = (least: number) => {
      const now = Date.now()
      left -= Math.max(0, now - last) / 1000
      last = now
      const seconds = Math.round(left)
      if (seconds < least) end()
      else setSecondsLeft(seconds)
    }
    const timer = setInterval(() => count(1), 1000)
    const subscription = AppState.addEventListener('change', (state) => {
      // Nobody comes back to wait for one second.
      if (state === 'active') count(2)
    })
    return () => {
      clearInterval(timer)
      subscription.remove()
      setSecondsLeft(WAIT)
    }
  }, [showTimer])

  return (
    <Button
      buttonTitle={
        showTimer
          ? `${AppStrings.resendpasswordIn}${secondsLeft} second${secondsLeft === 1 ? '' : 's'}`
          : AppStrings.resendpassword
      }
      buttonTitleStyle={[styles.title, showTimer && styles.waiting]}
      containerStyle={styles.button}
      isDisabled={showTimer}
      onPress={onPressResendOtp}
    />
  )
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 8,
    borderColor: AppColors.grayShade1,
    backgroundColor: AppColors.white,
  },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 14, color: AppColors.blackColor },
  waiting: { color: AppColors.grayShade3 },
})
