import { useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useServices, useSharedService } from '#/core'
import {
  type SearchState,
  useAppliedFilters,
  useListingSrResponse,
  useReadSearchState,
  useSrPageUrl,
} from '#/core/state'
import { checkSaveSearchParams } from '#/features/search/search-input'
import { guarded } from '#/shell/guarded'
import { isRefusal, refusalText } from '#/shell/refusal'
import { useAppSelector } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { trackDismissSaveSearchCTAClick } from '../results-analytics'
import type { ListingSearchParams } from '../results-params'
import { checkSaveSearchCta, dismissSaveSearchCta } from './save-search-reminder'
import { describeSearch, isTooBroad, toSavedSearch } from './saved-search'

/** Saves the search on screen, and tells whether to remind the user that this can be done. */
export function useSaveSearch() {
  const { saveSearchUseCase } = useServices()
  const { storageService } = useSharedService()
  const readState = useReadSearchState()
  const params = useRoute().params as ListingSearchParams
  const { selectedProperty: places, mapLatLongs } = useAppSelector((state) => state.listingSearch)
  const response = useListingSrResponse()
  const { locationESRecords } = response
  const appliedFilters = useAppliedFilters()
  const pageUrl = useSrPageUrl()
  const shown = { response, appliedFilters, places, mapBox: mapLatLongs }
  const searched = describeSearch(shown)
  const [saved, setSaved] = useState(params.isSaved ? [searched] : [])
  const isSaved = saved.includes(searched)
  const storedCount = useAppSelector(({ Home }) => Home.SavedSearch.filters.length)
  const [lastCount, setLastCount] = useState(storedCount)
  if (storedCount !== lastCount) {
    setLastCount(storedCount)
    // The one that was deleted in the account may be this.
    if (storedCount < lastCount) setSaved([])
  }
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

  const dismissReminder = (state: SearchState) =>
    guarded('/SaveSearch/dismissSaveSearchCta', () => {
      setIsReminderShown(false)
      setIsDismissed(true)
      dismissSaveSearchCta(storageService, state)
      const [place] = state.listingSrResponse.locationESRecords ?? []
      trackDismissSaveSearchCTAClick(place, state.appliedFilters, state.isFrom)
    })

  const save = () =>
    guarded('/SaveSearch/onPressSaveSearch', async () => {
      // A second press would save it twice.
      if (isSaved || saving.current === searched) return
      if (isTooBroad(response)) return handleToast('Refine your search', false)
      const search = toSavedSearch(shown)
      if (!checkSaveSearchParams(search)) return
      saving.current = searched
      // The next search may be on screen before the answer.
      const state = readState()
      const answer = await saveSearchUseCase.execute(search)
      saving.current = undefined
      if (answer === undefined) return
      if (isRefusal(answer)) return handleToast(refusalText(answer), false)
      setSaved((others) => [...others, searched])
      dismissReminder(state)
    })

  return {
    isSaved,
    save,
    isReminderShown: isReminderShown && !isSaved,
    dismissReminder: () => dismissReminder(readState()),
  }
}
