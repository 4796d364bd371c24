import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'

type Props = TextInputProps & { label: string; problem?: string }

/** A text field with its label above it and what is wrong with its value below. */
export function FormField({ label, problem, ...input }: Props) {
  return (
    <View style={styles.field}>
      <Text style={styles.label}>{label}</Text>
      <TextInput
        {...input}
        aria-label={label}
        placeholderTextColor={AppColors.placeholderColor}
        style={[styles.input, problem ? styles.wrong : undefined]}
      />
      {problem ? (
        <Text style={styles.problem} role="alert">
          {problem}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  label: { fontFamily: FONT_FAMILY.GOLOS_MEDIUM, fontSize: 14, color: AppColors.blackShade1 },
  input: {
    minHeight: 48,
    borderWidth: 1,
    borderColor: AppColors.divider,
    borderRadius: 10,
    paddingHorizontal: 14,
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    color: AppColors.blackShade1,
    backgroundColor: AppColors.white,
  },
  wrong: { borderColor: AppColors.redColor },
  problem: { fontFamily: FONT_FAMILY.SANS_REGULAR, fontSize: 13, color: AppColors.redColor },
})
