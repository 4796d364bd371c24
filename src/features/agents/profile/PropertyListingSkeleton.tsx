import { type DimensionValue, StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { Breathing } from '#/ui/states/Breathing'

/** Holds the place of homes that load. */
export const PropertyListingSkeleton = () => (
  <Breathing style={styles.list}>
    {[0, 1, 2, 3, 4].map((row) => (
      <View key={row} style={styles.row}>
        <View style={styles.picture} />
        <View style={styles.lines}>
          <Bar width="100%" />
          <Bar width="90%" />
          <Bar width="90%" />
          <Bar width="80%" />
        </View>
      </View>
    ))}
  </Breathing>
)

const Bar = ({ width }: { width: DimensionValue }) => <View style={[styles.bar, { width }]} />

const styles = StyleSheet.create({
  list: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: 100, height: 100, borderRadius: 12, backgroundColor: AppColors.grayShade1 },
  lines: { flex: 1, gap: 10 },
  bar: { height: 12, borderRadius: 4, backgroundColor: AppColors.grayShade1 },
})
