/*
 * Gives the calculators their rules and carries the user's result to and from the server. The rule
 * methods hand out the imported constants themselves and work on an instance built without
 * arguments. The server methods go through getServer first, so without a client and config they
 * reject before any request is sent.
 */
import type { ConfigPort, HttpPort } from '../../ports'
import type { ResultAnswer } from '../result-answer'
import { type DutyRuleSet, dutyRules } from './duty-rules'
import { type GrantRuleSet, grantRules } from './grant-rules'
import { type LmiRuleSet, type LmiWaiverCaps, lmiRules, lmiWaiverCaps } from './lmi-rules'

/** The user's last result; without an amount there is none. */
export type SavedPurchasingPower = {
  /**
   * Missing and 0 are treated alike when a result is read back.
   */
  maxPurchasePower?: number
  loanValueRatio?: number
  /** JSON. */
  calculatorMetrics?: string
  totalSavingsAmount?: number
  preApprovalAmount?: number
  borrowingAmount?: number
  updatedAt?: string
}

export type PurchasingPowerBody = {
  portal?: unknown
  unSubUrl?: unknown
  analytics?: unknown
  maxPurchasePower?: unknown
  loanValueRatio?: unknown
  totalSavingsAmount?: unknown
  /** JSON. */
  calculatorMetrics?: string
}

/** The rules come with the app; only the user's results need the server. */
export class PurchasingPowerRepositoryImpl {
  constructor(
    private readonly httpClient?: Pick<HttpPort, 'get' | 'put' | 'delete'>,
    private readonly config?: Pick<ConfigPort, 'getApiPaths'>,
  ) {}

  loadDutyRules(state?: string): DutyRuleSet {
    // Callers may pass WA_METRO or wa_metro, as the rule sets have lower-case keys.
    const key = String(state ?? '').toLowerCase()
    // A plain lookup would also find inherited members, so a state called "constructor" would
    // return a function in place of rules.
    const rules = Object.hasOwn(dutyRules, key) ? dutyRules[key] : undefined
    if (!rules) throw new Error(`Duty rules not found for state: ${state}`)
    return rules
  }

  loadLmiRules(): LmiRuleSet {
    return lmiRules
  }

  loadLmiConcessionRules(): LmiWaiverCaps {
    return lmiWaiverCaps
  }

  loadFhogRules(): GrantRuleSet {
    return grantRules
  }

  async savePurchasingPower(body: PurchasingPowerBody): Promise<ResultAnswer> {
    const { httpClient, paths } = this.getServer()
    return httpClient.put<ResultAnswer>({ path: paths.savePurchasingPowerMetrics, body })
  }

  /** Null when nothing is saved. */
  async getPurchasingPower(): Promise<SavedPurchasingPower | null | undefined> {
    const { httpClient, paths } = this.getServer()
    type Answer = { data?: SavedPurchasingPower & { success?: boolean } }
    const { data } = await httpClient.get<Answer>({ path: paths.getPurchasingPowerMetrics })
    // Null needs both a reported success and no amount. Anything else is passed on as it came,
    // including undefined when the answer holds no data, so callers can tell "nothing saved" from
    // an answer that did not report success.
    return data?.success === true && !data.maxPurchasePower ? null : data
  }

  async deletePurchasingPower(body: { id: number }): Promise<ResultAnswer> {
    const { httpClient, paths } = this.getServer()
    return httpClient.delete<ResultAnswer>({ path: paths.deletePurchasingPower, body })
  }

  /**
   * Both parts are optional in the constructor, so this is where they are proved present. The
   * paths are asked for on each call and not kept.
   */
  private getServer() {
    const { httpClient, config } = this
    if (!httpClient || !config) {
      throw new Error('HTTP client and config required for API operations')
    }
    return { httpClient, paths: config.getApiPaths() }
  }
}
