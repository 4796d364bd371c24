import { useRef } from 'react'
import { customUrl } from '#/analytics/page-urls'
import { useListingSrMap, useListingsByGridIds, useServices } from '#/core'
import { getBox } from '#/core/search/map-box'
import { useReadSearchState, useRunSearch, useSetListingSrResponse } from '#/core/state'
import { setIsAffordableSearchHeadingVisible } from '#/features/search/listing-search-slice'
import type { MapRegion, VisibleBounds } from '#/platform/map'
import { guarded } from '#/shell/guarded'
import { useAppDispatch } from '#/shell/store'
import { useStartSearch } from '../search/start-search'
import {
  getPinsInBox,
  holdsAllPins,
  isWithin,
  toAppZoom,
  toMapBox,
  type VisiblePins,
  withoutEmptyPageType,
  withVisiblePins,
} from './map-moves'
import { setIsLocationPinVisible } from './map-slices'
import { useClearPreviews } from './use-clear-previews'

/** Searches the part of the map that the user has moved to. */
export function useUserMoves(onZoom: (zoom: number) => void): (region: MapRegion) => void {
  const search = useSearchAfterMove(onZoom)
  const lastZoom = useRef(12.5)

  return (region) => {
    const zoom = toAppZoom(region.zoomLevel)
    const isCloser = lastZoom.current < zoom
    // A step of the user is measured against where the map was, whoever had brought it there.
    lastZoom.current = zoom
    if (!region.isUserInteraction) return
    guarded('/ListingSrMap/onRegionDidChange', () => search(zoom, isCloser, region.visibleBounds))
  }
}

function useSearchAfterMove(onZoom: (zoom: number) => void) {
  const { srAnalyticsService } = useServices()
  const dispatch = useAppDispatch()
  const readState = useReadSearchState()
  const clearPreviews = useClearPreviews()
  const startSearch = useStartSearch()
  const searchInView = useSearchInView()
  const hasMoved = useRef(false)

  return async (zoom: number, isCloser: boolean, visibleBounds: VisibleBounds) => {
    dispatch(setIsLocationPinVisible(true))
    dispatch(setIsAffordableSearchHeadingVisible(false))
    clearPreviews()
    const { appliedFilters, listingSrResponse, srMapInstance } = readState()
    if (!hasMoved.current) {
      hasMoved.current = true
      srAnalyticsService.trackFirstTimeMapMoveInteraction(
        appliedFilters,
        listingSrResponse.locationESRecords,
        listingSrResponse.streetESRecords,
        customUrl.listings,
      )
    }
    onZoom(zoom)
    if (!srMapInstance) return
    const box = toMapBox(visibleBounds)
    // The pins at hand are those of the area that was searched, or of certain places alone.
    const isPart = isWithin(box, getBox(appliedFilters))
    await startSearch({ where: { box }, filter: { ...appliedFilters, zoom } }, () =>
      searchInView(zoom, isCloser && isPart),
    )
  }
}

/** Shows what the map holds of the part in view, or asks for it where that is not everything. */
function useSearchInView() {
  const { boundingBoxService, srCacheService } = useServices()
  const readState = useReadSearchState()
  const { getPageUrl } = useListingsByGridIds()
  const { getListingsByGridIds } = useListingSrMap()
  const showPins = useShowPins()

  return async (zoom: number, isCloser: boolean) => {
    const { appliedFilters, listingSrResponse, runningSearches } = readState()
    const box = boundingBoxService.getBoundingBox()
    // While a search is on its way, and after it has failed, the pins are those of an earlier one.
    const hasItsPins = runningSearches.written === runningSearches.newest

    if (isCloser && hasItsPins && box.length) {
      const visible = getPinsInBox(listingSrResponse, box)
      srCacheService.updatePins(visible.listingPinsInBound)
      srCacheService.updateOrbel(visible.orbelPinsInBound)
      srCacheService.updateListings(listingSrResponse.listings)
      if (holdsAllPins(listingSrResponse, appliedFilters, zoom, srCacheService.MAX_PINS)) {
        getPageUrl(appliedFilters)
        return showPins(visible)
      }
    } else {
      srCacheService.clear()
    }
    await getListingsByGridIds(zoom)
  }
}

function useShowPins() {
  const { listingSrService } = useServices()
  const readState = useReadSearchState()
  const runSearch = useRunSearch()
  const setListingSrResponse = useSetListingSrResponse()

  return async (visible: VisiblePins) => {
    const { appliedFilters, deviceType, listingSrResponse } = readState()
    await runSearch(
      (whenShown) =>
        listingSrService.getUpdatedListingsFullData(
          visible.listingPinsInBound,
          listingSrResponse.listings,
          withoutEmptyPageType(appliedFilters),
          deviceType,
          whenShown,
        ),
      (listings) =>
        setListingSrResponse(withVisiblePins(readState().listingSrResponse, visible, listings)),
    )
  }
}
