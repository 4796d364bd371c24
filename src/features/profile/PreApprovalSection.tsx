import { StyleSheet, View } from 'react-native'
import { AppStrings } from '#/theme/strings'
import { AmountField } from './AmountField'
import { DatePickerInput } from './DatePickerInput'
import { FormButtons } from './FormButtons'
import { validatePreApprovalAmount } from './pre-approval'

/** Digits and a day as "2025-03-31"; either can be empty. */
type Draft = { amount: string; expiryDate: string }

type Props = {
  draft: Draft
  onChange: (draft: Draft) => void
  isDisabled: boolean
  isBusy: boolean
  onSave: () => void
  onCancel: () => void
}

/** Asks how much a lender has agreed to, and until when. */
export function PreApprovalSection({ draft, onChange, isDisabled, isBusy, ...buttons }: Props) {
  const problem = validatePreApprovalAmount(draft.amount)
  return (
    <View style={styles.section}>
      <AmountField
        label={AppStrings.preApprovedAmount}
        amount={draft.amount}
        onChange={(amount) => onChange({ ...draft, amount })}
        maxLength={longestAmount}
        problem={problem}
        editable={!isBusy}
        showsZero
      />
      <DatePickerInput
        label={AppStrings.preApprovalExpiry}
        value={draft.expiryDate}
        onChange={(expiryDate) => onChange({ ...draft, expiryDate })}
        disabled={isBusy}
      />
      <FormButtons {...buttons} isDisabled={isDisabled || problem !== ''} isBusy={isBusy} />
    </View>
  )
}

/** That of "$99,999,999". */
const longestAmount = 11

const styles = StyleSheet.create({ section: { gap: 16 } })
