import { FilterType } from '#/core'

type Option = { label: string; value: string }

const any: Option = { label: 'Any', value: 'any' }

const atLeast = (most: number): Option[] =>
  Array.from({ length: most }, (_, index) => ({
    label: `${index + 1} +`,
    value: String(index + 1),
  }))

/** What a home can be asked to have. */
export const filterOptions: Record<FilterType, readonly Option[]> = {
  [FilterType.PropertyType]: ['House', 'Apartment & Unit'].map((type) => ({
    label: type,
    value: type,
  })),
  [FilterType.Bedrooms]: [any, ...atLeast(5)],
  [FilterType.Bathrooms]: [any, ...atLeast(3)],
}
