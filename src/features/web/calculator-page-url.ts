import { EAnalyticsEventCategory } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'

/** The page that the events of the borrowing-power calculator count for. */
export function getCalculatorPageUrl(category: EAnalyticsEventCategory): string {
  if (category === EAnalyticsEventCategory.Orbel) return customUrl.orbel
  return category === EAnalyticsEventCategory.User ? customUrl.userMyProfile : customUrl.listings
}
