import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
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
export const Problem = ({ text }: { text?: string }) =>
  text ? <KorText text={text} style={styles.problem} role="alert" /> : null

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
