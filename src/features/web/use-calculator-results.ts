/*
 * Provides the handlers that turn calculator messages into analytics events and send
 * borrowing-power and purchasing-power results to the server. The handlers return at once, while a
 * save runs on and logs its own failure. Each save notes the current route before its request and
 * goes back afterwards only if that route is still in front. Both kinds of save set the same flag
 * in the store once the server has accepted the result.
 */
import { useRef } from 'react'
import { EAnalyticsEventCategory, type EventDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent } from '#/analytics/tracker'
import {
  BorrowingCalculatorAnalyticsService,
  BorrowingCalculatorRepositoryImpl,
  EAnalyticsEventAction,
  EToastMsg,
  PurchasingPowerRepositoryImpl,
  SaveBorrowingMetricsUseCase,
  SavePurchasingPowerUseCase,
  useSharedService,
} from '#/core'
import type { BorrowingMetricsBody } from '#/core/calculators/borrowing-power-results'
import { logError } from '#/shell/error-log'
import { NavigationService } from '#/shell/navigation'
import { useAppDispatch } from '#/shell/store'
import { setBorrowingPowerSaved } from '#/shell/store/global-slice'
import { handleToast } from '#/shell/toasts'
import { getCalculatorPageUrl } from './calculator-page-url'
import type { MessageHandlers } from './page-messages'

export type CalculatorOpener = {
  /** The events of a calculator count for the page that it was opened from. */
  analyticsEventCategory?: EAnalyticsEventCategory
  /**
   * Goes along with the borrowing-power events; the event for a saved purchasing power does not
   * carry it.
   */
  matomoDetails?: EventDimensions
}

/** Reports the steps of the site's calculators and keeps what they come to. */
export function useCalculatorResults({
  analyticsEventCategory: category = EAnalyticsEventCategory.Common,
  matomoDetails,
}: CalculatorOpener): Omit<MessageHandlers, 'openPage'> {
  const { analyticsService, httpService, configService, toasterService, authorizedService } =
    useSharedService()
  const dispatch = useAppDispatch()
  // Lives in a ref because the handlers are built anew on each render and must share one flag.
  const isCompletionSent = useRef(false)
  const analytics = new BorrowingCalculatorAnalyticsService(analyticsService)
  const url = getCalculatorPageUrl(category)

  const saveBorrowingPower = async (result: Result, goBack: boolean) => {
    // Read before the first `await`; read later, it could be a screen the user has moved on to,
    // and `leave` would close that one.
    const page = NavigationService.getCurrentRoute()
    const repository = new BorrowingCalculatorRepositoryImpl(httpService, configService)
    const useCase = new SaveBorrowingMetricsUseCase(repository, toasterService)
    const { success, message } = await useCase.execute(getBorrowingBody(result))
    // The port shows nothing but success.
    if (!success) return handleToast(message || EToastMsg.borrowingMetricsFailedToSave, false)
    // From here on the result is stored, so the event, the toast and the flag stand for a save
    // that has succeeded.
    analytics.trackSaveEstimate(matomoDetails, category, url)
    handleToast(EToastMsg.borrowingMetricsSaved)
    dispatch(setBorrowingPowerSaved(true))
    if (goBack) leave(page)
  }

  const savePurchasingPower = async (result: Result) => {
    const page = NavigationService.getCurrentRoute()
    const repository = new PurchasingPowerRepositoryImpl(httpService, configService)
    const useCase = new SavePurchasingPowerUseCase(repository, toasterService, authorizedService)
    // Unlike the borrowing-power result, this one is passed on whole, with no choice of fields.
    const { success, message } = await useCase.execute(result)
    // `||` rather than `??`, so an empty message gives way to the general text too.
    if (!success) return handleToast(message || EToastMsg.purchasingPowerFailedToSave, false)
    trackMatomoEvent({
      customEventCategory: EAnalyticsEventCategory.Common,
      customEventAction: EAnalyticsEventAction.OnBorrowingCalculatorClickSaveEstimate,
      customUrl: customUrl.purchsingPowerCalculator,
    })
    // Pages that tell how a price stands to the user's means load anew on it.
    dispatch(setBorrowingPowerSaved(true))
    // No `goBack` here: a saved purchasing power closes the calculator whenever it is still the
    // current screen.
    leave(page)
  }

  return {
    handlePageTrack({ action, path }) {
      if (action === 'openBrokerPage') analytics.trackExploreOptions(matomoDetails, category, url)
      if (path === '/who') {
        // Back at the first step, the next result counts as a new completion.
        isCompletionSent.current = false
        analytics.trackOnAboutMe(matomoDetails, category, url)
      }
      if (path === '/income') analytics.trackOnFinance(matomoDetails, category, url)
      if (path === '/expenses') analytics.trackOnExpense(matomoDetails, category, url)
    },

    // `handlePageMessage` passes false for a calculator that is a step of another one, so saving
    // it does not close the page they share.
    handleEventTrack({ action, value }, goBack = true) {
      if (action === 'borrowingPower' && !isCompletionSent.current) {
        isCompletionSent.current = true
        analytics.trackOnCalculationCompleted(matomoDetails, category, url)
      }
      // An amount of 0 is treated like a missing one: nothing is sent and no message appears.
      if (action !== 'secondaryAction' || !value?.borrowingAmount) return
      saveBorrowingPower(value, goBack).catch((error) =>
        logError({ error, eventName: '/BorrowingPowerCalculator/handleEventTrackFn' }),
      )
    },

    // Without a value from the page, an empty object goes to the server call. The call inside
    // reaches the function declared above, not this method, since a method's name is not in scope
    // within its own body.
    savePurchasingPower(result = {}) {
      savePurchasingPower(result).catch((error) =>
        logError({ error, eventName: 'purchasingPowerCalculator/savePurchasingPowerMetrics' }),
      )
    },
  }
}

type Result = Record<string, unknown>

/** The user may have left while the server was busy. */
function leave(page: ReturnType<typeof NavigationService.getCurrentRoute>) {
  // Compares keys, not names, so a second screen of the same route is not taken for the first.
  // With no route noted, nothing happens.
  if (page && NavigationService.getCurrentRoute()?.key === page.key) NavigationService.goBack()
}

/** Hands on what the page gives for the server, and nothing else. */
function getBorrowingBody(result: Result): BorrowingMetricsBody {
  // The fields are of unknown type and are not checked here; what the page left out stays
  // undefined.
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
