import dayjs from 'dayjs'
import { EPreApprovalStatusType } from '#/core'
import { AppColors } from '#/theme/colors'
import { formatCurrency } from '#/ui/display/common-helpers'

/** In days of the user's own calendar; 0 on the last one and from then on. */
export function calculateDaysRemaining(expiryDate: string): number {
  const days = dayjs(expiryDate).startOf('day').diff(dayjs().startOf('day'), 'day')
  return Math.max(0, days || 0)
}

/** Empty for what is no date. */
export function formatDateAU(date: string): string {
  const day = dayjs(date)
  return day.isValid() ? day.format('DD/MM/YYYY') : ''
}

export const formatExpiryDate = formatDateAU

export type PreApprovalStatusConfig = {
  badge: { text: string; backgroundColor: string; color: string }
  message: string
}

const good = { backgroundColor: AppColors.bgHighConfidence, color: AppColors.tropicalGreen }
const needsCare = { backgroundColor: AppColors.bgMediumConfidence, color: AppColors.darkCocoaBrown }

/** Words the status that the server has worked out; none for one that the app does not know. */
export function getPreApprovalStatusConfig(
  expiryDate: string,
  status: string,
): PreApprovalStatusConfig | undefined {
  const days = calculateDaysRemaining(expiryDate)
  const daysText = `${days} ${days === 1 ? 'day' : 'days'}`
  const date = formatExpiryDate(expiryDate)

  switch (status.toUpperCase()) {
    case EPreApprovalStatusType.OFFER_READY:
      return {
        badge: { text: 'Offer ready', ...good },
        message: `Valid for ${days} more ${days === 1 ? 'day' : 'days'}.`,
      }
    case EPreApprovalStatusType.EXPIRING_SOON:
      return {
        badge: { text: 'Expiring soon', ...needsCare },
        message: days
          ? `Your pre-approval ends in ${daysText}.`
          : 'Your pre-approval is expiring today.',
      }
    case EPreApprovalStatusType.EXPIRED:
      return {
        badge: { text: 'Expired', ...needsCare },
        message: `Your pre-approval expired on ${date}.`,
      }
    case EPreApprovalStatusType.DATE_NEEDED:
      return {
        badge: { text: 'Date needed', ...needsCare },
        message: 'Add your expiry date to confirm pre-approval status.',
      }
    case EPreApprovalStatusType.AMOUNT_NEEDED:
      return {
        badge: { text: 'Amount needed', ...needsCare },
        message: `Your pre-approval ends on ${date}. Add your amount to confirm pre-approval status.`,
      }
    case EPreApprovalStatusType.DETAILS_NEEDED:
      return {
        badge: { text: 'Details needed', ...needsCare },
        message: 'Add your expiry date and your amount to confirm pre-approval status.',
      }
    default:
      return undefined
  }
}

/** What is wrong with an amount; an empty one is no amount yet. */
export function validatePreApprovalAmount(amount: string, min = 50_000, max = 20_000_000): string {
  if (!amount || (Number(amount) >= min && Number(amount) <= max)) return ''
  return `Please enter an amount between ${formatCurrency(min)} and ${formatCurrency(max)}.`
}
