import type { Maybe } from '#/core/records/api-record'
import { EListingSortTypes } from '#/urls'

const recommended = { value: EListingSortTypes.recommended, text: 'Recommended' }

export const menuOptions: readonly { value: EListingSortTypes; text: string }[] = [
  recommended,
  { value: EListingSortTypes.priceAsc, text: 'Price (Low-High)' },
  { value: EListingSortTypes.priceDesc, text: 'Price (High-Low)' },
  { value: EListingSortTypes.dateDesc, text: 'Date Created' },
  { value: EListingSortTypes.updatedAtDesc, text: 'Date Updated' },
  { value: EListingSortTypes.suburbAsc, text: 'Suburb A-Z' },
  { value: EListingSortTypes.suburbDesc, text: 'Suburb Z-A' },
  { value: EListingSortTypes.bedroomsDesc, text: 'Bedrooms (Most-Least)' },
  { value: EListingSortTypes.bedroomsAsc, text: 'Bedrooms (Least-Most)' },
]

export const transormedSortBy = (value: Maybe<string>): string =>
  (menuOptions.find((option) => option.value === value) ?? recommended).text
