import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { getLandSizeLabel } from '#/ui/display/formats'
import { EPropertyTypes, ESoldTimePeriod } from '#/urls'
import {
  EBuildStatus,
  filterTypes,
  PRICE_MAX,
  PRICE_MAX_RENT,
  PRICE_MIN,
  PRICE_MIN_RENT,
} from './listing-filter'

export type FilterOption<Value extends string | number = string | number> = {
  label: string | number
  value: Value
}

const ofText = <Text extends string>(text: Text): FilterOption<Text> => ({
  label: text,
  value: text,
})

export const filterPropertyOptions: readonly FilterOption<string>[] = [
  { label: 'All', value: '' },
  ...[
    EPropertyTypes.house,
    EPropertyTypes.apartmentAndUnit,
    EPropertyTypes.studio,
    EPropertyTypes.townhouse,
    EPropertyTypes.land,
    EPropertyTypes.villa,
    EPropertyTypes.rural,
  ].map(ofText),
]

const upTo = (rooms: number): FilterOption<number>[] =>
  Array.from({ length: rooms + 1 }, (_, value) => ({ label: value || 'Any', value }))

const buildStatusOptions: readonly FilterOption<string>[] = [
  { label: 'Any', value: '' },
  { label: AppStrings.buildStatusNewBuildCompleted, value: EBuildStatus.newBuildCompleted },
  { label: AppStrings.buildStatusHomeAndLandPackage, value: EBuildStatus.homeAndLandPackage },
]

export const FilterFeatures: readonly FilterOption<string>[] = [
  'Alarm System',
  'Broadband',
  'Built in Robes',
  'Dishwasher',
  'Ensuite',
  'Fireplace',
  'Floorboards',
  'Gym',
  'Heating Other',
  'Hot Water Gas',
  'Hot Water Electric',
  'Hot Water Solar',
  'Intercom',
  'Pay TV',
  'Rumpus Room',
  'Spa',
  'Spa (inside)',
  'Study',
  'Vacuum System',
  'Workshop',
  'Balcony',
  'Courtyard',
  'Deck',
  'Fully Fenced',
  'Outdoor Entertainment',
  'Pool (Above Ground)',
  'Pool (Inground)',
  'Remote Garage',
  'Secure Parking',
  'Shed',
  'Spa (outside)',
  'Tennis Court',
  'Air Conditioning',
  'Ducted Cooling',
  'Ducted Heating',
  'Evaporative Cooling',
  'Heating Gas',
  'Heating Electric',
  'Heating Hydronic',
  'Reverse Cycle Air Con',
  'Split System (Heating)',
  'Split System (Air Con)',
  'Solar Panels',
  'Water Tank',
].map(ofText)

const squareMetres = [
  0, 200, 300, 400, 500, 600, 700, 800, 900, 1000, 1200, 1500, 1750, 2000, 3000, 4000, 5000,
]
const hectares = [
  1, 2, 3, 4, 5, 10, 20, 30, 40, 50, 60, 70, 80, 90, 100, 150, 200, 300, 500, 1000, 3000, 5000,
  10_000,
]

export const FilterLandSizeOptions: readonly FilterOption<number>[] = [
  ...squareMetres,
  ...hectares.map((size) => size * 10_000),
].map((value) => ({ label: getLandSizeLabel(value), value }))

export const SOLD_DATE_OPTION: readonly FilterOption<string>[] = [
  { label: 'Any', value: ESoldTimePeriod.any },
  { label: 'Last 3 months', value: ESoldTimePeriod.threeMonths },
  { label: 'Last 6 months', value: ESoldTimePeriod.sixMonths },
  { label: 'Last 12 months', value: ESoldTimePeriod.oneYear },
  { label: 'Last 2 years', value: ESoldTimePeriod.twoYears },
  { label: 'Last 3 years', value: ESoldTimePeriod.threeYears },
  { label: 'Last 5 years', value: ESoldTimePeriod.fiveYears },
]

/** Every `step` dollars, both ends included. */
const range = (from: number, to: number, step: number): number[] =>
  Array.from({ length: (to - from) / step + 1 }, (_, index) => from + index * step)

export const stepValuesBuy: readonly number[] = [
  ...range(PRICE_MIN, 1_000_000, 50_000),
  ...range(1_100_000, 2_000_000, 100_000),
  ...range(2_250_000, 3_000_000, 250_000),
  ...range(3_500_000, 5_000_000, 500_000),
  ...range(6_000_000, 10_000_000, 1_000_000),
  PRICE_MAX,
]

export const stepValuesRent: readonly number[] = [
  ...range(PRICE_MIN_RENT, 1000, 50),
  ...range(1100, 2000, 100),
  ...range(2500, 4000, 500),
  PRICE_MAX_RENT,
]

export type SectionIcon = { iconName: string; size: number; color?: string; viewBox?: string }

export type FilterSection = {
  heading: string
  icon: SectionIcon
  filterFieldName:
    | 'propertyTypes'
    | 'priceFrom'
    | 'soldWithin'
    | 'bedrooms'
    | 'bathrooms'
    | 'carparks'
    | 'buildStatus'
    | 'landSizeFrom'
    | 'features'
  /** Empty where the field has a control of its own. */
  filterFieldData: readonly FilterOption[]
  /** Offers to take the number as exact, not as the least. */
  isExactValue?: boolean
  /** The flag that makes a number of rooms exact. */
  exactFieldName?: 'exactBeds' | 'exactBaths' | 'exactCars'
}

const sectionIcon = (iconName: string, color?: string): SectionIcon => ({
  iconName,
  size: 24,
  color,
})

/** The sections of the filter panel, in their order. */
export const filtersToRender: readonly FilterSection[] = [
  {
    heading: AppStrings.propertyTypeHeading,
    icon: sectionIcon(iconConstants.neighbor),
    filterFieldName: filterTypes.propertyTypes,
    filterFieldData: filterPropertyOptions,
  },
  {
    heading: AppStrings.price,
    icon: sectionIcon(iconConstants.currencyDollarCircle, AppColors.blackShade1),
    filterFieldName: filterTypes.priceFrom,
    filterFieldData: [],
  },
  {
    heading: AppStrings.soldDate,
    icon: sectionIcon(iconConstants.auction, AppColors.blackShade1),
    filterFieldName: filterTypes.soldWithin,
    filterFieldData: [],
  },
  {
    heading: AppStrings.bed,
    icon: sectionIcon(iconConstants.bedLarge),
    filterFieldName: filterTypes.bedrooms,
    filterFieldData: upTo(5),
    isExactValue: true,
    exactFieldName: filterTypes.exactBeds,
  },
  {
    heading: AppStrings.bath,
    icon: sectionIcon(iconConstants.bathLarge),
    filterFieldName: filterTypes.bathrooms,
    filterFieldData: upTo(3),
    isExactValue: true,
    exactFieldName: filterTypes.exactBaths,
  },
  {
    heading: AppStrings.Parking,
    icon: sectionIcon(iconConstants.carLarge),
    filterFieldName: filterTypes.carparks,
    filterFieldData: upTo(3),
    isExactValue: true,
    exactFieldName: filterTypes.exactCars,
  },
  {
    heading: AppStrings.buildStatus,
    icon: sectionIcon(iconConstants.home),
    filterFieldName: filterTypes.buildStatus,
    filterFieldData: buildStatusOptions,
  },
  {
    heading: AppStrings.landSize,
    icon: sectionIcon(iconConstants.sqmtLarge),
    filterFieldName: filterTypes.landSizeFrom,
    filterFieldData: [],
  },
  {
    heading: AppStrings.features,
    icon: sectionIcon(iconConstants.key),
    filterFieldName: filterTypes.features,
    filterFieldData: FilterFeatures,
  },
]

/** The fields that have a control of their own in place of a row of choices. */
export const separateFilters: readonly string[] = [
  filterTypes.priceFrom,
  filterTypes.priceTo,
  filterTypes.soldWithin,
  filterTypes.landSizeTo,
  filterTypes.landSizeFrom,
  filterTypes.features,
]
