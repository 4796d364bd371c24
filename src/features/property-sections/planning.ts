import { mapEventDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent } from '#/analytics/tracker'
import type { PlanningZoneRecord } from '#/core/records'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'

export const getPlanningRows = (record: PlanningZoneRecord) => [
  {
    title: AppStrings.bushFire,
    icon: iconConstants.fireHouse,
    color: AppColors.cgRed,
    isDetected: Boolean(record.has_bushfire_overlay),
  },
  {
    title: AppStrings.flood,
    icon: iconConstants.floodHouse,
    color: AppColors.primary,
    isDetected: Boolean(record.has_flood_overlay),
  },
  {
    title: AppStrings.heritage,
    icon: iconConstants.heritage3,
    color: AppColors.orange,
    isDetected: Boolean(record.has_heritage_overlay),
  },
  {
    title: AppStrings.zoning,
    icon: iconConstants.map02,
    color: AppColors.success,
    isDetected: Boolean(record.zoning),
  },
]

export function openArchistarURL(link: string): void {
  if (!link) return
  trackMatomoEvent({
    customEventCategory: AppStrings.common,
    customEventAction: AppStrings.outlink,
    customInformation: mapEventDimensions({ domainName: link }),
    customUrl: customUrl.listings,
  })
}
