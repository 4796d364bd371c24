import type { Maybe } from '#/core/records/api-record'
import { onNextFrame } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { getListingDetailsinfo } from '#/ui/display/address-display'
import { isProject } from '#/ui/display/listing-kinds'
import { UrlService } from '#/urls'
import type { ShownFriendsItem } from './friends'

/** Opens the page of a home by its link; a link that cannot be read opens nothing. */
export const onNavigate = (link: Maybe<string>) =>
  onNextFrame('/MyShortlistedProperties/onNavigate', () => {
    if (!link) return
    if (link.includes(UrlService.ProjectDetail.baseUrl)) return openReadableProject(link)
    const listing = getListingDetailsinfo(link)
    if (!listing) return
    NavigationService.push(RouteNames.listingDetails, {
      listingId: listing.listingid,
      saleMethod: listing.saleMethod,
    })
  })

function openReadableProject(link: string) {
  const isChild = link.includes('?id=')
  const projectData = isChild
    ? UrlService.ProjectDetail.getDataFromProjectChildDetailUrl(link)
    : UrlService.ProjectDetail.getDataFromProjectDetailUrl(link)
  if (projectData) {
    NavigationService.push(RouteNames.projectProfileDetails, { isChild, projectData })
  }
}

/** Opens what a friend saved. */
export function openFriendsItem(item: ShownFriendsItem) {
  if (isProject(item)) return onNavigate(item.listingDetailLink)
  const { navigationParams } = item
  if (!navigationParams) return
  onNextFrame('/MyFriendsProperties/onNavigate', () =>
    NavigationService.push(navigationParams.screenName, navigationParams.navigationObject),
  )
}
