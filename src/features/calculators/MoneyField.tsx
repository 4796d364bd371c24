import { useState } from 'react'
import { StyleSheet, TextInput } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { formatAUDPrice } from '#/ui/display/formats'
import { withFontFace } from '#/ui/text/font-face'

type Props = {
  label: string
  amount: number
  /** Told whole dollars on every change; 0 when nothing is left. */
  onChange: (amount: number) => void
  maxLength: number
  editable?: boolean
}

/** An amount of dollars that stays readable while it is typed. */
export function MoneyField({ label, amount, onChange, maxLength, editable = true }: Props) {
  /** A typed point stays behind its amount, or the cents that follow would join the dollars. */
  const [amountWithPoint, setAmountWithPoint] = useState<number>()

  const change = (text: string) => {
    const [whole = '', cents] = text.split('.')
    const dollars = Number(whole.replace(/\D/g, ''))
    setAmountWithPoint(cents === undefined ? undefined : dollars)
    onChange(dollars)
  }

  return (
    <TextInput
      value={formatAUDPrice(amount) + (amount === amountWithPoint ? '.' : '')}
      onChangeText={change}
      onBlur={() => setAmountWithPoint(undefined)}
      maxLength={maxLength}
      editable={editable}
      inputMode="numeric"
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
