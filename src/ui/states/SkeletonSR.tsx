import { type DimensionValue, StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { Breathing } from './Breathing'

type Props = {
  /** One card for 1, three for any other number. */
  lengthOfSkeleton?: number
}

/** Holds the place of search results that load. */
export const SkeletonSR = ({ lengthOfSkeleton }: Props) => (
  <View style={styles.list}>
    <Breathing style={styles.cards}>
      {(lengthOfSkeleton === 1 ? [0] : [0, 1, 2]).map((card) => (
        <View key={card} style={styles.card}>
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
        </View>
      ))}
    </Breathing>
  </View>
)

const Bar = ({ width }: { width: DimensionValue }) => <View style={[styles.bar, { width }]} />

const grey = AppColors.grayShade1

const styles = StyleSheet.create({
  list: { backgroundColor: AppColors.whiteShade1 },
  cards: { gap: 20 },
  card: { gap: 12, paddingBottom: 16, backgroundColor: AppColors.white },
  picture: { height: 150, backgroundColor: grey },
  bar: { height: 14, marginHorizontal: 16, borderRadius: 4, backgroundColor: grey },
  lastRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  squares: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  square: { width: 24, height: 24, borderRadius: 4, backgroundColor: grey },
})
