import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Animated, Platform, StyleSheet } from 'react-native'
import { Circle, G, Path, Svg } from 'react-native-svg'
import { useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'

type Props = { tabColor: string; size: number; viewBox: string }

/** The bell of the tab bar. It rings and carries a dot while there is something new. */
export function AnimatedNotificationIcon({ tabColor, size, viewBox }: Props) {
  const hasNotification = useAppSelector((state) => state.notification?.hasNotification ?? false)
  const navigation = useNavigation()
  const [bell] = useState(createBell)

  useEffect(() => {
    if (!hasNotification) return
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
      rest(bell)
    }
  }, [hasNotification, navigation, bell])

  const rotate = bell.rotation.interpolate({ inputRange: [0, 1], outputRange: ['0rad', '1rad'] })

  return (
    <Animated.View style={{ transform: [{ scale: bell.scale }, { rotate }] }}>
      <Svg width={size} height={size} viewBox={viewBox} fill="none">
        <G stroke={tabColor} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round">
          <Path d="M10.268 21a2 2 0 0 0 3.464 0" />
          <Path d="M3.262 15.326A1 1 0 0 0 4 17h16a1 1 0 0 0 .74-1.673C19.41 13.956 18 12.499 18 8A6 6 0 0 0 6 8c0 4.499-1.411 5.956-2.738 7.326" />
        </G>
      </Svg>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: bell.dotOpacity }]}>
        <Svg width={size} height={size} viewBox={viewBox}>
          <Circle cx={20} cy={4} r={4} fill={AppColors.primary} />
        </Svg>
      </Animated.View>
    </Animated.View>
  )
}

const hidden = 0.01

// React Native's own animations, which the tab bar has loaded anyway: the bell is on the first screen.
const createBell = () => ({
  scale: new Animated.Value(1),
  rotation: new Animated.Value(0),
  dotOpacity: new Animated.Value(hidden),
})

type Bell = ReturnType<typeof createBell>

const useNativeDriver = Platform.OS !== 'web'

const spring = (value: Animated.Value, toValue: number) =>
  Animated.spring(value, { toValue, stiffness: 900, damping: 120, mass: 4, useNativeDriver })
const swing = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: 100, useNativeDriver })
const fade = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: 300, useNativeDriver })

function ring({ scale, rotation, dotOpacity }: Bell) {
  Animated.sequence([spring(scale, 1.2), spring(scale, 1)]).start()
  dotOpacity.setValue(hidden)
  fade(dotOpacity, 1).start()
  Animated.sequence([-0.1, 0.1, 0, -0.1, 0.1, 0].map((angle) => swing(rotation, angle))).start()
}

function rest({ scale, rotation, dotOpacity }: Bell) {
  spring(scale, 1).start()
  fade(dotOpacity, hidden).start()
  swing(rotation, 0).start()
}
