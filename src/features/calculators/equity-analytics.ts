import type { NumberedDimensions } from '#/analytics/dimensions'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { AppStrings } from '#/theme/strings'

export const homeLoanEquityPageView = () =>
  trackMatomoPageView({
    customTitle: AppStrings.homeLoanEquityPageView,
    customUrl: customUrl.homeLoansEquityCalculator,
  })

/** Whatever is done with the equity calculator of a page: an amount changed, advice asked for. */
export const equityCalculatorClick = (
  category: string,
  action: string,
  dimensions: NumberedDimensions,
  url: string,
) =>
  trackMatomoEvent({
    customEventCategory: category,
    customEventAction: action,
    customInformation: dimensions,
    customUrl: url,
  })

export const equityCalculatorFirstInteraction = equityCalculatorClick
