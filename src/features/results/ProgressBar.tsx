import { useEffect } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSpring,
} from 'react-native-reanimated'
import { AppColors } from '#/theme/colors'

type Props = { isVisible: boolean; containerStyle?: StyleProp<ViewStyle> }

/** Runs from left to right over and over: nobody knows how long a search takes. */
export const ProgressBar = ({ isVisible, containerStyle }: Props) =>
  isVisible ? (
    <View style={[styles.strip, containerStyle]} role="progressbar" aria-label="Searching">
      <RunningBar />
    </View>
  ) : null

function RunningBar() {
  const progress = useSharedValue(0)

  useEffect(() => {
    progress.set(withRepeat(withSpring(1, { damping: 10, stiffness: 5, mass: 1 }), -1))
    return () => cancelAnimation(progress)
  }, [progress])

  const animated = useAnimatedStyle(() => ({ transform: [{ scaleX: progress.get() }] }))
  return <Animated.View style={[styles.bar, animated]} />
}

const styles = StyleSheet.create({
  strip: { height: 3, overflow: 'hidden' },
  bar: { flex: 1, transformOrigin: 'left', backgroundColor: AppColors.primary },
})
