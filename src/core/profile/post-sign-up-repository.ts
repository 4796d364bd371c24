import type { ConfigPort, HttpPort } from '../ports'
import type { ApiResult, FinanceRecord, ProfileRecord } from './records'

/** Without a field the user lives nowhere in particular. */
export type LocationBody = { state?: string; isOutsideAus?: true }
export type SituationsBody = { situations: readonly string[] }
export type ProfileBody = { firstName: string; lastName?: string; mobile?: string }
export type IncomeBody = {
  incomeAmount?: number
  incomeFrequency?: string
  totalSavingsAmount?: number
}
export type PreApprovalBody = {
  hasPreApproval: string
  preApprovalAmount?: number
  preApprovalExpiryDate?: string
}

/** The user's own profile and finances on the server. */
export class PostSignUpRepositoryImpl {
  constructor(
    private readonly httpClient: Pick<HttpPort, 'get' | 'put' | 'delete'>,
    private readonly config: Pick<ConfigPort, 'getApiPaths'>,
  ) {}

  saveStateLocation(body: LocationBody) {
    return this.httpClient.put<ApiResult>({ path: this.paths.saveStateLocation, body })
  }

  saveSituationGoals(body: SituationsBody) {
    return this.httpClient.put<ApiResult>({ path: this.paths.saveSituationGoals, body })
  }

  getProfile() {
    return this.httpClient.get<ApiResult<ProfileRecord>>({ path: this.paths.getProfile })
  }

  updateProfile(body: ProfileBody) {
    return this.httpClient.put<ApiResult>({ path: this.paths.updateProfile, body })
  }

  getFinances() {
    return this.httpClient.get<ApiResult<FinanceRecord>>({ path: this.paths.getFinances })
  }

  saveIncome(body: IncomeBody) {
    return this.httpClient.put<ApiResult>({ path: this.paths.saveIncomeDetails, body })
  }

  savePreApproval(body: PreApprovalBody) {
    return this.httpClient.put<ApiResult>({ path: this.paths.savePreApproval, body })
  }

  deletePreApproval(body: { id: number }) {
    return this.httpClient.delete<ApiResult>({ path: this.paths.deletePreApproval, body })
  }

  private get paths() {
    return this.config.getApiPaths()
  }
}
