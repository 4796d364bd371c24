import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { guarded } from '#/features/search/guarded'
import { NavigationService } from '#/shell/navigation'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import type { Maybe } from '#/ui/api-record'
import { Button } from '#/ui/Button'
import { FormField } from '#/ui/FormField'
import { KorText } from '#/ui/KorText'
import { NativeModalView } from '#/ui/NativeModalView'
import { SubmitButton } from '#/ui/SubmitButton'
import { CancelButton } from './CancelButton'

type Props = {
  /** The saved note, if there is one. */
  note?: Maybe<string>
  onPressSave: (note: string) => void
  onPressDelete: (note: string) => void
}

/** The user's private note on a shortlisted property. Whoever opens it saves what was written. */
export function NoteModal({ note, onPressSave, onPressDelete }: Props) {
  const [text, setText] = useState(note ?? '')
  const [isFocused, setIsFocused] = useState(false)
  const [isDeleting, setIsDeleting] = useState(false)

  const leaveWith = (handle: (note: string) => void) =>
    guarded('/NoteModal/onSubmit', () => {
      if (Keyboard.isVisible()) Keyboard.dismiss()
      handle(text)
      NavigationService.goBack()
    })

  return (
    <View style={styles.form}>
      <KorText text={AppStrings.addaNote} style={styles.heading} role="heading" />
      <FormField
        aria-label={AppStrings.addaNote}
        value={text}
        onChangeText={setText}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        isMarked={isFocused}
        multiline
        placeHolderStyle={styles.note}
      />
      <KorText text={AppStrings.saveNoteInfo} style={styles.hint} />
      <View style={styles.buttons}>
        <SubmitButton
          title={note ? AppStrings.saveNoteUpdateTitle : AppStrings.addNoteTitle}
          isDisabled={!text || text === note}
          onPress={() => leaveWith(onPressSave)}
        />
        {note ? (
          <Button
            buttonTitle={AppStrings.deleteNoteTitle}
            buttonTitleStyle={styles.deleteTitle}
            containerStyle={styles.delete}
            onPress={() => setIsDeleting(true)}
          />
        ) : null}
      </View>
      <DeleteConfirmation
        visible={isDeleting}
        onCancel={() => setIsDeleting(false)}
        onConfirm={() => {
          setIsDeleting(false)
          leaveWith(onPressDelete)
        }}
      />
    </View>
  )
}

type ConfirmationProps = { visible: boolean; onCancel: () => void; onConfirm: () => void }

const DeleteConfirmation = ({ visible, onCancel, onConfirm }: ConfirmationProps) => (
  <NativeModalView visible={visible} onRequestClose={onCancel}>
    <View style={styles.dialog}>
      <KorText text={AppStrings.deleteNoteConfirmation} style={styles.dialogTitle} role="heading" />
      <KorText text={AppStrings.deleteNoteDescription} style={styles.dialogText} />
      <View style={styles.dialogButtons}>
        <CancelButton onPressCancel={onCancel} />
        <Button
          buttonTitle={AppStrings.deleteNoteSubmit}
          containerStyle={styles.confirm}
          onPress={onConfirm}
        />
      </View>
    </View>
  </NativeModalView>
)

const styles = StyleSheet.create({
  form: { gap: 12, padding: 16, paddingBottom: 0 },
  heading: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 20,
    lineHeight: 28,
    color: AppColors.blackShade1,
  },
  note: { height: 230, paddingRight: 10 },
  hint: { fontSize: 14, lineHeight: 20, color: AppColors.subTitleGray },
  buttons: { gap: 8, marginTop: 12 },
  delete: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    borderColor: AppColors.transparent,
    backgroundColor: AppColors.transparent,
  },
  deleteTitle: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16, color: AppColors.redColor },
  dialog: {
    alignSelf: 'stretch',
    gap: 12,
    margin: 24,
    padding: 20,
    borderRadius: 12,
    backgroundColor: AppColors.white,
  },
  dialogTitle: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 18,
    lineHeight: 24,
    color: AppColors.blackShade1,
  },
  dialogText: { lineHeight: 22 },
  dialogButtons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    marginTop: 8,
  },
  confirm: { borderColor: AppColors.redColor, backgroundColor: AppColors.redColor },
})
