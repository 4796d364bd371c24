import { TabView } from 'react-native-tab-view'
import { useListingsByGridIds, useLocationChange, usePageChange, useSort } from '#/core'
import { getPropertyPrice } from '#/features/search/result-card'
import { Breathing } from '#/ui/Breathing'
import { LongList } from '#/ui/LongList'
import { MultiLocationBadge } from '#/ui/MultiLocationBadge'
import { Shortlist } from '#/ui/Shortlist'
import { SkeletonSR } from '#/ui/SkeletonSR'
import { SrImageCarousel } from '#/ui/SrImageCarousel'
import { SrPropertyCard } from '#/ui/SrPropertyCard'
import { TopTab } from '#/ui/TopTab'
import { useShortlist } from '#/ui/use-shortlist'
import { UrlService } from '#/urls'
import { ListingSr } from './ListingSr'
import { ProgressBar } from './ProgressBar'
import { ResultCard } from './ResultCard'
import { List } from './ResultsList'
import { ListingAutoComplete } from './ResultsSearchModal'
import { ListingSrList } from './ResultsTabs'
import { SearchBar } from './SearchBar'
import { SortByListingSlider } from './SortSheet'
import { useResultsSearch } from './use-results-search'
import { useSaveSearch } from './use-save-search'
import { useShownResults } from './use-shown-results'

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
