import { AppStrings } from '#/theme/strings'
import { formatCurrency } from '#/ui/common-helpers'
import { ProfileField } from './ProfileField'

type Props = {
  label: string
  /** Digits; empty for no amount. */
  amount: string
  onChange: (amount: string) => void
  /** Of the text shown, with its dollar sign and commas. */
  maxLength: number
  problem?: string
}

/** Whole dollars, readable while they are typed. */
export const AmountField = ({ amount, onChange, ...field }: Props) => (
  <ProfileField
    {...field}
    value={amount ? formatCurrency(Number(amount)) : '$'}
    onChangeText={(text) => onChange(text.replace(/\D/g, ''))}
    inputMode="numeric"
    keyboardType={AppStrings.keyboardTypeNumberPad}
    returnKeyType="done"
  />
)
