/*
 * Saves, deletes and fetches the user's borrowing result, with a use case around each call that
 * tells the user when it fails. Save and delete look for a refusal inside the answer, while
 * fetching deals with thrown errors. In both cases the caller still learns of the failure, through
 * the returned answer or the error thrown again.
 */
import { isRefusal, refusalText } from '#/shell/refusal'
import { EToastMsg } from '../enums'
import type { AuthorizationPort, ConfigPort, HttpPort, ToasterPort } from '../ports'
import { type ResultAnswer, reportFailedResult } from './result-answer'

/** What the borrowing-power calculator of the site came to. */
export type BorrowingMetricsBody = {
  /**
   * The values are typed unknown because they are passed on to the server unread; nothing here
   * checks their shape.
   */
  borrowingAmount?: unknown
  monthlyRepaymentAmount?: unknown
  repaymentYears?: unknown
  propertyPurpose?: unknown
  calculatorMetrics?: unknown
  incomeAmount?: unknown
  incomeFrequency?: unknown
  portal?: unknown
  unSubUrl?: unknown
  analytics?: unknown
  /** Set when the calculator was a step of the purchase-power calculator. */
  userAction?: 'fromPurchasingPower'
}

/** The user's last result, as the server keeps it. */
export class BorrowingCalculatorRepositoryImpl {
  constructor(
    private readonly httpService: Pick<HttpPort, 'get' | 'put' | 'delete'>,
    private readonly configService: Pick<ConfigPort, 'getApiPaths'>,
  ) {}

  saveBorrowingMetrics(body: BorrowingMetricsBody) {
    // Paths are looked up at each call instead of being kept, so a changed configuration takes
    // effect on the next request.
    const path = this.configService.getApiPaths().saveBorrowingPowerMetrics
    return this.httpService.put<ResultAnswer>({ path, body })
  }

  deleteBorrowingMetrics(body: { id: number }) {
    const path = this.configService.getApiPaths().deleteBorrowingPowerMetrics
    return this.httpService.delete<ResultAnswer>({ path, body })
  }

  /**
   * Saved is the caller's word for the shape of the data; nothing checks it at run time. An answer
   * without data gives undefined, which is not an error.
   */
  async getBorrowingMetrics<Saved>(): Promise<Saved | undefined> {
    const path = this.configService.getApiPaths().getBorrowingPowerMetrics
    return (await this.httpService.get<{ data?: Saved }>({ path })).data
  }
}

export class SaveBorrowingMetricsUseCase {
  constructor(
    private readonly repository: Pick<BorrowingCalculatorRepositoryImpl, 'saveBorrowingMetrics'>,
    private readonly toasterService: ToasterPort,
  ) {}

  async execute(body: BorrowingMetricsBody): Promise<ResultAnswer> {
    // Only an answer that arrives is examined. If the request itself throws, the error goes to the
    // caller and no toast is shown from here.
    const answer = await this.repository.saveBorrowingMetrics(body)
    if (isRefusal(answer)) {
      const problem = refusalText(answer, EToastMsg.borrowingMetricsFailedToSave)
      this.toasterService.customToaster(problem, 'error')
    }
    // A refused answer is returned like any other, so callers have to test it themselves before
    // they treat the result as saved.
    return answer
  }
}

export class DeleteBorrowingMetricsUseCase {
  constructor(
    private readonly repository: Pick<BorrowingCalculatorRepositoryImpl, 'deleteBorrowingMetrics'>,
    private readonly toasterService: ToasterPort,
  ) {}

  async execute(body: { id: number }): Promise<ResultAnswer> {
    const answer = await this.repository.deleteBorrowingMetrics(body)
    // As with saving, a refusal shows an error toast and is still returned, so the caller can keep
    // the result on screen.
    if (isRefusal(answer)) {
      const problem = refusalText(answer, EToastMsg.borrowingMetricsFailedToDelete)
      this.toasterService.customToaster(problem, 'error')
    }
    return answer
  }
}

export class GetBorrowingMetricsUseCase {
  constructor(
    private readonly repository: Pick<BorrowingCalculatorRepositoryImpl, 'getBorrowingMetrics'>,
    private readonly toasterService: ToasterPort,
    private readonly authorizedService: AuthorizationPort,
  ) {}

  async execute<Saved>(): Promise<Saved | undefined> {
    try {
      // The await matters: returning the bare promise would let a failed request get past the
      // catch below, and the user would not be told.
      return await this.repository.getBorrowingMetrics<Saved>()
    } catch (problem) {
      const { toasterService, authorizedService } = this
      const message = EToastMsg.borrowingMetricsFailedToGet
      // The reporter gets the authorization service as well as the toaster, along with the message
      // for a failed fetch.
      reportFailedResult(problem, { toasterService, authorizedService, message })
      // Thrown again so that a failure is not mistaken for undefined, which stands for an answer
      // without data.
      throw problem
    }
  }
}
