import { useState } from 'react'

/**
 * The places in a search window. It opens with those of the results and goes along when an answer
 * completes them, until the user has chosen others.
 */
export function useWindowPlaces<Places extends readonly unknown[]>(
  ofResults: Places,
  isOpen = true,
) {
  const [places, setPlaces] = useState(ofResults)
  const [source, setSource] = useState<Places>()
  const current = isOpen ? ofResults : undefined
  if (source !== current) {
    setSource(current)
    if (current && (!source || places === source)) setPlaces(current)
  }
  return [places, setPlaces] as const
}
