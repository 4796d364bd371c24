import { useEffect } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { Gesture } from 'react-native-gesture-handler'
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import type { SliderPositions } from './price-filter'

export const THUMB_SIZE = 26

export type Thumb = keyof SliderPositions

/** Where each thumb is, from 0 to 1, and how far it can go. */
export type ThumbPlaces = Record<Thumb | 'width', SharedValue<number>>

type Input = SliderPositions & {
  last: number
  isMoving: boolean
  onGrab: (thumb: Thumb) => void
  onMove: (thumb: Thumb, position: number) => void
  onLift: () => void
}

/**
 * Moves two thumbs with the finger, on the interface thread alone; its owner hears of whole steps,
 * on which the thumbs settle in the end.
 */
export function useThumbGesture({ last, low, high, isMoving, onGrab, onMove, onLift }: Input) {
  const lowPlace = useSharedValue(low / last)
  const highPlace = useSharedValue(high / last)
  const width = useSharedValue(0)
  const touchX = useSharedValue(0)
  /** What is held, and how far from the middle of the thumb. */
  const held = useSharedValue({ thumb: 'low' as Thumb, offset: 0, position: 0 })

  useEffect(() => {
    if (isMoving) return
    lowPlace.set(withTiming(low / last, { duration: 150 }))
    highPlace.set(withTiming(high / last, { duration: 150 }))
  }, [low, high, last, isMoving, lowPlace, highPlace])

  /** Takes the nearer thumb; of two that lie together the one that can go that way. */
  const grab = (x: number, isLeftwards: boolean) => {
    'worklet'
    const toLow = x - lowPlace.get() * width.get()
    const toHigh = x - highPlace.get() * width.get()
    const isLow =
      Math.abs(toLow) === Math.abs(toHigh) ? isLeftwards : Math.abs(toLow) < Math.abs(toHigh)
    const distance = isLow ? toLow : toHigh
    held.set({
      thumb: isLow ? 'low' : 'high',
      offset: Math.abs(distance) <= THUMB_SIZE ? distance : 0,
      position: Math.round((isLow ? lowPlace : highPlace).get() * last),
    })
    scheduleOnRN(onGrab, held.get().thumb)
  }

  const follow = (x: number) => {
    'worklet'
    const { thumb, offset, position } = held.get()
    const place = (x - offset) / width.get()
    const allowed =
      thumb === 'low'
        ? Math.min(highPlace.get(), Math.max(0, place))
        : Math.max(lowPlace.get(), Math.min(1, place))
    if (thumb === 'low') lowPlace.set(allowed)
    else highPlace.set(allowed)

    const reached = Math.round(allowed * last)
    if (reached === position) return
    held.set({ thumb, offset, position: reached })
    scheduleOnRN(onMove, thumb, reached)
  }

  const lift = () => {
    'worklet'
    scheduleOnRN(onLift)
  }

  const middle = THUMB_SIZE / 2

  const drag = Gesture.Pan()
    // A finger that goes up or down scrolls the page instead.
    .activeOffsetX([-4, 4])
    .failOffsetY([-12, 12])
    .onBegin(({ x }) => touchX.set(x - middle))
    .onStart(({ x }) => {
      grab(touchX.get(), x - middle < touchX.get())
      follow(x - middle)
    })
    .onUpdate(({ x }) => follow(x - middle))
    .onEnd(lift)

  const tap = Gesture.Tap().onEnd(({ x }) => {
    grab(x - middle, x - middle < lowPlace.get() * width.get())
    follow(x - middle)
    lift()
  })

  return {
    gesture: Gesture.Exclusive(drag, tap),
    places: { low: lowPlace, high: highPlace, width },
    measure: ({ nativeEvent }: LayoutChangeEvent) =>
      width.set(nativeEvent.layout.width - THUMB_SIZE),
  }
}
