import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'

type Props = {
  isDisabled: boolean
  /** The form is on its way to the server. */
  isBusy: boolean
  onSave: () => void
  onCancel: () => void
}

/** Ends a form of the profile. */
export const FormButtons = ({ isDisabled, isBusy, onSave, onCancel }: Props) => (
  <View style={styles.row}>
    <Button
      buttonTitle={AppStrings.saveChanges}
      containerStyle={[styles.button, isDisabled && styles.disabled, isBusy && styles.busy]}
      isDisabled={isDisabled || isBusy}
      aria-busy={isBusy}
      onPress={onSave}
    />
    <Button
      buttonTitle={AppStrings.cancel}
      buttonTitleStyle={styles.cancelTitle}
      containerStyle={[styles.button, styles.cancel]}
      onPress={onCancel}
    />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, justifyContent: 'center', minHeight: 48 },
  disabled: {
    borderColor: AppColors.grayShade3,
    backgroundColor: AppColors.grayShade3,
    opacity: 0.6,
  },
  busy: { opacity: 0.6 },
  cancel: { borderColor: AppColors.divider, backgroundColor: AppColors.white },
  cancelTitle: { color: AppColors.blackColor },
})
