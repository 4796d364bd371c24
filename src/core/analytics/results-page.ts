/*
 * Gives a search results page its path and title for analytics, from the kind of results and the
 * screen on show.
 */
import { EAnalyticsTitleType } from '#/analytics/events'

export type PathAndTitle = { urlPath: string; title: string }

/**
 * The keys are also used as parts of the path, so renaming one changes the reported url as well as
 * the lookup.
 */
const titles = {
  listings: {
    list: EAnalyticsTitleType.ListingSrListPage,
    map: EAnalyticsTitleType.ListingSrMapPage,
    'list-map': EAnalyticsTitleType.ListingSrListMapPage,
  },
  'new-developments': {
    list: EAnalyticsTitleType.NewDevSrListPage,
    map: EAnalyticsTitleType.NewDevSrMapPage,
    'list-map': EAnalyticsTitleType.NewDevSrListMapPage,
  },
  schools: {
    list: EAnalyticsTitleType.SchoolCatchmentSrListPage,
    map: EAnalyticsTitleType.SchoolCatchmentSrMapPage,
    'list-map': EAnalyticsTitleType.SchoolCatchmentSrListMapPage,
  },
}

/** A results page by its screen: the list until the user has switched to another. */
export function resultsPage(
  results: keyof typeof titles,
  screen: string | null | undefined,
): PathAndTitle {
  // Anything but the two named screens, null and undefined included, counts as the list: "schools"
  // with null gives "search/schools/list".
  const shown = screen === 'map' || screen === 'list-map' ? screen : 'list'
  return { urlPath: `search/${results}/${shown}`, title: titles[results][shown] }
}
