import { useServices } from '../contexts'
import {
  useReadSearchState,
  useRunSearch,
  useSetAppliedFilters,
  useSetListingSrResponse,
  useSetToggleSeeAll,
} from '../state'
import { OffSeeAllToggleUseCase } from './see-all-use-cases'
import { ignoreFailure, useShowResults } from './useSortAndFilter'
import type { WhenShown } from './when-shown'

/** Adds the homes that are not on the market to the results, and takes them away. */
export function useSeeAllToggle() {
  const { onSeeAllToggleUseCase } = useServices()
  const readState = useReadSearchState()
  const runSearch = useRunSearch()
  const showResults = useShowResults()
  const setToggleSeeAll = useSetToggleSeeAll()
  const setAppliedFilters = useSetAppliedFilters()
  const setListingSrResponse = useSetListingSrResponse()

  const executeOnSeeAllToggle = async (includeOrbelProperties: boolean): Promise<void> => {
    setToggleSeeAll(true)
    const { appliedFilters, isFrom, deviceType, srMapInstance, listingSrResponse } = readState()
    const search = (whenShown: WhenShown) =>
      onSeeAllToggleUseCase.execute({
        filters: { ...appliedFilters, includeOrbelProperties },
        fromModuleType: isFrom,
        deviceType,
        srMapInstance,
        listingSrResponse,
        whenShown,
      })
    await runSearch(search, showResults, { takeBack: () => switchOff(false) }).catch(ignoreFailure)
  }

  const switchOff = (includeOrbelProperties: boolean) => {
    setToggleSeeAll(false)
    setAppliedFilters({ ...readState().appliedFilters, includeOrbelProperties })
  }

  const executeOffSeeAllToggle = (includeOrbelProperties: boolean): void => {
    switchOff(includeOrbelProperties)
    const { listingSrResponse, srMapInstance } = readState()
    setListingSrResponse(OffSeeAllToggleUseCase.execute({ listingSrResponse, srMapInstance }))
  }

  return { executeOnSeeAllToggle, executeOffSeeAllToggle }
}
