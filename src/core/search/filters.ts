import { EAppsPageType, EModuleType } from '../enums'
import type { SearchFilter } from '../records'

export const isPrimaryFiltersIncluded = (
  filter: Pick<SearchFilter, 'bedrooms' | 'propertyTypes'>,
) => Boolean(filter.bedrooms || filter.propertyTypes?.length)

export function getAppsPageTypeFrom(moduleType?: EModuleType): EAppsPageType {
  if (moduleType === EModuleType.SCHOOL) return EAppsPageType.SchoolSr
  return moduleType === EModuleType.PROJECT ? EAppsPageType.NewDevSr : EAppsPageType.ListingSr
}
