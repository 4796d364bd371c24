import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { AppColors } from '#/theme/colors'

type Props = {
  /** What a screen reader calls the slider, and what it says of its value. */
  label: string
  valueText: string
  value: number
  min?: number
  max?: number
  step: number
  /** Hears every step that the thumb passes. */
  onChange: (value: number) => void
  isDisabled?: boolean
}

/**
 * A thumb on a track. It follows the finger by itself, and rests where the value puts it: what the
 * owner makes of a step can lie a little beside it.
 */
export function ValueSlider({
  label,
  valueText,
  value,
  min = 0,
  max = 100,
  step,
  onChange,
  isDisabled = false,
}: Props) {
  const share = Math.min(1, Math.max(0, (value - min) / (max - min)))
  const place = useSharedValue(share)
  const width = useSharedValue(0)
  const touchX = useSharedValue(0)
  /** How far from the middle of the thumb the finger holds it. */
  const offset = useSharedValue(0)
  const [isMoving, setIsMoving] = useState(false)

  useEffect(() => {
    if (!isMoving) place.set(withTiming(share, { duration: 150 }))
  }, [share, isMoving, place])

  const move = (target: number) => {
    const next = Math.min(max, Math.max(min, target))
    if (next !== value) onChange(Number(next.toFixed(4)))
  }

  const follow = (x: number) => {
    'worklet'
    const steps = (max - min) / step
    const last = Math.round(place.get() * steps)
    place.set(Math.min(1, Math.max(0, (x - offset.get()) / width.get())))
    const reached = Math.round(place.get() * steps)
    if (reached !== last) scheduleOnRN(move, min + reached * step)
  }

  const middle = thumbSize / 2

  const drag = Gesture.Pan()
    .enabled(!isDisabled)
    // A finger that goes up or down scrolls the page instead.
    .activeOffsetX([-4, 4])
    .failOffsetY([-12, 12])
    .onBegin(({ x }) => touchX.set(x - middle))
    .onStart(({ x }) => {
      const distance = touchX.get() - place.get() * width.get()
      offset.set(Math.abs(distance) <= thumbSize ? distance : 0)
      scheduleOnRN(setIsMoving, true)
      follow(x - middle)
    })
    .onUpdate(({ x }) => follow(x - middle))
    .onEnd(() => scheduleOnRN(setIsMoving, false))

  const tap = Gesture.Tap()
    .enabled(!isDisabled)
    .onEnd(({ x }) => {
      offset.set(0)
      follow(x - middle)
    })

  const thumbPlace = useAnimatedStyle(() => ({
    transform: [{ translateX: place.get() * width.get() }],
  }))
  const filled = useAnimatedStyle(() => ({ width: middle + place.get() * width.get() }))

  const keySteps: Partial<Record<string, number>> = {
    ArrowLeft: value - step,
    ArrowDown: value - step,
    ArrowRight: value + step,
    ArrowUp: value + step,
    Home: min,
    End: max,
  }
  const keyboard = {
    tabIndex: isDisabled ? undefined : (0 as const),
    onKeyDown: (event: { nativeEvent: { key: string }; preventDefault: () => void }) => {
      const target = keySteps[event.nativeEvent.key]
      if (target === undefined || isDisabled) return
      event.preventDefault()
      move(target)
    },
  }

  return (
    // On Android a modal has gestures only if they are rooted inside it.
    <GestureHandlerRootView style={[styles.slider, isDisabled && styles.disabled]}>
      <GestureDetector gesture={Gesture.Exclusive(drag, tap)} touchAction="pan-y">
        <View
          style={styles.touchArea}
          onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width - thumbSize)}
          collapsable={false}
        >
          <View style={[styles.bar, styles.track]} />
          <Animated.View style={[styles.bar, styles.filled, filled]} />
          <Animated.View
            {...keyboard}
            style={[styles.thumb, thumbPlace]}
            accessible
            // iPhones know no role "slider": nothing could be adjusted by a swipe.
            accessibilityRole="adjustable"
            aria-label={label}
            aria-valuemin={min}
            aria-valuemax={max}
            aria-valuenow={value}
            aria-valuetext={valueText}
            aria-disabled={isDisabled}
            accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
            onAccessibilityAction={({ nativeEvent }) =>
              move(value + (nativeEvent.actionName === 'increment' ? step : -step))
            }
          />
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  )
}

const thumbSize = 26
const trackHeight = 10

const styles = StyleSheet.create({
  slider: { height: 44 },
  disabled: { opacity: 0.4 },
  touchArea: { flex: 1, justifyContent: 'center' },
  bar: { position: 'absolute', left: 0, height: trackHeight, borderRadius: trackHeight / 2 },
  track: { right: 0, backgroundColor: AppColors.bubbles },
  filled: { backgroundColor: AppColors.primary },
  thumb: {
    position: 'absolute',
    left: 0,
    width: thumbSize,
    height: thumbSize,
    borderWidth: 3,
    borderRadius: thumbSize / 2,
    borderColor: AppColors.white,
    backgroundColor: AppColors.primary,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
})
