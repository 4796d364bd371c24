import { useEffect } from 'react'
import { type DimensionValue, StyleSheet, View } from 'react-native'
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import { AppColors } from '#/theme/colors'

const cards = [1, 2, 3]

/** Stands in for the cards while they load. */
export function NotificationDetailSkeleton() {
  const opacity = useSharedValue(1)

  useEffect(() => {
    opacity.set(withRepeat(withTiming(0.4, { duration: 800 }), -1, true))
    return () => cancelAnimation(opacity)
  }, [opacity])

  const shimmer = useAnimatedStyle(() => ({ opacity: opacity.get() }))

  return (
    <View style={styles.screen} accessible role="progressbar" aria-label="Loading" aria-busy>
      {cards.map((card) => (
        <Animated.View key={card} style={[styles.card, shimmer]}>
          <View style={styles.picture} />
          <Bar width="50%" />
          <Bar width="80%" />
          <Bar width="60%" />
          <View style={styles.lastRow}>
            <Bar width="30%" />
            <View style={styles.squares}>
              <View style={styles.square} />
              <View style={styles.square} />
            </View>
          </View>
        </Animated.View>
      ))}
    </View>
  )
}

const Bar = ({ width }: { width: DimensionValue }) => <View style={[styles.bar, { width }]} />

const grey = AppColors.grayShade1

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', gap: 20, backgroundColor: AppColors.whiteShade1 },
  card: { gap: 12, paddingBottom: 16, backgroundColor: AppColors.white },
  picture: { height: 150, backgroundColor: grey },
  bar: { height: 14, marginHorizontal: 16, borderRadius: 4, backgroundColor: grey },
  lastRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  squares: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  square: { width: 24, height: 24, borderRadius: 4, backgroundColor: grey },
})
