import { isRefusal, refusalText } from '#/shell/refusal'
import { EToastMsg } from '../enums'
import type { ConfigPort, HttpPort, ToasterPort } from '../ports'

/** Keeps the amounts within their bounds, and turns them into places on a slider and back. */
export class EquityCalculatorService {
  constructor(
    private readonly maxPropertyValue: number,
    private readonly minPropertyValue: number,
  ) {}

  clamp(value: number, low: number, high: number): number {
    return Math.min(high, Math.max(low, value))
  }

  onBlurLoanInput(loan: number | undefined, propertyValue: number): number {
    return this.clamp(loan || 0, 0, propertyValue)
  }

  /** A value below that of the slider's left end stays. */
  onBlurPropertyInputValue(value: number | undefined): number {
    return this.clamp(value ?? 0, 0, this.maxPropertyValue)
  }

  onPropertyValueSlider(percent: number): number {
    const { minPropertyValue: min, maxPropertyValue: max } = this
    return Math.round(min + (percent / 100) * (max - min))
  }

  onLoanSlider(percent: number, propertyValue: number): number {
    return Math.round((percent / 100) * propertyValue)
  }

  getSlidePropertyPct(value: number | undefined): number {
    const { minPropertyValue: min, maxPropertyValue: max } = this
    if (max <= min) return 0
    return ((this.clamp(value ?? 0, min, max) - min) / (max - min)) * 100
  }

  getSlideLoanPct(propertyValue: number | undefined, loan: number): number {
    const base = propertyValue || this.maxPropertyValue
    return (this.clamp(loan, 0, base) / base) * 100
  }
}

export type EquityMetrics = {
  propertyValue: number
  loanBalance: number
  seoSlug: string
  trackId: number
  usableEquity: number
}

export class EquityCalculatorRepositoryImpl {
  constructor(
    private readonly httpService: Pick<HttpPort, 'post'>,
    private readonly configService: Pick<ConfigPort, 'getApiPaths'>,
  ) {}

  saveEquityMetrics(body: EquityMetrics) {
    const path = this.configService.getApiPaths().saveEquityCalculatorMetrics
    return this.httpService.post<unknown>({ path, body: { ...body } })
  }
}

type EquityInput = Omit<EquityMetrics, 'usableEquity' | 'seoSlug' | 'trackId'> &
  Partial<Pick<EquityMetrics, 'seoSlug' | 'trackId'>> & {
    /** What a bank lends, as a share of the value. */
    lvr: number
    /** Whether the user has changed an amount. */
    firstTimeUser: boolean
  }

/** How long the user has to leave the amounts alone before they are saved. */
const saveDelay = 400

export class EquityCalculatorUseCase {
  private pendingSave?: ReturnType<typeof setTimeout>
  private lastSave: Promise<unknown> = Promise.resolve()

  constructor(
    private readonly repository: Pick<EquityCalculatorRepositoryImpl, 'saveEquityMetrics'>,
    private readonly toasterService: ToasterPort,
    private readonly onSaved?: () => void,
  ) {}

  /** Gives the usable equity, and keeps the user's own figures of a tracked home on the server. */
  execute({ propertyValue, loanBalance, seoSlug, trackId, lvr, firstTimeUser }: EquityInput) {
    const usableEquity = Math.max(0, Math.floor(lvr * propertyValue - loanBalance))
    if (seoSlug && trackId && firstTimeUser) {
      this.debouncedSaveEquity({ propertyValue, loanBalance, seoSlug, trackId, usableEquity })
    }
    return usableEquity
  }

  async saveUserEquityValue(body: EquityMetrics): Promise<void> {
    try {
      const answer = await this.repository.saveEquityMetrics(body)
      if (isRefusal(answer)) {
        const reason = refusalText(answer, EToastMsg.equityCalculatorFailedToSave)
        this.toasterService.customToaster(reason, 'refusal')
      } else {
        this.onSaved?.()
      }
    } catch (problem) {
      this.toasterService.customToaster(EToastMsg.equityCalculatorFailedToSave, 'error')
      throw problem
    }
  }

  /** Saves go one after the other, so that the server ends up with the latest figures. */
  debouncedSaveEquity(body: EquityMetrics): void {
    clearTimeout(this.pendingSave)
    this.pendingSave = setTimeout(() => {
      this.lastSave = this.lastSave
        .then(() => this.saveUserEquityValue(body))
        // The user has been told, and the next change saves again.
        .catch(() => {})
    }, saveDelay)
  }
}
