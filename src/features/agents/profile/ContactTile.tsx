import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { formatPhoneNumber } from '#/ui/display/formats'

type Props = {
  isExpanded: boolean
  onCollapse: (isExpanded: boolean) => void
  phoneNumber: string
  isAgency?: boolean
  /** Told when the number is first shown. */
  trackCallMatomo?: () => void
  onClickPhone: () => void
  onPressEnquire: () => void
  onPressRequestAppraisal: () => void
}

/** The ways to reach an agent or an agency, behind one button. The number shows before it is called. */
export function ContactTile({
  isExpanded,
  onCollapse,
  phoneNumber,
  isAgency = false,
  trackCallMatomo,
  onClickPhone,
  onPressEnquire,
  onPressRequestAppraisal,
}: Props) {
  const [isRevealed, setIsRevealed] = useState(false)

  const pressCall = () => {
    if (isRevealed) return onClickPhone()
    trackCallMatomo?.()
    setIsRevealed(true)
  }

  if (!isExpanded) {
    return (
      <View style={styles.tile}>
        <Button
          buttonTitle={AppStrings.contact}
          buttonTitleStyle={styles.title}
          containerStyle={styles.button}
          aria-expanded={false}
          onPress={() => onCollapse(true)}
        />
      </View>
    )
  }

  const number = formatPhoneNumber(phoneNumber)
  return (
    <View style={styles.tile}>
      <Button
        buttonTitle={AppStrings.Appraisal}
        buttonTitleStyle={styles.title}
        rightIconName={iconConstants.enquiry}
        rightIconColor={AppColors.white}
        rightIconSize={24}
        rightIconViewBox={iconFrame}
        containerStyle={styles.button}
        onPress={onPressRequestAppraisal}
      />
      <Button
        buttonTitle={isRevealed ? number : isAgency ? 'Call agency' : 'Call agent'}
        buttonTitleStyle={[styles.title, styles.outlinedTitle]}
        leftIconName={isRevealed ? iconConstants.phone : ''}
        leftIconColor={AppColors.primary}
        leftIconViewBox={iconFrame}
        containerStyle={[styles.button, styles.outlined]}
        aria-label={isRevealed ? `Call ${number}` : undefined}
        onPress={pressCall}
      />
      <Button
        buttonTitle={AppStrings.enquire}
        buttonTitleStyle={[styles.title, styles.outlinedTitle]}
        containerStyle={[styles.button, styles.outlined]}
        onPress={onPressEnquire}
      />
    </View>
  )
}

const iconFrame = '0 0 20 20'

const styles = StyleSheet.create({
  tile: {
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: AppColors.grayShade1,
    backgroundColor: AppColors.white,
  },
  button: { alignSelf: 'stretch', justifyContent: 'center', gap: 8, minHeight: 48 },
  outlined: { backgroundColor: AppColors.white },
  title: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16 },
  outlinedTitle: { color: AppColors.primary },
})
