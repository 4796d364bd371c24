import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated'
import { Circle, G, Path, Svg } from 'react-native-svg'
import { useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'

type Props = { tabColor: string; size: number; viewBox: string }

/** The bell of the tab bar. It rings and carries a dot while there is something new. */
export function AnimatedNotificationIcon({ tabColor, size, viewBox }: Props) {
  const hasNotification = useAppSelector((state) => state.notification?.hasNotification ?? false)
  const navigation = useNavigation()
  const scale = useSharedValue(1)
  const rotation = useSharedValue(0)
  const dotOpacity = useSharedValue(hidden)

  useEffect(() => {
    const bell = { scale, rotation, dotOpacity }
    if (!hasNotification) return rest(bell)
    ring(bell)

    // The tab's own screen gains focus with each switch of tabs; the one around the tabs does not.
    const screen = navigation.getParent()
    let timer: ReturnType<typeof setTimeout> | undefined
    const stop = () => clearTimeout(timer)
    const stopFocus = screen?.addListener('focus', () => {
      timer = setTimeout(() => ring(bell), 100)
    })
    const stopBlur = screen?.addListener('blur', stop)
    return () => {
      stop()
      stopFocus?.()
      stopBlur?.()
    }
  }, [hasNotification, navigation, scale, rotation, dotOpacity])

  const bellStyle = useAnimatedStyle(() => ({
    transform: [{ scale: scale.get() }, { rotate: `${rotation.get()}rad` }],
  }))
  const dotStyle = useAnimatedStyle(() => ({ opacity: dotOpacity.get() }))

  return (
    <Animated.View style={bellStyle}>
      <Svg width={size} height={size} viewBox={viewBox} fill="none">
        <G stroke={tabColor} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round">
          <Path d="M10.268 21a2 2 0 0 0 3.464 0" />
          <Path d="M3.262 15.326A1 1 0 0 0 4 17h16a1 1 0 0 0 .74-1.673C19.41 13.956 18 12.499 18 8A6 6 0 0 0 6 8c0 4.499-1.411 5.956-2.738 7.326" />
        </G>
      </Svg>
      <Animated.View style={[StyleSheet.absoluteFill, dotStyle]}>
        <Svg width={size} height={size} viewBox={viewBox}>
          <Circle cx={20} cy={4} r={4} fill={AppColors.primary} />
        </Svg>
      </Animated.View>
    </Animated.View>
  )
}

type Bell = Record<'scale' | 'rotation' | 'dotOpacity', SharedValue<number>>

const hidden = 0.01
const swing = { duration: 100 }
const fade = { duration: 300 }

function ring({ scale, rotation, dotOpacity }: Bell) {
  scale.set(withSequence(withSpring(1.2), withSpring(1)))
  dotOpacity.set(withSequence(withTiming(hidden, { duration: 0 }), withTiming(1, fade)))
  rotation.set(
    withRepeat(
      withSequence(withTiming(-0.1, swing), withTiming(0.1, swing), withTiming(0, swing)),
      2,
    ),
  )
}

function rest({ scale, rotation, dotOpacity }: Bell) {
  scale.set(withSpring(1))
  dotOpacity.set(withTiming(hidden, fade))
  rotation.set(withTiming(0, swing))
}
