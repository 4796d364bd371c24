import { useState } from 'react'
import { StyleSheet, TextInput } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { useDollarInput } from '#/ui/controls/use-dollar-input'
import { formatAUDPrice } from '#/ui/display/formats'
import { withFontFace } from '#/ui/text/font-face'

type Props = {
  label: string
  amount: number
  /** Stands in the field while it is typed, where `amount` is kept within bounds. */
  typedAmount?: number
  /** Told whole dollars on every change; 0 when nothing is left. */
  onChange: (amount: number) => void
  maxLength: number
  editable?: boolean
}

/** An amount of dollars that stays readable while it is typed. */
export function MoneyField({
  label,
  amount,
  typedAmount = amount,
  onChange,
  maxLength,
  editable = true,
}: Props) {
  const [isTyping, setIsTyping] = useState(false)
  const input = useDollarInput(formatAUDPrice(isTyping ? typedAmount : amount), (digits) => {
    setIsTyping(true)
    onChange(Number(digits))
  })
  return (
    <TextInput
      {...input}
      onBlur={() => {
        input.onBlur()
        setIsTyping(false)
      }}
      maxLength={maxLength}
      editable={editable}
      returnKeyType="done"
      aria-label={label}
      style={withFontFace([styles.field, !editable && styles.readOnly])}
    />
  )
}

const styles = StyleSheet.create({
  field: {
    minHeight: 48,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 16,
    color: AppColors.blackColor,
    backgroundColor: AppColors.white,
    outlineColor: AppColors.primary,
  },
  readOnly: { color: AppColors.subTitleGray, backgroundColor: AppColors.whiteShade1 },
})
