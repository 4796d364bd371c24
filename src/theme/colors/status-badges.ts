import { AppStrings } from '../strings'
import { AppColors } from './palette'

export const EListingStatus = {
  sold: 'Sold',
  onMarket: 'On Market',
  withdrawn: 'Withdrawn',
  leased: 'Leased',
  underContract: 'Under Contract',
  comingSoon: 'Coming Soon',
} as const
export type EListingStatus = (typeof EListingStatus)[keyof typeof EListingStatus]

export type StatusBadge = {
  text: string
  color: { textColor: string; borderColor: string; bgColor: string }
}

const listed = {
  textColor: AppColors.primary,
  borderColor: AppColors.quinary,
  bgColor: AppColors.primaryBackgroundColor,
}
const notListed = {
  textColor: AppColors.blackColor,
  borderColor: AppColors.secondry,
  bgColor: AppColors.secondry,
}

/** The badge that a card shows for a listing's sale method, or for "Orbel", a mere estimate. */
export function getColors(saleMethod?: string | null, status?: string | null): StatusBadge {
  switch (status === EListingStatus.sold ? 'Sold' : saleMethod) {
    case 'Sold':
      return { text: AppStrings.sold, color: listed }
    case 'Lease':
      return { text: AppStrings.rent, color: listed }
    case 'Orbel':
      return { text: AppStrings.unlisted, color: notListed }
    default:
      return { text: AppStrings.buy, color: listed }
  }
}

const searchTabs = ['Buy', 'Rent', 'Sold']

/** The words that page titles have for the search tabs; none for an index that is no tab. */
export const tabSelectedForMatomo = (tabs: unknown): string[] | undefined =>
  Array.isArray(tabs) ? tabs.map((tab) => searchTabs[tab] ?? '') : undefined
