/*
 * Covers its parent with a layer that holds the moving dots in a small centred box, announced as
 * one busy progress bar. `LoadingDots` gives its dots no size, so it is set here.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { LoadingDots } from './LoadingDots'

/** Lies over the area it is placed in while something runs there. */
export const Loader = ({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) => (
  <View
    style={[styles.container, containerStyle]}
    accessible
    role="progressbar"
    aria-label="Loading"
    aria-busy
  >
    <LoadingDots style={styles.dotsContainer} dotStyle={styles.dot} />
  </View>
)

/**
 * Three dots of 8 with margins of 4 on both sides take 48 of the box's 85 points.
 */
const styles = StyleSheet.create({
  container: {
    ...StyleSheet.absoluteFill,
    zIndex: 500,
    padding: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
  },
  dotsContainer: {
    width: 85,
    height: 40,
    borderRadius: 10,
    backgroundColor: AppColors.greyWhiteColor,
  },
  dot: { width: 8, height: 8, marginHorizontal: 4, borderRadius: 5 },
})
