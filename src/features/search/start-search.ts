import { createAction } from '@reduxjs/toolkit'
import { ELocationGroupId, getLocationsDetails, getPlaceName, useServices } from '#/core'
import { removeObjectKeys } from '#/core/collections'
import type { ListingFilter, MapBox } from '#/core/records'
import { boxCorners, getBox } from '#/core/search/map-box'
import {
  useReadSearchState,
  useSetAppliedFilters,
  useSetSelectedLocationName,
  useSetToggleSeeAll,
} from '#/core/state'
import { useAppDispatch } from '#/shell/store'
import { setFilter } from './filter-slice'
import type { PanelFilter } from './listing-filter'
import { type ChosenLocation, getSelectedLocationObj, toLocationRecord } from './search-input'

/** Chosen places, or an area of the map. */
type Where = { places: readonly ChosenLocation[] } | { box: MapBox; name?: string }

/** What a search changes of the one on screen. */
type Search = {
  where?: Where
  /** Its own places and corners do not count. */
  filter?: ListingFilter
  /** What the filter panel, its badge and the day tabs go by from now on. */
  panelFilter?: PanelFilter
}

/** Carries where the search looks, when that is somewhere else. */
export const searchStarted = createAction<
  { places: readonly ChosenLocation[]; box?: MapBox } | undefined
>('search/started')

/**
 * Every search of the results starts here. The chosen places, the panel's filter, the applied
 * filters and the map's box become those of the search in one step, before `send` asks for its
 * homes. What the screens show below them is its loading, its answer or its failure.
 */
export function useStartSearch() {
  const dispatch = useAppDispatch()
  const { boundingBoxService, listingSrService } = useServices()
  const readState = useReadSearchState()
  const setAppliedFilters = useSetAppliedFilters()
  const setSelectedLocationName = useSetSelectedLocationName()
  const setToggleSeeAll = useSetToggleSeeAll()

  const toLocations = (places: readonly ChosenLocation[]) => {
    const chips = getSelectedLocationObj(places)
    return chips[0]?.groupId === ELocationGroupId.STREET
      ? listingSrService.getStreetLocationWithArray(chips)
      : getLocationsDetails(chips)
  }

  /** Gives the part of the filters that says where to look. */
  const moveTo = (where: Where | undefined, zoom: number | undefined): Partial<ListingFilter> => {
    if (!where) {
      dispatch(searchStarted())
      return splitFilter(readState().appliedFilters).scope
    }
    if ('box' in where) {
      dispatch(searchStarted({ places: [], box: where.box }))
      setSelectedLocationName([where.name ?? 'Map Area'])
      return { ...where.box, ...(zoom && { zoom }) }
    }
    const places = where.places.map(withName)
    dispatch(searchStarted({ places }))
    return { locations: toLocations(places) }
  }

  return (
    { where, filter = readState().appliedFilters, panelFilter }: Search,
    send: (filters: ListingFilter) => Promise<void>,
  ): Promise<void> => {
    const filters = { ...splitFilter(filter).wishes, ...moveTo(where, filter.zoom), page: 1 }
    setAppliedFilters(filters)
    // Moves of the map are not reported in that mode.
    if (!filters.includeOrbelProperties) setToggleSeeAll(false)
    if (panelFilter) dispatch(setFilter(panelFilter))
    const box = getBox(filters)
    if (box) {
      const { topLeftLongitude: west, bottomRightLatitude: south } = box
      const { bottomRightLongitude: east, topLeftLatitude: north } = box
      boundingBoxService.setBoundingBox([west, south, east, north])
    }
    return send(filters)
  }
}

/** The places of a link come without a text to show. */
const withName = (place: ChosenLocation): ChosenLocation =>
  place.displayText ? place : { ...place, displayText: getPlaceName(toLocationRecord(place)) }

/** Where a filter looks, and what it asks of the homes there. */
function splitFilter(filter: ListingFilter) {
  const { locations, zoom, ...wishes } = removeObjectKeys(filter, boxCorners)
  const scope = locations?.length ? { locations } : { ...getBox(filter), ...(zoom && { zoom }) }
  return { scope, wishes }
}
