import { useState } from 'react'
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { Problem } from '#/ui/controls/FormField'
import { withFontFace } from '#/ui/text/font-face'
import { KorText } from '#/ui/text/KorText'

type Props = Omit<TextInputProps, 'style' | 'aria-label'> & {
  label: string
  isRequired?: boolean
  value: string
  problem?: string
}

/** A field that always shows the form's own value, which can be laid out while it is typed. */
export function ProfileField({
  label,
  isRequired = false,
  problem,
  editable = true,
  onFocus,
  onBlur,
  ...input
}: Props) {
  const [isFocused, setIsFocused] = useState(false)
  return (
    <View style={styles.field}>
      <KorText text={label} astrick={isRequired} style={styles.label} />
      <TextInput
        {...input}
        editable={editable}
        aria-label={isRequired ? `${label}, required` : label}
        onFocus={(event) => {
          setIsFocused(true)
          onFocus?.(event)
        }}
        onBlur={(event) => {
          setIsFocused(false)
          onBlur?.(event)
        }}
        style={withFontFace([
          styles.input,
          isFocused && styles.focused,
          problem ? styles.wrong : undefined,
          !editable && styles.readOnly,
        ])}
      />
      <Problem text={problem} />
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  label: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 14, lineHeight: 20 },
  input: {
    minHeight: 48,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    color: AppColors.blackColor,
    backgroundColor: AppColors.white,
    outlineColor: AppColors.primary,
  },
  focused: { borderColor: AppColors.primary },
  wrong: { borderColor: AppColors.primaryred, outlineColor: AppColors.primaryred },
  readOnly: { color: AppColors.subTitleGray, backgroundColor: AppColors.whiteShade1 },
})
