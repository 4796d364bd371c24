import type { NavigationPort } from '#/core/ports'
import { RouteNames } from '#/shell/routes'
import { UrlService } from '#/urls'

export type Navigator = { navigate(name: string, params?: object): void }

/** Screens opened from the core, which knows addresses of pages but no routes of its own. */
export class NavigationService implements NavigationPort {
  constructor(private readonly navigator: Navigator) {}

  navigateToDetailPage(url?: string, screenName?: string, props?: object) {
    if (!screenName) return
    const listing = url && UrlService.ListingDetail.getDataFromListingDetailUrl(url)
    if (listing) {
      this.navigator.navigate(RouteNames.listingDetails, { listingId: listing.listingId })
    } else {
      this.navigator.navigate(screenName, props)
    }
  }

  navigateTo(_url?: string, screenName?: string, props?: object) {
    if (screenName) this.navigator.navigate(screenName, props)
  }

  reloadPage(): never {
    throw new Error('Method not implemented.')
  }
}
