import { type RefObject, useEffect, useState } from 'react'
import type { View } from 'react-native'

const settlingTime = 400

/** As on phones, but a browser's list keeps all its rows: here they settle in its window. */
export function useHasSettled(row: RefObject<View | null>, content: string): boolean {
  const [settled, setSettled] = useState('')
  useEffect(() => {
    const element = row.current as unknown as Element | null
    if (!element) return
    let timer: ReturnType<typeof setTimeout>
    const watch = new IntersectionObserver(([entry]) => {
      clearTimeout(timer)
      if (entry?.isIntersecting) timer = setTimeout(() => setSettled(content), settlingTime)
    })
    watch.observe(element)
    return () => {
      clearTimeout(timer)
      watch.disconnect()
    }
  }, [row, content])
  return settled === content
}
