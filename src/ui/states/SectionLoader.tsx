import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { LoadingDots } from './LoadingDots'

/** Takes the place of a section that loads; the one that lies over a busy screen is in `Loader`. */
export const Loader = ({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) => (
  <View
    style={[styles.container, containerStyle]}
    accessible
    role="progressbar"
    aria-label="Loading"
    aria-busy
  >
    <LoadingDots style={styles.box} dotStyle={styles.dot} />
  </View>
)

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  box: {
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 10,
    backgroundColor: AppColors.screenBackgroundMore,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
})
