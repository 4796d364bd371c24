import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { IconDrawing } from '#/ui/pictures/IconDrawing'
import { KorText } from '#/ui/text/KorText'
import type { SectionIcon } from './filter-options'

export const FilterTypeHeader = ({ icon, heading }: { icon: SectionIcon; heading: string }) => (
  <View style={styles.row}>
    <IconDrawing color={AppColors.blackShade1} {...icon} />
    <KorText text={heading} role="heading" containerStyle={styles.heading} style={styles.text} />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  heading: { flex: 1 },
  text: { fontSize: 17, fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, color: AppColors.blackColor },
})
