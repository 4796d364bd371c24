import { useRef } from 'react'
import { EAnalyticsEventCategory, type EventDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import {
  BorrowingCalculatorAnalyticsService,
  BorrowingCalculatorRepositoryImpl,
  EToastMsg,
  SaveBorrowingMetricsUseCase,
  useSharedService,
} from '#/core'
import type { BorrowingMetricsBody } from '#/core/calculators/borrowing-power-results'
import { logError } from '#/shell/error-log'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch } from '#/shell/store'
import { setBorrowingPowerSaved } from '#/shell/store/global-slice'
import { handleToast } from '#/shell/toasts'
import { WebLinks } from '#/theme/web-links'
import { goBackFrom } from './go-back-from'
import type { MessageHandlers, WebViewMessage } from './page-messages'

type Options = {
  /** What the page tells about itself with the events. */
  matomoDetails?: EventDimensions
  /** The same for the button of the user's profile, and for one that reckons anew. */
  matomoDetailsOnButton?: EventDimensions
  analyticsEventCategory?: EAnalyticsEventCategory
  isFromProfile?: boolean
  /** The home that the calculator is opened for. */
  detail?: { id?: number | string | null }
  /** The user's last result, if the page shows one. */
  borrowingPowerCalculator?: object | null
}

/** Opens the borrowing-power calculator, a page of the site, reports its steps and keeps its result. */
export function useBorrowingPowerUtils({
  matomoDetails,
  matomoDetailsOnButton,
  analyticsEventCategory: category = EAnalyticsEventCategory.Common,
  isFromProfile = false,
  detail,
  borrowingPowerCalculator,
}: Options = {}) {
  const { analyticsService, httpService, configService, toasterService } = useSharedService()
  const dispatch = useAppDispatch()
  const isCompletionSent = useRef(false)
  const analytics = new BorrowingCalculatorAnalyticsService(analyticsService)
  const url = getCustomUrl(category)

  const save = async (result: Record<string, unknown>, goBack: boolean) => {
    const page = NavigationService.getCurrentRoute()
    const useCase = new SaveBorrowingMetricsUseCase(
      new BorrowingCalculatorRepositoryImpl(httpService, configService),
      toasterService,
    )
    const { success, message } = await useCase.execute(getBody(result))
    if (!success) return handleToast(message || EToastMsg.borrowingMetricsFailedToSave, false)
    analytics.trackSaveEstimate(matomoDetails, category, url)
    handleToast(EToastMsg.borrowingMetricsSaved)
    dispatch(setBorrowingPowerSaved(true))
    if (goBack) goBackFrom(page)
  }

  const handlePageTrackFn: MessageHandlers['handlePageTrack'] = ({ action, path }) => {
    if (action === 'openBrokerPage') analytics.trackExploreOptions(matomoDetails, category, url)
    if (path === '/who') {
      isCompletionSent.current = false
      analytics.trackOnAboutMe(matomoDetails, category, url)
    }
    if (path === '/income') analytics.trackOnFinance(matomoDetails, category, url)
    if (path === '/expenses') analytics.trackOnExpense(matomoDetails, category, url)
  }

  const handleEventTrackFn = ({ action, value }: WebViewMessage, goBack = true) => {
    if (action === 'borrowingPower' && !isCompletionSent.current) {
      isCompletionSent.current = true
      analytics.trackOnCalculationCompleted(matomoDetails, category, url)
    }
    if (action !== 'secondaryAction' || !value?.borrowingAmount) return
    save(value, goBack).catch((error) =>
      logError({ error, eventName: '/BorrowingPowerCalculator/handleEventTrackFn' }),
    )
  }

  const navigateToBorrowingPowerCalculator = () => {
    if (borrowingPowerCalculator) {
      analytics.trackOnReCalculateCTA(matomoDetailsOnButton, category, url)
    } else {
      const dimensions = isFromProfile ? matomoDetailsOnButton : matomoDetails
      analytics.trackOnCalculateCTA(dimensions, category, url)
    }
    NavigationService.navigate(RouteNames.commonWebView, {
      analyticsEventCategory: category,
      url: isFromProfile
        ? WebLinks.borrowingPowerCalculatorLinkFromProfile
        : WebLinks.borrowingPowerCalculatorLink,
      ...(category === EAnalyticsEventCategory.Orbel
        ? { propertyDetails: detail }
        : { listingId: detail?.id ?? undefined }),
      handleEventTrack: handleEventTrackFn,
      handlePageTrack: handlePageTrackFn,
    })
  }

  return { navigateToBorrowingPowerCalculator, handleEventTrackFn, handlePageTrackFn }
}

function getCustomUrl(category: EAnalyticsEventCategory): string {
  if (category === EAnalyticsEventCategory.Orbel) return customUrl.orbel
  return category === EAnalyticsEventCategory.User ? customUrl.userMyProfile : customUrl.listings
}

/** Hands on what the page gives for the server, and nothing else. */
function getBody(result: Record<string, unknown>): BorrowingMetricsBody {
  const { borrowingAmount, monthlyRepaymentAmount, repaymentYears, propertyPurpose } = result
  const { calculatorMetrics, incomeAmount, incomeFrequency, portal, unSubUrl, analytics } = result
  return {
    borrowingAmount,
    monthlyRepaymentAmount,
    repaymentYears,
    propertyPurpose,
    calculatorMetrics,
    incomeAmount,
    incomeFrequency,
    portal,
    unSubUrl,
    analytics,
    ...(result.isModal === true && { userAction: 'fromPurchasingPower' }),
  }
}
