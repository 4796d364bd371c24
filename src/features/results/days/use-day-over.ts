import { useEffect, useEffectEvent } from 'react'
import { getInspectionAuctionListingDate } from '#/ui/display/property-times'
import { useTimely } from '#/ui/display/use-timely'
import { readToday } from './day-dates'

/** An app that slept over night moves on from a day that has passed. */
export function useDayOver(selectedDate: string, choose: (day: string) => void) {
  const isOver = useTimely(() => selectedDate < readToday())
  const moveOn = useEffectEvent(() => choose(getInspectionAuctionListingDate()))
  useEffect(() => {
    if (isOver) moveOn()
  }, [isOver])
}
