/*
 * Opens the borrowing-power calculator, turns its steps into analytics events and sends the result
 * the user keeps to the server. CommonWebView passes the two handlers on to `handlePageMessage`,
 * which calls them as messages arrive. The hook builds a new instance on each render, so what must
 * outlast a render cannot live in a field here: the completion flag comes in from outside as a
 * shared object. One method builds the arguments of the events, so details, category and page url
 * stay in step.
 */
import dayjs from 'dayjs'
import { EAnalyticsEventCategory, type EventDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import {
  BorrowingCalculatorAnalyticsService,
  BorrowingCalculatorRepositoryImpl,
  EToastMsg,
  SaveBorrowingMetricsUseCase,
  type useSharedService,
} from '#/core'
import type { BorrowingMetricsBody } from '#/core/calculators/borrowing-power-results'
import { logError } from '#/shell/error-log'
import { NavigationService } from '#/shell/navigation'
import { isRefusal, refusalText } from '#/shell/refusal'
import { RouteNames } from '#/shell/routes'
import type { useAppDispatch } from '#/shell/store'
import { setBorrowingPowerSaved } from '#/shell/store/global-slice'
import { handleToast } from '#/shell/toasts'
import { WebLinks } from '#/theme/web-links'
import type { CalculatorResult, WebViewMessage } from './page-messages'
import { prepareWayBack } from './way-back'

/** The events of a calculator count for the page that it was opened from. */
export type CalculatorOpener = {
  analyticsEventCategory?: EAnalyticsEventCategory
  /** What the page tells about itself with the events. */
  matomoDetails?: EventDimensions
}

export type BorrowingPowerUtilsOptions = CalculatorOpener & {
  /** What the button of the user's profile tells, and one that reckons anew. */
  matomoDetailsOnButton?: EventDimensions
  /**
   * Chooses the link to open and, while there is no earlier result, the details sent with the
   * button's event.
   */
  isFromProfile?: boolean
  /** The user's last result, if the page shows one. */
  borrowingPowerCalculator?: object | null
  /** With it, the pages that show the result hear of a new one. */
  dispatch?: ReturnType<typeof useAppDispatch>
}

type Services = Pick<
  ReturnType<typeof useSharedService>,
  'analyticsService' | 'httpService' | 'configService' | 'toasterService'
>

/** Opens the borrowing-power calculator, a page of the site, reports its steps and keeps its result. */
export class BorrowingPowerUtils {
  private readonly analytics: BorrowingCalculatorAnalyticsService
  private readonly saving: SaveBorrowingMetricsUseCase

  constructor(
    private readonly options: BorrowingPowerUtilsOptions,
    private readonly isCompletionSent: { current: boolean },
    { analyticsService, httpService, configService, toasterService }: Services,
  ) {
    this.analytics = new BorrowingCalculatorAnalyticsService(analyticsService)
    const repository = new BorrowingCalculatorRepositoryImpl(httpService, configService)
    this.saving = new SaveBorrowingMetricsUseCase(repository, toasterService)
  }

  /**
   * Uses no `this`, so the hook can hand it out detached from the class.
   */
  static formatDate = (date?: string | Date): string =>
    date ? dayjs(date).format('DD/MM/YYYY') : ''

  /**
   * An arrow field, like the two handlers below, because the hook takes them off the instance and
   * a plain method would lose `this`.
   */
  navigateToBorrowingPowerCalculator = () => {
    const { matomoDetails, matomoDetailsOnButton, analyticsEventCategory } = this.options
    const { isFromProfile, borrowingPowerCalculator } = this.options
    // An earlier result wins over `isFromProfile` here. Any object counts as one, even an empty
    // one; null and undefined do not.
    if (borrowingPowerCalculator) {
      this.analytics.trackOnReCalculateCTA(...this.event(matomoDetailsOnButton))
    } else {
      const details = isFromProfile ? matomoDetailsOnButton : matomoDetails
      this.analytics.trackOnCalculateCTA(...this.event(details))
    }
    // The page gets `matomoDetails`, not the button's details, so the steps that follow count for
    // the page that opened the calculator.
    NavigationService.navigate(RouteNames.commonWebView, {
      url: isFromProfile
        ? WebLinks.borrowingPowerCalculatorLinkFromProfile
        : WebLinks.borrowingPowerCalculatorLink,
      analyticsEventCategory,
      matomoDetails,
    })
  }

  handlePageTrackFn = ({ action, path }: WebViewMessage) => {
    const event = this.event(this.options.matomoDetails)
    if (action === 'openBrokerPage') this.analytics.trackExploreOptions(...event)
    // The first step starts a new run, so its result may be reported again. Two `borrowingPower`
    // messages in a row send one completion event; with '/who' between them they send two.
    if (path === '/who') {
      this.isCompletionSent.current = false
      this.analytics.trackOnAboutMe(...event)
    }
    if (path === '/income') this.analytics.trackOnFinance(...event)
    if (path === '/expenses') this.analytics.trackOnExpense(...event)
  }

  handleEventTrackFn = async ({ action, value }: WebViewMessage, goBack = true) => {
    try {
      if (action === 'borrowingPower' && !this.isCompletionSent.current) {
        this.isCompletionSent.current = true
        this.analytics.trackOnCalculationCompleted(...this.event(this.options.matomoDetails))
      }
      // A missing or zero amount is not saved. The `await` matters: without it a failed save would
      // slip past the catch below.
      if (action === 'secondaryAction' && value?.borrowingAmount) await this.save(value, goBack)
    } catch (error) {
      logError({ error, eventName: '/BorrowingPowerCalculator/handleEventTrackFn' })
    }
  }

  private async save(result: CalculatorResult, goBack: boolean) {
    // Must come before the request, as the user can move to another screen while the server works.
    const leave = prepareWayBack()
    const answer = await this.saving.execute(getBorrowingBody(result))
    // The port shows nothing but success.
    if (isRefusal(answer)) {
      // Ends here on a refusal: no event, no flag in the store, and the calculator stays open with
      // its figures.
      return handleToast(refusalText(answer, EToastMsg.borrowingMetricsFailedToSave), false)
    }
    this.analytics.trackSaveEstimate(...this.event(this.options.matomoDetails))
    handleToast(EToastMsg.borrowingMetricsSaved)
    this.options.dispatch?.(setBorrowingPowerSaved(true))
    if (goBack) leave()
  }

  private event(details: EventDimensions | undefined) {
    const { analyticsEventCategory: category = EAnalyticsEventCategory.Common } = this.options
    // `as const` makes this a tuple of fixed length, which lets the callers spread it into the
    // parameters of the tracking methods.
    return [details, category, getCustomUrl(category)] as const
  }
}

/**
 * Categories without a page of their own fall to the listings. With no category given, `event`
 * puts in Common, which ends there as well.
 */
function getCustomUrl(category: EAnalyticsEventCategory): string {
  if (category === EAnalyticsEventCategory.Orbel) return customUrl.orbel
  return category === EAnalyticsEventCategory.User ? customUrl.userMyProfile : customUrl.listings
}

/** Hands on what the page gives for the server, and nothing else. */
function getBorrowingBody(result: CalculatorResult): BorrowingMetricsBody {
  // Fields named here are copied as they came, undefined if the page left them out, and others are
  // dropped. `userAction` needs `isModal` to be exactly true within the result; the text 'true'
  // would not add it.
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
