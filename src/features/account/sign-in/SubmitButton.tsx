import { StyleSheet } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { Button } from '#/ui/Button'

type Props = { title: string; isDisabled?: boolean; onPress: () => void }

export const SubmitButton = ({ title, isDisabled, onPress }: Props) => (
  <Button
    buttonTitle={title}
    buttonTitleStyle={styles.title}
    containerStyle={[styles.button, isDisabled && styles.disabled]}
    isDisabled={isDisabled}
    onPress={onPress}
  />
)

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', justifyContent: 'center', minHeight: 48 },
  disabled: { borderColor: AppColors.grayShade1, backgroundColor: AppColors.grayShade1 },
  title: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16 },
})
