import { useEffect, useEffectEvent, useState } from 'react'
import { guarded } from '#/shell/guarded'
import { AppStrings } from '#/theme/strings'

type Host = {
  /** Rejects when the request fails. */
  ask: (text: string) => Promise<unknown>
  clear: () => void
  eventName: string
  /** Places chosen beside the text, if the suggestions depend on them. */
  chosenCount?: number
}

/** Has the host of a search window ask for suggestions once typing pauses, and tells how it went. */
export function useSuggestionRequest(
  text: string,
  { ask, clear, eventName, chosenCount = 0 }: Host,
) {
  const [attempt, setAttempt] = useState({ text, chosenCount, isRepeated: false })
  const [outcome, setOutcome] = useState<{ attempt: object; hasFailed: boolean }>()
  if (attempt.text !== text || attempt.chosenCount !== chosenCount) {
    setAttempt({ text, chosenCount, isRepeated: false })
  }

  const request = useEffectEvent((signal: AbortSignal) =>
    guarded(eventName, async () => {
      if (text.length < AppStrings.searchtextLength) return clear()
      const hasFailed = await ask(text).then(
        () => false,
        () => true,
      )
      if (signal.aborted) return
      // The suggestions for an earlier text are no answer to this one.
      if (hasFailed) clear()
      setOutcome({ attempt, hasFailed })
    }),
  )

  useEffect(() => {
    const running = new AbortController()
    const pause = attempt.isRepeated ? 0 : AppStrings.debounceTimer
    const timer = setTimeout(() => request(running.signal), pause)
    return () => {
      clearTimeout(timer)
      running.abort()
    }
  }, [attempt])

  const hasEnded = outcome?.attempt === attempt
  return {
    isAnswered: hasEnded && !outcome.hasFailed,
    hasFailed: hasEnded && outcome.hasFailed,
    tryAgain: () => setAttempt({ text, chosenCount, isRepeated: true }),
  }
}
