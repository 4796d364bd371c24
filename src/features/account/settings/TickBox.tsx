import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { Icon } from '#/ui/Icon'
import { KorText } from '#/ui/KorText'
import { Touchable } from '#/ui/Touchable'

type Props = { isChecked: boolean; label: string; onChange: (isChecked: boolean) => void }

/** Shows what it is given; a press only tells what the user wants. */
export const TickBox = ({ isChecked, label, onChange }: Props) => (
  <Touchable
    style={styles.row}
    accessibilityRole="checkbox"
    aria-checked={isChecked}
    aria-label={label}
    onPress={() => onChange(!isChecked)}
  >
    <View style={[styles.box, isChecked && styles.checked]}>
      {isChecked && <Icon iconName={iconConstants.tickMark} color={AppColors.white} size={16} />}
    </View>
    <KorText text={label} containerStyle={styles.label} style={styles.text} />
  </Touchable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: AppColors.grayShade3,
  },
  checked: { borderColor: AppColors.primary, backgroundColor: AppColors.primary },
  label: { flex: 1 },
  text: { fontSize: 14, lineHeight: 20 },
})
