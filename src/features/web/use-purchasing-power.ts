import { EAnalyticsEventCategory } from '#/analytics/events'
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
import { isRefusal, refusalText } from '#/shell/refusal'
import { useAppDispatch } from '#/shell/store'
import { setBorrowingPowerSaved } from '#/shell/store/global-slice'
import { handleToast } from '#/shell/toasts'
import type { CalculatorResult } from './page-messages'
import { prepareWayBack } from './way-back'

/** Keeps what the site's purchase-power calculator comes to. */
export function usePurchasingPower() {
  const { httpService, configService, toasterService, authorizedService } = useSharedService()
  const dispatch = useAppDispatch()

  const save = async (result: CalculatorResult) => {
    const leave = prepareWayBack()
    const repository = new PurchasingPowerRepositoryImpl(httpService, configService)
    const useCase = new SavePurchasingPowerUseCase(repository, toasterService, authorizedService)
    const answer = await useCase.execute(result)
    // The port shows nothing but success.
    if (isRefusal(answer)) {
      return handleToast(refusalText(answer, EToastMsg.purchasingPowerFailedToSave), false)
    }
    trackMatomoEvent({
      customEventCategory: EAnalyticsEventCategory.Common,
      customEventAction: EAnalyticsEventAction.OnBorrowingCalculatorClickSaveEstimate,
      customUrl: customUrl.purchsingPowerCalculator,
    })
    // Pages that tell how a price stands to the user's means load anew on it.
    dispatch(setBorrowingPowerSaved(true))
    leave()
  }

  return {
    savePurchasingPowerMetrics: (result: CalculatorResult = {}) =>
      save(result).catch((error) =>
        logError({ error, eventName: 'purchasingPowerCalculator/savePurchasingPowerMetrics' }),
      ),
  }
}
