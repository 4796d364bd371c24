import { useEffect, useEffectEvent } from 'react'
import { Pressable } from 'react-native'
import Animated, { FadeInUp, FadeOutUp, LinearTransition } from 'react-native-reanimated'
import type { Toast } from '#/shell/toasts'
import { ToastMessage } from './ToastMessage'

const shownFor = 3000

/** Goes by itself after a while, and at once when pressed. */
export function PassingToast({ toast, onEnd }: { toast: Toast; onEnd: () => void }) {
  const end = useEffectEvent(onEnd)

  useEffect(() => {
    const timer = setTimeout(() => end(), shownFor)
    return () => clearTimeout(timer)
  }, [])

  return (
    <Animated.View entering={FadeInUp} exiting={FadeOutUp} layout={LinearTransition}>
      <Pressable onPress={onEnd} aria-label={toast.message}>
        <ToastMessage {...toast} />
      </Pressable>
    </Animated.View>
  )
}
