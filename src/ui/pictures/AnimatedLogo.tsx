import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import { Path, Svg } from 'react-native-svg'
import { AppColors } from '#/theme/colors'

/** Each dash is longer than its stroke, so that shifting it draws or hides the whole stroke. */
const strokes = [
  {
    name: 'house',
    dash: 70,
    path: 'M21.875 15.0274V8.77737L12.5625 2.08987 3.5 8.77737V22.8946H14.0677',
  },
  {
    name: 'lens',
    dash: 35,
    path: 'M12.7462 9.9608A4.05 4.05 0 0 1 16.7362 14.0089 4.05 4.05 0 0 1 12.6875 18.0576 4.05 4.05 0 0 1 8.63876 14.0089 4.05 4.05 0 0 1 12.6562 9.9608',
  },
  { name: 'handle', dash: 10, path: 'M15.7656 16.9961 21.1262 22.3572' },
]

/** The logo draws itself, one stroke a second, again and again. */
export function AnimatedLogo() {
  const drawn = useSharedValue(0)

  useEffect(() => {
    const all = { duration: strokes.length * 1000, easing: Easing.linear }
    drawn.set(withRepeat(withTiming(strokes.length, all), -1))
    return () => cancelAnimation(drawn)
  }, [drawn])

  return (
    <View style={styles.container}>
      <Svg width={80} height={80} viewBox="0 0 25 25" fill="none">
        {strokes.map(({ name, dash, path }, index) => (
          <Stroke key={name} dash={dash} path={path} index={index} drawn={drawn} />
        ))}
      </Svg>
    </View>
  )
}

type StrokeProps = { dash: number; path: string; index: number; drawn: SharedValue<number> }

const AnimatedPath = Animated.createAnimatedComponent(Path)
const ease = Easing.inOut(Easing.quad)

function Stroke({ dash, path, index, drawn }: StrokeProps) {
  const animatedProps = useAnimatedProps(() => {
    const share = Math.min(1, Math.max(0, drawn.get() - index))
    return { strokeDashoffset: dash * (1 - ease(share)) }
  })
  return (
    <AnimatedPath
      animatedProps={animatedProps}
      d={path}
      stroke={AppColors.primary}
      strokeWidth={2.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeDasharray={[dash, dash]}
    />
  )
}

const styles = StyleSheet.create({ container: { padding: 16 } })
