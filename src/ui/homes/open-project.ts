import type { Loose, Maybe } from '#/core/records/api-record'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { UrlService } from '#/urls'

/** Opens the page of a new development by its link. */
export function openProject(link: Maybe<string>): void {
  const projectData = UrlService.ProjectDetail.getDataFromProjectDetailUrl(link ?? '')
  NavigationService.push(RouteNames.projectProfileDetails, { isChild: false, projectData })
}

/** Opens the page of one home in a new development. */
export function openProjectHome(
  home: Loose<{ detailUrl: string; listingDetailLink: string }>,
): void {
  const link = 'detailUrl' in home ? home.detailUrl : home.listingDetailLink
  const projectData = UrlService.ProjectDetail.getDataFromProjectChildDetailUrl(link ?? '')
  NavigationService.push(RouteNames.projectProfileDetails, { isChild: true, projectData })
}
