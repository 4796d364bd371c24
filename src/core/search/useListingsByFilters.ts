import { useEffect, useState } from 'react'
import { removeObjectKeys } from '../collections'
import { useSharedService } from '../contexts'
import { debounceDelayKeys, EToastMsg } from '../enums'
import { messageOf } from '../failures'
import type { ListingFilter, SelectedLocation } from '../records'

/** The text of a filter panel's button, which tells how many homes the filters would give. */
export function useListingsByFilters(
  initialFilters: ListingFilter,
  selection?: Pick<SelectedLocation, 'groupId'>,
) {
  const { listingService, toasterService } = useSharedService()
  const [selectedFilters, setToSelectedFilters] = useState(initialFilters)
  const [isLoading, setIsLoading] = useState(false)
  const [searchBtnText, setSearchBtnText] = useState('')
  const groupId = selection?.groupId

  useEffect(() => {
    let isCurrent = true

    const count = async () => {
      const isSkipped = listingService.shouldSkipFilterCountFetch(
        selectedFilters,
        groupId ? { groupId } : undefined,
      )
      setIsLoading(!isSkipped)
      if (isSkipped) return
      try {
        const answer = await listingService.getListingsCount(countedFilters(selectedFilters))
        if (isCurrent) setSearchBtnText(answer.data?.listingCountDisplayString ?? '')
      } catch (problem) {
        if (!isCurrent) return
        toasterService.customToaster(messageOf(problem) ?? EToastMsg.somethingWrong, 'error')
      }
      if (isCurrent) setIsLoading(false)
    }

    const timer = setTimeout(count, debounceDelayKeys.twoHundredDelay)
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [selectedFilters, groupId, listingService, toasterService])

  return { searchBtnText, isLoading, selectedFilters, setToSelectedFilters }
}

const countedFilters = (filters: ListingFilter) =>
  removeObjectKeys(
    filters,
    filters.locations?.length ? ['page', 'sort'] : ['locations', 'page', 'sort'],
  )
