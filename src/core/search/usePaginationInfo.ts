import { removeObjectKeys } from '../collections'
import { useServices, useSharedService } from '../contexts'
import { EAccessDeviceType } from '../enums'
import { messageOf } from '../failures'
import {
  useAppliedFilters,
  useIsListingSrLoading,
  useListingSrResponse,
  useReadSearchState,
  useRunPage,
} from '../state'
import { PageChangeMapper, type ResultPage } from './page-change-use-case'
import { confirmed } from './refused-answer'
import { withSearchedSaleMethods } from './sale-methods'
import { hasFurtherPages, useShowPage } from './usePageChange'

/** The page numbers below a list that shows one page at a time. */
export function usePaginationInfo() {
  const listingSrResponse = useListingSrResponse()
  const isListingSrLoading = useIsListingSrLoading()
  const appliedFilters = useAppliedFilters()
  const readState = useReadSearchState()
  const { updateListingsOnPageChange } = useListingsPage()

  return {
    getActivePage: () => appliedFilters.page ?? 1,
    shouldShowPagination: () => !isListingSrLoading && hasFurtherPages(listingSrResponse),
    onPageChange(page: number) {
      const { deviceType, srMapInstance } = readState()
      if (deviceType === EAccessDeviceType.Desktop) {
        srMapInstance?.removeOverlaysToolTip('overlay-popup')
      }
      updateListingsOnPageChange(page)
    },
  }
}

function useListingsPage() {
  const { listingSrService } = useServices()
  const { toasterService } = useSharedService()
  const readState = useReadSearchState()
  const runPage = useRunPage()
  const showPage = useShowPage()

  const updateListingsOnPageChange = async (page: number): Promise<void> => {
    const { listingSrResponse, appliedFilters, deviceType, isFrom } = readState()
    const { size, pins } = listingSrResponse
    const pagePins = listingSrService.getPinsForPage(page, size, pins)
    if (pagePins.length === 0) return

    const load = async (): Promise<ResultPage> => {
      const filters = { ...withSearchedSaleMethods(appliedFilters), page }
      const query = PageChangeMapper.getListingQuery(pagePins, filters)
      const urlFilters = removeObjectKeys(filters, ['zoom', 'pageType'])
      const url = listingSrService.getUrlFromListingSrData(isFrom, urlFilters)
      const { data } = confirmed(
        await listingSrService.getListingsByIds(deviceType, filters, query, url),
      )
      const listings = listingSrService.modifyProjectProfileChildProperties(data, filters)
      return { filters, listings, url }
    }
    await runPage(load, showPage).catch((problem) => {
      toasterService.customToaster(messageOf(problem), 'error')
    })
  }

  return { updateListingsOnPageChange }
}
