import { StyleSheet } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import type { IconName } from '#/theme/icons'
import { Button } from './Button'

type Props = {
  title: string
  /** Follows the title. */
  iconName?: IconName
  isDisabled?: boolean
  /** What the form sends is on its way. */
  isBusy?: boolean
  onPress: () => void
}

/** The button that ends a form, as wide as the form. */
export const SubmitButton = ({ title, iconName, isDisabled, isBusy, onPress }: Props) => (
  <Button
    buttonTitle={title}
    buttonTitleStyle={[styles.title, isDisabled && styles.disabledTitle]}
    rightIconName={iconName}
    rightIconColor={AppColors.white}
    containerStyle={[styles.button, isBusy && styles.busy, isDisabled && styles.disabled]}
    isDisabled={isDisabled || isBusy}
    aria-busy={isBusy}
    onPress={onPress}
  />
)

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', justifyContent: 'center', gap: 8, minHeight: 48 },
  busy: { opacity: 0.6 },
  disabled: { borderColor: AppColors.grayShade1, backgroundColor: AppColors.grayShade1 },
  title: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16 },
  disabledTitle: { color: AppColors.subTitleGray },
})
