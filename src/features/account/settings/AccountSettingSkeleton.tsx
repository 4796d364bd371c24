import { StyleSheet, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { AppColors } from '#/theme/colors'

const cards = Array.from({ length: 10 }, (_, index) => index)

/** Holds the place of the settings while they load. */
export const AccountSettingSkeleton = () => (
  <Animated.View style={[styles.list, breathing.list]} role="progressbar" aria-label="Loading">
    {cards.map((card) => (
      <View key={card} style={styles.card}>
        <View style={styles.texts}>
          <View style={[styles.line, styles.title]} />
          <View style={styles.line} />
        </View>
        <View style={styles.pill} />
      </View>
    ))}
  </Animated.View>
)

const styles = StyleSheet.create({
  list: { gap: 16, padding: 16 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 24, minHeight: 56 },
  texts: { flex: 1, gap: 8 },
  line: { height: 14, borderRadius: 4, backgroundColor: AppColors.grayShade4 },
  title: { width: '50%' },
  pill: { width: 35, height: 22, borderRadius: 11, backgroundColor: AppColors.grayShade4 },
})

const breathing = css.create({
  list: {
    animationName: { from: { opacity: 1 }, to: { opacity: 0.4 } },
    animationDuration: '800ms',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  },
})
