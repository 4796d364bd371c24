import type { SearchReportsPort } from '#/core/ports'

/** For searches that are no new search to the user, and must not count as one. */
export class NullListingSrAnalyticsService implements SearchReportsPort {
  trackFilterSearchInteraction() {}
  processPageViewEvents() {}
  trackPaginationInteraction() {}
}
