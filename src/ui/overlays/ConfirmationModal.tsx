import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Button } from '../controls/Button'
import { KorText } from '../text/KorText'
import { NativeModalView } from './NativeModalView'

type Props = {
  visible: boolean
  heading?: string
  text?: string
  /** Stands between the text and the buttons. */
  children?: ReactNode
  buttonTitle: string
  /** What is confirmed cannot be undone. */
  isFinal?: boolean
  onCancel: () => void
  onConfirm: () => void
}

/** Asks once more before something that the user may not have meant. */
export const ConfirmationModal = ({
  visible,
  heading,
  text,
  children,
  buttonTitle,
  isFinal,
  onCancel,
  onConfirm,
}: Props) => (
  <NativeModalView visible={visible} onRequestClose={onCancel}>
    <View style={styles.card}>
      {heading && <KorText text={heading} style={styles.heading} role="heading" />}
      {text && <KorText text={text} style={styles.text} />}
      {children}
      <View style={styles.buttons}>
        <Button
          buttonTitle={AppStrings.cancel}
          buttonTitleStyle={styles.cancelTitle}
          containerStyle={styles.cancel}
          onPress={onCancel}
        />
        <Button
          buttonTitle={buttonTitle}
          containerStyle={isFinal && styles.final}
          onPress={onConfirm}
        />
      </View>
    </View>
  </NativeModalView>
)

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    gap: 12,
    marginHorizontal: 24,
    padding: 20,
    borderRadius: 12,
    backgroundColor: AppColors.white,
  },
  heading: { fontFamily: FONT_FAMILY.GOLOS_SWMI_BOLD, fontSize: 18, color: AppColors.blackShade1 },
  text: { fontSize: 14, lineHeight: 20 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, marginTop: 8 },
  cancel: { borderColor: AppColors.transparent, backgroundColor: AppColors.transparent },
  cancelTitle: { color: AppColors.primary },
  final: { borderColor: AppColors.redColor, backgroundColor: AppColors.redColor },
})
