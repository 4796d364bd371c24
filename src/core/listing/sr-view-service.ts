export type SearchResultScreen = 'list' | 'map'

/** Whether the results are on screen as a list or on the map. */
export class SrViewService {
  private searchResultScreen?: SearchResultScreen

  getSearchResultScreen(): SearchResultScreen | undefined {
    return this.searchResultScreen
  }

  setSearchResultScreen(screen: SearchResultScreen): void {
    this.searchResultScreen = screen
  }
}

declare module '#/core/registry' {
  interface Services {
    SrViewService: SrViewService
  }
}
