import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'

type Props = {
  onPressCancel: () => void
  isFullWidth?: boolean
  containerStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
}

export const CancelButton = ({
  onPressCancel,
  isFullWidth = false,
  containerStyle,
  titleStyle,
}: Props) => (
  <Button
    buttonTitle={AppStrings.cancel}
    buttonTitleStyle={[styles.title, titleStyle]}
    containerStyle={[styles.button, isFullWidth && styles.fullWidth, containerStyle]}
    onPress={onPressCancel}
  />
)

const styles = StyleSheet.create({
  button: {
    justifyContent: 'center',
    borderRadius: 8,
    borderColor: AppColors.transparent,
    backgroundColor: AppColors.transparent,
  },
  fullWidth: { alignSelf: 'stretch', margin: 16, marginBottom: 20 },
  title: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 16,
    lineHeight: 20,
    textAlign: 'center',
    color: AppColors.quaternary,
  },
})
