import { useServices } from '../contexts'
import { ELocationGroupId } from '../enums'
import {
  useReadSearchState,
  useRunSearch,
  useSetAppliedFilters,
  useSetIsFrom,
  useSetListingSrResponse,
  useSetSrPageUrl,
} from '../state'
import type { SearchPresentation } from './listing-sr-mapper'
import type { LocationChange } from './location-change'
import type { WhenShown } from './when-shown'

type Request = Omit<LocationChange, 'appliedFilters' | 'deviceType' | 'url' | 'whenShown'> &
  Partial<Pick<LocationChange, 'appliedFilters'>>

/** Searches the chosen places and shows their homes. */
export function useLocationChange() {
  const { locationChangeUseCase } = useServices()
  const readState = useReadSearchState()
  const runSearch = useRunSearch()
  const setListingSrResponse = useSetListingSrResponse()
  const setSrPageUrl = useSetSrPageUrl()
  const setAppliedFilters = useSetAppliedFilters()
  const setIsFrom = useSetIsFrom()

  const show = ({ response, url, filters, fromModuleType }: SearchPresentation) => {
    setListingSrResponse(response.data)
    if (url) setSrPageUrl(url)
    setAppliedFilters(filters)
    if (fromModuleType) setIsFrom(fromModuleType)
  }

  const execute = async (request: Request): Promise<void> => {
    const [first] = request.selectedLocations
    if (!first) return
    const { groupId } = first
    const filters = request.appliedFilters ?? readState().appliedFilters
    const search = (whenShown?: WhenShown) =>
      locationChangeUseCase.execute({
        ...request,
        appliedFilters: { ...filters, page: 1 },
        whenShown,
      })

    // A new development opens its own page and leaves the results alone.
    if (groupId === ELocationGroupId.PROJECT) await search()
    else await runSearch(search, show, { isQuiet: groupId === ELocationGroupId.PROPERTY })
  }

  return { execute }
}
