import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { Icon } from '../pictures/Icon'

type Props = {
  containerStyle?: StyleProp<ViewStyle>
  /** The pencil is filled while there is a note. */
  savedNote?: string | null
  onHandleNote?: () => void
}

export const AddNoteButton = ({ containerStyle, savedNote, onHandleNote }: Props) => (
  <View style={containerStyle}>
    <Icon
      iconName={savedNote ? iconConstants.pencilFilled : iconConstants.pencil}
      size={32}
      color={savedNote ? AppColors.strongBlueColor : AppColors.iconColor}
      containerStyle={styles.icon}
      isDisabled={false}
      onPress={onHandleNote}
      aria-label={savedNote ? 'Edit note' : 'Add note'}
    />
  </View>
)

const styles = StyleSheet.create({
  icon: { alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
})
