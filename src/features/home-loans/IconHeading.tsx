import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import type { IconName } from '#/theme/icons'
import { Icon } from '#/ui/pictures/Icon'
import { KorText } from '#/ui/text/KorText'

/** Begins a section of the home-loan pages. */
export const IconHeading = ({ iconName, text }: { iconName: IconName; text: string }) => (
  <View style={styles.row}>
    <Icon iconName={iconName} size={25} color={AppColors.quaternary} />
    <KorText text={text} containerStyle={styles.textBox} style={styles.text} role="heading" />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  textBox: { flex: 1 },
  text: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 20,
    lineHeight: 26,
    color: AppColors.blackColor,
  },
})
