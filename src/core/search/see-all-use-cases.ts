import { EToastMsg } from '../enums'
import type { IMapService } from '../ports'
import type { ListingSrResponse } from '../records'
import type { SearchPresentation } from './listing-sr-mapper'
import { SortFilterHandler, type SortFilterRequest } from './sort-filter-handler'

const POPUP = 'overlay-popup'

/** Adds the homes that are not on the market. It is reported as this one step, not as a search. */
export class OnSeeAllToggleUseCase extends SortFilterHandler {
  async execute(request: SortFilterRequest): Promise<SearchPresentation | undefined> {
    request.srMapInstance?.removeOverlaysToolTip(POPUP)
    const result = await this.handle(request).catch((problem) => {
      this.tellFailure(problem)
      return undefined
    })
    const data = result?.response.data
    if (data) {
      this.srAnalyticsService.trackSeeAllButtonInteraction(
        request.filters,
        data.locationESRecords,
        data.streetESRecords,
        request.url,
      )
    }
    return result
  }

  override trackFilterSearchInteractionEvent(): void {}

  override trackPageViewEvents(): void {}

  protected override addToRecentSearch(): void {}

  /** The results stay as they were: a toast alone tells of a refusal, as one has of a failed request. */
  protected override tellFailure(problem: unknown): void {
    if (problem instanceof Error) {
      this.toasterService.customToaster(EToastMsg.somethingWrong, 'refusal')
    }
  }
}

/** Takes them away again, without a search. */
// biome-ignore lint/complexity/noStaticOnlyClass: the registry builds it like its neighbours
export class OffSeeAllToggleUseCase {
  static execute({
    listingSrResponse,
    srMapInstance,
  }: {
    listingSrResponse: ListingSrResponse
    srMapInstance?: IMapService
  }): ListingSrResponse {
    srMapInstance?.removeOverlaysToolTip(POPUP)
    return { ...listingSrResponse, orbelProperties: { total: 0, data: [] } }
  }
}

declare module '#/core/registry' {
  interface Services {
    OnSeeAllToggleUseCase: OnSeeAllToggleUseCase
    OffSeeAllToggleUseCase: OffSeeAllToggleUseCase
  }
}
