import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent } from '#/analytics/tracker'
import {
  EAnalyticsEventAction,
  EToastMsg,
  PurchasingPowerRepositoryImpl,
  SavePurchasingPowerUseCase,
  useSharedService,
} from '#/core'
import { logError } from '#/shell/error-log'
import { NavigationService } from '#/shell/navigation'
import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'
import { goBackFrom } from './go-back-from'
import type { MessageHandlers, WebViewMessage } from './page-messages'
import { useBorrowingPowerUtils } from './use-borrowing-power-utils'

/** Reports the steps of the site's calculators and keeps what they come to. */
export function useCalculatorResults(): Omit<MessageHandlers, 'openPage'> {
  const { httpService, configService, toasterService, authorizedService } = useSharedService()
  const { handleEventTrackFn, handlePageTrackFn } = useBorrowingPowerUtils()

  const savePurchasingPower = async (result: NonNullable<WebViewMessage['value']>) => {
    const page = NavigationService.getCurrentRoute()
    const repository = new PurchasingPowerRepositoryImpl(httpService, configService)
    const useCase = new SavePurchasingPowerUseCase(repository, toasterService, authorizedService)
    const { success, message } = await useCase.execute(result)
    // The port shows nothing but success.
    if (!success) return handleToast(message || EToastMsg.purchasingPowerFailedToSave, false)
    trackMatomoEvent({
      customEventCategory: AppStrings.common,
      customEventAction: EAnalyticsEventAction.OnBorrowingCalculatorClickSaveEstimate,
      customUrl: customUrl.purchsingPowerCalculator,
    })
    goBackFrom(page)
  }

  return {
    handleEventTrack: handleEventTrackFn,
    handlePageTrack: handlePageTrackFn,
    savePurchasingPower(result = {}) {
      savePurchasingPower(result).catch((error) =>
        logError({ error, eventName: 'purchasingPowerCalculator/savePurchasingPowerMetrics' }),
      )
    },
  }
}
