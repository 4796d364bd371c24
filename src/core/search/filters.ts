import { EAppsPageType, EModuleType } from '../enums'
import type { MapBox, SearchFilter } from '../records'

/** Whether the filter names a whole map area. */
export const isBBoxExist = (filter: Partial<MapBox>) =>
  Boolean(
    filter.topLeftLatitude &&
      filter.topLeftLongitude &&
      filter.bottomRightLatitude &&
      filter.bottomRightLongitude,
  )

export const isPrimaryFiltersIncluded = (
  filter: Pick<SearchFilter, 'bedrooms' | 'propertyTypes'>,
) => Boolean(filter.bedrooms || filter.propertyTypes?.length)

export function getAppsPageTypeFrom(moduleType?: EModuleType): EAppsPageType {
  if (moduleType === EModuleType.SCHOOL) return EAppsPageType.SchoolSr
  return moduleType === EModuleType.PROJECT ? EAppsPageType.NewDevSr : EAppsPageType.ListingSr
}
