import { useEffect, useEffectEvent, useState } from 'react'
import { useServices, useSharedService } from '#/core'
import {
  useAppliedFilters,
  useListingSrResponse,
  useReadSearchState,
  useSelectedLocationName,
  useSrPageUrl,
} from '#/core/state'
import { checkSaveSearchParams } from '#/features/search/search-input'
import { guarded } from '#/shell/guarded'
import { isRefusal, refusalText } from '#/shell/refusal'
import { useAppSelector } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { trackDismissSaveSearchCTAClick } from '../results-analytics'
import { namePlaces } from '../searching/chosen-places'
import { checkSaveSearchCta, dismissSaveSearchCta } from './save-search-reminder'
import { isTooBroad, toSavedSearch } from './saved-search'

/** Saves the search on screen, and tells whether to remind the user that this can be done. */
export function useSaveSearch() {
  const { saveSearchUseCase } = useServices()
  const { storageService } = useSharedService()
  const readState = useReadSearchState()
  const { selectedProperty, mapLatLongs } = useAppSelector((state) => state.listingSearch)
  const searchedPlaces = useSearchedPlaces()
  const pageUrl = useSrPageUrl()
  const { locationESRecords } = useListingSrResponse()
  const filters = JSON.stringify(useAppliedFilters())
  const [savedPlaces, setSavedPlaces] = useState<string>()
  const [isReminderShown, setIsReminderShown] = useState(false)
  const [isDismissed, setIsDismissed] = useState(false)

  // Another search has not been saved yet, even when it leads back to these places later.
  if (savedPlaces !== undefined && savedPlaces !== searchedPlaces) setSavedPlaces(undefined)

  const check = useEffectEvent(() => {
    // Every move of the map is another search, but not one to remind of again.
    const isMoved = isDismissed && mapLatLongs !== undefined
    setIsReminderShown(!isMoved && checkSaveSearchCta(storageService, readState()))
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them makes it another search
  useEffect(() => check(), [pageUrl, filters, locationESRecords])

  const dismissReminder = () =>
    guarded('/SaveSearch/dismissSaveSearchCta', () => {
      setIsReminderShown(false)
      setIsDismissed(true)
      const search = readState()
      dismissSaveSearchCta(storageService, search)
      const [place] = search.listingSrResponse.locationESRecords ?? []
      trackDismissSaveSearchCTAClick(place, search.appliedFilters, search.isFrom)
    })

  const save = () =>
    guarded('/SaveSearch/onPressSaveSearch', async () => {
      const { listingSrResponse: response, appliedFilters, srPageUrl } = readState()
      if (isTooBroad(response)) return handleToast('Refine your search', false)
      const search = toSavedSearch({
        response,
        appliedFilters,
        places: selectedProperty,
        mapBox: mapLatLongs,
      })
      if (!checkSaveSearchParams(search)) return
      const answer = await saveSearchUseCase.execute(search)
      if (answer === undefined) return
      if (isRefusal(answer)) return handleToast(refusalText(answer), false)
      setSavedPlaces(searchedPlaces)
      if (savedPlaces === undefined && readState().srPageUrl === srPageUrl) dismissReminder()
    })

  const isSaved = savedPlaces !== undefined
  return { isSaved, save, isReminderShown: isReminderShown && !isSaved, dismissReminder }
}

/** Where the search looks, as one text: answers rename the same places again and again. */
function useSearchedPlaces(): string {
  const { selectedProperty, mapLatLongs } = useAppSelector((state) => state.listingSearch)
  const names = useSelectedLocationName()
  const userLocation = useAppSelector((state) => state.listingSrMap.userLocation)
  const places = selectedProperty.length ? namePlaces(selectedProperty) : names
  return JSON.stringify([places, mapLatLongs, userLocation])
}
