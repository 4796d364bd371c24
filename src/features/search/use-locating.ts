import { useEffect, useRef, useState } from 'react'
import { getCurrentPositionWithBounds } from './current-position'

type OnFound = Parameters<typeof getCurrentPositionWithBounds>[0]

/** Locates the device for a window. A fix can take long, and is ignored once that has closed. */
export function useLocating() {
  const [isLocating, setIsLocating] = useState(false)
  const running = useRef<AbortController>(undefined)

  useEffect(() => () => running.current?.abort(), [])

  const locate = (onFound: OnFound) => {
    running.current = new AbortController()
    const { signal } = running.current
    setIsLocating(true)
    return getCurrentPositionWithBounds(onFound, true, signal).finally(() => {
      if (!signal.aborted) setIsLocating(false)
    })
  }

  const stopLocating = () => {
    running.current?.abort()
    setIsLocating(false)
  }

  return { isLocating, locate, stopLocating }
}
