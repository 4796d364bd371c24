import { type ComponentProps, useEffect } from 'react'
import { AccessibilityInfo, StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { KorText } from '../text/KorText'
import { InputText } from './InputText'

type Props = ComponentProps<typeof InputText> & {
  /** The user is at this field, or has been there last. */
  isMarked: boolean
  /** What is wrong with the value, once that is to be shown. */
  problem?: string
}

/** A text field of a form, with what is wrong with it. */
export function FormField({ isMarked, problem, ...input }: Props) {
  return (
    <View style={styles.field}>
      <InputText
        {...input}
        accessibilityHint={problem}
        textContainerStyle={styles.labelSpace}
        textStyle={styles.label}
        placeHolderTextColor={AppColors.iconColor}
        placeHolderStyle={[
          styles.input,
          problem ? styles.wrong : undefined,
          isMarked && styles.marked,
          input.placeHolderStyle,
        ]}
      />
      <Problem text={problem} />
    </View>
  )
}

/** A validation message, under what it is about. */
export function Problem({ text }: { text?: string }) {
  useEffect(() => {
    if (text) speak(text)
  }, [text])
  return text ? <KorText text={text} style={styles.problem} role="alert" /> : null
}

let isSpeaking = false

/**
 * Phones speak no `alert` by themselves. Of those that a form shows at once only the last would be
 * heard: the first one is where its user starts, and the others are told at their fields.
 */
function speak(problem: string) {
  if (isSpeaking) return
  isSpeaking = true
  setTimeout(() => {
    isSpeaking = false
  })
  AccessibilityInfo.announceForAccessibility(problem)
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  labelSpace: { marginBottom: 8 },
  label: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 14 },
  input: {
    height: 48,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: AppColors.divider,
    fontSize: 16,
  },
  wrong: { borderWidth: 1, borderColor: AppColors.heartcolor },
  marked: { borderWidth: 1, borderColor: AppColors.primary },
  problem: { fontFamily: FONT_FAMILY.SANS_REGULAR, fontSize: 12, color: AppColors.redColor },
})
