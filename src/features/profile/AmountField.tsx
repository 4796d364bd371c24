import { AppStrings } from '#/theme/strings'
import { useDollarInput } from '#/ui/controls/use-dollar-input'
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
  editable?: boolean
  /** Otherwise 0 looks like no amount. */
  showsZero?: boolean
}

/** Whole dollars, readable while they are typed. */
export function AmountField({ amount, onChange, showsZero, ...field }: Props) {
  const isShown = Number(amount) > 0 || (amount && showsZero)
  const input = useDollarInput(isShown ? formatCurrency(Number(amount)) : '$', onChange)
  return (
    <ProfileField
      {...field}
      {...input}
      keyboardType={AppStrings.keyboardTypeNumberPad}
      returnKeyType="done"
    />
  )
}
