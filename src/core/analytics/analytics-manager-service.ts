import type { EAppsPageType } from '../enums'
import type { AnalyticsManagerPort } from '../ports'

/** The kind of results page on screen: the one of the last search. */
export class AnalyticsManagerService implements AnalyticsManagerPort {
  constructor(private appsPageType: EAppsPageType) {}

  get(): EAppsPageType {
    return this.appsPageType
  }

  set(pageType: EAppsPageType): void {
    this.appsPageType = pageType
  }
}
