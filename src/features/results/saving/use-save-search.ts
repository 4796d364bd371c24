import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useServices, useSharedService } from '#/core'
import {
  useAppliedFilters,
  useListingSrResponse,
  useReadSearchState,
  useRunningSearches,
  useSelectedLocationName,
  useSrPageUrl,
} from '#/core/state'
import { checkSaveSearchParams } from '#/features/search/search-input'
import { guarded } from '#/shell/guarded'
import { isRefusal, refusalText } from '#/shell/refusal'
import { store, useAppSelector } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { trackDismissSaveSearchCTAClick } from '../results-analytics'
import { namePlaces } from '../searching/chosen-places'
import { checkSaveSearchCta, dismissSaveSearchCta } from './save-search-reminder'
import { isTooBroad, toSavedSearch } from './saved-search'
import { isStored, reloadSavedSearches, type StoredSearch, toStored } from './stored-searches'

/** Saves the search on screen, and tells whether to remind the user that this can be done. */
export function useSaveSearch() {
  const { saveSearchUseCase } = useServices()
  const { storageService } = useSharedService()
  const readState = useReadSearchState()
  const { selectedProperty: places, mapLatLongs } = useAppSelector((state) => state.listingSearch)
  const response = useListingSrResponse()
  const { locationESRecords } = response
  const appliedFilters = useAppliedFilters()
  const pageUrl = useSrPageUrl()
  const search = toSavedSearch({ response, appliedFilters, places, mapBox: mapLatLongs })
  const isAnswered = useIsAnswered()
  const { stored, isReading, add } = useStoredSearches()
  const isSaved = isAnswered && isStored(search, stored)
  const [isReminderShown, setIsReminderShown] = useState(false)
  const [isDismissed, setIsDismissed] = useState(false)
  const saving = useRef<string>(undefined)

  const check = useEffectEvent(() => {
    // Every move of the map is another search, but not one to remind of again.
    const isMoved = isDismissed && mapLatLongs !== undefined
    setIsReminderShown(!isMoved && checkSaveSearchCta(storageService, readState()))
  })

  const filters = JSON.stringify(appliedFilters)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them makes it another search
  useEffect(() => check(), [pageUrl, filters, locationESRecords])

  const dismissReminder = () =>
    guarded('/SaveSearch/dismissSaveSearchCta', () => {
      setIsReminderShown(false)
      setIsDismissed(true)
      const state = readState()
      dismissSaveSearchCta(storageService, state)
      const [place] = state.listingSrResponse.locationESRecords ?? []
      trackDismissSaveSearchCTAClick(place, state.appliedFilters, state.isFrom)
    })

  const save = () =>
    guarded('/SaveSearch/onPressSaveSearch', async () => {
      if (isTooBroad(response)) return handleToast('Refine your search', false)
      if (!checkSaveSearchParams(search)) return
      if (isSaved) return handleToast('The search has been saved.')
      // A second press would save it twice.
      if (saving.current === pageUrl) return
      saving.current = pageUrl
      const answer = await saveSearchUseCase.execute(search)
      saving.current = undefined
      if (answer === undefined) return
      if (isRefusal(answer)) return handleToast(refusalText(answer), false)
      add(toStored(search))
      if (readState().srPageUrl === pageUrl) dismissReminder()
    })

  return {
    isSaved,
    save,
    isReminderShown: isReminderShown && !isSaved && !isReading,
    dismissReminder,
  }
}

/** What the account keeps, with what was added here until it has been read again. */
function useStoredSearches() {
  const filters = useAppSelector(({ Home }) => Home.SavedSearch.filters)
  const isReading = useAppSelector(({ Home }) => Home.savedSearchLoading)
  const [added, setAdded] = useState<{ search: StoredSearch; to: typeof filters }>()

  useEffect(() => {
    reloadSavedSearches()
  }, [])

  const add = (search: StoredSearch) => {
    setAdded({ search, to: store.getState().Home.SavedSearch.filters })
    reloadSavedSearches()
  }

  return { stored: added?.to === filters ? [...filters, added.search] : filters, isReading, add }
}

/** Whether the results are from where the search looks now, or still from elsewhere. */
function useIsAnswered(): boolean {
  const { newest, written } = useRunningSearches()
  const { selectedProperty, mapLatLongs } = useAppSelector((state) => state.listingSearch)
  const names = useSelectedLocationName()
  const userLocation = useAppSelector((state) => state.listingSrMap.userLocation)
  // Answers rename the same places again and again.
  const places = selectedProperty.length ? namePlaces(selectedProperty) : names
  const searched = JSON.stringify([places, mapLatLongs, userLocation])
  const [answered, setAnswered] = useState<string>()
  if (newest === written && answered !== searched) setAnswered(searched)
  return answered === searched
}
