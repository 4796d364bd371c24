import { Children, type ReactNode, startTransition, useEffect, useState } from 'react'

type Props = {
  /** How many children the first screenful needs. */
  first: number
  children: ReactNode
}

/** Draws its first children at once and the others in threes, so that a long page opens fast. */
export function BuiltInSteps({ first, children }: Props) {
  const all = Children.toArray(children)
  const [count, setCount] = useState(first)
  const isComplete = count >= all.length

  useEffect(() => {
    if (isComplete) return
    const frame = requestAnimationFrame(() => startTransition(() => setCount(count + 3)))
    return () => cancelAnimationFrame(frame)
  }, [count, isComplete])

  return all.slice(0, count)
}
