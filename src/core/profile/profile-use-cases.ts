import { isRefusal, refusalText } from '#/shell/refusal'
import type { PurchasingPowerRepositoryImpl } from '../calculators/purchasing-power/purchasing-power-repository'
import { EToastMsg } from '../enums'
import type { ToasterPort } from '../ports'
import type {
  IncomeBody,
  LocationBody,
  PostSignUpRepositoryImpl,
  PreApprovalBody,
  ProfileBody,
  SituationsBody,
} from './post-sign-up-repository'
import type { ApiResult } from './records'

type Repository<Name extends keyof PostSignUpRepositoryImpl> = Pick<PostSignUpRepositoryImpl, Name>

/** Reports a refusal. The result goes to the caller either way, and so does a failed request. */
async function reported<Result extends ApiResult>(
  request: Promise<Result>,
  toaster: ToasterPort,
  failure: string,
): Promise<Result> {
  const result = await request
  if (isRefusal(result)) toaster.customToaster(refusalText(result, failure), 'error')
  return result
}

export class SaveStateLocationUseCase {
  constructor(
    private readonly repository: Repository<'saveStateLocation'>,
    private readonly toaster: ToasterPort,
  ) {}

  execute(body: LocationBody) {
    const request = this.repository.saveStateLocation(body)
    return reported(request, this.toaster, 'Failed to save state location')
  }
}

export class SaveSituationGoalsUseCase {
  constructor(
    private readonly repository: Repository<'saveSituationGoals'>,
    private readonly toaster: ToasterPort,
  ) {}

  execute(body: SituationsBody) {
    const request = this.repository.saveSituationGoals(body)
    return reported(request, this.toaster, 'Failed to save situation goals')
  }
}

const notRetrieved = 'Failed to retrieve profile information'

export class GetProfileUseCase {
  constructor(
    private readonly repository: Repository<'getProfile'>,
    private readonly toaster: ToasterPort,
  ) {}

  execute() {
    return reported(this.repository.getProfile(), this.toaster, notRetrieved)
  }
}

export class UpdateProfileUseCase {
  constructor(
    private readonly repository: Repository<'updateProfile'>,
    private readonly toaster: ToasterPort,
  ) {}

  execute(body: ProfileBody) {
    const request = this.repository.updateProfile(body)
    return reported(request, this.toaster, 'Failed to update profile')
  }
}

export class GetFinanceUseCase {
  constructor(
    private readonly repository: Repository<'getFinances'>,
    private readonly toaster: ToasterPort,
  ) {}

  execute() {
    return reported(this.repository.getFinances(), this.toaster, notRetrieved)
  }
}

export class SaveIncomeUseCase {
  constructor(
    private readonly repository: Repository<'saveIncome'>,
    private readonly toaster: ToasterPort,
  ) {}

  execute(body: IncomeBody) {
    return reported(this.repository.saveIncome(body), this.toaster, 'Failed to save income')
  }
}

export class SavePreApprovalUseCase {
  constructor(
    private readonly repository: Repository<'savePreApproval'>,
    private readonly toaster: ToasterPort,
  ) {}

  execute(body: PreApprovalBody) {
    const request = this.repository.savePreApproval(body)
    return reported(request, this.toaster, 'Failed to save pre-approval')
  }
}

export class DeletePreApprovalUseCase {
  constructor(
    private readonly repository: Repository<'deletePreApproval'>,
    private readonly toaster: ToasterPort,
  ) {}

  execute(body: { id: number }) {
    const request = this.repository.deletePreApproval(body)
    return reported(request, this.toaster, EToastMsg.preapprovalFailedToDelete)
  }
}

export class DeletePurchasingPowerUseCase {
  constructor(
    private readonly repository: Pick<PurchasingPowerRepositoryImpl, 'deletePurchasingPower'>,
    private readonly toaster: ToasterPort,
  ) {}

  execute(body: { id: number }) {
    const request = this.repository.deletePurchasingPower(body)
    return reported(request, this.toaster, EToastMsg.purchasingPowerFailedToDelete)
  }
}
