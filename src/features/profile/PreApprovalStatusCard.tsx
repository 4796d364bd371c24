import { AppStrings } from '#/theme/strings'
import { formatCurrency } from '#/ui/display/common-helpers'
import { getPreApprovalStatusConfig } from './pre-approval'
import { SavedCard } from './SavedCard'

type Props = {
  /** Digits; empty for no amount. */
  amount: string
  expiryDate: string
  preApprovalStatus: string
  onPressUpdate: () => void
  onPressDelete: () => void
  isBusy: boolean
}

/** How a saved pre-approval stands; nothing for a status that the app does not know. */
export function PreApprovalStatusCard({
  amount,
  expiryDate,
  preApprovalStatus,
  onPressUpdate,
  ...card
}: Props) {
  const status = getPreApprovalStatusConfig(expiryDate, preApprovalStatus)
  if (!status) return null
  return (
    <SavedCard
      {...card}
      title={AppStrings.preApprovalStatus}
      badge={status.badge}
      amount={amount ? formatCurrency(Number(amount)) : undefined}
      text={status.message}
      buttonTitle={AppStrings.update}
      onPressButton={onPressUpdate}
    />
  )
}
