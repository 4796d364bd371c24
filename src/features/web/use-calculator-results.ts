import { useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import {
  EAnalyticsEventAction,
  EAnalyticsEventCategory,
  EAnalyticsEventType,
} from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { EToastMsg, useSharedService } from '#/core'
import { logError } from '#/shell/error-log'
import { handleToast } from '#/shell/toasts'
import type { MessageHandlers } from './page-messages'

type Answer = { success?: boolean; message?: string }

/** Reports the steps of the site's calculators and keeps what they come to. */
export function useCalculatorResults(): Omit<MessageHandlers, 'openPage'> {
  const { analyticsService, httpService, configService } = useSharedService()
  const navigation = useNavigation()
  const isCompletionSent = useRef(false)

  const report = (event: CalculatorEvent, url: string = customUrl.listings) => {
    const action = EAnalyticsEventAction[event]
    const type = EAnalyticsEventType[event]
    analyticsService.trackEvent(EAnalyticsEventCategory.Common, action, '', '', type, {}, url)
  }

  /** The user may have left while the server was busy. */
  const leave = () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack()
  }

  const saveBorrowingPower = async (result: Result, goBack: boolean) => {
    const path = configService.getApiPaths().saveBorrowingPowerMetrics
    const body = {
      ...pick(result, borrowingFields),
      ...(result.isModal === true ? { userAction: 'fromPurchasingPower' } : {}),
    }
    const { success, message } = await httpService.put<Answer>({ path, body })
    if (!success) return handleToast(message || EToastMsg.borrowingMetricsFailedToSave, false)
    report('OnBorrowingCalculatorClickSaveEstimate')
    handleToast(EToastMsg.borrowingMetricsSaved)
    if (goBack) leave()
  }

  const savePurchasingPower = async (result: Result) => {
    const path = configService.getApiPaths().savePurchasingPowerMetrics
    const { calculatorMetrics: metrics } = result
    const body = {
      ...pick(result, purchasingFields),
      ...(metrics ? { calculatorMetrics: JSON.stringify(metrics) } : {}),
    }
    const { success, message } = await httpService.put<Answer>({ path, body })
    if (!success) return handleToast(message || EToastMsg.purchasingPowerFailedToSave, false)
    report('OnBorrowingCalculatorClickSaveEstimate', customUrl.purchsingPowerCalculator)
    handleToast(message || EToastMsg.purchasingPowerSaved)
    leave()
  }

  return {
    handlePageTrack({ action, path }) {
      if (action === 'openBrokerPage') report('OnBorrowingCalculatorClickExploreOptions')
      if (path === '/who') {
        isCompletionSent.current = false
        report('OnBorrowingCalculatorClickAboutMe')
      }
      if (path === '/income') report('OnBorrowingCalculatorClickFinance')
      if (path === '/expenses') report('OnBorrowingCalculatorClickExpense')
    },

    handleEventTrack({ action, value }, goBack = true) {
      if (action === 'borrowingPower' && !isCompletionSent.current) {
        isCompletionSent.current = true
        report('OnBorrowingCalculatorClickCalculate')
      }
      if (action !== 'secondaryAction' || !value?.borrowingAmount) return
      saveBorrowingPower(value, goBack).catch((error) =>
        logError({ error, eventName: '/BorrowingPowerCalculator/handleEventTrackFn' }),
      )
    },

    savePurchasingPower(result = {}) {
      savePurchasingPower(result).catch((error) =>
        logError({ error, eventName: 'purchasingPowerCalculator/savePurchasingPowerMetrics' }),
      )
    },
  }
}

type Result = Record<string, unknown>
type CalculatorEvent = Extract<
  keyof typeof EAnalyticsEventAction & keyof typeof EAnalyticsEventType,
  `OnBorrowingCalculator${string}`
>

const borrowingFields = [
  'borrowingAmount',
  'monthlyRepaymentAmount',
  'repaymentYears',
  'propertyPurpose',
  'calculatorMetrics',
  'incomeAmount',
  'incomeFrequency',
  'portal',
  'unSubUrl',
  'analytics',
]

const purchasingFields = [
  'portal',
  'unSubUrl',
  'analytics',
  'maxPurchasePower',
  'loanValueRatio',
  'totalSavingsAmount',
]

const pick = (result: Result, fields: readonly string[]): Result =>
  Object.fromEntries(Object.entries(result).filter(([name]) => fields.includes(name)))
