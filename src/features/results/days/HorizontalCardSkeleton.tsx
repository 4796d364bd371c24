import { type DimensionValue, StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { Breathing } from '#/ui/states/Breathing'

/** Holds the place of a home of the day; in full, that of the cards after the first home too. */
export const HorizontalCardSkeleton = ({ isSingleCard = false }: { isSingleCard?: boolean }) => (
  <Breathing style={styles.block}>
    <View style={styles.card}>
      <View style={styles.picture} />
      <View style={styles.texts}>
        <Bar width="60%" height={18} />
        <Bar width="85%" />
        <View style={styles.row}>
          <Bar width="20%" />
          <Bar width="20%" />
          <Bar width="20%" />
        </View>
        <Bar width="50%" height={28} />
      </View>
    </View>
    {!isSingleCard && (
      <>
        <View style={styles.panel}>
          <View style={styles.avatar} />
          <View style={styles.texts}>
            <Bar width="80%" />
          </View>
          <View style={styles.square} />
        </View>
        <View style={styles.panel}>
          <View style={styles.thumbnail} />
          <View style={styles.texts}>
            <Bar width="60%" />
            <Bar width="90%" />
            <Bar width="90%" />
            <Bar width="40%" height={28} />
          </View>
        </View>
      </>
    )}
  </Breathing>
)

const Bar = ({ width, height = 12 }: { width: DimensionValue; height?: number }) => (
  <View style={[styles.bar, { width, height }]} />
)

const backgroundColor = AppColors.grayShade1

const styles = StyleSheet.create({
  block: { gap: 16, paddingBottom: 16 },
  card: { flexDirection: 'row', backgroundColor: AppColors.white },
  picture: { width: 150, height: 150, backgroundColor },
  texts: { flex: 1, justifyContent: 'center', gap: 12, paddingHorizontal: 16 },
  row: { flexDirection: 'row', gap: 8 },
  bar: { borderRadius: 4, backgroundColor },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: AppColors.white,
  },
  avatar: { width: 48, height: 48, borderRadius: 24, backgroundColor },
  square: { width: 22, height: 22, borderRadius: 4, backgroundColor },
  thumbnail: { width: 72, height: 72, borderRadius: 8, backgroundColor },
})
