import { useEffect, useRef, useState } from 'react'

const PAUSE_MS = 300
const SHORTEST_KEYWORD = 2

/**
 * Looks for suggestions once the user pauses while typing. A failed search keeps the suggestions
 * before it, and says that it failed.
 */
export function useKeywordSuggestions<Suggestion>(
  search: (searchKeyword: string) => Promise<Suggestion[]>,
) {
  const [searchKeyWord, setKeyWord] = useState('')
  const [answer, setAnswer] = useState({ keyword: '', suggestions: [] as Suggestion[] })
  const [hasFailed, setHasFailed] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const latestKeyword = useRef('')

  useEffect(() => () => clearTimeout(timer.current), [])

  const look = async (keyword: string) => {
    const suggestions = await search(keyword).catch(() => undefined)
    if (latestKeyword.current !== keyword) return
    setHasFailed(!suggestions)
    if (suggestions) setAnswer({ keyword, suggestions })
  }

  const setSearchKeyWord = (text: string) => {
    setKeyWord(text)
    if (text === latestKeyword.current) return
    latestKeyword.current = text
    setHasFailed(false)
    clearTimeout(timer.current)
    if (text.length < SHORTEST_KEYWORD) setAnswer({ keyword: text, suggestions: [] })
    else timer.current = setTimeout(() => look(text), PAUSE_MS)
  }

  const tryAgain = () => {
    setHasFailed(false)
    look(latestKeyword.current)
  }

  return {
    searchKeyWord,
    setSearchKeyWord,
    searchSuggestions: answer.suggestions,
    /** Whether the suggestions are those for the text as it is now. */
    isAnswered: !hasFailed && answer.keyword === searchKeyWord,
    hasFailed,
    tryAgain,
  }
}
