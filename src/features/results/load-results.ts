import { TabView } from 'react-native-tab-view'
import { useListingsByGridIds, useLocationChange, usePageChange, useSort } from '#/core'
import { getPropertyPrice } from '#/features/search/result-card'
import { useShortlist } from '#/features/search/use-shortlist'
import { TopTab } from '#/ui/controls/TopTab'
import { Shortlist } from '#/ui/homes/Shortlist'
import { LongList } from '#/ui/scrolling/LongList'
import { MultiLocationBadge } from '#/ui/search/MultiLocationBadge'
import { Breathing } from '#/ui/states/Breathing'
import { SkeletonSR } from '#/ui/states/SkeletonSR'
import { UrlService } from '#/urls'
import { ListingSr } from './ListingSr'
import { ResultCard } from './list/ResultCard'
import { List } from './list/ResultsList'
import { SortByListingSlider } from './list/SortSheet'
import { SrImageCarousel } from './list/SrImageCarousel'
import { SrPropertyCard } from './list/SrPropertyCard'
import { useShownResults } from './list/use-shown-results'
import { ProgressBar } from './ProgressBar'
import { ListingSrList } from './ResultsTabs'
import { useSaveSearch } from './saving/use-save-search'
import { ListingAutoComplete } from './searching/ResultsSearchModal'
import { SearchBar } from './searching/SearchBar'
import { useResultsSearch } from './searching/use-results-search'

/**
 * Modules load when they are first named. This names what the results are drawn with, while the user
 * still looks for a place, so that the tap that shows them need not wait.
 */
export const loadResults = () => [
  [ListingSr, SearchBar, MultiLocationBadge, ListingAutoComplete, ProgressBar],
  [ListingSrList, TopTab, TabView, List, LongList, SortByListingSlider, SkeletonSR, Breathing],
  [ResultCard, SrPropertyCard, SrImageCarousel, Shortlist, useShortlist, getPropertyPrice],
  [useResultsSearch, useShownResults, useSaveSearch, UrlService],
  [useLocationChange, useListingsByGridIds, usePageChange, useSort],
]
