/*
 * Reports a visit to the agent home screen and a press on its appraisal card.
 */
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { AppStrings } from '#/theme/strings'

/**
 * Called on each focus, so coming back to the screen counts as another view.
 */
export const agentHomeScreenPageView = () =>
  trackMatomoPageView({ customUrl: customUrl.agentHome, customTitle: AppStrings.agentHomeMatomo })

export const orbelViewAppraisalNowTrackEvent = () =>
  trackMatomoEvent({
    customEventCategory: AppStrings.orbel,
    customEventAction: AppStrings.viewAppraisalNow,
    customUrl: customUrl.agentDetail,
  })
