import { AppStrings } from '#/theme/strings'
import { formatCurrency } from '#/ui/display/common-helpers'
import { ProfileField } from './ProfileField'

type Props = {
  label: string
  /** A number as text; empty for no amount. */
  amount: string
  onChange: (amount: string) => void
  /** Of the text shown, with its dollar sign and commas. */
  maxLength: number
  problem?: string
  /** Otherwise 0 looks like no amount. */
  showsZero?: boolean
}

/** Whole dollars, readable while they are typed. */
export const AmountField = ({ amount, onChange, showsZero, ...field }: Props) => (
  <ProfileField
    {...field}
    value={Number(amount) > 0 || (amount && showsZero) ? formatCurrency(Number(amount)) : '$'}
    onChangeText={(text) => onChange(text.replace(/\D/g, ''))}
    inputMode="numeric"
    keyboardType={AppStrings.keyboardTypeNumberPad}
    returnKeyType="done"
  />
)
