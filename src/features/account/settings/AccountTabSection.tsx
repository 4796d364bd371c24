import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { ConfirmationModal } from '#/ui/overlays/ConfirmationModal'
import { KorText } from '#/ui/text/KorText'
import { deletePageView } from '../account-analytics'
import { removeAccount } from '../sign-out'

/** Where users delete their account. */
export function AccountTabSection({ focused }: { focused: boolean }) {
  const [isConfirming, setIsConfirming] = useState(false)

  useEffect(() => {
    if (focused) deletePageView({ title: AppStrings.accountDeleteMatomo })
  }, [focused])

  return (
    <View style={styles.section}>
      <KorText text={AppStrings.deleteYourAccount} style={styles.heading} role="heading" />
      <Button
        buttonTitle={AppStrings.deleteAccount}
        containerStyle={styles.button}
        onPress={() => setIsConfirming(true)}
      />
      <AccountDeleteModal visible={isConfirming} toggleModal={setIsConfirming} />
    </View>
  )
}

type ModalProps = { visible: boolean; toggleModal: (isOpen: boolean) => void }

export function AccountDeleteModal({ visible, toggleModal }: ModalProps) {
  const confirm = () => {
    toggleModal(false)
    removeAccount()
  }

  return (
    <ConfirmationModal
      visible={visible}
      heading={AppStrings.deleteAccountHeading}
      text={AppStrings.deleteAssurityText}
      buttonTitle={AppStrings.deleteMyAccount}
      isFinal
      onCancel={() => toggleModal(false)}
      onConfirm={confirm}
    />
  )
}

const styles = StyleSheet.create({
  section: { gap: 16, padding: 16 },
  heading: { fontFamily: FONT_FAMILY.GOLOS_SWMI_BOLD, fontSize: 20, color: AppColors.blackShade1 },
  button: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    borderColor: AppColors.redColor,
    backgroundColor: AppColors.redColor,
  },
})
