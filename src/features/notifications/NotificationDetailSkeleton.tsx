import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { SkeletonSR } from '#/ui/states/SkeletonSR'

/** Stands in for the cards while they load. */
export const NotificationDetailSkeleton = () => (
  <View style={styles.screen}>
    <SkeletonSR />
  </View>
)

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: AppColors.whiteShade1 },
})
