/*
 * Loads and saves a user's purchasing power, and translates between the shape the app uses and the
 * one the repository takes. The difference lies in calculatorMetrics, an object here and a JSON
 * string there. Both use cases tell the user about a failure and then throw it again, so callers
 * must still handle the rejection. A refused save is different: it is shown but returned like a
 * normal answer.
 */
import { isRefusal, refusalText } from '#/shell/refusal'
import { EToastMsg } from '../enums'
import type { AuthorizationPort, ToasterPort } from '../ports'
import type {
  PurchasingPowerBody,
  PurchasingPowerRepositoryImpl,
  SavedPurchasingPower,
} from './purchasing-power/purchasing-power-repository'
import { type ResultAnswer, reportFailedResult } from './result-answer'

/** What the calculator reckoned with. */
export type PurchasingPowerMetrics = {
  /** The key of a state; Western Australia has one for its capital and one for the rest. */
  state?: string
  borrowingPower?: number
  savings?: number
}

export type UnpackedPurchasingPower = Omit<SavedPurchasingPower, 'calculatorMetrics'> & {
  calculatorMetrics?: PurchasingPowerMetrics
}

export class GetPurchasingPowerUseCase {
  constructor(
    private readonly repository: Pick<PurchasingPowerRepositoryImpl, 'getPurchasingPower'>,
    private readonly toasterService: ToasterPort,
    private readonly authorizedService: AuthorizationPort,
  ) {}

  /** Null when nothing is saved. */
  async execute(): Promise<UnpackedPurchasingPower | null> {
    try {
      const saved = await this.repository.getPurchasingPower()
      // The conversion runs inside the try, so metrics that are not valid JSON are reported like a
      // failed request.
      return saved ? this.fromApiFormat(saved) : null
    } catch (problem) {
      const { toasterService, authorizedService } = this
      const message = EToastMsg.purchasingPowerFailedToGet
      reportFailedResult(problem, { toasterService, authorizedService, message })
      throw problem
    }
  }

  /** Leaves out what is 0 or empty. */
  fromApiFormat(saved: SavedPurchasingPower): UnpackedPurchasingPower {
    const { maxPurchasePower, loanValueRatio, calculatorMetrics, totalSavingsAmount } = saved
    const { preApprovalAmount, borrowingAmount, updatedAt } = saved
    // Spreading 0, an empty string or undefined adds no property. Callers therefore find a key
    // missing instead of a 0, and have to supply their own default.
    return {
      ...(maxPurchasePower && { maxPurchasePower }),
      ...(loanValueRatio && { loanValueRatio }),
      ...(calculatorMetrics && { calculatorMetrics: JSON.parse(calculatorMetrics) }),
      ...(totalSavingsAmount && { totalSavingsAmount }),
      ...(preApprovalAmount && { preApprovalAmount }),
      ...(borrowingAmount && { borrowingAmount }),
      ...(updatedAt && { updatedAt }),
    }
  }
}

/** A result as the calculator of the site reports it. */
export type ReportedPurchasingPower = Omit<PurchasingPowerBody, 'calculatorMetrics'> & {
  calculatorMetrics?: unknown
}

export class SavePurchasingPowerUseCase {
  constructor(
    private readonly repository: Pick<PurchasingPowerRepositoryImpl, 'savePurchasingPower'>,
    private readonly toasterService: ToasterPort,
    private readonly authorizedService: AuthorizationPort,
  ) {}

  async execute(result: ReportedPurchasingPower): Promise<ResultAnswer> {
    const { toasterService, authorizedService } = this
    const failed = EToastMsg.purchasingPowerFailedToSave
    try {
      // Converting inside the try means that metrics which JSON.stringify cannot handle, such as
      // circular ones, also end in the message of a failed save.
      const answer = await this.repository.savePurchasingPower(this.toApiFormat(result))
      // A refusal does not throw, so a caller that needs to know whether the save worked has to
      // look at the returned answer.
      if (isRefusal(answer)) {
        toasterService.customToaster(refusalText(answer, failed), 'error')
      } else {
        toasterService.customToaster(answer.message || EToastMsg.purchasingPowerSaved, 'success')
      }
      return answer
    } catch (problem) {
      reportFailedResult(problem, { toasterService, authorizedService, message: failed })
      throw problem
    }
  }

  /**
   * Fields are copied by name, so extra ones on the reported result do not reach the repository,
   * and a new field has to be added here as well. Empty metrics are left out instead of being sent
   * as the text "null".
   */
  toApiFormat(result: ReportedPurchasingPower): PurchasingPowerBody {
    const { portal, unSubUrl, analytics, maxPurchasePower, loanValueRatio } = result
    const { totalSavingsAmount, calculatorMetrics } = result
    return {
      portal,
      unSubUrl,
      analytics,
      maxPurchasePower,
      loanValueRatio,
      totalSavingsAmount,
      ...(calculatorMetrics ? { calculatorMetrics: JSON.stringify(calculatorMetrics) } : {}),
    }
  }
}
