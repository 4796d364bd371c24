import type { AffordabilitySuburb } from '#/core/affordability/records'
import type { StepperState } from '#/core/affordability/stepper-state'
import { formatPrice } from '#/features/map/map-service'
import { iconConstants } from '#/theme/icons'

/** How many suburbs show before the list is opened. */
export const INITIAL_SUBURB_COUNT = 8

const mostSuburbs = 20

export function getSuburbsHeading(affordable: number, all: number, regionName: string): string {
  const share = all ? Math.round((affordable / all) * 100) : 0
  return `Explore ${affordable} ${regionName} suburbs, ${share}% have median prices within your budget and preferences`
}

type Tag = { key: string; text: string; iconName: string }

/** What the suburbs have been chosen by. */
export function getFilterTags({
  propertyFilters: { propertyType, bedrooms, bathrooms },
  budgetRange,
}: Pick<StepperState, 'propertyFilters' | 'budgetRange'>): Tag[] {
  const tags = [
    { key: 'propertyType', text: propertyType, iconName: iconConstants.houseAS },
    {
      key: 'bedrooms',
      text: bedrooms === 'any' ? '' : `${bedrooms}+`,
      iconName: iconConstants.bedAS,
    },
    {
      key: 'bathrooms',
      text: bathrooms === 'any' ? '' : `${bathrooms}+`,
      iconName: iconConstants.bathAS,
    },
    {
      key: 'priceRange',
      text: budgetRange.map(formatPrice).join(' - '),
      iconName: iconConstants.dollarAS,
    },
  ]
  return tags.filter(({ text }) => text)
}

type Suburbs = {
  all: readonly AffordabilitySuburb[]
  /** Those that the map shows. */
  visible: readonly AffordabilitySuburb[]
  selectedId?: number
}

/** The suburbs to offer first: the chosen one, then those on the map unless it shows none or all. */
export function getFinalSuburbsList({ all, visible, selectedId }: Suburbs): AffordabilitySuburb[] {
  const isMapZoomed = visible.length > 0 && visible.length < all.length
  const chosen = all.find(({ suburbId }) => suburbId === selectedId)
  const others = (isMapZoomed ? visible : all).filter((suburb) => suburb.suburbId !== selectedId)
  return [...(chosen ? [chosen] : []), ...others].slice(0, mostSuburbs)
}

/** The suburbs whose names contain what was typed, the chosen one first. */
export function findSuburbs(
  all: readonly AffordabilitySuburb[],
  typed: string,
  selectedId?: number,
): AffordabilitySuburb[] {
  const text = typed.trim().toLowerCase()
  return all
    .filter(({ suburbName }) => suburbName.toLowerCase().includes(text))
    .sort((a, b) => Number(b.suburbId === selectedId) - Number(a.suburbId === selectedId))
}

/** Nothing for a suburb without listings. */
export const getListingCountText = (count = 0): string =>
  count ? `${count} ${count === 1 ? 'listing' : 'listings'}` : ''
