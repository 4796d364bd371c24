import { useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { KorText } from '#/ui/text/KorText'
import { getPositions, getShortPrice, type PriceRange } from './price-filter'
import { THUMB_SIZE, type Thumb, type ThumbPlaces, useThumbGesture } from './thumb-gesture'

type Props = {
  /** What the positions of the slider stand for, rising. */
  stepArray: readonly number[]
  prices: PriceRange
  /** Hears every step that a thumb passes. */
  onValueChanged: (lower: number, upper: number) => void
  onSliderTouchEnd?: (lower: number, upper: number) => void
  /** What a screen reader says for a thumb at its own end, where that stands for no limit. */
  boundText?: string
  sliderStyle?: StyleProp<ViewStyle>
}

export function StepArraySlider({
  stepArray,
  prices,
  onValueChanged,
  onSliderTouchEnd,
  boundText,
  sliderStyle,
}: Props) {
  const last = stepArray.length - 1
  const [held, setHeld] = useState({ low: 0, high: last, lower: 0, upper: 0, source: '' })
  const [moving, setMoving] = useState<Thumb>()

  const source = [...stepArray, prices.priceFrom, prices.priceTo].join()
  if (source !== held.source) {
    setHeld({
      ...getPositions(stepArray, prices),
      // A price between two steps stays what it is until its own thumb moves.
      lower: prices.priceFrom || (stepArray[0] ?? 0),
      upper: prices.priceTo || (stepArray[last] ?? 0),
      source,
    })
  }
  const { low, high, lower, upper } = held

  /** The steps can change while a thumb rests under the finger, but not what it was put on. */
  const chosen = useRef<[lower: number, upper: number]>(undefined)

  const move = (thumb: Thumb, position: number) => {
    const price = stepArray[position] ?? 0
    const [from, to] =
      thumb === 'low' ? [price, Math.max(price, upper)] : [Math.min(lower, price), price]
    setHeld((current) => ({ ...current, [thumb]: position, lower: from, upper: to }))
    chosen.current = [from, to]
    onValueChanged(from, to)
  }

  const lift = () => {
    setMoving(undefined)
    onSliderTouchEnd?.(...(chosen.current ?? [lower, upper]))
    chosen.current = undefined
  }

  const { gesture, places, measure } = useThumbGesture({
    last,
    low,
    high,
    isMoving: moving !== undefined,
    onGrab: setMoving,
    onMove: move,
    onLift: lift,
  })

  const thumbProps = (thumb: Thumb, label: string, least: number, most: number) => ({
    places,
    thumb,
    label,
    least,
    most,
    position: held[thumb],
    price: getShortPrice(stepArray[held[thumb]] ?? 0),
    spokenPrice: held[thumb] === (thumb === 'low' ? 0 : last) ? boundText : undefined,
    isMoving: moving === thumb,
    onStep: (position: number) => {
      const target = Math.min(most, Math.max(least, position))
      if (target === held[thumb]) return
      move(thumb, target)
      lift()
    },
  })

  return (
    // On Android a modal has gestures only if they are rooted inside it.
    <GestureHandlerRootView style={[styles.slider, sliderStyle]}>
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <View style={styles.touchArea} onLayout={measure} collapsable={false}>
          <View style={[styles.bar, styles.rail]} />
          <RailSelected places={places} />
          <SliderThumb {...thumbProps('low', `${AppStrings.minLabel} price`, 0, high)} />
          <SliderThumb {...thumbProps('high', `${AppStrings.maxLabel} price`, low, last)} />
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  )
}

/** The stretch between the thumbs. */
function RailSelected({ places }: { places: ThumbPlaces }) {
  const { low, high, width } = places
  const stretch = useAnimatedStyle(() => ({
    left: THUMB_SIZE / 2 + low.get() * width.get(),
    width: (high.get() - low.get()) * width.get(),
  }))
  return <Animated.View style={[styles.bar, styles.railSelected, stretch]} />
}

type ThumbProps = {
  places: ThumbPlaces
  thumb: Thumb
  label: string
  /** The positions that the thumb can take. */
  least: number
  most: number
  position: number
  price: string
  spokenPrice?: string
  isMoving: boolean
  onStep: (position: number) => void
}

/** Takes the arrow keys and a screen reader's swipes as well. */
function SliderThumb({
  places,
  thumb,
  label,
  least,
  most,
  position,
  price,
  spokenPrice = price,
  isMoving,
  onStep,
}: ThumbProps) {
  const place = places[thumb]
  const shift = useAnimatedStyle(() => ({
    transform: [{ translateX: place.get() * places.width.get() }],
  }))

  const keySteps: Partial<Record<string, number>> = {
    ArrowLeft: position - 1,
    ArrowDown: position - 1,
    ArrowRight: position + 1,
    ArrowUp: position + 1,
    Home: least,
    End: most,
  }
  const keyboard = {
    tabIndex: 0 as const,
    onKeyDown: (event: { nativeEvent: { key: string }; preventDefault: () => void }) => {
      const target = keySteps[event.nativeEvent.key]
      if (target === undefined) return
      event.preventDefault()
      onStep(target)
    },
  }

  return (
    <Animated.View
      {...keyboard}
      style={[styles.thumb, shift]}
      accessible
      // iPhones know no role "slider": nothing could be adjusted by a swipe.
      accessibilityRole="adjustable"
      aria-label={label}
      aria-valuemin={least}
      aria-valuemax={most}
      aria-valuenow={position}
      aria-valuetext={spokenPrice}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        onStep(position + (nativeEvent.actionName === 'increment' ? 1 : -1))
      }
    >
      {isMoving && <Label text={price} />}
    </Animated.View>
  )
}

const Label = ({ text }: { text: string }) => (
  <View style={styles.labelPlace} pointerEvents="none">
    <KorText text={text} containerStyle={styles.label} style={styles.labelText} numberOfLines={1} />
    <View style={styles.notch} />
  </View>
)

const LABEL_WIDTH = 88

const styles = StyleSheet.create({
  slider: { height: 44 },
  touchArea: { flex: 1, justifyContent: 'center' },
  bar: { position: 'absolute', height: 4, borderRadius: 2 },
  rail: {
    left: THUMB_SIZE / 2,
    right: THUMB_SIZE / 2,
    backgroundColor: AppColors.grayShade2,
  },
  railSelected: { backgroundColor: AppColors.primary },
  thumb: {
    position: 'absolute',
    left: 0,
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    borderWidth: 3,
    borderColor: AppColors.primary,
    backgroundColor: AppColors.white,
  },
  labelPlace: {
    position: 'absolute',
    bottom: THUMB_SIZE,
    left: (THUMB_SIZE - LABEL_WIDTH) / 2 - 3,
    width: LABEL_WIDTH,
    alignItems: 'center',
  },
  label: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 6,
    backgroundColor: AppColors.primary,
  },
  labelText: { fontSize: 14, lineHeight: 18, color: AppColors.white },
  notch: {
    borderTopWidth: 6,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderColor: AppColors.transparent,
    borderTopColor: AppColors.primary,
  },
})
