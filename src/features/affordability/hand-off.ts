import { slugify } from '#/core'
import type { StepperState } from '#/core/affordability/stepper-state'
import type { ChosenLocation } from '#/features/search/search-input'
import { placeName } from '#/shell/text-case'

/** The chosen suburb, as the search of listings takes it. */
export function getHandOffLocation({ selectedSuburb }: StepperState): ChosenLocation | undefined {
  if (!selectedSuburb) return undefined
  const { suburbId, suburbName, state = '', postcode } = selectedSuburb
  return {
    state,
    suburbName,
    postcode,
    suburbNameSlug: slugify(suburbName),
    locationType: 'suburb',
    locationId: suburbId,
    displayText: `${placeName(suburbName)}, ${state} ${postcode ?? ''}`.trimEnd(),
  }
}

export function getHandOffFilter({ propertyFilters, budgetRange }: StepperState) {
  const { propertyType, bedrooms, bathrooms } = propertyFilters
  const [, priceTo] = budgetRange
  return {
    propertyTypes: [propertyType],
    ...(bedrooms !== 'any' && { bedrooms: Number(bedrooms) }),
    ...(bathrooms !== 'any' && { bathrooms: Number(bathrooms) }),
    priceTo,
    saleMethod: ['Sale'],
    includeSurrounding: false,
  }
}
