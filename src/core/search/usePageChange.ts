import { useServices } from '../contexts'
import { EAccessDeviceType } from '../enums'
import type { ListingSrResponse } from '../records'
import {
  useAppliedFilters,
  useIsListingSrLoading,
  useListingSrResponse,
  useReadSearchState,
  useRunPage,
  useSetAppliedFilters,
  useSetListingSrResponse,
  useSetSrPageUrl,
} from '../state'
import type { ResultPage } from './page-change-use-case'
import { countPages } from './result-pages'
import type { WhenShown } from './when-shown'

export const hasFurtherPages = ({
  listings,
  pinsTotal,
  size,
  appliedFilters,
}: ListingSrResponse): boolean =>
  Boolean(listings) && countPages(pinsTotal, size) > 1 && !appliedFilters

/** Puts a page in the place of the one before. */
export function useShowPage() {
  const readState = useReadSearchState()
  const setAppliedFilters = useSetAppliedFilters()
  const setListingSrResponse = useSetListingSrResponse()
  const setSrPageUrl = useSetSrPageUrl()

  return ({ filters, listings, url }: ResultPage) => {
    const state = readState()
    setAppliedFilters({ ...state.appliedFilters, page: filters.page })
    setListingSrResponse({ ...state.listingSrResponse, listings })
    if (url) setSrPageUrl(url)
  }
}

export function usePageChange() {
  const { pageChangeUseCase } = useServices()
  const listingSrResponse = useListingSrResponse()
  const isListingSrLoading = useIsListingSrLoading()
  const appliedFilters = useAppliedFilters()
  const readState = useReadSearchState()
  const runPage = useRunPage()
  const showPage = useShowPage()

  /** Tells whether the page has come. */
  const execute = async ({ pageNumber }: { pageNumber: number }): Promise<boolean> => {
    const { deviceType, srMapInstance, ...state } = readState()
    if (deviceType === EAccessDeviceType.Desktop) {
      srMapInstance?.removeOverlaysToolTip('overlay-popup')
    }
    const load = (whenShown: WhenShown) =>
      pageChangeUseCase.execute({
        pageNumber,
        listingSrResponse: state.listingSrResponse,
        appliedFilters: state.appliedFilters,
        deviceType,
        isFrom: state.isFrom,
        whenShown,
      })
    return runPage(load, showPage).catch(() => false)
  }

  return {
    execute,
    showPagination: !isListingSrLoading && hasFurtherPages(listingSrResponse),
    activePage: appliedFilters.page ?? 1,
  }
}
