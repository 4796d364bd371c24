import { useEffect, useRef, useState } from 'react'

/** A touch that is never reported to end counts as ended after so long without a move. */
const longestRest = 3000

/** Whether a finger moves the map, which the page around it must not follow. */
export function useMapTouch() {
  const [isMapTouched, setIsMapTouched] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const end = () => {
    clearTimeout(timer.current)
    setIsMapTouched(false)
  }
  const touch = () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(end, longestRest)
    setIsMapTouched(true)
  }
  return { isMapTouched, touches: { onTouchStart: touch, onTouchMove: touch, onTouchEnd: end } }
}
