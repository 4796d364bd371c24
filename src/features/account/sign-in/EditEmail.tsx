import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { KorText } from '#/ui/text/KorText'

/** The address that a code went to, with the way back to correct it. */
export function EditEmail({ email, onPressEdit }: { email: string; onPressEdit: () => void }) {
  return (
    <View style={styles.row}>
      <Icon iconName={iconConstants.lock} size={18} viewBox="0 0 22 22" />
      <KorText
        text={email}
        containerStyle={styles.address}
        style={styles.email}
        numberOfLines={1}
      />
      <Touchable onPress={onPressEdit} accessibilityRole="link" aria-label="Edit email address">
        <KorText text="Edit" style={styles.edit} />
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
  },
  address: { flex: 1 },
  email: { fontFamily: FONT_FAMILY.SANS_REGULAR, fontSize: 16, color: AppColors.grayShade3 },
  edit: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 14, color: AppColors.primary },
})
