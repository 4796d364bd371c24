import { EAnalyticsEventCategory, type EventDimensions } from '#/analytics/events'
import { BorrowingCalculatorAnalyticsService, useSharedService } from '#/core'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { WebLinks } from '#/theme/web-links'
import { getCalculatorPageUrl } from './calculator-page-url'

type Options = {
  /** What the page tells about itself with the events. */
  matomoDetails?: EventDimensions
  /** The same for the button of the user's profile, and for one that reckons anew. */
  matomoDetailsOnButton?: EventDimensions
  analyticsEventCategory?: EAnalyticsEventCategory
  isFromProfile?: boolean
  /** The user's last result, if the page shows one. */
  borrowingPowerCalculator?: object | null
}

/** Opens the borrowing-power calculator, a page of the site. */
export function useBorrowingPowerUtils({
  matomoDetails,
  matomoDetailsOnButton,
  analyticsEventCategory = EAnalyticsEventCategory.Common,
  isFromProfile = false,
  borrowingPowerCalculator,
}: Options = {}) {
  const { analyticsService } = useSharedService()

  const navigateToBorrowingPowerCalculator = () => {
    const analytics = new BorrowingCalculatorAnalyticsService(analyticsService)
    const url = getCalculatorPageUrl(analyticsEventCategory)
    if (borrowingPowerCalculator) {
      analytics.trackOnReCalculateCTA(matomoDetailsOnButton, analyticsEventCategory, url)
    } else {
      const dimensions = isFromProfile ? matomoDetailsOnButton : matomoDetails
      analytics.trackOnCalculateCTA(dimensions, analyticsEventCategory, url)
    }
    NavigationService.navigate(RouteNames.commonWebView, {
      url: isFromProfile
        ? WebLinks.borrowingPowerCalculatorLinkFromProfile
        : WebLinks.borrowingPowerCalculatorLink,
      analyticsEventCategory,
      matomoDetails,
    })
  }

  return { navigateToBorrowingPowerCalculator }
}
