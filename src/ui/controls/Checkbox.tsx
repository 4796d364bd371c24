import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { Icon } from '../pictures/Icon'
import { KorText } from '../text/KorText'
import { Touchable } from './Touchable'

type Props = {
  isChecked: boolean
  label: string
  onChange: (isChecked: boolean) => void
  /** Stands in place of the label, for one with links in it. */
  children?: ReactNode
}

/** A box to tick with its label beside it. It shows what it is given. */
export const Checkbox = ({ isChecked, label, onChange, children }: Props) => (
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
    {children ?? <KorText text={label} containerStyle={styles.label} style={styles.text} />}
  </Touchable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: AppColors.grayShade3,
  },
  checked: { borderColor: AppColors.primary, backgroundColor: AppColors.primary },
  label: { flexShrink: 1 },
  text: { fontSize: 15, lineHeight: 20 },
})
