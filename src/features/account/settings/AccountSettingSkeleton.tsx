import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { Breathing } from '#/ui/states/Breathing'

const cards = Array.from({ length: 10 }, (_, index) => index)

/** Holds the place of the settings while they load. */
export const AccountSettingSkeleton = () => (
  <Breathing style={styles.list}>
    {cards.map((card) => (
      <View key={card} style={styles.card}>
        <View style={styles.texts}>
          <View style={[styles.line, styles.title]} />
          <View style={styles.line} />
        </View>
        <View style={styles.pill} />
      </View>
    ))}
  </Breathing>
)

const styles = StyleSheet.create({
  list: { gap: 16, padding: 16 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 24, minHeight: 56 },
  texts: { flex: 1, gap: 8 },
  line: { height: 14, borderRadius: 4, backgroundColor: AppColors.grayShade4 },
  title: { width: '50%' },
  pill: { width: 35, height: 22, borderRadius: 11, backgroundColor: AppColors.grayShade4 },
})
