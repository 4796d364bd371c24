import { reportFailure } from '../failures'
import type { AuthorizationPort, ToasterPort } from '../ports'
import type { CompareGroup } from '../subscriber/records'
import type { SubscriberService } from '../subscriber/subscriber-service'

type Subscriber = Pick<
  SubscriberService,
  'addNewComparisonGroup' | 'getSubscriberComparisonGroups' | 'addListingsToComparisonGroup'
>

/** The groups of homes that a signed-in user compares; the server keeps them. */
class CompareGroupUseCase {
  constructor(
    protected readonly subscriberService: Subscriber,
    private readonly toasterService: ToasterPort,
    private readonly authorizedService: AuthorizationPort,
  ) {}

  protected async request<Answer>(send: () => Promise<Answer>): Promise<Answer | undefined> {
    try {
      return await send()
    } catch (problem) {
      reportFailure(problem, this.authorizedService, this.toasterService)
      return undefined
    }
  }
}

export class CreateNewCompareGroupUseCase extends CompareGroupUseCase {
  execute(groupName: string): Promise<unknown> {
    return this.request(() => this.subscriberService.addNewComparisonGroup({ groupName }))
  }
}

export class GetCompareGroupsListUseCase extends CompareGroupUseCase {
  execute(): Promise<CompareGroup[] | undefined> {
    return this.request(async () => {
      const { data } = await this.subscriberService.getSubscriberComparisonGroups()
      return data
    })
  }
}

export class SavePropertiesToCompareGroupUseCase extends CompareGroupUseCase {
  execute(body: object): Promise<unknown> {
    return this.request(() => this.subscriberService.addListingsToComparisonGroup(body))
  }
}

declare module '#/core/registry' {
  interface Services {
    CreateNewCompareGroupUseCase: CreateNewCompareGroupUseCase
    GetCompareGroupsListUseCase: GetCompareGroupsListUseCase
    SavePropertiesToCompareGroupUseCase: SavePropertiesToCompareGroupUseCase
  }
}
