import { LongList } from '#/ui/LongList'
import { SkeletonSR } from '#/ui/SkeletonSR'
import { SrPropertyCard } from '#/ui/SrPropertyCard'
import { TopTab } from '#/ui/TopTab'
import { ResultCard } from './ResultCard'
import { List } from './ResultsList'
import { ListingSrList } from './ResultsTabs'
import { SearchSavePopup } from './SaveSearchPrompts'
import { SearchBar } from './SearchBar'
import { SortByListingSlider } from './SortSheet'

/**
 * Modules load when they are first named. This names what the results are drawn with, while the user
 * still looks for a place, so that the tap that shows them need not wait.
 */
export const loadResults = () => [
  LongList,
  SkeletonSR,
  SrPropertyCard,
  TopTab,
  ResultCard,
  List,
  ListingSrList,
  SearchSavePopup,
  SearchBar,
  SortByListingSlider,
]
