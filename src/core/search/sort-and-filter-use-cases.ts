import type { SearchPresentation } from './listing-sr-mapper'
import { SortFilterHandler, type SortFilterRequest } from './sort-filter-handler'

export class ApplyFiltersUseCase extends SortFilterHandler {
  execute(request: SortFilterRequest): Promise<SearchPresentation | undefined> {
    return this.handle(request)
  }
}

export class ApplySortUseCase extends SortFilterHandler {
  execute(request: SortFilterRequest): Promise<SearchPresentation | undefined> {
    return this.handle(request)
  }
}

declare module '#/core/registry' {
  interface Services {
    ApplyFiltersUseCase: ApplyFiltersUseCase
    ApplySortUseCase: ApplySortUseCase
  }
}
