import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { FormField } from '#/ui/controls/FormField'
import { SubmitButton } from '#/ui/controls/SubmitButton'
import { ConfirmationModal } from '#/ui/overlays/ConfirmationModal'
import { KorText } from '#/ui/text/KorText'

type Props = {
  /** The saved note, if there is one. */
  note?: Maybe<string>
  /** Gives whether it was saved. */
  onPressSave: (note: string) => Promise<boolean | undefined>
  onPressDelete: (note: string) => void
}

/** The user's private note on a shortlisted property. Whoever opens it saves what was written. */
export function NoteModal({ note, onPressSave, onPressDelete }: Props) {
  const [text, setText] = useState(note ?? '')
  const [isFocused, setIsFocused] = useState(false)
  const [isDeleting, setIsDeleting] = useState(false)
  const [isSaving, setIsSaving] = useState(false)
  const navigation = useNavigation()

  const save = async () => {
    if (Keyboard.isVisible()) Keyboard.dismiss()
    setIsSaving(true)
    await guarded('/NoteModal/onSubmit', async () => {
      // The text is nowhere else until it is saved. The user may have left meanwhile.
      if ((await onPressSave(text)) && navigation.isFocused()) NavigationService.goBack()
    })
    setIsSaving(false)
  }

  const remove = () =>
    guarded('/NoteModal/onSubmit', () => {
      setIsDeleting(false)
      if (Keyboard.isVisible()) Keyboard.dismiss()
      onPressDelete(text)
      NavigationService.goBack()
    })

  return (
    <View style={styles.form}>
      <KorText text={AppStrings.addaNote} style={styles.heading} role="heading" />
      <FormField
        aria-label={AppStrings.addaNote}
        value={text}
        onChangeText={setText}
        editable={!isSaving}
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
          isBusy={isSaving}
          onPress={save}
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
      <ConfirmationModal
        visible={isDeleting}
        heading={AppStrings.deleteNoteConfirmation}
        text={AppStrings.deleteNoteDescription}
        buttonTitle={AppStrings.deleteNoteSubmit}
        isFinal
        onCancel={() => setIsDeleting(false)}
        onConfirm={remove}
      />
    </View>
  )
}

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
})
