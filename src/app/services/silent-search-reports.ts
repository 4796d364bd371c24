import type { SearchReportsPort } from '#/core/ports'

/** For searches that are no new search to the user, and must not count as one. */
export class NullListingSrAnalyticsService implements SearchReportsPort {
  trackFilterSearchInteraction() {}
  trackPaginationInteraction() {}
  trackAgentBannerInteraction() {}
  trackLocalExpertInteraction() {}
  trackLocalExpertListing() {}
  processPageViewEvents() {}
  trackDrawerInteraction() {}
  trackBackToMapButtonInteraction() {}
  trackSeoLinkInteraction() {}
  trackFirstTimeMapMoveInteraction() {}
  trackSeeAllButtonInteraction() {}
  trackBreadcrumbInteraction() {}
  trackSaveSearchInteraction() {}
  trackMapLayerSwitchInteraction() {}
  trackListingDetailInteraction() {}
  trackPropertyViewInteraction() {}
  trackClusterMarkerInteraction() {}
  viewPropertyTrackEvent() {}
  clusterMarkerClickTrackEvent() {}
  listingSrPageViewCommonDimensions() {}
  listingSrTrackPageView() {}
  getListingCommonDimensions() {
    return {}
  }
  listingSrInSearchResultTrackEvent() {}
  agentBannerTrackEvent() {}
  locationProfileTrackEvent() {}
  localExpertTrackEvent() {}
  localExpertListingTrackEvent() {}
  listingSrPageViewTrackEvents() {}
  listingSrDrawerClickTrackEvent() {}
  backToMapBtnClickTrackEvent() {}
  seoLinkClickTrackEvent() {}
  onFirstTimeMapMoveTrackEvent() {}
  onChangeSeeAllBtnTrackEvent() {}
  filterSearchTrackEvent() {}
  breadCrumbClickTrackEvent() {}
  listingSrSaveSearchTrackEvent() {}
  switchMapLayerTrackEvent() {}
  viewListingTrackEvent() {}
  listingSrPaginationTrackEvents() {}
  trackSchoolCardInteraction() {}
  trackSearchResultsAnalytics() {}
}
