import { type RefObject, useEffect, useState } from 'react'
import type { View } from 'react-native'

const settlingTime = 400

/**
 * Whether a row has stayed in its list for a while: most rows of a long list fly past, and what nobody
 * can see or press need not be drawn for them. Lists use one row for many homes, told apart by `content`.
 */
export function useHasSettled(_row: RefObject<View | null>, content: string): boolean {
  const [settled, setSettled] = useState('')
  useEffect(() => {
    const timer = setTimeout(() => setSettled(content), settlingTime)
    return () => clearTimeout(timer)
  }, [content])
  return settled === content
}
