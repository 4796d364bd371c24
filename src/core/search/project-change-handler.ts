import { UrlService } from '#/urls'
import type { NavigationPort, SrAnalyticsPort } from '../ports'
import type { LocationChange, LocationChangeHandler } from './location-change'
import { LocationMapper } from './location-mapper'

/** Opens a new development, which is a page of its own and no search. */
export class ProjectChangeHandler implements LocationChangeHandler {
  constructor(
    private readonly navigationService: NavigationPort,
    private readonly srAnalyticsService: SrAnalyticsPort,
  ) {}

  async handle(change: LocationChange): Promise<undefined> {
    const { selectedLocations, searchKeyword, url, screenName, props } = change
    const project = selectedLocations[0]?.value
    const [location] = LocationMapper.toLocations(selectedLocations, false)
    if (!project || !location) throw new Error('The chosen project has no location')

    this.srAnalyticsService.trackProjectDetailInteraction(project, searchKeyword, url)
    const { state, suburbName, postcode, projectSlug = '' } = location
    const detailUrl = UrlService.ProjectDetail.getUrlFromProjectDetailData({
      state,
      suburbName,
      postcode,
      projectSlug,
    })
    this.navigationService.navigateToDetailPage(detailUrl, screenName, props)
  }
}
