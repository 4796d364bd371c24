import { useState } from 'react'

/** Takes the number of lines, and for each whether it is empty. */
export type TellLines = (lines: number, areEmpty: readonly boolean[]) => void

/** Clips a long text after so many lines, or before the gap between paragraphs that falls there. */
export function useClippedText(limit: number) {
  const [lineCount, setLineCount] = useState<number>()
  const [shownLines, setShownLines] = useState(limit)

  const measure: TellLines = (lines, areEmpty) => {
    setLineCount(lines)
    setShownLines(areEmpty.slice(0, limit).lastIndexOf(false) + 1 || limit)
  }

  return {
    isMeasured: lineCount !== undefined,
    isLong: lineCount !== undefined && lineCount > limit,
    shownLines,
    measure,
  }
}
