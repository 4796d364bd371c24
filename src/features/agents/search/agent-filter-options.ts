import { EAgentAgencyTab } from '#/core'
import type { FilterOption } from '#/features/search/filter-options'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { EPropertyTypes } from '#/urls'

export const AgentSrFilterTabs = [
  { title: 'Agent', value: EAgentAgencyTab.AGENT },
  { title: 'Agency', value: EAgentAgencyTab.AGENCY },
]

const { house, apartmentAndUnit, townhouse, land } = EPropertyTypes

const propertyTypeOptions: FilterOption<string>[] = [
  // Stands for no choice.
  { label: 'Any', value: '' },
  ...[house, apartmentAndUnit, townhouse, land].map((type) => ({ label: type, value: type })),
]

export const filterSections = [
  {
    heading: AppStrings.propertyTypeHeading,
    icon: { iconName: iconConstants.neighbor, size: 22, viewBox: '0 0 22 22' },
    filterFieldName: 'propertyTypes' as const,
    filterFieldData: propertyTypeOptions,
  },
]
