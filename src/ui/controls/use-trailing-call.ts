import { useEffect, useRef } from 'react'

/** Gives a function that runs an action once it has not been called for a while. */
export function useTrailingCall(delay: number): (action: () => void) => void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  return (action) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(action, delay)
  }
}
