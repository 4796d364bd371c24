import { Pressable, StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import { AppColors } from '#/theme/colors'

type Props = {
  value: boolean
  onPress: () => void
  /** Of the slide, in milliseconds. */
  duration?: number
  trackColors?: { on: string; off: string }
  'aria-label'?: string
}

const WIDTH = 35
const HEIGHT = 22
const GAP = 2

/** Shows the value that it is given; a press asks its owner for the other one. */
export function ToggleSwitch({
  value,
  onPress,
  duration = 400,
  trackColors = { on: AppColors.primary, off: AppColors.grayShade4 },
  'aria-label': label,
}: Props) {
  return (
    <Pressable role="switch" aria-checked={value} aria-label={label} hitSlop={11} onPress={onPress}>
      <Animated.View
        style={[
          styles.track,
          {
            backgroundColor: value ? trackColors.on : trackColors.off,
            transitionProperty: 'backgroundColor',
            transitionDuration: duration,
          },
        ]}
      >
        <Animated.View
          style={[
            styles.thumb,
            {
              transform: [{ translateX: value ? WIDTH - HEIGHT : 0 }],
              transitionProperty: 'transform',
              transitionDuration: duration,
            },
          ]}
        />
      </Animated.View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  track: { width: WIDTH, height: HEIGHT, padding: GAP, borderRadius: HEIGHT / 2 },
  thumb: {
    width: HEIGHT - 2 * GAP,
    height: HEIGHT - 2 * GAP,
    borderRadius: HEIGHT / 2,
    backgroundColor: AppColors.white,
  },
})
