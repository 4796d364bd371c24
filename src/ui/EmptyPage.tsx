import { useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { TextView } from './TextView'

/** Stands on the routes whose screens the app doesn't have yet. */
export const EmptyPage = () => (
  <View style={styles.page}>
    <TextView title={useRoute().name} style={styles.title} role="heading" />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: 32, backgroundColor: AppColors.white },
  title: { fontFamily: FONT_FAMILY.GOLOS_MEDIUM, fontSize: 18 },
})
